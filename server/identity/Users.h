#pragma once

#include "server/identity/Tickets.h"

namespace server {

// Who a request comes from. A user is a random id, which anybody may know: only a token proves anything.
class Users {
   public:
    Users(Database& database, Tickets& tickets, const Settings& settings)
        : database(database), tickets(tickets), settings(settings) {}

    std::string userOf(const Request& request);  // refuses one without a valid token
    void needUser(Connection& db, const Request& request) const;
    bool isOperator(const Request& request) const;
    void needOperator(const Request& request) const;

    // The user behind an account, made at its first sign-in
    std::string userOfAccount(const std::string& provider, const std::string& subject);

    // Tokens for somebody who has just proved to be this user. The subject is the account's name at its provider.
    Response beginSession(const std::string& user, const std::string& subject);

    Response signInAnonymously(const Request& request);
    Response refresh(const Request& request);
    Response signOut(const Request& request);
    Response remove(const Request& request);  // the user, the account and the saved game, all or nothing

   private:
    Tickets::Ticket accessOf(const Request& request);
    Response session(Connection& db, const Tickets::Ticket& ticket, const std::string& refreshToken) const;
    bool signedInRecently(const Tickets::Ticket& ticket) const;

    Database& database;
    Tickets& tickets;
    const Settings& settings;
};

}  // namespace server
