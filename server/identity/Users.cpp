#include "server/identity/Users.h"

#include <nlohmann/json.hpp>

#include "server/base/Database.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"
#include "server/data/JsonTree.h"
#include "server/identity/Passwords.h"

namespace server {

namespace {

constexpr int recent = 5 * 60;  // seconds

std::string newUser() { return GenerateRandomString(20); }
std::string refreshTokenIn(const Request& request) { return textIn(parseJson(request.body), "refreshToken"); }

}  // namespace

Tickets::Ticket Users::accessOf(const Request& request) {
    auto ticket = tickets.look(Tickets::access, request.token);
    if (!ticket) throw Refused(401, "bad-token");
    return *ticket;
}

std::string Users::userOf(const Request& request) { return accessOf(request).user; }

void Users::needUser(Connection& db, const Request& request) const {
    if (!tickets.look(db, Tickets::access, request.token)) throw Refused(401, "bad-token");
}

bool Users::isOperator(const Request& request) const {
    return !settings.operatorToken.empty() && sameSecret(request.token, settings.operatorToken);
}

void Users::needOperator(const Request& request) const {
    if (!isOperator(request)) throw Refused(403, "forbidden");
}

std::string Users::userOfAccount(const std::string& provider, const std::string& subject) {
    database.run("INSERT INTO accounts VALUES (:a, :b, :c) ON CONFLICT DO NOTHING", {provider, subject, newUser()});
    return database.rows(1, "SELECT user_id FROM accounts WHERE provider = :a AND subject = :b", {provider, subject})
        .at(0)[0];
}

Response Users::beginSession(const std::string& user, const std::string& subject) {
    const Tickets::Ticket ticket{user, {{"subject", subject}, {"signedIn", std::to_string(settings.now())}}};
    Response answer;
    database.transaction(
        [&](Connection& db) { answer = session(db, ticket, tickets.issue(db, Tickets::refresh, ticket)); });
    return answer;
}

Response Users::session(Connection& db, const Tickets::Ticket& ticket, const std::string& refreshToken) const {
    const Json answer{{"user", ticket.user},
                      {"subject", ticket.details.at("subject")},
                      {"token", tickets.issue(db, Tickets::access, ticket)},
                      {"refreshToken", refreshToken},
                      {"recent", signedInRecently(ticket)}};
    return {.body = answer.dump()};
}

bool Users::signedInRecently(const Tickets::Ticket& ticket) const {
    return settings.now() - std::stoll(ticket.details.at("signedIn")) < recent;
}

Response Users::signInAnonymously(const Request&) { return beginSession(newUser(), ""); }

// The refresh token stays the same: a game that is killed before it has written down a new one would be locked out. No
// access comes from it while the user is being deleted.
Response Users::refresh(const Request& request) {
    const std::string token = refreshTokenIn(request);
    std::optional<Tickets::Ticket> ticket;
    Response answer;
    database.transaction([&](Connection& db) {
        if ((ticket = tickets.prolong(db, Tickets::refresh, token))) answer = session(db, *ticket, token);
    });
    if (!ticket) throw tickets.look(Tickets::orphan, token) ? Refused(410, "deleted") : Refused(401, "bad-token");
    return answer;
}

Response Users::signOut(const Request& request) {
    tickets.take(Tickets::refresh, refreshTokenIn(request));
    tickets.take(Tickets::access, request.token);
    return {.body = "{}"};
}

// Entries on the boards stay.
Response Users::remove(const Request& request) {
    const Tickets::Ticket ticket = accessOf(request);
    if (!signedInRecently(ticket)) throw Refused(403, "recent-sign-in-needed");
    database.transaction([&](Connection& db) {
        JsonTree::removeUser(db, ticket.user);
        db.run(
            "DELETE FROM passwords WHERE name IN (SELECT subject FROM accounts WHERE user_id = :a AND provider = :b)",
            {ticket.user, Passwords::provider});
        db.run("DELETE FROM accounts WHERE user_id = :a", {ticket.user});
        Tickets::revokeAll(db, ticket.user);
    });
    return {.body = "{}"};
}

}  // namespace server
