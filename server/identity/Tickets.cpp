#include "server/identity/Tickets.h"

#include <nlohmann/json.hpp>

#include "server/base/Database.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

namespace server {

std::string Tickets::issue(const Kind& kind, const Ticket& ticket) {
    std::string secret;
    database.transaction([&](Connection& db) { secret = issue(db, kind, ticket); });
    return secret;
}

std::string Tickets::issue(Connection& db, const Kind& kind, const Ticket& ticket) const {
    std::string secret = newSecret();
    const std::int64_t now = settings.now();
    db.removeExpired("tickets", "digest", now);
    db.run("INSERT INTO tickets VALUES (:a, :b, :c, :d, :e)",
           {digestOf(secret), kind.name, ticket.user, Json(ticket.details).dump(), now + kind.seconds});
    return secret;
}

std::optional<Tickets::Ticket> Tickets::look(const Kind& kind, const std::string& secret) {
    std::optional<Ticket> ticket;
    database.borrow([&](Connection& db) { ticket = look(db, kind, secret); });
    return ticket;
}

std::optional<Tickets::Ticket> Tickets::look(Connection& db, const Kind& kind, const std::string& secret) const {
    const auto rows =
        db.rows(2, "SELECT user_id, details FROM tickets WHERE digest = :a AND kind = :b AND expires > :c",
                {digestOf(secret), kind.name, settings.now()});
    if (rows.empty()) return {};
    return Ticket{rows[0][0], Json::parse(rows[0][1]).get<Fields>()};
}

std::optional<Tickets::Ticket> Tickets::take(const Kind& kind, const std::string& secret) {
    auto ticket = look(kind, secret);
    if (ticket && !database.run("DELETE FROM tickets WHERE digest = :a", {digestOf(secret)})) return {};
    return ticket;
}

std::optional<Tickets::Ticket> Tickets::prolong(Connection& db, const Kind& kind, const std::string& secret) const {
    const std::int64_t now = settings.now();
    db.run("UPDATE tickets SET expires = :a WHERE digest = :b AND kind = :c AND expires > :d",
           {now + kind.seconds, digestOf(secret), kind.name, now});
    return look(db, kind, secret);
}

// The user's other devices are to learn what became of the account, and nothing else stays.
void Tickets::revokeAll(Connection& db, const std::string& user) {
    db.run("UPDATE tickets SET kind = :a, user_id = '', details = '{}' WHERE user_id = :b AND kind = :c",
           {orphan.name, user, refresh.name});
    db.run("DELETE FROM tickets WHERE user_id = :a", {user});
}

}  // namespace server
