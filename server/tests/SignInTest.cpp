/*
 * Walks through whole sign-ins over HTTP. start() hands in the digest of a verifier, the password
 * page or an issuer leads back to a loopback address with a code, and trade() exchanges that code
 * and the verifier for tokens. The first fixture has no issuer and so gets the password page; the
 * second one runs an issuer inside the test and can make it lie. Tests move the clock to let codes
 * and sign-ins age.
 */
#include <latch>
#include <thread>

#include "ServerTest.h"

namespace {

// Without the text before, the result is empty. Without the character after, it runs to the end,
// as substr cuts a length that is too large: "state=" and '&' find "mine" in
// "?code=abc&state=mine".
std::string between(const std::string& text, const std::string& before, char after) {
    const std::size_t at = text.find(before);
    if (at == text.npos) return "";
    const std::size_t start = at + before.size();
    return text.substr(start, text.find(after, start) - start);
}

std::string whereTo(Response response) { return response.headers["Location"]; }

}  // namespace

struct SignInTest : ServerTest {
    // Only its digest goes out with start(). The verifier itself is first sent by trade(), which
    // proves that both come from the same client.
    const std::string verifier = newSecret();

    Response start(const std::string& provider = "google") {
        return ask("GET", withQuery("/auth/start", {{"provider", provider},
                                                    {"port", "4567"},
                                                    {"state", "mine"},
                                                    {"challenge", digestOf(verifier)}}));
    }
    Response fillIn(const std::string& wish, const std::string& name, const std::string& password,
                    const std::string& realIp = "") {
        // Each call opens a page of its own, so one attempt is not used for two tries.
        const std::string attempt = between(start().body, R"(name="attempt" value=")", '"');
        return fetch(running->address() + "/auth/password",
                     {.method = "POST",
                      .fields = {{"attempt", attempt}, {"wish", wish}, {"name", name}, {"password", password}},
                      .realIp = realIp});
    }
    Response trade(const Response& back, const std::string& proof) {
        const Json asked{{"code", between(whereTo(back), "code=", '&')}, {"verifier", proof}};
        return ask("POST", "/auth/token", "", asked.dump());
    }
    User signIn(const std::string& wish, const std::string& name) {
        return userIn(trade(fillIn(wish, name, "hens and hay"), verifier));
    }
};

TEST_F(SignInTest, ANameAndAPasswordLeadToTheSameUserAgain) {
    const User ann = signIn("create", "Ann");
    ASSERT_NE(ann.id, "");
    // Names that differ only in case are one name, so this one is taken. Below, a space in front
    // makes no difference either.
    EXPECT_EQ(fillIn("create", "ann", "somebody else").status, 403);
    EXPECT_EQ(fillIn("create", "Bob", "short").status, 403);
    EXPECT_EQ(signIn("signIn", " ANN").id, ann.id);
    // The page shows the name again after a failed try, so it must not come back as markup.
    EXPECT_EQ(fillIn("signIn", "\"><script>", "hens and hay").body.find("<script>"), std::string::npos);

    // One column takes the texts of both tables, so that a single loop can look for tokens and
    // password in plain form.
    const auto kept = Connection(settings.database)
                          .rows(1, "SELECT digest || details FROM tickets UNION SELECT salt || hash FROM passwords");
    for (auto& row : kept)
        for (const std::string& secret : {ann.token, ann.refreshToken, std::string("hens and hay")})
            EXPECT_EQ(row[0].find(secret), std::string::npos);
}

TEST_F(SignInTest, WithoutWordsForThePageNoServerStarts) {
    for (auto* file : {"assets/texts/CSVSentence.csv", "assets/texts", "README.md"}) {
        settings.texts = file;
        // A second server is built beside the one of the fixture, which goes on with its earlier
        // settings.
        EXPECT_THROW(Server{settings}, std::runtime_error) << file;
    }
}

