/*
 * Fixture that starts a local server and a whole game that talks to it. The constructor makes the
 * data folder and link first, then open builds the app, connection and game on top of them. Tests
 * start asynchronous work and drive it with waitFor, finishJob or result, which tick the app until
 * it is done. The static helpers bypass the game and speak to the server directly.
 */
#pragma once

#include <nlohmann/json.hpp>
#include <thread>

#include "GameTest.h"
#include "engine/base/Log.h"
#include "engine/platform/Internet.h"
#include "engine/platform/Web.h"
#include "online/account/CloudManager.h"
#include "online/service/ServerLink.h"
#include "server/base/Http.h"

// The game as it runs for a player without a server's address: with its own, over real connections
struct OnlineTest : testing::Test {
    using json = nlohmann::json;

    TestFolder folder;
    std::optional<ServerLink> link;
    std::optional<App> app;
    std::optional<Internet> internet;
    std::optional<Game> game;

    OnlineTest() {
        setenv("DANDELION_OPERATOR_TOKEN", "the operator's", true);
        setDataFolder(folder.path / "data");
        link.emplace();
        open();
    }
    ~OnlineTest() override {
        close();
        unsetenv("DANDELION_OPERATOR_TOKEN");
    }

    void open() {
        app.emplace(App::Fixed{});
        internet.emplace();
        TextSetting::TextFirstSetting();
        game.emplace();
        loadSavedGame();
        app->tick();
        finishJob();
    }
    // Takes things down in the reverse order of open. Folder and link stay, so a following open
    // finds the same files and server.
    void close() {
        game.reset();
        internet.reset();
        app.reset();
    }

    void waitFor(const std::function<bool()>& done) {
        // Gives up after 30,000 rounds of at least a millisecond, that is no sooner than 30
        // seconds.
        for (int left = 30'000; left > 0 && !done(); --left) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            app->tick();
        }
        ASSERT_TRUE(done());
    }
    void finishJob() {
        waitFor([] { return !hub().cloud->busy(); });
    }

    template <class T>
    T result(Task<T> task) {
        waitFor([&] { return task.done(); });
        // Resuming by hand hands over the value, or throws the error with which the task ended.
        return task.operator co_await().await_resume();
    }

    // Past the game, as the server's operator
    static json board(const std::string& path) {
        return json::parse(server::fetch(serverAddress() + "/rankings/" + path + ".json").body);
    }
    static void putOnBoard(const std::string& path, const json& value) {
        const server::Request put{.method = "PUT", .token = operatorToken(), .body = value.dump()};
        ASSERT_EQ(server::fetch(serverAddress() + "/rankings/" + path + ".json", put).status, 200);
    }
};
