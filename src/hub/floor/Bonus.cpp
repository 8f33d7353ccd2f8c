/*
 * Works out bonuses from one table, whose rows tie a kind of bonus to a source and to the numbers
 * that matter for it. bonus() picks the rows that count for the kind asked, lets amountNow() weigh
 * each of their numbers against the saved game, the calendar and the real date, and adds up what
 * is not zero, with its reasons. workSpeed() and LoveBuff() build on that sum, while
 * StarBuffCalculate() is handed its percent by the caller. The companions' lists and the ponds are
 * read from the same table, so a changed row shows in all of them.
 */
#include "hub/floor/Bonus.h"

#include <set>

#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "engine/base/Random.h"
#include "home/Costumes.h"
#include "home/HomePets.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Things.h"
#include "life/Buffs.h"
#include "life/Calendar.h"
#include "life/FreeBoosts.h"
#include "npc/Sweetheart.h"

namespace {

using enum BonusKind;
using enum BonusSource;

// Without an amount it depends: on the rank of a pet, on the love of a sweetheart, on how many there are.
struct Row {
    BonusKind kind;
    BonusSource source;
    // What a number means depends on the source: a pet's Num, a week of the month, a potion, a
    // friend or a fish. bonus() asks once for each number, so a row that needs none still holds
    // one 0; with an empty list it would never count.
    std::vector<int> numbers = {0};
    float amount = 0;
};

// clang-format off
const Row table[]{
    {Wage, Pet, {0, 25, 32}},
    {Wage, Always, {0}, 30},
    {Wage, Weekend, {3}, 30},
    {Wage, Potion, {Item::PayPotion}, 50},
    {Wage, Potion, {Item::SuperPayPotion}, 100},
    {Wage, Potion, {Item::EpicPayPotion}, 150},
    {Wage, Vacation, {0}, 100},
    {Wage, Boost, {0}, freePay.percent},
    {Wage, Sweetheart, {Friend::Timo, Friend::Lila, Friend::Hugo}},

    {ClassScore, Pet, {3, 28, 35}},
    {ClassScore, Always, {0}, 5},
    {ClassScore, Potion, {Item::StudyPotion}, 5},
    {ClassScore, Potion, {Item::SuperStudyPotion}, 10},
    {ClassScore, Sweetheart, {Friend::Mika, Friend::Nora, Friend::Rosa, Friend::Elio}},

    {JobSpeed, Pet, {11, 13}},
    {ClassSpeed, Pet, {12, 13}},

    // But for those pets, what helps in a job helps in a class as well.
    {JobSpeed, Always, {0}, 100},
    {JobSpeed, Potion, {Item::SpeedPotion}, 50},
    {JobSpeed, Potion, {Item::SuperSpeedPotion}, 100},
    {JobSpeed, Potion, {Item::EpicSpeedPotion}, 150},
    {JobSpeed, Boost, {0}, freeSpeed.percent},
    {JobEnergy, Pet, {6, 31, 38}},
    {JobEnergy, Weekend, {2}, 5},
    {JobStars, Pet, {17, 18}},
    {JobStars, Weekend, {1}, 50},
    {JobStars, Potion, {Item::StarPotion}, 50},
    {JobStars, Potion, {Item::SuperStarPotion}, 100},
    {JobStars, Potion, {Item::EpicStarPotion}, 150},
    {JobStars, Endings},

    {WalkSpeed, Pet, {8, 40}},
    {ActivitySpeed, Pet, {10}},
    {SkillSpeed, Pet, {15, 16}},
    {AutoPace, Pet, {14, 16}},
    {Rent, Pet, {1, 26, 33}},
    {Tuition, Pet, {2, 27, 34}},

    {Love, Pet, {4, 29, 36}},
    {Love, Potion, {Item::LovePotion}, 5},
    {Love, Potion, {Item::SuperLovePotion}, 10},
    {Love, Potion, {Item::EpicLovePotion}, 15},

    {MaxEnergy, Pet, {5, 30, 37}},
    {MaxEnergy, PetCostume},
    {FarmGrowth, Pet, {23, 24}},
    {Attack, Pet, {21, 22}},

    // Four fish that get on well with each other
    {MaxEnergy, Pond, {38, 40, 44, 59}, 120},
    {MaxEnergy, Pond, {10, 18, 38, 40}, 90},
    {MaxEnergy, Pond, {0, 7, 9, 39}, 60},
    {MaxEnergy, Pond, {6, 8, 13, 36}, 30},
    {FarmGrowth, Pond, {43, 44, 45, 59}, 12},
    {FarmGrowth, Pond, {43, 44, 48, 54}, 9},
    {FarmGrowth, Pond, {19, 25, 41, 43}, 6},
    {FarmGrowth, Pond, {2, 17, 41, 42}, 3},
    {Attack, Pond, {10, 38, 40, 59}, 12},
    {Attack, Pond, {10, 33, 34, 40}, 9},
    {Attack, Pond, {9, 25, 28, 50}, 6},
    {Attack, Pond, {8, 13, 36, 3}, 3},
};
// clang-format on

bool counts(const Row& row, BonusKind kind) {
    // Classes borrow the energy and star rows of jobs whole, but of the JobSpeed rows only those
    // that are not for pets, since ClassSpeed has a pet row of its own.
    if (kind == ClassEnergy) return row.kind == JobEnergy;
    if (kind == ClassStars) return row.kind == JobStars;
    return row.kind == kind || (kind == ClassSpeed && row.kind == JobSpeed && row.source != Pet);
}

float endingsSeen() { return static_cast<float>(saved().Albumdata.Ending.size()); }

// Jobs and classes have their own companions. Hungry pets don't work, but they still charm landlords and friends.
std::vector<std::string> helpingPets(BonusKind kind) {
    const CharacterData& player = saved().Characterdata;
    const bool charm = kind == Rent || kind == Tuition || kind == Love;
    if (!charm && !petsAreFed()) return {};
    // The comparisons rest on the order of BonusKind: Wage to JobStars ask the job companions,
    // ClassScore to ClassStars those for classes, and the rest the general group. A new kind must
    // stand within its range.
    return kind <= JobStars     ? player.PlayerPetInfo_alba
           : kind <= ClassStars ? player.PlayerPetInfo_uni
                                : player.PlayerPetInfo;
}

// Each piece counts once, however many pets wear it.
float ranksOfPetCostumes() {
    int ranks = 0;
    for (int costume : HomePets::PetCostumeEnergyList()) ranks += costumes(CostumeKind::PetAccessory).rank(costume);
    return static_cast<float>(ranks);
}

// Pets of the same Num add up, each by its own rank. A code that the pet table doesn't know is
// passed over.
float ofPets(BonusKind kind, int number) {
    float sum = 0;
    for (const std::string& code : helpingPets(kind))
        if (const PetData* pet = PetList::PetDataDic.find(code); pet && pet->Num == number)
            sum += Buffs::BuffNum(number, pet->Rank);
    return sum;
}

float ofSweetheart(int npc) {
    const MessageData* thread = MessageList::MessageDataDic.find(npc);
    // Without a thread, or while the NPCLove entry is unset, this is 0. Otherwise only the love
    // beyond loveForARing is weighed.
    return thread && saved().NPCInfodata.NPCLove.at(npc) ? Buffs::BuffNum_love(npc, thread->Love - loveForARing) : 0;
}

float amountNow(const Row& row, int number, BonusKind kind) {
    const auto when = [&](bool holds) { return holds ? row.amount : 0; };
    switch (row.source) {
        case Pet:
            // This passes the kind that was asked, not the row's: a JobEnergy row asked for
            // ClassEnergy must look among the class companions.
            return ofPets(kind, number);
        case Always:
            return row.amount;
        case Weekend:
            return when(realWeekend(number));
        case Potion:
            return when(PotionList::PotionDataDic.contains(number));
        case Vacation:
            return when(hub().calendar->vacation());
        case Boost:
            // The table has Boost rows for Wage and JobSpeed only. A row for another kind would
            // follow freeSpeed here.
            return when((kind == Wage ? freePay : freeSpeed).weeksLeft() > 0);
        case Sweetheart:
            return ofSweetheart(number);
        case Endings:
            return endingsSeen();
        case Pond:  // once for all four
            // The pond must hold exactly these fish, in any order. With 59, 44, 40 and 38 in it,
            // the first row gives 120 for number 38 and 0 for its other three, so the set is not
            // counted four times.
            return when(number == row.numbers.front() &&
                        std::ranges::is_permutation(row.numbers, saved().Characterdata.Fish_pond));
        case PetCostume:
            return ranksOfPetCostumes();
    }
    return 0;
}

}  // namespace