TEST_F(SignInTest, WrongTriesSlowDownTheirOwnAddressOnly) {
    signIn("create", "Ann");
    const auto status = [this](const std::string& password, const std::string& address) {
        return fillIn("signIn", "Ann", password, address).status;
    };
    // These three share the first four groups of the address and are counted together. So the
    // fourth neighbour has to wait even with the right password, while 2001:db8:0:1::4, which
    // differs in the fourth group, gets in. Its success doesn't free the others; two seconds do.
    for (auto* address : {"2001:db8::1", "2001:db8::2", "2001:db8::3"})
        EXPECT_EQ(status("a wrong guess", address), 403);
    EXPECT_EQ(status("hens and hay", "2001:db8::4"), 429);
    EXPECT_EQ(status("hens and hay", "2001:db8:0:1::4"), 303);
    EXPECT_EQ(status("hens and hay", "2001:db8::4"), 429);
    now += 2;
    EXPECT_EQ(status("hens and hay", "2001:db8::4"), 303);

    // The requests don't come from this proxy, so the address they claim must not count. Three
    // guesses under three addresses are then one sender's, and the fourth gets 429.
    settings.proxy = "10.0.0.1";
    restart();
    for (auto* madeUp : {"10.0.0.1", "10.0.0.2", "10.0.0.3"}) EXPECT_EQ(status("a wrong guess", madeUp), 403);
    EXPECT_EQ(status("a wrong guess", "10.0.0.4"), 429);
}

TEST(InputTest, AnAddressIsTheSameHoweverItIsWritten) {
    // Wrong tries are counted by address, so one sender must not have several spellings. The first
    // pair is an IPv4 address and its form mapped into IPv6.
    EXPECT_EQ(addressBytes("::ffff:127.0.0.1"), addressBytes("127.0.0.1"));
    EXPECT_EQ(addressBytes("2001:DB8::0:1"), addressBytes("2001:db8::1"));
    EXPECT_NE(addressBytes("127.0.0.2"), addressBytes("127.0.0.1"));
    // Some parsers take "5" and "127.0.0" for short forms of an IPv4 address; here they are none.
    for (auto* none : {"", "5", "127.0.0", "localhost"}) EXPECT_EQ(addressBytes(none), "") << none;
}

TEST_F(SignInTest, ManyPasswordsAtOnceOccupyFewThreads) {
    std::atomic<int> refused = 0, answered = 0;
    std::vector<std::thread> strangers;
    for (int i = 0; i < 16; ++i)
        strangers.emplace_back([&, i] {
            const int status = fillIn("create", "Ann" + std::to_string(i), "hens and hay").status;
            ++(status == 503 ? refused : answered);
        });
    for (auto& stranger : strangers) stranger.join();
    // Answered is whatever did not get 503. Some must be turned away at once instead of queueing,
    // and the sign-in at the end shows that the places become free again.
    EXPECT_GE(answered, 4);
    EXPECT_GT(refused, 0);
    EXPECT_NE(signIn("create", "Bob").id, "");
}

TEST_F(SignInTest, ACodeGoesToTheLoopbackAddressAndWorksOnceWithItsVerifier) {
    EXPECT_EQ(ask("GET", "/auth/start?provider=google&state=a&challenge=b&port=1@evil.test").status, 400);
    const Response back = fillIn("create", "Ann", "hens and hay");
    EXPECT_TRUE(whereTo(back).starts_with("http://127.0.0.1:4567/?code="));
    EXPECT_EQ(between(whereTo(back), "state=", '&'), "mine");
    EXPECT_EQ(trade(back, verifier).status, 200);
    // The verifier is still right, but the code is spent.
    EXPECT_EQ(trade(back, verifier).status, 401);
    EXPECT_EQ(trade(fillIn("signIn", "Ann", "hens and hay"), "a thief's").status, 401);
    // This code is unused and its verifier right, so only its age of 300 seconds can be the reason
    // for the refusal.
    const Response late = fillIn("signIn", "Ann", "hens and hay");
    now += 300;
    EXPECT_EQ(trade(late, verifier).status, 401);
}

TEST_F(SignInTest, DeletionNeedsARecentSignInAndLeavesOnlyTheBoards) {
    const User old = signIn("create", "Ann");
    const std::string node = "/users/" + old.id + ".json", entry = "/rankings/Money/" + old.id + ".json";
    ask("PUT", node, old.token, R"({"A":1})");
    ask("PUT", entry, old.token, R"({"score":1})");
    now += 600;
    // Refreshing gives a new token but doesn't count as a new sign-in, which lies 600 seconds
    // back. The refusal must leave the data as it was.
    EXPECT_EQ(ask("DELETE", "/auth/user", userIn(refresh(old)).token).status, 403);
    EXPECT_EQ(get(node, old.token), R"({"A":1})");

    EXPECT_EQ(ask("DELETE", "/auth/user", signIn("signIn", "Ann").token).status, 200);
    EXPECT_EQ(ask("GET", node, old.token).status, 401);
    // 410 tells the client that the user is gone for good; a session that was merely signed out
    // gets 401.
    EXPECT_EQ(refresh(old).status, 410);
    // Of the two documents only the ranking is left, and it can be read without a token.
    EXPECT_EQ(Connection(settings.database).rows(1, "SELECT body FROM documents").size(), 1u);
    EXPECT_EQ(get(entry), R"({"score":1})");
    // The name is free again but leads to a new id, or the newcomer would own the old entry in the
    // ranking.
    const User next = signIn("create", "Ann");
    EXPECT_TRUE(!next.id.empty() && next.id != old.id);
}

