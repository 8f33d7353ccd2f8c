// The game's own server, and what surrounds it. Its database outlasts a restart; the step that starts it doesn't.
//     server                      before the game opens; a story without it has no cloud
//     server fails [PATCH]        answers with an error: every request, or those of this method
//     server silent [PATCH]       requests never arrive
//     server mute [PATCH]         it does them, and the answers are lost
//     server recovers
//     issuers apple               it names these for signing in, and has no accounts of its own
//     device second               before the game opens: another installation, on the same server
//     browser create Ann          fills in the page that the game has opened; also signIn
//     browser closed              nobody signs in there
//     cloud GoodsData/Me_isGem 5  what the copy of the signed-in user holds there; null for nothing
//     cloud set GoodsData 5       changes it
//     rivals Money 25             so many players on that board, with the scores 1000, 2000 …
//     posted Money 5000           the player's own score there
//     tester TSTONE               one more code on the testers' sheet
//     call TestCode_Update [1]    one of the developers' short cuts
//     see quit                    the game has asked to end
#include <nlohmann/json.hpp>

#include "Player.h"
#include "data/tables/Creatures.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Device.h"
#include "hub/ControllCenter.h"
#include "online/account/CloudManager.h"
#include "online/codes/TestCode.h"
#include "online/ranking/RankingEntry.h"
#include "online/service/ServerLink.h"
#include "server/base/Http.h"

using nlohmann::json;

namespace {

enum class Trouble { None, Fails, Silent, Mute };
Trouble trouble = Trouble::None;
std::string troubledMethod;
json issuers = json::array();

// The game's time doesn't wait for a real request, so each is done at once and answered at the next tick.
RoutineOf<WebAnswer> relay(WebRequest asked) {
    const std::string method = !asked.method.empty() ? asked.method : asked.body ? "POST" : "GET";
    const Trouble now = troubledMethod.empty() || troubledMethod == method ? trouble : Trouble::None;
    server::Response answer{.status = 500};
    if (now == Trouble::None || now == Trouble::Mute)
        answer = server::fetch(asked.url, {.method = method,
                                           .token = asked.token,
                                           .body = asked.body.value_or(""),
                                           .contentType = asked.contentType});
    if (!issuers.empty() && asked.url.ends_with("/auth/providers")) answer.body = issuers.dump();
    const bool lost = now == Trouble::Silent || now == Trouble::Mute;
    co_await realSeconds(lost ? asked.timeout : 0);
    if (lost) throw WebError(WebError::Kind::TimedOut, "no answer came in time");
    co_return WebAnswer{answer.status, answer.body, {}};
}

void startServer(Player& player, const Words&) {
    if (player.opened()) fail("it is started before the game opens");
    setenv("DANDELION_OPERATOR_TOKEN", "the operator's", true);
    const auto link = std::make_shared<ServerLink>();
    player.web.sites[serverAddress()] = [link](WebRequest request) { return relay(std::move(request)); };
}

template <Trouble next>
void makeTrouble(Player&, const Words& words) {
    trouble = next;
    troubledMethod = words.empty() ? "" : words[0];
}

void nameIssuers(Player&, const Words& words) { issuers = words; }

void changeDevice(Player& player, const Words& words) {
    if (player.opened()) fail("it is chosen before the game opens");
    setDataFolder(dataFolder().parent_path() / words[0]);
}

void useBrowser(Player& player, const Words& words) {
    if (!player.runUntil([] { return hub().cloud->browser.waiting(); }, 1)) fail("no page is open");
    const std::string page = server::fetch(device().openedAddresses().back()).body;
    const std::string mark = R"(name="attempt" value=")";
    const std::size_t at = page.find(mark) + mark.size();
    const server::Fields form{{"attempt", page.substr(at, page.find('"', at) - at)},
                              {"wish", words[0]},
                              {"name", words[1]},
                              {"password", "hens and hay"}};
    auto sent = server::fetch(serverAddress() + "/auth/password", {.method = "POST", .fields = form});
    if (sent.status != 303) fail("the page refuses");
    server::fetch(sent.headers["Location"]);
    player.run(0.2);
}