float Bonus::from(BonusSource source) const {
    float part = 0;
    for (const Reason& reason : reasons)
        if (reason.source == source) part += reason.amount;
    return part;
}

// In a vacation, with nothing else in effect, Wage finds 30 from Always and 100 from Vacation: the
// sum is 130, with two reasons.
Bonus bonus(BonusKind kind) {
    Bonus found;
    for (const Row& row : table) {
        if (!counts(row, kind)) continue;
        for (int number : row.numbers) {
            const float amount = amountNow(row, number, kind);
            // What gives nothing leaves no reason, so the list names only what is in effect.
            if (amount == 0) continue;
            found.sum += amount;
            found.reasons.push_back({row.source, number, amount});
        }
    }
    return found;
}

bool petsAreFed() { return saved().PlayTimedata.Setpet_PetFood_ex >= 1; }

// Those without a row here find money or eggs.
bool petHelps(const std::string& code) {
    const PetData* pet = PetList::PetDataDic.find(code);
    if (!pet) return false;
    const auto row = std::ranges::find_if(
        table, [pet](const Row& one) { return one.source == Pet && contains(one.numbers, pet->Num); });
    if (row == std::end(table)) return petsAreFed();
    // One row can serve two groups: pet 6, on the JobEnergy row, helps among the job companions
    // and, through ClassEnergy, among those for classes. So every kind is tried, which needs Wage
    // to stay the first and Attack the last.
    for (BonusKind kind = Wage; kind <= Attack; kind = static_cast<BonusKind>(static_cast<int>(kind) + 1))
        if (counts(*row, kind) && std::ranges::count(helpingPets(kind), code) > 0) return true;
    return false;
}

