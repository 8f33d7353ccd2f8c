#include "Player.h"

#include "Picnic.h"
#include "RandomPlay.h"

#include <fmt/format.h>

#include <iomanip>
#include <iostream>
#include <nlohmann/json.hpp>
#include <sstream>

#include "data/save/DataManager.h"
#include "data/save/SaveFile.h"
#include "data/texts/TextSetting.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Input.h"
#include "engine/platform/KeyValues.h"
#include "engine/platform/WallClock.h"
#include "engine/platform/Web.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/start/TapToStart.h"
#include "tutorials/OpeningScenes.h"
#include "world/player/GameManager.h"
#include "world/scenery/Sign.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

[[noreturn]] void fail(std::string why) { throw std::runtime_error(std::move(why)); }

float number(const std::string& word) {
    std::size_t end = 0;
    try {
        const float value = std::stof(word, &end);
        if (end == word.size()) return value;
    } catch (const std::logic_error&) {
    }
    fail(fmt::format("\"{}\" is no number", word));
}

template <class Visit>
void visitShown(Object& object, const Visit& visit) {
    if (!object.shown()) return;
    visit(object);
    for (std::size_t i = 0; i < object.children().size(); ++i) visitShown(*object.children()[i], visit);
}

Vec2 pixelOf(const Object& object) { return camera().toPixels(object.worldPosition()); }

bool within(const Object* object, const Object* outer) {
    while (object && object != outer) object = object->parent();
    return object;
}

// All words that stand on an object, in their order and on one line
std::string wordsOn(Object& object) {
    std::string words;
    visitShown(object, [&](Object& one) {
        const auto* text = one.component<Text>();
        const auto* sign = one.component<Sign>();
        if (!text && !sign) return;
        if (!words.empty()) words += ' ';
        words += text ? withoutMarkup(text->markup()) : sign->said();
    });
    std::ranges::replace(words, '\n', ' ');
    return words;
}

const SaveFile& saveFile(const std::string& name) {
    for (auto& file : saveFiles())
        if (file.name == name) return file;
    fail(name + " is no file of the saved game");
}

// "isDay", "FoodInfo/0"
nlohmann::json& field(nlohmann::json& record, const std::string& path) {
    const nlohmann::json::json_pointer place("/" + path);
    if (!record.contains(place)) fail("there is no " + path);
    return record[place];
}

nlohmann::json value(const std::string& word) {
    auto parsed = nlohmann::json::parse(word, nullptr, false);
    return parsed.is_discarded() ? nlohmann::json(word) : parsed;
}

// All other computers are there, but only what the script put on them answers.
class ScriptedWeb : public Web {
   public:
    explicit ScriptedWeb(const std::map<std::string, std::string>& pages) : pages(pages) {}

    bool reachable() const override { return true; }
    Task<WebAnswer> ask(WebRequest request) override {
        const auto page = pages.find(request.url);
        return page == pages.end() ? Web::ask(std::move(request)) : answer(page->second);
    }

   private:
    static RoutineOf<WebAnswer> answer(std::string body) { co_return WebAnswer{200, std::move(body), {}}; }

    const std::map<std::string, std::string>& pages;
};

}  // namespace

std::vector<std::string> splitStep(const std::string& line) {
    std::vector<std::string> words;
    for (std::size_t at = line.find_first_not_of(' '); at < line.size() && line[at] != '#';) {
        const bool quoted = line[at] == '"';
        const std::size_t end = std::min(line.find(quoted ? '"' : ' ', at + 1), line.size());
        words.push_back(line.substr(at + quoted, end - at - quoted));
        at = line.find_first_not_of(' ', end + quoted);
    }
    return words;
}

Player::Player(std::filesystem::path data, long time) : startTime(time) {
    setDataFolder(std::move(data));
    ear = hearLog([this](LogLevel level, std::string_view message) {
        if (level != LogLevel::Info) errors.emplace_back(message);
    });
}

Player::~Player() = default;

// As the settings do; before the game opens, it is what the device remembers.
void Player::chooseLanguage(const std::string& code) {
    static const Words codes{"KOR", "ENG", "TAI", "IND", "CHT", "JPN", "PTB", "SPA", "FIL", "VIE"};
    const int index = static_cast<int>(std::ranges::find(codes, code) - codes.begin());
    if (index == static_cast<int>(codes.size())) fail("no such language");
    keyValues().set("Lang", code);
    keyValues().set("Langint", index);
    if (!game) return;
    TextSetting::ChangeLanguage(index);
    scene().tellAll(&Component::languageChanged);
}

// The build gets an address for this setting. Without a text, nobody answers there.
void Player::putOnWeb(const std::string& setting, const std::string& text) {
    const std::string address = "http://" + setting + ".test/";
    setBuildSetting(setting, address);
    if (!text.empty()) pages[address] = text;
}