TEST_F(SignInTest, SigningOutEndsBothTokens) {
    const User user = anonymous();
    ask("POST", "/auth/signout", user.token, Json{{"refreshToken", user.refreshToken}}.dump());
    EXPECT_EQ(ask("GET", "/users/" + user.id + ".json", user.token).status, 401);
    EXPECT_EQ(refresh(user).status, 401);
}

// A small issuer that lets everybody in who keeps to the standard, and says in its id token what the test tells it to
struct IssuerTest : SignInTest {
    // The issuer answers on threads of its own and the server logs on others, while the test sets
    // the lies.
    std::mutex mutex;
    Json lies = Json::object();
    std::string nonce, challenge, loginMethod = "client_secret_basic", log;
    int introductions = 0;
    // Declared after the members that its handler uses, so that they exist before the first
    // request and until the last. Port 0 lets the system choose one, which address then asks for.
    HttpServer issuer{"127.0.0.1", 0, 2, [this](const Request& request) { return answer(request); }};
    const std::string address = "http://127.0.0.1:" + std::to_string(issuer.port());

    IssuerTest() {
        settings.issuers["google"] = {address, "our-id", "our secret"};
        settings.logError = [this](const std::string& error) {
            const std::lock_guard lock(mutex);
            log += error;
        };
        // The base class has already started a server that knows no issuer.
        restart();
    }

    // Plays three parts by path: /authorize remembers nonce and challenge and sends the browser
    // back with a code, /token checks them and gives the id token, and any other path yields the
    // configuration, counted in introductions.
    Response answer(const Request& request) {
        const std::lock_guard lock(mutex);
        if (request.path == "/authorize") {
            nonce = request.field("nonce");
            challenge = request.field("code_challenge");
            return redirectTo(
                withQuery(request.field("redirect_uri"), {{"code", "4/2"}, {"state", request.field("state")}}));
        }
        if (request.path != "/token") {
            ++introductions;
            const Json configuration{{"issuer", address},
                                     {"authorization_endpoint", address + "/authorize"},
                                     {"token_endpoint", address + "/token"},
                                     {"token_endpoint_auth_methods_supported", {loginMethod}}};
            return {.body = configuration.dump()};
        }
        // Id and secret are percent-encoded before they are joined for basic login, hence the %20.
        // With the other method the secret comes as a plain field.
        const bool ours = loginMethod == "client_secret_basic" ? request.login == toBase64("our-id:our%20secret")
                                                               : request.field("client_secret") == "our secret";
        // This challenge is the server's own towards the issuer, apart from the one that the test
        // sends with start().
        const bool proved = digestOf(request.field("code_verifier")) == challenge;
        if (!ours || !proved || request.field("code") != "4/2") throw Refused(400, "invalid_grant");
        Json claims{{"iss", address}, {"aud", "our-id"}, {"sub", "1001"}, {"nonce", nonce}, {"exp", now + 60}};
        // Overwrites claims of the same name, so a test names only what should be wrong.
        claims.update(lies);
        return {.body = Json{{"id_token", "e30." + toBase64Url(claims.dump()) + ".c2ln"}}.dump()};
    }

    void tell(const Json& told) {
        const std::lock_guard lock(mutex);
        lies = told;
    }

    // Goes from the server to the issuer and returns the address to which the issuer sends the
    // browser, without opening it. The caller can thus change it first, or open it twice.
    std::string callback(const Json& told = Json::object()) {
        tell(told);
        return whereTo(fetch(whereTo(start())));
    }
};

