#pragma once

#include "server/Settings.h"

namespace server {

class Database;

// The accounts of this server itself, for where the operator has set no issuer
class Passwords {
   public:
    static constexpr auto provider = "password";
    enum class Verdict { Fine, Wrong, TooFast, NameTaken, Unfit };

    Passwords(Database& database, const Settings& settings) : database(database), settings(settings) {}

    static std::string accountName(std::string typed);  // "Ann " and "ann" are the same

    Verdict create(const std::string& name, const std::string& password);
    Verdict check(const std::string& name, const std::string& password);

   private:
    Database& database;
    const Settings& settings;
};

}  // namespace server