// The first step that plays opens the game, so that the language and the clock can be set before.
void Player::open() {
    if (game) return;
    App::Fixed fixed{.seed = seed};
    if (startTime) fixed.time = std::chrono::local_seconds(std::chrono::seconds(startTime));
    app = std::make_unique<App>(fixed);
    web = std::make_unique<ScriptedWeb>(pages);
    game = std::make_unique<Game>();
    game->open();
    app->tick();
}

// As somebody who has been through the first start and all that follows
void Player::goHome() {
    run(0.1);
    ::saved().Characterdata.Me_Name = "Ann";
    leaveOutOpeningScenes();
    hub().title->Btn_TaptoStart();
    run(4);
}

long Player::time() const {
    return app ? std::chrono::duration_cast<std::chrono::seconds>(wallClock().local().time_since_epoch()).count()
               : startTime;
}

void Player::step(const Words& words) {
    const std::string& verb = words[0];
    const Words rest(words.begin() + 1, words.end());
    static const std::map<std::string, std::pair<std::size_t, void (Player::*)(const Words&)>> steps{
        {"wait", {1, &Player::wait}},   {"tap", {1, &Player::tap}},       {"type", {1, &Player::type}},
        {"key", {1, &Player::key}},     {"see", {1, &Player::see}},       {"at", {3, &Player::at}},
        {"saved", {3, &Player::saved}}, {"set", {3, &Player::set}},       {"expect", {1, &Player::expect}},
        {"place", {1, &Player::place}}, {"picnic", {0, &Player::picnic}}, {"move", {1, &Player::move}},
    };
    if (verb == "expect") return expect(rest);
    if (verb == "clock" && !game) {
        std::istringstream text(words.at(1) + " " + words.at(2));
        std::tm date{};
        text >> std::get_time(&date, "%Y-%m-%d %H:%M:%S");
        if (!text) fail("a date is written 2026-03-02 09:00:00");
        startTime = timegm(&date);
        return;
    }
    if (verb == "seed" && !game) {
        seed = std::stoul(words.at(1));
        return;
    }
    if (verb == "language") return chooseLanguage(words.at(1));
    if (verb == "web") return putOnWeb(words.at(1), words.size() > 2 ? words[2] : "");

    open();
    if (verb == "new") {
        if (!rest.empty()) goHome();
    } else if (verb == "clock" || verb == "seed") {
        fail("this is set before the game opens");
    } else if (verb == "run") {
        run(number(words.at(1)));
    } else if (verb == "window") {
        app->resize({number(words.at(1)), number(words.at(2))});
    } else if (verb == "list") {
        list();
    } else if (verb == "shot") {
        shot(words.at(1));
    } else if (auto known = steps.find(verb); known != steps.end()) {
        if (rest.size() < known->second.first) fail("this step needs more words");
        (this->*known->second.second)(rest);
    } else {
        fail("no such step");
    }
    checkLog();
}

void Player::checkLog() {
    for (auto& error : std::exchange(errors, {})) {
        if (unbuiltAllowed && error.find("not built") != error.npos) continue;
        auto known = std::ranges::find_if(expected, [&](auto& part) { return error.find(part) != error.npos; });
        if (known == expected.end()) fail("the game says: " + error);
    }
    expected.clear();
}

void Player::expect(const Words& words) {
    if (words[0] == "unbuilt") unbuiltAllowed = true;
    else if (words[0] == "error" && words.size() == 2) expected.push_back(words[1]);
    else fail("expect error \"…\" or expect unbuilt");
}

void Player::run(double seconds) {
    for (int ticks = static_cast<int>(std::lround(seconds / Clock::tick)); ticks > 0; --ticks) app->tick();
}

Object* Player::find(const std::string& name) const {
    Object* found = nullptr;
    const auto slash = name.rfind('/');
    const std::string last = slash == name.npos ? name : name.substr(slash + 1);
    visitShown(scene().root(), [&](Object& object) {
        if (found || object.name != last) return;
        if (slash == name.npos || within(&object, find(name.substr(0, slash)))) found = &object;
    });
    return found;
}

void Player::wait(const Words& words) {
    double left = words.size() == 3 && words[1] == "within" ? number(words[2]) : 10;
    for (; left > 0; left -= Clock::tick) {
        layOut();
        Object* object = find(words[0]);
        const auto* button = object ? object->component<Button>() : nullptr;
        if (object && (!button || (button->enabled() && within(canvas().touch.at(pixelOf(*object)), object)))) return;
        app->tick();
    }
    fail(find(words[0]) ? "it is shown, but can't be tapped" : "it is not shown");
}

