// A child has the phone. Afterwards the player must still be free to walk.
#include "Player.h"
#include "Screen.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Input.h"
#include "engine/ui/Canvas.h"
#include "figures/ways/PathFinder.h"
#include "hub/ControllCenter.h"
#include "life/Ledger.h"
#include "world/player/isPlayerState.h"

namespace {

Vec2 anywhere() {
    const Rect seen = camera().view();
    return camera().toPixels({dice().real(seen.left(), seen.right()), dice().real(seen.bottom(), seen.top())});
}

// What it has tapped before is less exciting, so it stays in a window until it has tried most of it.
Object* pickButton(int places) {
    static std::map<std::string, int> tapped;
    const auto buttons = buttonsInReach();
    std::vector<double> appeal;
    for (const Object* button : buttons) appeal.push_back(1. / (1 + tapped[button->path()]));
    appeal.push_back(places / 10.);
    const std::size_t chosen = dice().weighted(appeal);
    if (chosen == buttons.size()) return nullptr;
    ++tapped[buttons[chosen]->path()];
    return buttons[chosen];
}

// A button, or with more places more often anywhere; sometimes the finger slips, or taps twice.
void tapAnything(Player& player, int places) {
    const Object* button = pickButton(places);
    const Vec2 from = button ? pixelOf(*button) : anywhere();
    if (dice().chance(0.05f)) return player.drag(from, anywhere(), 0);
    player.tap(from);
    if (dice().chance(0.1f)) player.tap(from);
}

void checkPurse() {
    for (const RewardKind kind : Ledger::currencies)
        if (kind != RewardKind::Money && balance(kind) < 0) fail("the player has paid what it doesn't have");
}

void typeAnything(Player& player) {
    static const std::vector<std::string> texts{"Ann", "민들레", " ", "<b>", "{name}", "🌼", "a name without end"};
    input().add(TextEvent{texts[dice().below(std::ssize(texts))]});
    if (dice().chance(0.3f)) player.press(Key::Enter);
}

// To one of the cells around, where nobody stands in the way of the finger. The nearest may all be the sofa's.
bool walks(Player& player) {
    const Object& figure = hub().Player_isMe->object();
    if (!figure.shown()) return false;
    const Vec2 before = figure.worldPosition();
    const Cell here = Cell::at(before);
    std::vector<Cell> steps{{0, -1}, {-1, 0}, {1, 0}, {0, 1}, {0, -3}, {-3, 0}, {3, 0}, {0, 3}};
    dice().shuffle(steps);
    for (const Cell step : steps) {
        const Cell there{here.x + step.x, here.y + step.y};
        const Vec2 pixel = camera().toPixels(there.middle());
        if (!camera().view().contains(there.middle()) || canvas().touch.at(pixel) || !isFree(there, playerWays))
            continue;
        player.tap(pixel);
        player.run(1);
        if ((figure.worldPosition() - before).length() > 0.5f) return true;
    }
    return false;
}

// Who talks can be heard out, and what is open closed.
void findBack(Player& player) {
    for (int tries = 0; tries < 600; ++tries) {
        if (walks(player)) return;
        if (input().typing) typeAnything(player);
        if (tries % 10 < 5) player.press(Key::Back);  // several in a row, since each tap may lead further in
        else tapAnything(player, 1);
        player.run(1);
        player.checkLog();
    }
    fail("the player is stuck");
}

void playAtRandom(Player& player, const Words& words) {
    for (int taps = whole(words[0]); taps > 0; --taps) {
        if (dice().chance(0.02f)) player.press(Key::Back);
        else if (input().typing && dice().chance(0.2f)) typeAnything(player);
        else if (dice().chance(0.04f)) input().add(WheelEvent{anywhere(), dice().real(-6, 9)});
        else tapAnything(player, 20);
        player.run(dice().real(0, 1));
        player.checkLog();
        checkPurse();
    }
    findBack(player);
}

const Step tapRandom{"tap random", 1, playAtRandom};

}  // namespace