std::string askServerNow(const std::string& path, const server::Request& request) {
    const server::Response answer = server::fetch(serverAddress() + path, request);
    if (answer.status != 200) fail("the server says " + answer.body);
    return answer.body;
}

std::string askOwnCopy(const std::string& method, const std::string& path, const std::string& body = "") {
    const CloudSession& session = hub().cloud->auth.session();
    return askServerNow("/users/" + session.user + "/" + path + ".json",
                        {.method = method, .token = session.token, .body = body});
}

void checkCloud(Player&, const Words& words) {
    const std::string there = askOwnCopy("GET", words[0]);
    if (json::parse(there) != json::parse(words[1])) fail("it holds " + there);
}

// The server takes whole documents only.
void changeCloud(Player&, const Words& words) {
    const std::size_t nameEnds = std::min(words[0].find('/'), words[0].size());
    const std::string name = words[0].substr(0, nameEnds);
    json document = json::parse(askOwnCopy("GET", name));
    document[json::json_pointer(words[0].substr(nameEnds))] = json::parse(words[1]);
    askOwnCopy("PUT", name, document.dump());
}

void addRivals(Player&, const Words& words) {
    constexpr const char* names[]{"Benno", "Wilhelmina", "민들레", "Nino", "มะลิ", "たんぽぽ", "Zé"};
    const bool creatures = words[0] == Board::Creatures || words[0] == Board::Arena;
    json board;
    for (int i = 1; i <= whole(words[1]); ++i) {
        json& entry = board["rival" + std::to_string(i)];
        entry = {{"score", i * 1000},
                 {"timestamp", 1},
                 {"rankSort", CreateRankSort(i * 1000, 1)},
                 {"userName", names[i % 7]},
                 {"hair", i * 7},
                 {"costume", i * 9},
                 {"acc", i * 3},
                 {"bird", creatures ? CreatureList[i % CreatureList.size()] : i}};
        if (words[0] == Board::Pets)
            entry.update({{"petHead", i}, {"petCostume", i}, {"petAcc", i}, {"petLeg", i % 9}, {"petWing", i % 3}});
    }
    askServerNow("/rankings/" + words[0] + ".json", {.method = "PUT", .token = operatorToken(), .body = board.dump()});
}

void checkPosted(Player&, const Words& words) {
    const CloudSession& session = hub().cloud->auth.session();
    const std::string there =
        askServerNow("/rankings/" + words[0] + "/" + session.user + "/score.json", {.token = session.token});
    if (json::parse(there) != json::parse(words[1])) fail("the board holds " + there);
}

void addTester(Player&, const Words& words) {
    askServerNow("/sheets/testers.csv", {.method = "POST", .token = operatorToken(), .body = words[0]});
}

void call(Player&, const Words& words) {
    if (!runTestCode(words[0], words.size() > 1 ? whole(words[1]) : 0)) fail("there is no such short cut");
}

void checkQuit(Player&, const Words&) {
    if (!app().quits()) fail("the game goes on");
}

const Step steps[]{
    {"server", 0, startServer, Step::Nothing},
    {"server fails", 0, makeTrouble<Trouble::Fails>, Step::Nothing},
    {"server silent", 0, makeTrouble<Trouble::Silent>, Step::Nothing},
    {"server mute", 0, makeTrouble<Trouble::Mute>, Step::Nothing},
    {"server recovers", 0, makeTrouble<Trouble::None>, Step::Nothing},
    {"issuers", 1, nameIssuers, Step::Nothing},
    {"device", 1, changeDevice, Step::Nothing},
    {"browser", 2, useBrowser},
    {"browser closed", 0, [](Player&, const Words&) { hub().cloud->browser.cancel(); }},
    {"cloud", 2, checkCloud},
    {"cloud set", 2, changeCloud},
    {"rivals", 2, addRivals, Step::Nothing},
    {"posted", 2, checkPosted},
    {"tester", 1, addTester, Step::Nothing},
    {"call", 1, call},
    {"see quit", 0, checkQuit},
};

}  // namespace
