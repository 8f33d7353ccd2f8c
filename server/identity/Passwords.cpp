#include "server/identity/Passwords.h"

#include <algorithm>

#include "server/base/Database.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

namespace server {

namespace {

constexpr std::size_t longestName = 128, shortestPassword = 8;
constexpr int freeTries = 3, longestPause = 15 * 60;

bool isName(const std::string& name) { return !name.empty() && isPlainText(name, longestName); }

// In seconds: 2, 4, 8 … after the first few
int pauseAfter(int tries) {
    return tries < freeTries ? 0 : std::min(2 << std::min(tries - freeTries, 10), longestPause);
}

}  // namespace

std::string Passwords::accountName(std::string typed) {
    typed.erase(0, typed.find_first_not_of(' '));
    typed.erase(typed.find_last_not_of(' ') + 1);
    std::ranges::transform(typed, typed.begin(), [](unsigned char sign) { return std::tolower(sign); });
    return typed;
}

Passwords::Verdict Passwords::create(const std::string& name, const std::string& password) {
    if (!isName(name) || password.size() < shortestPassword) return Verdict::Unfit;
    const std::string salt = newSecret();
    const bool made = database.run("INSERT INTO passwords VALUES (:a, :b, :c, 0, 0) ON CONFLICT DO NOTHING",
                                   {name, salt, hashPassword(password, salt)});
    return made ? Verdict::Fine : Verdict::NameTaken;
}

// A try counts as wrong until it is proved right, so that many at once are slowed down as well.
Passwords::Verdict Passwords::check(const std::string& name, const std::string& password) {
    if (!isName(name)) return Verdict::Wrong;
    const auto rows = database.rows(3, "SELECT salt, hash, tries FROM passwords WHERE name = :a", {name});
    if (rows.empty()) return Verdict::Wrong;
    const int tries = std::stoi(rows[0][2]);
    const std::int64_t now = settings.now();
    if (!database.run(
            "UPDATE passwords SET tries = :a, next_try = :b WHERE name = :c AND tries = :d AND next_try <= :e",
            {tries + 1, now + pauseAfter(tries + 1), name, tries, now}))
        return Verdict::TooFast;
    if (!sameSecret(hashPassword(password, rows[0][0]), rows[0][1])) return Verdict::Wrong;
    database.run("UPDATE passwords SET tries = 0, next_try = 0 WHERE name = :a", {name});
    return Verdict::Fine;
}

}  // namespace server