std::vector<PondSet> pondSets(BonusKind kind) {
    std::vector<PondSet> sets;
    // The table lists the strongest set first, and inserting at the front turns that round: Attack
    // comes out as 3, 6, 9, 12. New rows must keep falling in amount.
    for (const Row& row : table)
        if (row.source == Pond && row.kind == kind) sets.insert(sets.begin(), {row.numbers, row.amount});
    return sets;
}

float potionWorth(int potion, BonusKind kind) {
    // Only the first number is compared, so each potion needs its own row. SpeedPotion is worth 50
    // for ClassSpeed too, by way of counts(), and 0 for Love.
    for (const Row& row : table)
        if (row.source == Potion && row.numbers.front() == potion && counts(row, kind)) return row.amount;
    return 0;
}

// A pet's percent weighs five times as much as any other.
float workSpeed(BonusKind kind) {
    const Bonus speed = bonus(kind);
    const float ofPets = kind == JobSpeed ? Buffs::Buff_Pet_albaSpeed() : Buffs::Buff_Pet_classSpeed();
    // The pets' percent is taken out of the sum because their share comes from Buffs instead. With
    // the constant 100 and a SpeedPotion's 50 this is 2 + 1.5 = 3.5, before pets.
    return 2 + (speed.sum - speed.from(Pet)) / 100 + ofPets;
}

// Endings are in the percentage already, and make lucky once more.
int StarBuffCalculate(float percent) {
    // Each full hundred is a certain star, and the remainder is the chance of one more. At 250
    // percent with 10 endings seen there are 3 stars, and a fourth with a chance of 0.6.
    const int sure = 1 + static_cast<int>(percent / 100);
    return sure + (dice().chance((std::fmod(percent, 100.f) + endingsSeen()) / 100) ? 1 : 0);
}

// The fraction of the sum is dropped; with only a LovePotion in effect this is 6.
int LoveBuff() { return 1 + bonus(Love).whole(); }
