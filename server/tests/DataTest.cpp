#include <thread>

#include "ServerTest.h"
#include "server/data/BoardEntry.h"

struct DataTest : ServerTest {
    const User ann = anonymous();
    const std::string node = "/users/" + ann.id;

    int send(const std::string& method, const std::string& path, const std::string& body = "") {
        return ask(method, path + ".json", ann.token, body).status;
    }
    std::string read(const std::string& path) { return get(path + ".json", ann.token); }
};

TEST_F(DataTest, KeepsValuesExactlyAndOverARestart) {
    const std::string goods =
        R"({"big":9223372036854775807,"list":[],"money":0.1,"name":"O'Neil\u0000; 안녕","two":[1,2]})";
    ASSERT_EQ(send("PUT", node + "/Goods", goods), 200);
    restart();
    EXPECT_EQ(read(node + "/Goods"), goods);
    EXPECT_EQ(read(node + "/Goods/big"), "9223372036854775807");
    EXPECT_EQ(read(node + "/Goods/two/1"), "2");
    for (auto* missing : {"/Pets", "/Goods/small", "/Goods/big/deeper", "/Goods/two/2"})
        EXPECT_EQ(read(node + missing), "null") << missing;
}

TEST_F(DataTest, ReplacesUpdatesAndRemoves) {
    send("PUT", node, R"({"A":{"x":1},"B":[1],"C":3,"D":4})");
    send("PATCH", node, R"({"B":{"new":true},"C":null,"E":null})");
    EXPECT_EQ(read(node), R"({"A":{"x":1},"B":{"new":true},"D":4})");
    send("DELETE", node + "/D");
    send("PUT", node + "/A", R"({"only":1})");
    EXPECT_EQ(read(node), R"({"A":{"only":1},"B":{"new":true}})");
    send("DELETE", node);
    EXPECT_EQ(read(node), "null");

    const std::string entry = "/rankings/Money/" + ann.id;
    send("PATCH", entry, R"({"score":1,"hair":2})");
    send("PATCH", "/rankings", Json{{"Money/" + ann.id + "/hair", nullptr}, {"Money/" + ann.id + "/acc", 3}}.dump());
    EXPECT_EQ(read(entry), R"({"acc":3,"score":1})");
}

TEST_F(DataTest, ASaveIsWrittenInWholeDocumentsAndNothingElseWaitsForItsTurn) {
    send("PUT", node + "/A", R"({"x":1})");
    Database(settings.database).transaction([&](Connection& db) {
        db.lock("users/" + ann.id);
        EXPECT_EQ(send("PATCH", node, R"({"A/x":2})"), 400);
        EXPECT_EQ(send("PATCH", node + "/A", R"({"x":2})"), 400);
        EXPECT_EQ(send("PUT", node + "/A/x", "2"), 400);
        EXPECT_EQ(send("DELETE", node + "/A/x"), 400);
    });
    EXPECT_EQ(read(node), R"({"A":{"x":1}})");
}

TEST_F(DataTest, AnUpdateIsAllOrNothing) {
    send("PUT", node, R"({"A":1,"Z":2})");
    const std::string house = "Houselv/" + ann.id, key = "Money/" + ann.id + "/rankSort";
    EXPECT_EQ(send("PATCH", "/rankings", Json{{house, {{"score", 1}}}, {key, "z"}}.dump()), 400);
    EXPECT_EQ(read("/rankings/" + house), "null");
    Json many{{"A", 7}};
    for (int i = 0; i < 70; ++i) many["more" + std::to_string(i)] = i;
    EXPECT_EQ(send("PATCH", node, many.dump()), 413);
    EXPECT_EQ(send("PATCH", "/users", Json{{ann.id + "/A", 7}, {"bob/A", 7}}.dump()), 403);
    EXPECT_EQ(read(node), R"({"A":1,"Z":2})");
}

