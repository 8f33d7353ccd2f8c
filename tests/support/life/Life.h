#pragma once

#include <optional>

#include "Player.h"
#include "Screen.h"
#include "engine/base/Random.h"
#include "life/Habit.h"
#include "life/Ledger.h"
#include "life/Reading.h"

// The player made of code, as its habits use it. It decides by what the screen shows, in English, and changes the game
// by taps, keys and the wall clock alone. Names are those of Screen.h.
//
// Whenever it waits, it deals with what comes up (Reactions.cpp): talks, questions, arrows, rewards, cards, notices,
// results, calls. What it waits for comes first: who waits for "NomalNotice_OK" gets the notice untouched.
class Life {
   public:
    Life(Player& player, std::uint64_t seed);

    Player& player;
    Random dice;  // its own
    Ledger ledger;

    // Looking, which takes no time
    bool sees(const std::string& name) const { return !findAll(name).empty(); }
    bool canTap(const std::string& name) const { return findReachable(name); }
    std::vector<Ref<Object>> inReach(const std::string& name) const;  // all of that name
    std::string read(const std::string& name) const { return wordsOn(findShown(name)); }
    double amount(const std::string& name) const { return amountIn(read(name)); }
    double money() const { return amount("TextisMoney"); }  // the counters lag behind a gain by some seconds
    double gems() const { return amount("TextisisGem"); }
    double stars() const { return amount("TextisisStar"); }
    double energy() const { return amount("text_isEnergy"); }
    bool atHome() const;  // with nothing open

    // Waiting, in seconds of play. The time begins anew whenever something had to be dealt with.
    bool waitUntil(const std::function<bool()>& done, double patience);
    bool comes(const std::string& name, double patience = 1);        // whether it can be tapped by then
    Object& waitFor(const std::string& name, double patience = 30);  // or the player is stuck
    void pause(double seconds);

    // Doing
    bool tap(Object& thing);  // false when it slipped away under the finger, as in a window that is still opening
    void tap(const std::string& name);  // waits for it
    bool tapIfThere(const std::string& name);
    bool tapAny(const std::string& name);                       // one of those in reach, by the dice
    void take(const Words& step) { Step::take(player, step); }  // any step of the scenarios: walk, use, scroll to
    bool buy();  // says yes to the purchase dialog and notes its price; when that is refused, closes it
    bool sell();
    void goHome();  // from anywhere, closing what is open; then the books are closed

   private:
    bool agree(int timesThePrice);
    bool leaveSomething();
};

// Eats, plays and washes until no need stands in the way of a class or a shift.
void lookAfterNeeds(Life& life);

// At a job, until less energy than this is left
void workUntil(Life& life, double energy);
