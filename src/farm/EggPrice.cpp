#include "farm/EggPrice.h"

#include <cmath>

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "home/PlayerOutfit.h"
#include "hub/floor/Bonus.h"
#include "life/Buffs.h"

std::int64_t EggPrice::withPets() const { return std::llrint(static_cast<double>(plain()) * (100 + petPercent) / 100); }

// The cats add as much as a pet does to a wage, while they are fed and come along to work.
EggPrice eggPrice() {
    constexpr int forestCat = 19, barnCat = 23, wagePet = 0;
    EggPrice price{PlayerOutfit::isHungryPlus() + PlayerOutfit::isFunPlus() + PlayerOutfit::isCleanPlus()};
    if (!petsAreFed()) return price;
    for (const std::string& code : saved().Characterdata.PlayerPetInfo_alba)
        if (const PetData* pet = PetList::PetDataDic.find(code); pet && (pet->Num == forestCat || pet->Num == barnCat))
            price.petPercent += Buffs::BuffNum(wagePet, pet->Rank);
    return price;
}
