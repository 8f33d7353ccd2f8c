#pragma once

#include <mutex>

#include "server/Settings.h"
#include "server/base/Input.h"

namespace server {

// What the issuers tell of themselves, asked for once an hour
class Discovery {
   public:
    Json configurationOf(const Issuer& issuer, std::int64_t now);

   private:
    struct Told {
        std::string text;
        std::int64_t expires = 0;
    };

    std::mutex mutex;
    std::map<std::string, Told> told;  // by the issuer's address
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
