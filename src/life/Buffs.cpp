/*
 * Works out what a pet or a sweetheart is worth and puts it into words. A table gives each group
 * of pets a unit and a growth rule; BuffNum turns these and a rank into a number, and line joins
 * the number to the pet's name for the talent. The Buff_Pet functions go the other way round: they
 * take sums already gathered from the pets and scale them to the speed they are added to. Nothing
 * is stored here, so results follow the current bonuses.
 */
#include "life/Buffs.h"

#include <cmath>

#include "data/tables/Ids.h"
#include "data/texts/MoneyText.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Things.h"
#include "npc/Sweetheart.h"
#include "pets/NewPet.h"
#include "pets/OwnPets.h"

namespace Buffs {
namespace {

enum class Unit { Percent, Plus, Minus, Money, None };
enum class Growth { Steps, Doubles };

// The rows below are filled by position, so a row that doubles has to write out its base of 0 to
// reach growth.
struct Talent {
    std::vector<int> pets;
    Unit unit;
    float perRank, base = 0;
    Growth growth = Growth::Steps;
};
const Talent talents[]{
    {{0, 17, 18, 32}, Unit::Percent, 5},
    {{1, 2, 10, 11, 12, 13, 14, 15, 16, 33, 34}, Unit::Percent, 3},
    {{3, 4, 21, 22, 23, 35, 36}, Unit::Plus, 1},
    {{5, 37}, Unit::Plus, 10, 0, Growth::Doubles},
    {{6, 38}, Unit::Minus, 1},
    {{7, 39}, Unit::Money, 30, 0, Growth::Doubles},
    {{8, 40}, Unit::Percent, 10},
    {{9}, Unit::Money, 10},
    {{19}, Unit::Percent, 1},
    {{24}, Unit::Plus, 3},
    {{25}, Unit::Percent, 5, 25},
    {{26, 27}, Unit::Percent, 5, 5},
    {{28, 29}, Unit::Plus, 2},
    {{30}, Unit::Plus, 40, 0, Growth::Doubles},
    {{31}, Unit::Minus, 2},
};

const Talent& talentOf(int pet) {
    // Static because a reference to it is returned. Pet 20, for one, has no row: its value is 0
    // and its text is the bare name.
    static const Talent none{{}, Unit::None, 0};
    const auto found = std::ranges::find_if(talents, [pet](auto& one) { return contains(one.pets, pet); });
    return found == std::end(talents) ? none : *found;
}

// "Class score +5"
std::string line(int pet, float value) {
    const std::string& name = TextSetting::Txt_Buff_Lang.at(pet);
    const Unit unit = talentOf(pet).unit;
    if (unit == Unit::None) return name;
    if (unit == Unit::Money) return fill(name, {{"num", isMoneyControll_f2(value)}});
    // Percent is what remains after the other units, so a new unit needs its own case here or it
    // will read as a percentage.
    return format(unit == Unit::Plus ? "{0} +{1}" : unit == Unit::Minus ? "{0} -{1}" : "{0} +{1}%", name, value);
}

std::string rankText(int rank, int style) {
    // The top rank keeps its colour in the pale style too, because it is tested first. Plain and
    // Resting return no rank at all, and the others end in a space that parts them from the words.
    const char* colour = rank == mostStars ? "#FF429E" : style == PaleStars ? "#FEEEC0" : "#F8A904";
    if (style == Rank || style == RankWithoutSuper) return format("<color={0}>★</color>{1} ", colour, rank);
    if (style != Stars && style != PaleStars) return "";
    return format("<color={0}>{1}</color> ", colour, starsText(rank));
}

bool helpsAtWork(int npc) { return npc == Friend::Timo || npc == Friend::Lila || npc == Friend::Hugo; }

float ofPets(BonusKind kind) { return bonus(kind).from(BonusSource::Pet); }

}  // namespace

float BuffNum(int pet, int rank) {
    const Talent& talent = talentOf(pet);
    const auto steps = static_cast<float>(rank);
    // In steps, pet 25 at rank 2 gives 25 + 5 * 2 = 35. Doubling starts from perRank at rank 1, so
    // pet 5 at rank 3 gives 10 * 2^2 = 40.
    return talent.base + talent.perRank * (talent.growth == Growth::Doubles ? std::exp2(steps - 1) : steps);
}

float BuffNum_love(int npc, int love) {
    // The love passed in counts from the ring onwards, so the ring's own amount is added back
    // before the tier is looked up. At level 2 a sweetheart who helps at work gives 6, another
    // gives 2.
    const int level = loveTier(loveForARing + love) + 1;
    return static_cast<float>(helpsAtWork(npc) ? 3 * level : level);
}

// Each speed has its own scale: a sum of 20 adds 0.2 to walking, 2 to the action bar, and 1 to
// jobs and classes.
float Buff_Pet_Speed() { return 0.01f * ofPets(BonusKind::WalkSpeed); }
float Buff_Pet_UseSpeed() { return 0.1f * ofPets(BonusKind::ActivitySpeed); }
float Buff_Pet_albaSpeed() { return 0.05f * ofPets(BonusKind::JobSpeed); }
float Buff_Pet_classSpeed() { return 0.05f * ofPets(BonusKind::ClassSpeed); }

float Buff_Pet_SkillSpeed() {
    const float percent = ofPets(BonusKind::SkillSpeed);
    // A pace and not an addition: a sum of 30 gives 1.3. Zero stands for having no such pet, so a
    // caller must not multiply by it unchecked.
    return percent > 0 ? 1 + 0.01f * percent : 0;
}

// The first such pet nearly doubles the pace, and each further one takes a little of that back.
float Buff_Pet_DophaminSpeed() {
    const float percent = ofPets(BonusKind::AutoPace);
    // A sum of 5 gives 1.95 and a sum of 15 gives 1.85.
    return percent > 0 ? 2 - 0.01f * percent : 0;
}

std::string BuffText(int pet, int rank, int style) {
    std::string text = line(pet, BuffNum(pet, rank));
    if (isSuperPet(pet)) {
        // RankWithoutSuper drops the label but keeps the purple, while Resting keeps the label and
        // gets the soft style instead. The rank is put in front last, outside these tags, and so
        // keeps its own colour.
        if (style != RankWithoutSuper) text = format("[{0}] {1}", T::W(578), text);  // “SUPER”
        if (style != Resting) text = format("<color=#A761FF>{0}</color>", text);
    }
    if (style == Resting) text = format("<span class=\"soft\">{0}</span>", text);
    return rankText(rank, style) + text;
}

// The pet only supplies the name and the unit; the value is used as it comes, without rank or
// base.
std::string SettingBuffText(float value, int pet) { return value == 0 ? "-" : line(pet, value); }

std::string SettingBuffText_love(int npc, int love) {
    const float value = BuffNum_love(npc, love);
    // Splits by the same test as BuffNum_love, so the unit fits the number: a percentage of pay or
    // points of class score.
    return helpsAtWork(npc) ? format("{0} +{1}%", T::W(292), value)  // “Job pay”
                            : format("{0} +{1}", T::W(527), value);  // “Class score”
}

}  // namespace Buffs