TEST_F(DataTest, WritersAtTheSameTimeLoseNothingAndMixNothing) {
    const std::string entry = "/rankings/Money/" + ann.id;
    std::vector<std::thread> writers;
    for (auto* member : {"score", "bird", "hair", "costume", "acc", "petHead", "petLeg", "petWing"})
        writers.emplace_back([=, this] {
            EXPECT_EQ(send("PATCH", entry, Json{{member, 1}}.dump()), 200);
            EXPECT_EQ(send("PATCH", node, Json{{"A", member}, {"Z", member}}.dump()), 200);
            const Json seen = Json::parse(read(node));
            EXPECT_EQ(seen["A"], seen["Z"]);
        });
    for (auto& writer : writers) writer.join();
    EXPECT_EQ(Json::parse(read(entry)).size(), 8u);
}

TEST_F(DataTest, PrivatePathsOpenToTheirUserOnly) {
    const std::string entry = "/rankings/Money/" + ann.id;
    send("PUT", node + "/A", "1");
    send("PUT", entry, R"({"score":1})");
    now += 3600;
    const std::pair<std::string, int> strangers[]{
        {"", 401}, {ann.id, 401}, {ann.token, 401}, {ann.refreshToken, 401}, {anonymous().token, 403}};
    for (auto& [token, status] : strangers) {
        for (const std::string& path : {node, node + "/A", std::string("/users"), std::string("/rankings")})
            EXPECT_EQ(ask("GET", path + ".json", token).status, status) << path;
        for (auto* method : {"PUT", "PATCH", "DELETE"})
            for (const std::string& path : {node, node + "/A", entry, entry + "/score", std::string("/rankings/Money")})
                EXPECT_EQ(ask(method, path + ".json", token, R"({"score":2})").status, status) << method << path;
        EXPECT_EQ(ask("POST", "/cleanRankings", token, R"({"gameMode":"Money","maxRankCount":1})").status, 403);
        EXPECT_EQ(ask("PUT", "/sheets/version.csv", token, "UPDATE,9").status, 403);
        EXPECT_EQ(ask("POST", "/sheets/testers.csv", token, "TSTMINE").status, 403);
    }
    EXPECT_EQ(ask("GET", node + ".json", operatorToken).status, 401);
    EXPECT_EQ(ask("DELETE", node + ".json", operatorToken).status, 403);
    EXPECT_EQ(get(entry + "/score.json"), "1");
    EXPECT_EQ(get(node + ".json", userIn(refresh(ann)).token), R"({"A":1})");
}

TEST_F(DataTest, AnEntryHoldsKnownMembersOfKnownTypes) {
    const std::string entry = "/rankings/Money/" + ann.id;
    for (auto* body : {R"({"score":"many"})", R"({"score":1.5})", R"({"score":9223372036854775808})", R"({"cheat":1})",
                       R"({"hair":2147483648})", R"({"hair/deep":1})", R"({"rankSort":"z"})", R"({"userName":"a\nb"})",
                       R"({"score":1,"timestamp":5,"rankSort":"00000000000000000002_9999999994"})"})
        EXPECT_EQ(send("PATCH", entry, body), 400) << body;
    EXPECT_EQ(send("PUT", entry, "5"), 400);
    EXPECT_EQ(read("/rankings/Money"), "null");
    EXPECT_EQ(send("PATCH", "/rankings", Json{{"Anything/" + ann.id, {{"score", 1}}}}.dump()), 403) << "no board";
    EXPECT_EQ(send("GET", "/rankings/Anything"), 403);
}

TEST_F(DataTest, AUserHasRoomForTheLongestSaveAndNoMore) {
    const std::string most(900'000, 'a'), rest(99'900, 'b'), more(100, 'c');
    EXPECT_EQ(send("PUT", node + "/A", Json(most).dump()), 200);
    EXPECT_EQ(send("PUT", node + "/B", Json(rest).dump()), 200);
    EXPECT_EQ(send("PUT", node + "/C", Json(more).dump()), 413);
    EXPECT_EQ(send("PATCH", node, Json{{"A", nullptr}, {"C", most}}.dump()), 200);
    EXPECT_EQ(Json::parse(read(node)), Json({{"B", rest}, {"C", most}}));
}

