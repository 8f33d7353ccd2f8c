/*
 * Runs the cloud account against a local server through the fixture in OnlineTest.h. The tests
 * cover how long the anonymous user lasts, how a stale token is renewed, which browser answers a
 * sign-in accepts and which server addresses are refused. Calling close and then open stands for
 * restarting the game, with the data folder and server kept.
 */
#include "OnlineTest.h"
#include "engine/base/BuildSettings.h"
#include "engine/platform/Device.h"
#include "online/ranking/RankingManager.h"

namespace fs = std::filesystem;

using AccountTest = OnlineTest;

TEST_F(AccountTest, TheAnonymousUserLastsInAFileThatOnlyThePlayerReads) {
    const std::string first = rankingUserId();
    const fs::path file = dataFolder() / "CloudSession";
    ASSERT_NE(first, NoCloudId);
    EXPECT_EQ(fs::status(file).permissions(), fs::perms::owner_read | fs::perms::owner_write);

    close();
    open();
    EXPECT_EQ(hub().cloud->auth.user(), first);

    // With the session file gone there is nothing to restore, so a new user is made, and the
    // posted score shows that the server takes it.
    close();
    fs::remove(file);
    open();
    EXPECT_NE(rankingUserId(), first);
    EXPECT_TRUE(result(hub().ranking->SubmitScore({Board::Money, 1})));
}

TEST_F(AccountTest, ATokenThatHasExpiredIsRenewedUnnoticed) {
    CloudSession session = hub().cloud->auth.session();
    // Only the token is spoilt; the rest of the session stays usable for the renewal.
    session.token = "expired";
    hub().cloud->auth.adopt(session);
    EXPECT_TRUE(result(hub().ranking->SubmitScore({Board::Money, 1})));
}

TEST_F(AccountTest, OnlyTheBrowserThatKnowsTheStateIsHeard) {
    const std::string before = hub().cloud->auth.user();
    hub().cloud->OnSignIn(googleAccount, CloudManager::SignInKind::Link);
    waitFor([] { return hub().cloud->browser.waiting(); });
    hub().cloud->OnSignIn(appleAccount, CloudManager::SignInKind::Link);
    ASSERT_EQ(device().openedAddresses().size(), 1u);

    const std::string page = device().openedAddresses()[0];
    const auto field = [&](const std::string& name) {
        // For the last field find gives npos, and substr then keeps the whole rest.
        const std::string rest = page.substr(page.find(name + "=") + name.size() + 1);
        return rest.substr(0, rest.find('&'));
    };
    // The code is made up, so even the right state ends without a cloud user.
    const std::string listener = "http://127.0.0.1:" + field("port") + "/?code=made-up&state=";
    EXPECT_EQ(server::fetch(listener + "guessed").status, 400);
    EXPECT_TRUE(hub().cloud->browser.waiting());
    EXPECT_EQ(server::fetch(listener + field("state")).status, 200);
    finishJob();
    EXPECT_FALSE(hasCloudUser());
    EXPECT_EQ(hub().cloud->auth.user(), before);
}

TEST_F(AccountTest, NothingLeavesThisComputerUnencrypted) {
    const std::string own = serverAddress();
    // The second is merely a longer host name, and in the third "localhost:1" is user info before
    // the @, so the host is hens.test.
    for (const char* address : {"http://hens.test", "http://127.0.0.1.hens.test", "http://localhost:1@hens.test"}) {
        setBuildSetting("server", address);
        const Task<std::string> asked = hub().cloud->auth.ask({"GET", "/"});
        EXPECT_TRUE(asked.done()) << address;
        EXPECT_THROW(result(asked), CloudError);
    }
    setBuildSetting("server", own);
}
