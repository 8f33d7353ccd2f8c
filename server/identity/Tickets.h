#pragma once

#include <optional>

#include "server/Settings.h"
#include "server/base/Http.h"

namespace server {

class Connection;
class Database;

// Random secrets that stand for something until they expire. Only their digests are kept: whoever reads the database
// can use none of them.
class Tickets {
   public:
    struct Kind {
        const char* name;
        std::int64_t seconds;
    };
    static constexpr Kind access{"access", 3600};                   // opens a user's data
    static constexpr Kind refresh{"refresh", 2 * 365 * 24 * 3600};  // gets access tickets; lasts from its last use
    static constexpr Kind orphan{"orphan", 0};                      // a refresh ticket whose user was deleted
    static constexpr Kind attempt{"attempt", 15 * 60};              // a sign-in under way in a browser
    static constexpr Kind code{"code", 5 * 60};                     // carries its result back to the game

    struct Ticket {
        std::string user;
        Fields details;
    };

    Tickets(Database& database, const Settings& settings) : database(database), settings(settings) {}

    std::string issue(const Kind& kind, const Ticket& ticket);
    std::string issue(Connection& db, const Kind& kind, const Ticket& ticket) const;
    std::optional<Ticket> look(const Kind& kind, const std::string& secret);
    std::optional<Ticket> look(Connection& db, const Kind& kind, const std::string& secret) const;
    std::optional<Ticket> take(const Kind& kind, const std::string& secret);  // only once
    std::optional<Ticket> prolong(Connection& db, const Kind& kind, const std::string& secret) const;
    static void revokeAll(Connection& db, const std::string& user);

   private:
    Database& database;
    const Settings& settings;
};

}  // namespace server