TEST_F(IssuerTest, ASubjectIsAUser) {
    EXPECT_EQ(get("/auth/providers"), R"(["google"])");
    const User first = userIn(trade(fetch(callback()), verifier));
    ASSERT_NE(first.id, "");
    EXPECT_EQ(introductions, 1);
    // After an hour the configuration must be asked for again: with the old one the server would
    // still log in the basic way, and the issuer would refuse it.
    now += 3600;
    loginMethod = "client_secret_post";
    // This time the audience is a list, which the standard allows beside a single string.
    EXPECT_EQ(userIn(trade(fetch(callback({{"aud", {"our-id"}}})), verifier)).id, first.id);
    EXPECT_NE(userIn(trade(fetch(callback({{"sub", "1002"}})), verifier)).id, first.id);
}

TEST_F(IssuerTest, WhatDoesNotFitIsRefused) {
    // One claim is wrong in each case, the last two by type and by being empty.
    const Json cases[]{{{"nonce", "another"}},    {{"aud", "another"}}, {{"iss", "https://another.test"}},
                       {{"exp", now.load() - 1}}, {{"exp", "never"}},   {{"sub", ""}}};
    for (const Json& told : cases)
        EXPECT_EQ(whereTo(fetch(callback(told))), "http://127.0.0.1:4567/?error=refused&state=mine") << told;

    EXPECT_EQ(whereTo(start("apple")), "http://127.0.0.1:4567/?error=no-such-provider&state=mine");
    const std::string right = callback();
    // The state stands last in the address, so the x spoils it. Without a known state there is no
    // port to lead back to, hence a plain 400.
    EXPECT_EQ(fetch(right + "x").status, 400) << "a wrong state";
    // Whoever was sent to an issuer must not finish the same attempt with a password instead.
    const Fields ownPage{
        {"attempt", between(right, "state=", '&')}, {"wish", "create"}, {"name", "Ann"}, {"password", "hens and hay"}};
    EXPECT_EQ(form("/auth/password", ownPage).status, 400) << "past the issuer";
    // The refused tries above have not used up the state.
    EXPECT_EQ(fetch(right).status, 303);
    EXPECT_EQ(fetch(right).status, 400) << "the same state again";
}

TEST_F(IssuerTest, TwoAtATimeWaitForASilentIssuer) {
    std::atomic<int> asked = 0, refused = 0;
    std::latch silence{1};
    HttpServer silent("127.0.0.1", 0, 8, [&](const Request&) {
        ++asked;
        silence.wait();
        return Response{};
    });
    settings.issuers["apple"] = {"http://127.0.0.1:" + std::to_string(silent.port()), "our-id", "our secret"};
    restart();
    // Gets the configuration of google and leaves a sign-in half done, for the checks made while
    // apple is silent.
    const std::string back = callback(), error = "http://127.0.0.1:4567/?error=refused&state=mine";

    std::vector<std::thread> players;
    for (int i = 0; i < 8; ++i) players.emplace_back([&] { refused += whereTo(start("apple")) == error; });
    while (asked + refused < 4) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    // Of eight players two are asking, two are refused and four wait. These are EXPECT and not
    // ASSERT, which would leave the test with threads unjoined.
    EXPECT_EQ(asked, 2);
    EXPECT_EQ(refused, 2) << "four others may wait for their turn";
    EXPECT_TRUE(whereTo(start()).starts_with(address)) << "its configuration is known";
    EXPECT_NE(userIn(trade(fetch(back), verifier)).id, "") << "the other issuer answers";
    // Has to come before the joins, which would otherwise wait forever. An open latch stays open,
    // so those next in line pass too.
    silence.count_down();
    for (auto& player : players) player.join();
}

TEST_F(IssuerTest, TheIssuersErrorsAreLogged) {
    const auto refused = [this](const std::string& address) {
        EXPECT_EQ(whereTo(fetch(address)), "http://127.0.0.1:4567/?error=refused&state=mine");
        // Empties the log as well, so that the next call sees only its own error.
        return std::exchange(log, "");
    };
    std::string wrongCode = callback();
    // Five is the length of "code=". The state stays right, so the server gets as far as asking
    // the issuer, which doesn't know this code.
    wrongCode.insert(wrongCode.find("code=") + 5, "x");
    EXPECT_EQ(refused(wrongCode), R"(sign-in at google: status 400, "invalid_grant")");

    // The line break in the description must reach the log as a backslash and an n, so that one
    // error stays one line.
    const Fields told{{"state", between(callback(), "state=", '&')}, {"error", "no"}, {"error_description", "PKCE\n!"}};
    EXPECT_EQ(refused(withQuery(running->address() + "/auth/callback", told)), R"(sign-in at google: "no: PKCE\n!")");
}
