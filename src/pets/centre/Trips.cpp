/*
 * Keeps the trips in two parallel arrays of StatData, the pet and its weeks by slot. sendOnTrip()
 * sets 4 weeks, petsNewWeek() counts them down, and at 0 the pet waits until fetchFromTrip() frees
 * the slot and gives the presents.
 */
#include "pets/centre/Trips.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/Pantry.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "quests/VillagerRequests.h"

namespace {

// nobody is a time, not a pet: -1 marks a free slot, as 0 already means that a pet is back.
constexpr int weeksOfATrip = 4, weeksOfBoost = 8, nobody = -1;
constexpr int petLover = 17;  // the neighbour who asks for trips

int slot(Trip trip) { return static_cast<int>(trip); }

Reward findOn(Trip trip) {
    if (trip == Trip::MainStreet) return Reward::food(drawAnyFood());
    if (trip == Trip::Forest) return Reward::item(GetRandomAlpaca3());
    return dice().chance(0.51f) ? Reward::item(dice().oneOf(Ingredient_num), 5)
                                : Reward::item(dice().oneOf(Potion_num));
}

// In town it mostly finds a recipe, as long as there is one left to learn.
bool bringsRecipe(Trip trip) {
    // Pantry::none stands for another trip, a lost roll or no recipe left.
    const int food = trip == Trip::MainStreet && dice().chance(0.7f) ? Pantry::GetRandomRecipe() : Pantry::none;
    if (food == Pantry::none) return false;
    change(saved().Recipedata).Get.at(food) = 1;
    Pantry::tellOfRecipe(food);
    return true;
}

}  // namespace

int weeksLeft(Trip trip) { return saved().StatData.PetCenterTime.at(slot(trip)); }

bool aPetIsBack() { return contains(saved().StatData.PetCenterTime, 0); }

void sendOnTrip(Trip trip, const std::string& pet) {
    StatData& centre = change(saved().StatData);
    centre.PetCenterPet.at(slot(trip)) = pet;
    centre.PetCenterTime.at(slot(trip)) = weeksOfATrip;
    countForRequest(petLover);
}

void fetchFromTrip(Trip trip) {
    StatData& centre = change(saved().StatData);
    centre.PetCenterTime.at(slot(trip)) = nobody;
    // Empties the slot while looking up its pet; if that pet is gone, the presents still come.
    if (PetData* pet = change(PetList::PetDataDic).find(std::exchange(centre.PetCenterPet.at(slot(trip)), "")))
        ++pet->Love;
    // A recipe takes the place of the presents; otherwise the boost makes it 3 finds instead of 1.
    if (!bringsRecipe(trip))
        give(several(saved().Characterdata.PetcentadsWeek > 0 ? 3 : 1, [trip] { return findOn(trip); }));
}

// Sets the weeks rather than adding to them: 3 left become 8, not 11.
void PetCneter_adsGet() { change(saved().Characterdata).PetcentadsWeek = weeksOfBoost; }
