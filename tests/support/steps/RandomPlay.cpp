// A child has the phone. Afterwards the player must still be free to walk.
#include "Player.h"
#include "Screen.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Input.h"
#include "engine/ui/Canvas.h"
#include "figures/ways/PathFinder.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

namespace {

Vec2 anywhere() {
    const Rect seen = camera().view();
    return camera().toPixels({dice().real(seen.left(), seen.right()), dice().real(seen.bottom(), seen.top())});
}

// A button, or one of so many places of the screen; sometimes the finger slips.
void tapAnything(Player& player, int places) {
    const auto buttons = buttonsInReach();
    const int chosen = dice().below(std::ssize(buttons) + places);
    const Vec2 from = chosen < std::ssize(buttons) ? pixelOf(*buttons[chosen]) : anywhere();
    if (dice().chance(0.05f)) player.drag(from, anywhere(), 0);
    else player.tap(from);
}

void typeAnything(Player& player) {
    static const std::vector<std::string> texts{"Ann", "민들레", " ", "<b>", "{name}", "🌼", "a name without end"};
    input().add(TextEvent{texts[dice().below(std::ssize(texts))]});
    if (dice().chance(0.3f)) player.press(Key::Enter);
}

// To one of the cells around, where nobody stands in the way of the finger
bool walks(Player& player) {
    const Object& figure = hub().Player_isMe->object();
    if (!figure.shown()) return false;
    const Vec2 before = figure.worldPosition();
    const Cell here = Cell::at(before);
    for (const Cell there :
         {Cell{here.x, here.y - 1}, Cell{here.x - 1, here.y}, Cell{here.x + 1, here.y}, Cell{here.x, here.y + 1}}) {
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
    for (int tries = 0; tries < 100; ++tries) {
        if (walks(player)) return;
        if (input().typing) typeAnything(player);
        if (tries % 3 == 0) player.press(Key::Back);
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
        else tapAnything(player, 20);
        player.run(dice().real(0, 1));
        player.checkLog();
    }
    findBack(player);
}

const Step tapRandom{"tap random", 1, playAtRandom};

}  // namespace
