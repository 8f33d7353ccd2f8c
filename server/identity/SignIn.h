#pragma once

#include "server/identity/OpenId.h"
#include "server/identity/Pages.h"
#include "server/identity/Passwords.h"
#include "server/identity/Tickets.h"

namespace server {

class Users;

// The way of a desktop program. The game opens `start` in the browser; the player signs in at an issuer or on our own
// page; the browser is sent to the game's port on the loopback address with a code; the game trades that for tokens,
// and proves by its PKCE verifier that it is the one that began.
class SignIn {
   public:
    SignIn(Database& database, Tickets& tickets, Users& users, const Settings& settings)
        : tickets(tickets), users(users), settings(settings), passwords(database, settings), pages(settings.texts) {
        for (auto& [provider, issuer] : settings.issuers) discoveries[provider];
    }

    Response providers(const Request& request);  // those that have an issuer
    Response start(const Request& request);
    Response password(const Request& request);
    Response callback(const Request& request);  // from an issuer
    Response token(const Request& request);

   private:
    bool hasOwnPage() const { return settings.issuers.empty(); }
    OpenId openId(const Fields& attempt);
    Response succeed(const Fields& attempt, const std::string& provider, const std::string& subject);
    Response fail(const Fields& attempt, const std::exception& error) const;

    Tickets& tickets;
    Users& users;
    const Settings& settings;
    Passwords passwords;
    const Pages pages;
    std::map<std::string, Discovery> discoveries;  // by provider
};

}  // namespace server
