#pragma once

#include "server/base/Http.h"

namespace server {

class Database;
class Users;

// The two small tables that the operator fills and the game reads as CSV
class Sheets {
   public:
    Sheets(Database& database, Users& users, std::string gameVersion)
        : database(database), users(users), gameVersion(std::move(gameVersion)) {}

    Response version(const Request& request);
    Response setVersion(const Request& request);

    // A code is worth a present, so a player sees only the row of the one that is asked for.
    Response testers(const Request& request);
    Response addTesters(const Request& request);
    Response markUsed(const Request& request);

   private:
    Database& database;
    Users& users;
    const std::string gameVersion;
};

}  // namespace server
