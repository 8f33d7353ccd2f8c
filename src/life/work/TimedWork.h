#pragma once

#include "engine/scene/Object.h"
#include "hub/Guide.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Stepper.h"
#include "hub/floor/Telling.h"
#include "hub/hud/ResultPanel.h"

// Why the player can't begin
Refusal whyTooTired(float energy);
Refusal whyUnfit();  // a need is low

// The energy that an hour takes
struct Effort {
    int usual;
    BonusKind relief;
    int least;        // whatever helps
    int markedBelow;  // from there on the player is told that more help is of little use

    int perHour() const;
    std::string text() const;  // 25 / h (-5)
};

Stepper::Range affordableHours(int energyPerHour, int atLeast = 1);

// What shifts and classes share: they go on for whole hours, drain the needs, bring stars, and end at home.
class TimedWork : public Component {
   public:
    static inline int realMonth = 0;  // when the last one began; none before the first
    static TimedWork* running();      // from its beginning to its result

    void earnStar();
    static bool allNeedsEmpty();

   protected:
    using Drain = std::array<float, 4>;  // by need, energy last

    // Takes the player over. The text counts the stars.
    void begin(BonusKind starBonus, class Text& starCounter);

    void drain(const Drain& drain);  // nothing is saved before the end
    static std::string hoursText(int done, int planned);

    Result::Tries tries;  // good and bad hours so far
    int hoursDone() const { return tries.good + tries.bad; }

    // After the last hour: what it cost and the stars, to which the owner adds what it was for
    Result finish(ResultKind kind);
    void keepStars();
    bool showStars();  // says whether there were any

    // Begins behind a black screen.
    static Routine wayHome(Music tune, Event left);

   private:
    static inline Ref<TimedWork> current;

    BonusKind starBonus = BonusKind::JobStars;
    Ref<Text> starCounter;
    int stars = 0;
    Drain drained{};
};
