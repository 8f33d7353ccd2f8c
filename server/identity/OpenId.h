#pragma once

#include <mutex>

#include "server/Settings.h"
#include "server/base/Input.h"
#include "server/base/Turn.h"

namespace server {

// What an issuer tells of itself, asked for once an hour
class Discovery {
   public:
    Json configurationOf(const Issuer& issuer, std::int64_t now);

    // An issuer that keeps silent holds a thread for as long as we have patience. For one that answers it is enough
    // that two ask and four wait.
    Turns turns{2, 4};

   private:
    std::mutex mutex;
    std::string told;
    std::int64_t expires = 0;
};

// One sign-in at an issuer, by OpenID Connect's code flow. Both steps wait for the issuer, and throw when it fails or
// its answer isn't to be trusted.
struct OpenId {
    Discovery& discovery;
    const Issuer& issuer;
    std::string callback;  // where the issuer sends the browser back to
    std::string nonce;
    std::string verifier;  // by PKCE: the code is worth nothing to whoever lacks it

    std::string signInPage(const std::string& state, std::int64_t now) const;
    std::string subjectFor(const std::string& code, std::int64_t now) const;

    // What an issuer says of its error, fit for a log
    static std::string complaint(const std::string& error, const std::string& description);
};

}  // namespace server
