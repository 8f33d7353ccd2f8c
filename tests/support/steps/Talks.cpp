// Hearing people out, and answering them
#include "Player.h"
#include "Screen.h"
#include "engine/scene/Clock.h"
#include "hub/ControllCenter.h"
#include "ui/scenes/CStringAni.h"

namespace {

bool talking() { return hub().CString_->talking(); }

// Taps through whatever is said meanwhile.
bool listenUntil(Player& player, const std::function<bool()>& done, double patience) {
    constexpr double between = 0.1;
    for (; !done(); patience -= between) {
        player.checkLog();
        if (patience <= 0) return false;
        if (const Object* panel = talking() ? findReachable("BtnTalkPanel") : nullptr) player.tap(pixelOf(*panel));
        player.runUntil(done, between);
    }
    return true;
}

void talk(Player& player, Words words) {
    const double patience = takePatience(words, 30);
    if (!player.runUntil(talking, patience)) fail("nobody talks");
    if (!listenUntil(player, std::not_fn(talking), patience)) fail("the talk does not end");
}

void talkUntil(Player& player, Words words) {
    const double patience = takePatience(words, 120);
    if (!listenUntil(player, [&] { return findReachable(words.at(0)); }, patience))
        fail(whyOutOfReach(findShown(words[0])));
}

void answer(Player& player, const Words& words) {
    const std::string box = "_RSelect/Img_TalkBox" + words[0];
    talkUntil(player, {box});
    player.tap(pixelOf(findShown(box)));
    if (!player.runUntil([] { return findAll("_RSelect").empty(); }, 10)) fail("the question stays");
}

const Step steps[]{
    {"talk", 0, talk},
    {"talk until", 1, talkUntil},
    {"answer", 1, answer},
};

}  // namespace
