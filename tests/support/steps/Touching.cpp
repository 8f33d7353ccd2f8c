// The finger and the keys
#include "Player.h"
#include "Screen.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ScrollView.h"

namespace {

// The finger stays where it is, whatever the first tap brings there.
void tap(Player& player, const Words& words) {
    Words rest;
    // Each aim starts from all the words again, and takeTarget() leaves what it did not use. After
    // "tap OK 10 times" the rest is "10 times", which makes 9 more taps after the first.
    const auto aim = [&] { return takeTarget(rest = words); };
    player.tapCalmly(aim);
    if (!rest.empty() && rest.back() != "times") fail("tap NAME, or tap NAME 10 times");
    for (int left = rest.empty() ? 0 : whole(rest[0]) - 1; left > 0; --left) player.tap(player.finger);
}

void hold(Player& player, Words words) {
    player.touch(Pointer::Down, takeTarget(words));
    // Without a time the finger stays down, for "slide" and "release" to go on with.
    if (words.empty()) return;
    player.run(number(words[0]));
    player.touch(Pointer::Up, player.finger);
}

// "to NAME", or "by 20 -40" in canvas units to the right and down
Vec2 goalOf(Vec2 from, Words words) {
    const std::string how = words.at(0);
    words.erase(words.begin());
    if (how == "to") return takeTarget(words);
    if (how != "by" || words.size() != 2) fail("to NAME, or by X Y");
    const float pixelsPerUnit = (camera().toPixels() * canvas().frame().object().toWorld()).a;
    return from + Vec2{number(words[0]), number(words[1])} * pixelsPerUnit;
}

void drag(Player& player, Words words) {
    // This has to come first: it takes the start off the words and leaves "to NAME" or "by X Y"
    // for goalOf().
    const Vec2 from = takeTarget(words);
    player.drag(from, goalOf(from, words), 0.3);
}

bool inReach(const std::string& name) {
    return std::ranges::any_of(findAll(name), [](Object* object) { return whyOutOfReach(*object).empty(); });
}

// Goes down from the top in quarters of the list's height: 0, 100, 200 for a height of 400.
// Success leaves the list where it is, failure puts it back. A list without height is not moved at
// all.
bool scrollUntil(Player& player, Ref<ScrollView> list, const std::string& name) {
    const float before = list->position(), stride = list->object().get<Box>().size().y / 4;
    for (float to = 0; stride > 0; to += stride) {
        list->scrollTo(to);
        player.run(2 * Clock::tick);  // for new cells, and their places
        if (inReach(name)) return true;
        // Falling short of the place asked for means that the end is reached. The name was looked
        // for just before, so the last place is searched too.
        if (list->position() < to) break;
    }
    list->scrollTo(before);
    return false;
}

void scrollTo(Player& player, const Words& words) {
    if (inReach(words[0])) return;
    // The lists are collected before any of them moves. Scrolling lets the game run, which may
    // remove some, so each reference is tested before its turn.
    std::vector<Ref<ScrollView>> lists;
    for (Object* object : allShown(scene().root()))
        if (auto* list = object->component<ScrollView>(); list && whyOutOfReach(*object).empty())
            lists.emplace_back(list);
    if (std::ranges::none_of(lists, [&](auto& list) { return list && scrollUntil(player, list, words[0]); }))
        fail("no list brings it into reach");
}

void turnWheel(Player& player, Words words) {
    const Vec2 pixel = takeTarget(words);
    input().add(WheelEvent{pixel, number(words.at(0))});
    player.run(2 * Clock::tick);
}

void type(Player& player, const Words& words) {
    if (!input().typing) fail("no text field is open");
    input().add(TextEvent{words[0]});
    // The event only waits in the input until a tick takes it.
    player.run(Clock::tick);
}

void pressKey(Player& player, const Words& words) {
    static const std::map<std::string, Key> keys{
        {"back", Key::Back}, {"enter", Key::Enter}, {"erase", Key::Erase}, {"all", Key::SelectAll}};
    const auto key = keys.find(words[0]);
    if (key == keys.end()) fail("no such key");
    player.press(key->second);
}

// "slide" measures from where the finger is now, so it can follow "hold" several times before
// "release".
const Step steps[]{
    {"tap", 1, tap},
    {"hold", 1, hold},
    {"slide", 2, [](Player& player, auto& words) { player.touch(Pointer::Move, goalOf(player.finger, words)); }},
    {"release", 0, [](Player& player, auto&) { player.touch(Pointer::Up, player.finger); }},
    {"drag", 3, drag},
    {"scroll to", 1, scrollTo},
    {"wheel", 2, turnWheel},
    {"type", 1, type},
    {"key", 1, pressKey},
};

}  // namespace
