#include "server/identity/Passwords.h"

#include <arpa/inet.h>

#include <algorithm>

#include "server/base/Database.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

namespace server {

namespace {

constexpr std::size_t longestName = 128, shortestPassword = 8;
constexpr int freeTries = 3, longestPause = 15 * 60, remembered = 24 * 3600;

bool isName(const std::string& name) { return !name.empty() && isPlainText(name, longestName); }

// In seconds: 2, 4, 8 … after the first few
int pauseAfter(int tries) {
    return tries < freeTries ? 0 : std::min(2 << std::min(tries - freeTries, 10), longestPause);
}

// Whoever has one IPv6 address has a whole network of them.
std::string networkOf(const std::string& address) {
    in6_addr parts;
    if (inet_pton(AF_INET6, address.c_str(), &parts) != 1 || IN6_IS_ADDR_V4MAPPED(&parts)) return address;
    return {reinterpret_cast<const char*>(parts.s6_addr), 8};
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
    const Turn turn(hashing);
    if (!turn) return Verdict::Busy;
    const std::string salt = newSecret();
    const bool made = database.run("INSERT INTO passwords VALUES (:a, :b, :c, 0, 0) ON CONFLICT DO NOTHING",
                                   {name, salt, hashPassword(password, salt)});
    return made ? Verdict::Fine : Verdict::NameTaken;
}

// A try counts as wrong until it is proved right, so that many at once are slowed down as well.
Passwords::Verdict Passwords::check(const std::string& name, const std::string& password, const std::string& address) {
    if (!isName(name)) return Verdict::Wrong;
    const auto known = database.rows(2, "SELECT salt, hash FROM passwords WHERE name = :a", {name});
    if (known.empty()) return Verdict::Wrong;
    const Turn turn(hashing);
    if (!turn) return Verdict::Busy;
    const std::string who = digestOf(name + '\n' + networkOf(address));
    if (!countTry(who)) return Verdict::TooFast;
    if (!sameSecret(hashPassword(password, known[0][0]), known[0][1])) return Verdict::Wrong;
    database.run("DELETE FROM wrong_tries WHERE who = :a", {who});
    return Verdict::Fine;
}

bool Passwords::countTry(const std::string& who) {
    const std::int64_t now = settings.now();
    const auto before = database.rows(1, "SELECT tries FROM wrong_tries WHERE who = :a", {who});
    const int tries = before.empty() ? 0 : std::stoi(before[0][0]);
    bool counted = false;
    database.transaction([&](Connection& db) {
        db.removeExpired("wrong_tries", "who", now);
        counted = db.run(
            "INSERT INTO wrong_tries VALUES (:a, :b, :c, :d) ON CONFLICT (who) DO UPDATE SET tries = excluded.tries, "
            "next_try = excluded.next_try, expires = excluded.expires "
            "WHERE wrong_tries.tries = :e AND wrong_tries.next_try <= :f",
            {who, tries + 1, now + pauseAfter(tries + 1), now + remembered, tries, now});
    });
    return counted;
}

}  // namespace server
