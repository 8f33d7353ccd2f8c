/*
 * Starts a real server for each test and talks to it over HTTP, as a client would. Settings and
 * clock belong to the fixture: a test that changes settings calls restart() to put them to use,
 * while a new value of now reaches the server through the function in settings.now. What the
 * database holds outlives a restart.
 */
#pragma once

#include <fmt/format.h>
#include <gtest/gtest.h>

#include <atomic>
#include <nlohmann/json.hpp>

#include "server/Server.h"
#include "server/base/Database.h"
#include "server/base/Http.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

using namespace server;

// A server with an empty database, and a clock that the test moves
struct ServerTest : testing::Test {
    struct User {
        std::string id, token, refreshToken;
    };
    static inline const std::string operatorToken = "the operator's";

    const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("server-" + GenerateRandomString(8));
    // Atomic, because the server may read it from its own threads while the test moves it.
    std::atomic<std::int64_t> now = 1'800'000'000;
    Settings settings{.database = folder / "test.db", .operatorToken = operatorToken, .gameVersion = "1.2.3"};
    std::optional<Server> running;

    ServerTest() {
        std::filesystem::create_directory(folder);
        settings.now = [this] { return now.load(); };
        // With this variable set, the public schema of a PostgreSQL database is dropped before
        // each test, so nothing worth keeping may be in it and two tests can't use it at once.
        if (std::getenv("DANDELION_TEST_POSTGRESQL")) {
            settings.database = "postgresql://dbname=postgres";
            Connection(settings.database).run("DROP SCHEMA public CASCADE; CREATE SCHEMA public");
        }
        restart();
    }
    ~ServerTest() override {
        // The server has to stop first, since its database may lie in the folder.
        running.reset();
        std::filesystem::remove_all(folder);
    }

    void restart() { running.emplace(settings); }

    Response ask(const std::string& method, const std::string& path, const std::string& token = "",
                 const std::string& body = "") {
        return fetch(running->address() + path, {.method = method, .token = token, .body = body});
    }
    Response form(const std::string& path, const Fields& fields) {
        return fetch(running->address() + path, {.method = "POST", .fields = fields});
    }
    std::string get(const std::string& path, const std::string& token = "") { return ask("GET", path, token).body; }

    static User userIn(const Response& response) {
        const Json session = Json::parse(response.body);
        return {textIn(session, "user"), textIn(session, "token"), textIn(session, "refreshToken")};
    }
    User anonymous() { return userIn(ask("POST", "/auth/anonymous")); }
    Response refresh(const User& user) {
        return ask("POST", "/auth/refresh", "", Json{{"refreshToken", user.refreshToken}}.dump());
    }
};
