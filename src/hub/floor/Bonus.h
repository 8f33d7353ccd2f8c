#pragma once

// What pets, potions, fish, weekends and a sweetheart add to the player's life. It is worked out from the saved game
// whenever somebody asks: nothing has to be refreshed.
//     wage = base * (1 + bonus(BonusKind::Wage).sum / 100);
//     icon->setShown(bonus(BonusKind::Wage).has(BonusSource::Sweetheart));

#include <string>
#include <vector>

enum class BonusKind {
    Wage,         // percent
    JobEnergy,    // less for each hour
    JobSpeed,     // percent; see workSpeed
    JobStars,     // percent; see StarBuffCalculate
    ClassScore,   // more for each hour
    ClassEnergy,  // these three as in jobs
    ClassSpeed,
    ClassStars,
    WalkSpeed,  // these four in percent; life/Buffs.h turns them into paces
    ActivitySpeed,
    SkillSpeed,
    AutoPace,
    Rent,     // percent less
    Tuition,  // percent less
    Love,     // more for each kindness
    MaxEnergy,
    FarmGrowth,
    Attack,
};

// Up to Endings in the order of their badges
enum class BonusSource { Pet, Always, Weekend, Potion, Vacation, Boost, Sweetheart, Endings, Pond, PetCostume };

struct Bonus {
    struct Reason {
        BonusSource source;
        int number;  // of the kind of pet, the week, the potion or the friend
        float amount;
    };
    float sum = 0;
    std::vector<Reason> reasons;

    int whole() const { return static_cast<int>(sum); }
    float from(BonusSource source) const;
    bool has(BonusSource source) const { return from(source) > 0; }
};

Bonus bonus(BonusKind kind);

bool petsAreFed();
bool petHelps(const std::string& code);  // whether what it can do counts at the moment, in whichever group

// Four fish that bring a bonus when they share the pond
struct PondSet {
    std::vector<int> fish;
    float amount;
};
std::vector<PondSet> pondSets(BonusKind kind);  // the weakest first

float potionWorth(int potion, BonusKind kind);  // whether it is in effect or not

float workSpeed(BonusKind kind);       // of a shift or a class, by JobSpeed or ClassSpeed: 3 when nothing helps
int StarBuffCalculate(float percent);  // the stars of one customer or classmate, by JobStars or ClassStars
int LoveBuff();                        // what one friendly act is worth
