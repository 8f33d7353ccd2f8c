/*
 * Moves the weekly countdowns on: petsNewWeek() does the stays and the June hunger, then leaves
 * the rest to petsWait(), which can also be called alone.
 */
#include "pets/PetsWeek.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "hub/floor/Day.h"
#include "life/week/Weeks.h"

void petsNewWeek() {
    for (int& weeks : change(saved().StatData).PetCenterTime) weekPasses(weeks);
    if (realMonth() == Month::June) change(saved().HamData).Ham_Hungry -= 10;
    petsWait();
}

void petsWait() {
    weekPasses(change(saved().Characterdata).PetcentadsWeek);
    weekPasses(change(saved().BrideData).Week);
    auto& fed = change(saved().Questdata).QpetEat;
    fed.assign(fed.size(), false);
}
