// What surrounds the game: its clock, its dice, its window, the web and the log
#include <iomanip>
#include <sstream>

#include "Player.h"
#include "data/texts/TextSetting.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Random.h"
#include "engine/platform/KeyValues.h"
#include "engine/platform/WallClock.h"
#include "engine/scene/Scene.h"

namespace {

using std::chrono::local_seconds;

// "+90", "+10m", "-2h", "+3d"
std::chrono::seconds lengthOf(std::string word) {
    // "-2h" finds 3600 for the h, and the remaining "-2" makes it -7200 seconds. A word that ends
    // in no known unit, such as "+90", is taken as seconds. The word must not be empty.
    static const std::map<char, int> units{{'s', 1}, {'m', 60}, {'h', 3600}, {'d', 86400}};
    const auto unit = units.find(word.back());
    if (unit == units.end()) return std::chrono::seconds(whole(word));
    word.pop_back();
    return std::chrono::seconds(whole(word) * unit->second);
}

// One word is a length counted from now; otherwise the first two are a date and a time.
local_seconds timeOf(const Words& words, local_seconds now) {
    if (words.size() == 1) return now + lengthOf(words[0]);
    std::istringstream text(words[0] + " " + words[1]);
    std::tm date{};
    text >> std::get_time(&date, "%Y-%m-%d %H:%M:%S");
    if (!text) fail("a date is written 2026-03-02 09:00:00");
    // timegm applies no time zone, so the same words give the same time on any machine.
    return local_seconds(std::chrono::seconds(timegm(&date)));
}

void setClock(Player& player, const Words& words) { player.setTime(timeOf(words, player.time())); }

void sleep(Player& player, const Words& words) {
    wallClock().sleep(lengthOf(words[0]));
    // One tick lets the game run at the new time before the next step looks at it.
    player.run(Clock::tick);
}

// Unlike sleep, the time passes between follow(true) and follow(false), so the order of these
// calls matters.
void minimise(Player& player, const Words& words) {
    app().follow(true);
    wallClock().sleep(lengthOf(words[0]));
    app().follow(false);
    player.run(Clock::tick);
}

void setDice(Player& player, const Words& words) {
    player.memory.lived.seed = whole(words[0]);
    // A running game has its dice seeded at once; before that, the seed waits in player.fixed. The
    // line above notes it in both cases.
    if (player.opened()) dice().seed(whole(words[0]));
    else player.fixed.seed = whole(words[0]);
}

// As the settings do; before the game opens, it is what the device remembers.
void chooseLanguage(Player& player, const Words& words) {
    // The order matters, because the position is stored and passed on as the language's number:
    // "TAI" is 2.
    static const Words codes{"KOR", "ENG", "TAI", "IND", "CHT", "JPN", "PTB", "SPA", "FIL", "VIE"};
    const int index = static_cast<int>(std::ranges::find(codes, words[0]) - codes.begin());
    if (index == std::ssize(codes)) fail("no such language");
    keyValues().set("Lang", words[0]);
    keyValues().set("Langint", index);
    if (!player.opened()) return;
    TextSetting::ChangeLanguage(index);
    // Told only after the change, so that components asking for texts now get the new language.
    scene().tellAll(&Component::languageChanged);
}

// The text is taken by value, so the coroutine owns it and doesn't depend on the caller's string.
RoutineOf<WebAnswer> page(std::string text) { co_return WebAnswer{200, std::move(text), {}}; }

// Waits out the request's own timeout before it throws, as a server that never answers would make
// it do.
RoutineOf<WebAnswer> silence(WebRequest request) {
    co_await realSeconds(request.timeout);
    throw WebError(WebError::Kind::TimedOut, "no answer came in time");
}

// The build gets an address for this setting.
std::string addressFor(const std::string& setting) {
    const std::string address = "http://" + setting + ".test/";
    setBuildSetting(setting, address);
    return address;
}

void putOnWeb(Player& player, const Words& words) {
    const std::string address = addressFor(words[0]);
    // Without a text the site is removed, though the setting keeps its address. Otherwise the
    // handler holds its own copy of the text, since words may be gone when a request comes.
    if (words.size() < 2) player.web.sites.erase(address);
    else player.web.sites[address] = [text = words[1]](const WebRequest&) { return page(text); };
}

void fallSilent(Player& player, const Words& words) { player.web.sites[addressFor(words[0])] = silence; }

void setWebClock(Player& player, const Words& words) {
    // Kept as a distance from the player's clock, not as a time: "+10m" puts the web 600 seconds
    // ahead.
    player.web.ahead = timeOf(words, player.time()) - player.time();
}

// "clock", "web" and "web clock" state one word here, yet their functions also read a second one
// if it is there.
const Step steps[]{
    {"clock", 1, setClock, Step::Nothing},
    {"away", 1, minimise},
    {"asleep", 1, sleep},
    {"seed", 1, setDice, Step::Nothing},
    {"language", 1, chooseLanguage, Step::Nothing},
    {"web", 1, putOnWeb, Step::Nothing},
    {"web silent", 1, fallSilent, Step::Nothing},
    {"web clock", 1, setWebClock, Step::Nothing},
    {"web off", 0, [](Player& player, auto&) { player.web.connected = false; }, Step::Nothing},
    {"web on", 0, [](Player& player, auto&) { player.web.connected = true; }, Step::Nothing},
    {"expect error", 1, [](Player& player, auto& words) { player.expectedErrors.push_back(words[0]); }, Step::Nothing},
    {"window", 2, [](Player&, auto& words) { app().resize({number(words[0]), number(words[1])}); }},
    {"run", 1, [](Player& player, auto& words) { player.run(number(words[0])); }},
};

}  // namespace
