/*
 * Creates pets and enters them in the player's collection. adoptPet takes the looks from a row of
 * the pet table, hatchPet from the breeding data; both go through born, which draws the gender and
 * a free code and returns the stored pet itself. The ranks are drawn separately and passed in by
 * the caller.
 */
#include "pets/NewPet.h"

#include "data/save/DataManager.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"

namespace {

// The looks are a row of the pet table, or what was bred.
PetData& born(const auto& looks, int number, std::string name, int rank) {
    // The code must be free, since the assignment below would otherwise overwrite the pet that has
    // it.
    const std::string code = GenerateUniquePetCode();
    return change(PetList::PetDataDic)[code] = {.Kind = looks.Kind,
                                                .Name = std::move(name),
                                                .Code = code,
                                                .Num = number,
                                                .Gender = dice().below(2),
                                                .Head = looks.Head,
                                                .Body = looks.Body,
                                                .Leg = looks.Leg,
                                                .Wing = looks.Wing,
                                                .Tail = looks.Tail,
                                                .Rank = rank};
}

// The super mark isn't touched, so it outlasts the reset after a hatching.
void BridedataReset() {
    BrideData& bred = change(saved().BrideData);
    bred.Kind.clear();
    bred.Num = bred.Head = bred.Body = bred.Leg = bred.Wing = bred.Tail = bred.Rank = 0;
    bred.Week = -1;
}

}  // namespace

// The draw is an index from 0: the first weight, 53, gives rank 1 and the last gives 5.
int drawPetRank() { return 1 + dice().weighted(kkk); }
// Three weights from rank 3 on, so 3 to 5.
int drawSpecialPetRank() { return 3 + dice().weighted(ddd); }

PetData& adoptPet(int row, int rank) { return born(TextSetting::QpetInfo.at(row), row, speciesName(row), rank); }

PetData& hatchPet(int number) {
    BrideData& bred = saved().BrideData;
    // Before the reset, which clears the very looks that are copied here.
    PetData& pet = born(bred, number, T::W(bred.Kind == "Dog" ? 580 : 579), bred.Rank);  // “Puppy” “Kitten”
    if (isSuperPet(number)) bred.super = true;
    BridedataReset();
    return pet;
}

// A length of zero or less gives an empty word.
std::string GeneratePassword(int length) {
    constexpr std::string_view PASSWORD_CHARS = "0123456789abcdefghijklmnopqrstuvwxyz";
    std::string word;
    while (length-- > 0) word += dice().oneOf(PASSWORD_CHARS);
    return word;
}

std::string GenerateUniquePetCode() {
    constexpr int shortTries = 8;
    // Tries 0 to 7 use ten characters and later ones twelve, so a run of taken codes leads to a
    // far larger choice. The loop ends only with a free code.
    for (int tries = 0;; ++tries)
        if (std::string code = GeneratePassword(tries < shortTries ? 10 : 12); !PetList::PetDataDic.contains(code))
            return code;
}
