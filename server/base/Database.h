#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <variant>
#include <vector>

namespace soci {
class session;
}

namespace server {

// Speaks the SQL that SQLite and PostgreSQL have in common. Values take the places of :a, :b … in their order.
class Connection {
   public:
    using Values = std::vector<std::variant<std::int64_t, std::string>>;
    using Row = std::vector<std::string>;  // numbers too come as texts, which keeps all 64 bits

    explicit Connection(const std::string& database);
    ~Connection();

    bool alive() const;  // an idle one dies when its PostgreSQL is restarted

    std::int64_t run(const std::string& sql, const Values& values = {});  // tells how many rows it changed
    std::vector<Row> rows(int columns, const std::string& sql, const Values& values = {});

    // A few of the table's rows that have expired: after an outage a million may wait.
    void removeExpired(const std::string& table, const std::string& key, std::int64_t now);

    // Until the transaction ends, nobody else gets past the lock of this name.
    void lock(const std::string& name);

   private:
    friend class Database;
    const bool postgresql;
    std::unique_ptr<soci::session> session;
};

// All that the server knows. Any thread may use it.
class Database {
   public:
    explicit Database(std::string database);  // makes the tables that are missing

    std::vector<Connection::Row> rows(int columns, const std::string& sql, const Connection::Values& values = {});
    std::int64_t run(const std::string& sql, const Connection::Values& values = {});

    // All of the work, or nothing of it when it throws
    void transaction(const std::function<void(Connection&)>& work);

    void borrow(const std::function<void(Connection&)>& work);  // a connection, for reading

   private:
    std::unique_ptr<Connection> takeIdle();

    const std::string database;
    std::mutex pool, oneWriter;
    std::vector<std::unique_ptr<Connection>> idle;
};

}  // namespace server
