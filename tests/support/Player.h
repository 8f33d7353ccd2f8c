#pragma once

#include <filesystem>
#include <memory>
#include <set>

#include "ScriptedWeb.h"
#include "Step.h"
#include "engine/platform/App.h"
#include "engine/platform/Input.h"

class Game;

// Plays the game as somebody with one finger would. Every error or warning that the game logs meanwhile is a failure.
class Player {
   public:
    // Of the player made of code (life/Life.h)
    struct Lived {
        std::uint64_t seed = 1;
        int starts = 0;
        long ticks = 0;
        double killedEvery = 0;                  // seconds
        std::map<std::string, int> deeds;        // how often each habit got its deed done
        std::map<std::string, double> holdings;  // when the game last ended
    };

    // What outlasts a restart
    struct Memory {
        long time = 0;                             // of the wall clock, in seconds
        std::map<std::string, std::string> noted;  // the saved game as it was once, by file
        Lived lived;
    };

    // Thrown to end the game in the middle of a step, which the next start takes again
    struct Interruption {
        bool killed;
    };

    Player(std::filesystem::path data, Memory memory);
    ~Player();

    // The first step that plays opens the game, so that the language, the clock and the dice can be set before.
    void open();
    bool opened() const { return game != nullptr; }
    bool homeLife = false;  // from the start. Stories ask for it: it moves the player, the needs and the dice

    std::chrono::local_seconds time() const;
    void setTime(std::chrono::local_seconds time);

    std::function<void(App&)> ticking = &App::tick;  // the bench holds its stopwatch to it
    std::function<void(bool touched)> afterTick;
    void run(double seconds);
    bool runUntil(const std::function<bool()>& condition, double patience);  // asks once a tick

    void touch(Pointer kind, Vec2 pixel);
    void tap(Vec2 pixel);
    void tapCalmly(const std::function<Vec2()>& aim);  // which is asked when the game listens there
    bool calmDown(const std::function<Vec2()>& aim);   // until then; true when it did at once
    void drag(Vec2 from, Vec2 to, double seconds);
    void press(Key key);
    Vec2 finger;  // where it was last

    void checkLog();  // throws when the game said that something is wrong
    std::vector<std::string> expectedErrors;

    Memory memory;
    App::Fixed fixed;
    ScriptedWeb::Script web;

   private:
    void tick(bool touched = false);

    std::unique_ptr<App> app;
    std::unique_ptr<Web> scriptedWeb;
    std::unique_ptr<Game> game;
    std::shared_ptr<void> ear;
    std::vector<std::string> errors;
};

// Throws when the game holds something that it has not saved.
void checkAllIsSaved();
