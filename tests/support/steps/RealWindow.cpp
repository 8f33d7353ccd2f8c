// The program that players start, in a window of its own. What this game does there is done by a real pointer and real
// keys, and the window must come to show the same.
// real open               starts it. After a "restart" it finds what it saved
// real see NAME           the window comes to show that as this game does
// real tap NAME           as soon as it is seen there; real wheel NAME 3; real type Ann
// real window 900 600     the player pulls the window to that size
// real refused            a second copy says that one is open, and ends
// real wrote FILE         in the folder for the user's data
// real close              the player closes the window
#include "Player.h"
#include "RealGame.h"
#include "Screen.h"
#include "engine/drawing/Camera.h"
#include "engine/pictures/ScaledBitmap.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Box.h"
#include "hub/start/CannotStart.h"

namespace {

// A part of the window, as this game shows it
struct Sight {
    Vec2 window;
    Rect part;
    Bitmap look;

    Sight(const Object& thing, Vec2 window) : window(window) {
        const Transform toPixels = camera().toPixels() * thing.toWorld();
        const Vec2 size = thing.get<Box>().size();
        part = {pixelOf(thing), {size.x * toPixels.a, size.y * std::abs(toPixels.d)}};
        look = fromAfar(app().picture());
    }

    // Letters may stand a pixel further right in one of the windows, which can't be told from there.
    Bitmap fromAfar(const Bitmap& picture) const {
        constexpr int distance = 8;
        const int width = std::lround(part.size.x), height = std::lround(part.size.y);
        const Bitmap near = cut(picture, std::lround(part.left()), std::lround(part.bottom()), width, height);
        return scaled(near, std::max(1, width / distance), std::max(1, height / distance));
    }

    bool isIn(const Bitmap& picture) const {
        constexpr int tolerance = 3;  // of 255 shades
        const Bitmap other = fromAfar(picture);
        int difference = 0;
        for (std::size_t i = 0; i < look.pixels.size(); ++i)
            for (int colour : {0, 8, 16})
                difference += std::abs(static_cast<int>(look.pixels[i] >> colour & 255) -
                                       static_cast<int>(other.pixels[i] >> colour & 255));
        return difference < 3 * tolerance * std::ssize(look.pixels);
    }
};

// The player pulls at the real window, and this one follows.
Sight see(Player& player, RealGame& game, const std::string& name) {
    if (!player.runUntil([&] { return findReachable(name); }, 60)) fail(whyOutOfReach(findShown(name)));
    player.run(5);  // it has opened, and what is said is written out
    std::optional<Sight> sight;
    const auto showsIt = [&] {
        const Bitmap picture = game.picture();
        if (const Vec2 size(picture.width, picture.height); !sight || sight->window != size) {
            app().resize(size);
            player.run(Clock::tick);
            sight.emplace(findShown(name), size);
        }
        return sight->isIn(picture);
    };
    waitUntil(showsIt, name + " doesn't come to look as it does here");
    return *sight;
}

// One that comes to nothing, as under the end of a fade, is made again.
void tap(Player& player, RealGame& game, const std::string& name) {
    constexpr int glances = 100;
    const Sight sight = see(player, game, name);
    int seen = 0;
    const auto changed = [&] {
        if (seen++ % glances == 0) game.click(sight.part.middle);
        return !sight.isIn(game.picture());
    };
    waitUntil(changed, "nothing comes of a tap on " + name);
    Step::take(player, {"tap", name});
}

std::optional<RealGame> game;

void wheel(Player& player, const Words& words) {
    game->wheel(see(player, *game, words[0]).part.middle, words[1]);
    Step::take(player, {"wheel", words[0], words[1]});
}

void type(Player& player, const Words& words) {
    game->type(words[0]);
    Step::take(player, {"type", words[0]});
}

void pull(Player&, const Words& words) {
    game->resize(words[0], words[1]);
    waitUntil([&] { return game->picture().width == whole(words[0]); }, "the window keeps its size");
}

void beRefused(Player& player, const Words&) {
    Object& page = pageWhyNoGame(1090);
    RealGame second;
    see(player, second, "Text_Why");
    second.click(see(player, second, "Btn_Quit").part.middle);
    second.expectEnd(1);
    page.destroy();
}

void close(Player&, const Words&) {
    game->close();
    game->expectEnd(0);
}

void seeFile(Player&, const Words& words) {
    waitUntil([&] { return exists(RealGame::savedData() / words[0]); }, words[0] + " is not written");
}

const Step steps[]{
    {"real open", 0, [](auto&, auto&) { game.emplace(); }},
    {"real see", 1, [](Player& player, auto& words) { see(player, *game, words[0]); }},
    {"real tap", 1, [](Player& player, auto& words) { tap(player, *game, words[0]); }},
    {"real wheel", 2, wheel},
    {"real type", 1, type},
    {"real window", 2, pull},
    {"real refused", 0, beRefused},
    {"real wrote", 1, seeFile},
    {"real close", 0, close},
};

}  // namespace
