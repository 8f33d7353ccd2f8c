// Eating, playing, washing and sleeping
#include "Walking.h"
#include "life/Life.h"

namespace {

struct Need {
    const char* number;
    double enough;
    Words pieces;  // every home has the first
};

// Hours only go wrong when all three are empty, and hygiene lasts longest.
const Need needs[]{
    {"TextisHungryNum", 32, {"Grid_Basin", "Grid_SofaTB", "Grid_Island"}},
    {"TextisFunNum", 32, {"Grid_Desk", "Grid_Sofa", "Grid_TV", "Grid_book", "Grid_Recliner"}},
    {"TextisCleanNum", 70, {"Grid_Toilet", "Grid_Wash", "Grid_Bath", "Grid_Washer"}},
};

constexpr int mostTries = 60;  // somebody else may sit there, or stand in the way of the finger
constexpr double walk = 12;

// A tap that a pet gets, or that comes to nothing, is tried again.
void tapOn(Life& life, const std::string& piece) { tapAfterAWalk(life.player, findShown(piece)); }

// The buttons go while the player walks to a piece, and while it is used.
void use(Life& life, const std::string& piece) {
    tapOn(life, piece);
    life.player.run(0.1);
    life.waitUntil([&] { return life.atHome(); }, walk);
}

void fill(Life& life, const Need& need) {
    Words there = need.pieces;
    std::erase_if(there, [&](auto& piece) { return !life.sees(piece); });
    std::string piece = life.dice.oneOf(there);
    for (int tries = 0; life.amount(need.number) < need.enough; ++tries) {
        if (tries == mostTries) fail(fmt::format("{} does not rise", need.number));
        const double before = life.amount(need.number);
        use(life, piece);
        if (!life.atHome()) life.goHome();
        if (life.amount(need.number) > before) continue;
        piece = life.dice.oneOf(there);
        life.pause(2);
    }
}

// The night brings what the farm has grown.
void sleep(Life& life) {
    constexpr double wideAwake = 100;
    const int tonight = Week::shown().turn();
    for (int tries = 0; Week::shown().turn() == tonight; ++tries) {
        if (tries == mostTries) fail("the week does not end");
        workUntil(life, wideAwake);
        tapOn(life, "Grid_bed");
        if (life.comes("NomalNotice_OK", walk)) {
            life.ledger.finds(RewardKind::Item);
            life.tap("NomalNotice_OK");
            life.waitUntil([&] { return !life.atHome(); }, 1);
        }
        life.goHome();
    }
}

const Habit sleeping{"sleep", Habit::Night, 1, sleep};

}  // namespace

void lookAfterNeeds(Life& life) {
    for (const Need& need : needs) fill(life, need);
}
