#include "Openings.h"

#include "Player.h"
#include "Screen.h"
#include "Sights.h"
#include "Stopwatch.h"
#include "engine/drawing/DrawList.h"
#include "engine/pictures/Pictures.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

void comeHome(Player& player) {
    Step::take(player, {"continue"});
    hub().notice->object().hide();  // the welcome after a long time away
}

bool isLanguage(const Object& button) { return button.name.starts_with("Img_Lang"); }

// Not the docks, and not the languages, which have a goal of their own
bool isTabOfWindow(const Object& button) {
    const Box& box = button.get<Box>();
    return box.tag() == "tab" && !button.path().starts_with("interface/hud/") && !isLanguage(button);
}

void tapEach(Player& player, bool (*wanted)(const Object& button), const std::function<void(Object&)>& afterwards) {
    std::vector<Ref<Object>> buttons;
    for (Object* button : buttonsInReach())
        if (wanted(*button)) buttons.emplace_back(button);
    for (auto& button : buttons) {
        if (button && button->shown()) player.tap(pixelOf(*button));
        player.run(0.5);
        if (button) afterwards(*button);
    }
}

double usual(int rounds, const std::function<void()>& work) {
    const Stopwatch watch;
    for (int round = 0; round < rounds; ++round) work();
    return watch.milliseconds() / rounds;
}

Findings stayAt(const std::string& place) {
    const double tick = usual(300, [] { app().tick(); });
    app().resize({1080, 1920});
    do app().draw();
    while (pictures().finish());
    return {{Row::Tick, tick, place},
            {Row::Frame, usual(30, [] { app().draw(); }), place},
            {Row::DrawCalls, static_cast<double>(app().draw().batches().size()), place}};
}

}  // namespace

Findings measureOpening(std::size_t number, const std::filesystem::path& data) {
    Player player(data, {});
    player.fixed.ahead = true;
    Step::take(player, {"clock", "2040-04-04", "09:00:00"});  // after any saved game
    Step::take(player, {"window", "216", "384"});  // small pictures are made sooner, and no tick knows the difference
    Step::take(player, {"wait", "Btn_TaptoStart"});
    pictures().finish();

    double longest = 0;
    std::function<void()> opening;
    player.ticking = [&](App& app) {
        const Stopwatch watch;
        if (opening) Scene::guard(nullptr, std::exchange(opening, nullptr));
        app.tick();
        longest = std::max(longest, watch.milliseconds());
        pictures().finish();
    };
    comeHome(player);
    if (number == 0) return {{Row::Opening, longest, "home, from the title page"}};

    const std::vector<Sight> sights = allSights();
    if (number > sights.size()) return {};
    const Sight& sight = sights[number - 1];
    longest = 0;
    opening = sight.open;
    player.run(4);
    if (sight.kind == Sight::Window) tapEach(player, isTabOfWindow, [](Object&) {});  // most fill one when it is chosen
    Findings found = sight.kind == Sight::Place ? stayAt(sight.name) : Findings();
    found.insert(found.begin(), {Row::Opening, std::exchange(longest, 0), sight.name});
    tapEach(player, isLanguage,
            [&](Object& button) { found.push_back({Row::Language, std::exchange(longest, 0), wordsOn(button)}); });
    try {
        player.checkLog();
    } catch (const std::exception& error) {
        fmt::print("{}: {}\n", sight.name, error.what());  // the others are still worth measuring
    }
    return found;
}
