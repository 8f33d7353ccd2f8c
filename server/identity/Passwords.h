#pragma once

#include "server/Settings.h"
#include "server/base/Turn.h"

namespace server {

class Database;

// The accounts of this server itself, for where the operator has set no issuer
class Passwords {
   public:
    static constexpr auto provider = "password";
    enum class Verdict { Fine, Wrong, TooFast, Busy, NameTaken, Unfit };

    Passwords(Database& database, const Settings& settings) : database(database), settings(settings) {}

    static std::string accountName(std::string typed);  // "Ann " and "ann" are the same

    Verdict create(const std::string& name, const std::string& password);

    // Wrong tries slow down those from the same address only: nobody can lock the owner out.
    Verdict check(const std::string& name, const std::string& password, const std::string& address);

   private:
    bool countTry(const std::string& who);  // false when it comes too early

    Database& database;
    const Settings& settings;
    Turns hashing{2, 2};  // a hash takes a core for a third of a second
};

}  // namespace server
