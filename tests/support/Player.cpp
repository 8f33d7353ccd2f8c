/*
 * Plays the game from within the test, tick by tick. open() builds the app, the scripted web and
 * the game; touches and keys are put into the input and followed by a tick, so that the game has
 * dealt with each before the next comes. Whatever is logged above Info gathers in errors until
 * checkLog compares it with what was expected.
 */
#include "Player.h"

#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/WallClock.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Canvas.h"
#include "hub/Game.h"
#include "world/player/GameManager.h"

Player::Player(std::filesystem::path data, Memory before) : memory(std::move(before)) {
    // A time of 0 means that nothing is remembered, and the fixed clock stays as it is.
    if (memory.time) fixed.time = std::chrono::local_seconds(std::chrono::seconds(memory.time));
    if (!claimDataFolder(std::move(data))) fail("a game is running on this data folder");
    ear = hearLog([this](LogLevel level, std::string_view message) {
        if (level != LogLevel::Info) errors.emplace_back(message);
    });
}

Player::~Player() {
    game.reset();  // while the log is still heard, and the web stands
}

void Player::open() {
    if (game) return;
    app = std::make_unique<App>(fixed);
    scriptedWeb = std::make_unique<ScriptedWeb>(web);
    game = std::make_unique<Game>();
    // Has to stand between making the game and opening it: GM_ exists by now, and nothing has
    // begun yet.
    if (!homeLife) GameManager::GM_->homeLife = nullptr;
    game->open();
    tick();
}

void Player::tick(bool touched) {
    ticking(*app);
    if (afterTick) afterTick(touched);
}

std::chrono::local_seconds Player::time() const { return app ? wallClock().local() : fixed.time; }

void Player::setTime(std::chrono::local_seconds time) {
    if (app) wallClock().set(time);
    else fixed.time = time;
}

void Player::run(double seconds) {
    for (long ticks = std::lround(seconds / Clock::tick); ticks > 0; --ticks) tick();
}

bool Player::runUntil(const std::function<bool()>& condition, double patience) {
    // The condition is asked before the first tick, so that one which holds already costs no time.
    for (; !condition(); patience -= Clock::tick) {
        if (patience <= 0) return checkLog(), false;  // what the game said tells more than that the time is up
        tick();
    }
    return true;
}

void Player::touch(Pointer kind, Vec2 pixel) {
    input().add(PointerEvent{kind, finger = pixel});
    tick(true);
}

void Player::tap(Vec2 pixel) {
    touch(Pointer::Down, pixel);
    touch(Pointer::Up, pixel);
}

bool Player::calmDown(const std::function<Vec2()>& aim) {
    const auto listens = [&] { return !canvas().touch.isTooSoon(aim()); };
    // The comma drops the result of the wait: false means that waiting was needed, not that it
    // failed. The aim is asked anew each tick, as the target may move.
    return listens() || (runUntil(listens, 1), false);
}

void Player::tapCalmly(const std::function<Vec2()>& aim) {
    calmDown(aim);
    tap(aim());
}

void Player::drag(Vec2 from, Vec2 to, double seconds) {
    // At least one move, however short the time. The last one has the fraction 1 and so ends
    // exactly at the goal.
    const int moves = std::max(1, static_cast<int>(seconds / Clock::tick));
    touch(Pointer::Down, from);
    for (int i = 1; i <= moves; ++i) touch(Pointer::Move, from + (to - from) * (static_cast<float>(i) / moves));
    touch(Pointer::Up, to);
}

void Player::press(Key key) {
    input().add(KeyEvent{key});
    tick(true);
}

void Player::checkLog() {
    // Emptied before the loop, because fail throws and the same errors would otherwise be told
    // again at the next check.
    for (auto& error : std::exchange(errors, {})) {
        if (std::ranges::none_of(expectedErrors, [&](auto& part) { return error.find(part) != error.npos; }))
            fail("the game says: " + error);
    }
    expectedErrors.clear();
}
