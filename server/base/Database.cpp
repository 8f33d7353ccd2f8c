#include "server/base/Database.h"

#include <fmt/format.h>
#include <soci/postgresql/soci-postgresql.h>
#include <soci/soci.h>
#include <soci/sqlite3/soci-sqlite3.h>

#include <regex>

#include "server/base/Http.h"

namespace server {

namespace {

bool isPostgresql(const std::string& database) {
    return database.starts_with("postgresql://") || database.starts_with("postgres://");
}

// From "postgresql://user:password@host/name", or the pairs "host=… dbname=…" after the same scheme. What can't be read
// isn't quoted, nor is a password that ran into the place's name by a wrong sign: nobody is told a secret.
std::string connectionString(const std::string& database) {
    static const std::regex pairs(R"(\w+://(\s*\w+\s*=.*))");
    std::smatch found;
    const bool inPairs = std::regex_match(database, found, pairs);
    const std::string text = inPairs ? found[1].str() : database;
    const std::unique_ptr<PQconninfoOption, decltype(&PQconninfoFree)> options(PQconninfoParse(text.c_str(), nullptr),
                                                                               PQconninfoFree);
    Fields given{{"application_name", "dandelion"}};
    for (const PQconninfoOption* option = options.get(); option && option->keyword; ++option)
        if (option->val) given[option->keyword] = option->val;
    const std::string place = given["host"] + given["port"] + given["dbname"];
    if (!options || place.find_first_of("@=") != place.npos || (!inPairs && text.find(' ') != text.npos))
        throw std::runtime_error(
            std::string("the database's address can't be read; ") +
            (inPairs ? "it is host=… port=… dbname=… user=… password=…, with blanks between them, and a value with "
                       "blanks stands in single quotes"
                     : "in a password, @ is written %40, / is %2F, % is %25 and a blank is %20"));
    std::erase_if(given, [](auto& option) { return option.second.empty(); });
    return "postgresql://?" + encoded(given);  // SOCI takes other forms apart, and not always well
}

// {0} is a text that is ordered byte by byte. Older servers counted wrong tries among the passwords, where 0 stays now.
constexpr const char* tables[]{
    "documents (collection {0}, name {0}, rank_sort {0}, body TEXT NOT NULL, PRIMARY KEY (collection, name))",
    "accounts (provider {0}, subject {0}, user_id {0}, PRIMARY KEY (provider, subject))",
    "passwords (name {0} PRIMARY KEY, salt {0}, hash {0}, tries BIGINT NOT NULL, next_try BIGINT NOT NULL)",
    "wrong_tries (who {0} PRIMARY KEY, tries BIGINT NOT NULL, next_try BIGINT NOT NULL, expires BIGINT NOT NULL)",
    "tickets (digest {0} PRIMARY KEY, kind {0}, user_id {0}, details TEXT NOT NULL, expires BIGINT NOT NULL)",
    "sheets (name {0} PRIMARY KEY, body TEXT NOT NULL)",
    "tester_codes (code {0} PRIMARY KEY, used BIGINT NOT NULL)",
};
constexpr const char* indexes[]{
    "documents_by_rank ON documents (collection, rank_sort, name)",
    "accounts_by_user ON accounts (user_id)",
    "tickets_by_user ON tickets (user_id)",
    "tickets_by_expiry ON tickets (expires)",
    "wrong_tries_by_expiry ON wrong_tries (expires)",
};

void prepare(soci::statement& statement, const std::string& sql, const Connection::Values& values) {
    for (auto& value : values) std::visit([&](const auto& held) { statement.exchange(soci::use(held)); }, value);
    statement.alloc();
    statement.prepare(sql, soci::details::st_one_time_query);
    statement.define_and_bind();
}

}  // namespace

Connection::Connection(const std::string& database) : postgresql(isPostgresql(database)) {
    if (postgresql) {
        session = std::make_unique<soci::session>(soci::postgresql, connectionString(database));
        run("SET client_min_messages = warning");
    } else {
        session = std::make_unique<soci::session>(soci::sqlite3, fmt::format(R"(db="{}" timeout=10)", database));
        rows(1, "PRAGMA journal_mode = WAL");  // so that readers don't wait for the writer
    }
}

Connection::~Connection() = default;

bool Connection::alive() const { return session->is_connected(); }

std::int64_t Connection::run(const std::string& sql, const Values& values) {
    soci::statement statement(*session);
    prepare(statement, sql, values);
    statement.execute(true);
    return statement.get_affected_rows();
}

std::vector<Connection::Row> Connection::rows(int columns, const std::string& sql, const Values& values) {
    Row row(columns);
    soci::statement statement(*session);
    for (std::string& cell : row) statement.exchange(soci::into(cell));
    prepare(statement, sql, values);
    std::vector<Row> all;
    for (statement.execute(false); statement.fetch();) all.push_back(row);
    return all;
}

// Whoever meets rows that somebody else is removing takes others.
void Connection::removeExpired(const std::string& table, const std::string& key, std::int64_t now) {
    run(fmt::format("DELETE FROM {0} WHERE {1} IN (SELECT {1} FROM {0} WHERE expires <= :a LIMIT 20{2})", table, key,
                    postgresql ? " FOR UPDATE SKIP LOCKED" : ""),
        {now});
}

// In SQLite a transaction has the whole database to itself.
void Connection::lock(const std::string& name) {
    if (postgresql) rows(1, "SELECT 1 FROM pg_advisory_xact_lock(hashtext(:a))", {name});
}

Database::Database(std::string name) : database(std::move(name)) {
    transaction([](Connection& db) {
        const char* text = db.postgresql ? R"(TEXT COLLATE "C" NOT NULL)" : "TEXT NOT NULL";
        db.lock("tables");
        for (const char* table : tables) db.run("CREATE TABLE IF NOT EXISTS " + fmt::format(fmt::runtime(table), text));
        for (const char* index : indexes) db.run(std::string("CREATE INDEX IF NOT EXISTS ") + index);
    });
}

// A connection that failed or died isn't used again, so a database that was away is found anew.
void Database::borrow(const std::function<void(Connection&)>& work) {
    std::unique_ptr<Connection> connection = takeIdle();
    while (connection && !connection->alive()) connection = takeIdle();
    try {
        if (!connection) connection = std::make_unique<Connection>(database);
        work(*connection);
    } catch (const soci::soci_error& error) {
        throw std::runtime_error("database: " + error.get_error_message());  // what() would tell the values, too
    }
    std::lock_guard lock(pool);
    idle.push_back(std::move(connection));
}

std::unique_ptr<Connection> Database::takeIdle() {
    const std::lock_guard lock(pool);
    if (idle.empty()) return nullptr;
    auto connection = std::move(idle.back());
    idle.pop_back();
    return connection;
}

std::vector<Connection::Row> Database::rows(int columns, const std::string& sql, const Connection::Values& values) {
    std::vector<Connection::Row> found;
    borrow([&](Connection& db) { found = db.rows(columns, sql, values); });
    return found;
}

std::int64_t Database::run(const std::string& sql, const Connection::Values& values) {
    std::int64_t changed = 0;
    transaction([&](Connection& db) { changed = db.run(sql, values); });
    return changed;
}

// Work that throws takes its connection along, and with it all that wasn't committed.
void Database::transaction(const std::function<void(Connection&)>& work) {
    const bool postgresql = isPostgresql(database);
    std::unique_lock turn(oneWriter, std::defer_lock);
    if (!postgresql) turn.lock();  // SQLite's own way to wait is to sleep and try again
    borrow([&](Connection& db) {
        db.run(postgresql ? "BEGIN" : "BEGIN IMMEDIATE");
        work(db);
        db.run("COMMIT");
    });
}

}  // namespace server
