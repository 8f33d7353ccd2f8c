// Hearing people out, and answering them
#include "Player.h"
#include "Screen.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "tutorials/Pointing.h"
#include "ui/scenes/CStringAni.h"

namespace {

bool talking() { return hub().CString_->talking(); }

// Taps through whatever is said meanwhile.
bool listenUntil(Player& player, const std::function<bool()>& done, double patience) {
    // Each round costs 0.1 s of patience, even when runUntil() returns early. As done() is asked
    // before patience is looked at, something already true succeeds with no patience left.
    constexpr double between = 0.1;
    for (; !done(); patience -= between) {
        player.checkLog();
        if (patience <= 0) return false;
        // A tap that would come too soon is left out, and the next round tries again.
        if (const Object* panel = talking() ? findReachable("BtnTalkPanel") : nullptr)
            if (const Vec2 pixel = pixelOf(*panel); !canvas().touch.isTooSoon(pixel)) player.tap(pixel);
        player.runUntil(done, between);
    }
    return true;
}

void talk(Player& player, Words words) {
    const double patience = takePatience(words, 30);
    // The patience counts twice: up to 30 s until somebody talks, and as much again until the talk
    // ends.
    if (!player.runUntil(talking, patience)) fail("nobody talks");
    if (!listenUntil(player, std::not_fn(talking), patience)) fail("the talk does not end");
}

void talkUntil(Player& player, Words words) {
    const double patience = takePatience(words, 120);
    if (!listenUntil(player, [&] { return findReachable(words.at(0)); }, patience))
        fail(whyOutOfReach(findShown(words[0])));
}

// "answer 2" looks for "_RSelect/Img_TalkBox2", taps through the talk before it, and is done once
// no "_RSelect" is left.
void answer(Player& player, const Words& words) {
    const std::string box = "_RSelect/Img_TalkBox" + words[0];
    talkUntil(player, {box});
    player.tapCalmly([&] { return pixelOf(findShown(box)); });
    if (!player.runUntil([] { return findAll("_RSelect").empty(); }, 10)) fail("the question stays");
}

// The arrow may point at the thing or at anything around it, so the parents are tried too. Null is
// pointed at by nothing, which lets follow() pass on a failed search.
bool pointedAt(const Object* thing) {
    return std::ranges::any_of(findAll("ObjArrow"), [thing](Object* arrow) {
        for (const Object* part = thing; part; part = part->parent())
            if (part == arrow->get<ObjArrow>().target.get()) return true;
        return false;
    });
}

// An arrow can be seen at it, and nothing without an arrow takes a tap.
void follow(Player& player, Words words) {
    const double patience = takePatience(words, 120);
    const auto ready = [&] { return !talking() && pointedAt(findReachable(words.at(0))); };
    if (!listenUntil(player, ready, patience)) fail("nothing points at it");
    player.run(0.5);
    for (Object* arrow : findAll("ObjArrow"))
        if (!camera().view().contains(arrow->worldPosition())) fail("an arrow is off the screen");
    // Other buttons in reach are allowed only if an arrow points at them as well.
    for (const Object* button : buttonsInReach())
        if (!pointedAt(button)) fail(button->path() + " takes a tap, too");
    player.tapCalmly([&] {
        // takeTarget() takes the words it uses off its argument, so each aim gets a fresh copy.
        Words name{words[0]};
        return takeTarget(name);
    });
}

const Step steps[]{
    {"follow", 1, follow},
    {"talk", 0, talk},
    {"talk until", 1, talkUntil},
    {"answer", 1, answer},
};

}  // namespace
