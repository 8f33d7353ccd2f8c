/*
 * Dresses a pet from its record and lets some kinds bring money home. The first setting with a
 * known key adds the walks and, for a kind that earns, a call each second. Later settings change
 * only the key and the look.
 */
#include "world/player/isPlayerPet.h"

#include "data/records/PetData.h"
#include "data/texts/MoneyText.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"
#include "engine/text/TextLayout.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Telling.h"
#include "pets/walking/Patrol2.h"

// Each rank doubles a lucky cat's sum: 15 at rank 0, 60 at rank 2. A calico gets 20 at rank 2 and
// nothing at rank 0.
int earningsOfPet(int species, int rank) {
    constexpr int luckyCat = 7, calico = 9, splashLuckyCat = 39;
    if (species == luckyCat || species == splashLuckyCat) return 15 << rank;
    return species == calico ? 10 * rank : 0;
}

void isPlayerPet::PetFirstSetting(const std::string& key) {
    const PetData* pet = PetList::PetDataDic.find(Pet_Key = key);
    if (!pet) return;
    wear(lookOf(*pet));
    if (_patrol) return;
    object().tag = "Pet";
    addFeet().size = {0.6f, 0.6f};
    _patrol = object().add<Patrol2>(*this);
    if (earningsOfPet(pet->Num, pet->Rank) > 0) object().every(1, [this] { InvokeSecPet(); });
}

void isPlayerPet::InvokeSecPet() {
    constexpr int secondsToEarn = 10;
    if (++sec < secondsToEarn) return;
    // Cleared before the bowl is looked at, so ten hungry seconds are lost, not saved up.
    sec = 0;
    const PetData* pet = PetList::PetDataDic.find(Pet_Key);
    if (!pet || !petsAreFed()) return;
    const int amount = earningsOfPet(pet->Num, pet->Rank);
    hub().MoneyCont->GetMoney2(amount);
    bubble(Bubble::AtHome, Icon::Paws,
           // “{name} brought home {price}!”
           fill(T::S(110), {{"name", asName(pet->Name)}, {"price", isMoneyControll_f2(amount)}}));
}