void Player::tap(const Words& words) {
    if (words[0] == "random") return RandomPlay(*this).play(std::stoi(words.at(1)));
    if (words[0] == "cell") {
        const Vec2 place{number(words.at(1)), number(words.at(2))}, pixel = camera().toPixels(place);
        if (!camera().view().contains(place)) fail("the cell is outside the screen");
        if (Object* over = canvas().touch.at(pixel)) fail(over->path() + " lies over it");
        return slide(pixel, pixel);
    }
    layOut();
    Object* object = find(words[0]);
    if (!object) fail("it is not shown");
    const Vec2 pixel = pixelOf(*object);
    Object* hit = canvas().touch.at(pixel);
    if (object->component<Box>() ? !within(hit, object) : hit != nullptr)
        fail(hit ? hit->path() + " lies over it" : "no finger reaches it");
    if (auto* button = object->component<Button>(); button && !button->enabled()) fail("it is switched off");
    slide(pixel, pixel);
}

void Player::slide(Vec2 from, Vec2 to) {
    input().add(PointerEvent{Pointer::Down, from});
    app->tick();
    if (to != from) input().add(PointerEvent{Pointer::Move, to});
    input().add(PointerEvent{Pointer::Up, to});
    app->tick();
}

std::vector<Vec2> Player::buttons() const {
    layOut();
    std::vector<Vec2> places;
    visitShown(scene().root(), [&](Object& object) {
        const auto* button = object.component<Button>();
        if (button && button->enabled() && within(canvas().touch.at(pixelOf(object)), &object))
            places.push_back(pixelOf(object));
    });
    return places;
}

void Player::type(const Words& words) {
    if (!input().typing) fail("no text field is open");
    input().add(TextEvent{words[0]});
    app->tick();
}

void Player::key(const Words& words) {
    static const std::map<std::string, Key> keys{{"back", Key::Back}, {"enter", Key::Enter}, {"erase", Key::Erase}};
    const auto key = keys.find(words[0]);
    if (key == keys.end()) fail("no such key");
    press(key->second);
}

void Player::press(Key key) {
    input().add(KeyEvent{key});
    app->tick();
}

void Player::see(const Words& words) {
    if (words[0] == "not") {
        if (find(words.at(1))) fail("it is shown");
        return;
    }
    Object* object = find(words[0]);
    if (!object) fail("it is not shown");
    if (words.size() < 2) return;
    const std::string there = wordsOn(*object);
    if (there != words[1]) fail(fmt::format("it says \"{}\"", there));
}

// To a place by its number; those of the homes move the player in. One that is only tried out comes to the player.
void Player::place(const Words& words) {
    constexpr int homes = 25;
    if (words[0].find_first_not_of("0123456789") != words[0].npos)
        return hub().MM->show(*hub().MM->obtain(words[0]), {});
    const int id = std::stoi(words[0]);
    if (id < homes) {
        ::saved().FurData.HouseLV = id;
        return hub().MM->HouseFirstSetting();
    }
    hub().MM->VillageCheck(PlaceId{id});
    run(5);  // which it takes
    if (const int there = static_cast<int>(hub().MM->NowPlace_->Num_Room); there != id)
        fail(fmt::format("the player is in {}", there));
}

// Into the house of this level, as if it had just been bought
void Player::move(const Words& words) {
    const int house = std::stoi(words[0]);
    ::saved().FurData.HouseLV = house;
    hub().MM->MoveToMove(house);
}

void Player::picnic(const Words&) { startPicnic(); }

void Player::at(const Words& words) {
    const Object* figure = find(words[0]);
    if (!figure) fail("it is not shown");
    const Vec2 place = figure->worldPosition();
    if ((place - Vec2{number(words[1]), number(words[2])}).length() > 0.1f)
        fail(fmt::format("it stands at {:.2f} {:.2f}", place.x, place.y));
}

void Player::list() {
    layOut();
    visitShown(scene().root(), [](Object& object) {
        const auto* button = object.component<Button>();
        if (!button || !within(canvas().touch.at(pixelOf(object)), &object)) return;
        std::cout << fmt::format("  {}{} \"{}\"\n", object.path(), button->enabled() ? "" : " (off)", wordsOn(object));
    });
}

void Player::saved(const Words& words) {
    ::saved().finishWriting();
    const auto text = ::saved().storedJson(saveFile(words[0]));
    if (!text) fail("the file does not open");
    auto record = nlohmann::json::parse(*text);
    if (const auto& there = field(record, words[1]); there != value(words[2])) fail("it holds " + there.dump());
}

void Player::set(const Words& words) {
    const SaveFile& file = saveFile(words[0]);
    auto record = nlohmann::json::parse(file.json());
    field(record, words[1]) = value(words[2]);
    file.take(record.dump());
    ::saved().mark(file);
}

void Player::shot(const std::filesystem::path& file) {
    if (app) app->shot(file);
}
