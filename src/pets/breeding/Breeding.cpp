/*
 * Works out what two pets can produce and carries the pairing out. The previews combine heads,
 * bodies and wings of both parents, and breed() draws the child's look from that same list. It
 * writes the child into BrideData, where Week counts down to hatching, and then parts with the
 * parents. Price and gender are the caller's part, with BreedCost() and possibleParents() to go
 * by.
 */
#include "pets/breeding/Breeding.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "engine/base/Random.h"
#include "pets/OwnPets.h"

namespace {

constexpr auto DogBodySet = ids<13>({{19, 27}, 30, {33, 35}});
constexpr int weeksToHatch = 4;
constexpr float superChance = 0.1f;

// Heads that are one face in other colours
const std::vector<int> HeadGroups[]{
    {0, 5, 6, 7},     {8, 9, 10, 11, 12, 13, 14, 15},   {16, 17, 18, 19, 20, 21, 22, 23},
    {24, 25, 26, 27}, {32, 33, 34, 35, 36, 37, 38, 39}, {40, 41, 42, 43, 44, 45, 46, 47}};

std::vector<int> GetHeadGroup(int head) {
    for (const std::vector<int>& group : HeadGroups)
        if (contains(group, head)) return group;
    // Outside the groups a head stands alone: 5 gives {0, 5, 6, 7}, but 30 gives {30}.
    return {head};
}

void AddUnique(std::vector<int>& list, int number) {
    if (!contains(list, number)) list.push_back(number);
}

// The first seven species have a winged form.
std::vector<int> superForms(int dadNum, int momNum) {
    constexpr int lastBase = 6, toSuper = 25;
    std::vector<int> forms;
    // Species 3 and 9 give {28}: 3 + 25, while 9 is above 6 and has no such form.
    for (int parent : {dadNum, momNum})
        if (parent <= lastBase) AddUnique(forms, parent + toSuper);
    return forms;
}

std::int64_t RankCost(int rank) {
    constexpr std::array costs{50'000, 500'000, 5'000'000, 50'000'000, 500'000'000};
    return costs[std::clamp(rank, 1, mostStars) - 1];
}

}  // namespace

// Body, legs and tail come from one parent; head and wings each from either.
std::vector<PetBreedPreviewItem> GenerateAllBreedPreviews(const PetData& dad, const PetData& mom) {
    std::vector<int> heads = GetHeadGroup(mom.Head), wings{mom.Wing};
    for (int head : GetHeadGroup(dad.Head)) AddUnique(heads, head);
    AddUnique(wings, dad.Wing);

    std::vector<PetBreedPreviewItem> children;
    for (const PetData* parent : {&mom, &dad}) {
        // A tail passes on only with a body from DogBodySet, and a tail other than 0 is what makes
        // the child a Dog.
        const int tail = contains(DogBodySet, parent->Body) ? parent->Tail : 0;
        for (int head : heads)
            for (int wing : wings)
                if (const PetLook look{head, parent->Body, parent->Leg, wing, tail};
                    std::ranges::count(children, look, &PetBreedPreviewItem::look) == 0)
                    children.push_back({tail != 0 ? "Dog" : "Cat", look});
    }
    // Mixes the looks of both bodies; the seed from both codes repeats the order for the same pair
    // in the same roles.
    Random(std::hash<std::string>()(dad.Code + "|" + mom.Code)).shuffle(children);
    return children;
}

std::vector<int> BuildAvailableBuffList(int dadNum, int momNum) {
    std::vector<int> species{dadNum};
    AddUnique(species, momNum);
    for (int form : superForms(dadNum, momNum)) AddUnique(species, form);
    return species;
}

int InheritBuffNum(int dadNum, int momNum) {
    // Parents 3 and 9 give 28 one time in ten, otherwise 3 or 9. Without a winged form no chance
    // is rolled, as oneOf would have nothing to take.
    if (const auto forms = superForms(dadNum, momNum); !forms.empty() && dice().chance(superChance))
        return dice().oneOf(forms);
    return dice().oneOf({dadNum, momNum});
}

// Ranks 1 and 3 cost 50,000 + 5,000,000 = 5,050,000.
Price BreedCost(int dadRank, int momRank) { return Price::money(RankCost(dadRank) + RankCost(momRank)); }

std::vector<std::string> possibleParents(int gender) {
    std::vector<std::string> codes = idlePets();
    std::erase_if(codes, [gender](const std::string& code) { return PetList::PetDataDic[code].Gender != gender; });
    std::ranges::sort(codes, {},
                      [](const std::string& code) { return std::pair(PetList::PetDataDic[code].Num, code); });
    return codes;
}

bool breed(const std::string& dadKey, const std::string& momKey) {
    const PetData *dad = PetList::PetDataDic.find(dadKey), *mom = PetList::PetDataDic.find(momKey);
    // Week is -1 without an egg; at 0 the egg is due but still takes the place.
    if (!dad || !mom || dad == mom || saved().BrideData.Week >= 0) return false;
    const auto [kind, look] = dice().oneOf(GenerateAllBreedPreviews(*dad, *mom));
    BrideData& child = change(saved().BrideData);
    child.Kind = kind;
    child.Num = InheritBuffNum(dad->Num, mom->Num);
    child.Head = look.head;
    child.Body = look.body;
    child.Leg = look.leg;
    child.Wing = look.wing;
    child.Tail = look.tail;
    child.Rank = std::min(dad->Rank, mom->Rank);
    child.Week = weeksToHatch;
    ++child.Ex;
    // Parting comes last, since dad and mom point into PetDataDic and are read up to here.
    partWith(dadKey);
    partWith(momKey);
    return true;
}