TEST_F(DataTest, OrdersAndTrimsABoard) {
    const auto entry = [](int score) {
        return Json{{"score", score}, {"timestamp", 5}, {"rankSort", CreateRankSort(score, 5)}};
    };
    const Json board{{"a", entry(9)}, {"B", entry(100)}, {"c", entry(10)}, {"z", {{"hair", 1}}}};
    ASSERT_EQ(ask("PUT", "/rankings/Money.json", operatorToken, board.dump()).status, 200);
    const auto last = [&](int count) {
        std::string names;
        const auto found =
            nlohmann::ordered_json::parse(get(fmt::format("/rankings/Money.json?orderBy=rankSort&last={}", count)));
        for (auto& member : found.items()) names += member.key();
        return names;
    };
    EXPECT_EQ(last(25), "zacB");
    EXPECT_EQ(last(2), "cB");
    EXPECT_EQ(ask("POST", "/cleanRankings", operatorToken, R"({"gameMode":"Money","maxRankCount":3})").status, 200);
    EXPECT_EQ(last(25), "acB");
}

TEST_F(DataTest, AWholeBoardIsItsBestThousand) {
    Json board;
    for (int i = 1; i <= 1002; ++i) board["player" + std::to_string(i)] = {{"score", i}};
    ASSERT_EQ(ask("PUT", "/rankings/Money.json", operatorToken, board.dump()).status, 200);
    board.erase("player1");
    board.erase("player2");
    EXPECT_EQ(Json::parse(get("/rankings/Money.json")), board);
}

TEST_F(ServerTest, NothingOutlivesAUserWhoIsDeletedWhileSaving) {
    const std::string game = Json{{"A", std::string(300'000, 'a')}}.dump();
    for (int round = 0; round < 10; ++round) {
        const User user = anonymous();
        const std::string node = "/users/" + user.id + ".json";
        std::vector<std::thread> devices;
        for (int i = 0; i < 4; ++i)
            devices.emplace_back([&] {
                ask("PATCH", node, user.token, game);
                ask("PATCH", node, userIn(refresh(user)).token, game);
            });
        std::this_thread::sleep_for(std::chrono::milliseconds(round * 2));
        EXPECT_EQ(ask("DELETE", "/auth/user", user.token).status, 200);
        for (auto& device : devices) device.join();
    }
    EXPECT_TRUE(Connection(settings.database).rows(1, "SELECT name FROM documents").empty());
}

TEST_F(ServerTest, OldTicketsAreClearedAFewAtATime) {
    Connection database(settings.database);
    for (int i = 0; i < 100; ++i)
        database.run("INSERT INTO tickets VALUES (:a, 'access', '', '{}', 5)", {std::to_string(i)});
    const auto left = [&] { return database.rows(1, "SELECT digest FROM tickets WHERE expires = 5").size(); };
    anonymous();
    EXPECT_TRUE(left() > 0 && left() < 100) << left();
    for (int i = 0; i < 5; ++i) anonymous();
    EXPECT_EQ(left(), 0u);
}

TEST_F(DataTest, ABadRequestGetsAStatusAndAWord) {
    const std::tuple<std::string, std::string, std::string, int, std::string> cases[]{
        {"PUT", node + "/A.json", "{", 400, "no-json"},
        {"PUT", node + "/A.json", std::string("5\0 hens", 7), 400, "no-json"},
        {"PUT", node + "/A.json", std::string(100'000, '['), 400, "too-deep"},
        {"PUT", node + "/A.json", std::string(5 << 20, ' '), 413, "too-large"},
        {"PATCH", node + ".json", "[1]", 400, "no-object"},
        {"PUT", node + ".json", R"({"a/b":1})", 400, "bad-path"},
        {"GET", node + "//A.json", "", 400, "bad-path"},
        {"GET", node + "/%FF%00.json", "", 400, "bad-path"},
        {"GET", "/" + std::string(5000, 'a'), "", 414, "path-too-long"},
        {"GET", "/rankings/Money.json?orderBy=rankSort&last=-1", "", 400, "bad-query"},
        {"GET", "/rankings/Money.json?orderBy=rankSort&last=50000", "", 400, "bad-query"},
        {"GET", "/rankings/Money.json?orderBy=score&last=1", "", 400, "bad-query"},
        {"GET", node + ".json?orderBy=rankSort&last=1", "", 400, "bad-query"},
        {"POST", "/auth/refresh", "[]", 401, "bad-token"},
        {"GET", "/nothing", "", 404, "no-such-path"},
    };
    for (auto& [method, path, body, status, word] : cases) {
        const Response answer = ask(method, path, ann.token, body);
        EXPECT_EQ(answer.status, status) << word;
        EXPECT_EQ(answer.body, Json({{"error", word}}).dump());
    }
}

TEST_F(ServerTest, TellsTheDateAndTheVersionSheet) {
    EXPECT_EQ(ask("GET", "/").headers["Date"], "Fri, 15 Jan 2027 08:00:00 GMT");
    EXPECT_EQ(get("/sheets/version.csv"), "VERSION_AOS,1.2.3\nNOTICE,\nUPDATE,\n");
    ask("PUT", "/sheets/version.csv", operatorToken, "UPDATE\t2.0\r\nNOTICE,Hello, hens");
    EXPECT_EQ(get("/sheets/version.csv"), "UPDATE,2.0\nNOTICE,Hello, hens\n");
}

TEST_F(ServerTest, ATestersCodeIsMarkedOnceAndShownToNobodyElse) {
    ask("POST", "/sheets/testers.csv", operatorToken, "TSTone\n\"TSTTWO\"\n");
    EXPECT_EQ(get("/sheets/testers.csv"), "");
    EXPECT_EQ(get("/sheets/testers.csv?code=TSTOne"), "TSTONE,FALSE\n");
    EXPECT_EQ(form("/sheets/mark", {{"code", "TSTone"}}).body, "UPDATED");
    EXPECT_EQ(form("/sheets/mark", {{"code", "TSTONE"}}).body, "ALREADY_USED");
    EXPECT_EQ(form("/sheets/mark", {{"code", "TST' OR 1=1"}}).body, "NOT_FOUND");
    EXPECT_EQ(ask("POST", "/sheets/testers.csv", operatorToken, "TSTONE").body, "TSTONE,TRUE\nTSTTWO,FALSE\n");
}

TEST_F(DataTest, ARestartOfTheDatabaseFailsNoRequest) {
    if (settings.database.find("postgresql") != 0) GTEST_SKIP() << "SQLite has none";
    std::vector<std::thread> clients;
    for (int i = 0; i < 8; ++i) clients.emplace_back([this] { send("PUT", node + "/A", "1"); });
    for (auto& client : clients) client.join();
    Connection("postgres:///postgres")
        .rows(1,
              "SELECT pg_terminate_backend(pid)::text FROM pg_stat_activity WHERE client_port IS NOT NULL "
              "AND pid <> pg_backend_pid()");
    for (int i = 0; i < 8; ++i) EXPECT_EQ(send("PUT", node + "/A", "2"), 200);
}

TEST(DatabaseTest, AnAddressThatFailsTellsNoPassword) {
    for (const std::string address :
         {"postgresql://ann:secret@127.0.0.1:1/days", "postgresql://host=127.0.0.1 port=1 user=ann password=secret",
          "postgresql://ann:p@secret@127.0.0.1:1/days", "postgresql://ann:secret/1@127.0.0.1:1/days",
          "postgresql://ann:%secret@127.0.0.1:1/days", "postgresql://host=127.0.0.1 password=my secret",
          "postgresql://host=127.0.0.1;port=1;password=secret", "postgresql://host:127.0.0.1 port:1 password:secret"}) {
        try {
            Database{address};
            ADD_FAILURE() << address;
        } catch (const std::runtime_error& error) {
            EXPECT_EQ(std::string(error.what()).find("secret"), std::string::npos) << error.what();
        }
    }
}

TEST_F(ServerTest, ASecondServerDoesNotShareThePort) {
    const std::string address = running->address();
    settings.port = std::stoi(address.substr(address.rfind(':') + 1));
    EXPECT_THROW(Server{settings}, std::runtime_error);
}
