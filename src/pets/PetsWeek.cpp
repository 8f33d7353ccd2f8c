#include "pets/PetsWeek.h"

#include "data/save/DataManager.h"
#include "hub/floor/Day.h"
#include "life/week/Weeks.h"

void petsNewWeek() {
    constexpr int june = 6;
    for (int& weeks : change(saved().StatData).PetCenterTime) weekPasses(weeks);
    if (realMonth() == june) change(saved().HamData).Ham_Hungry -= 10;
    petsWait();
}

void petsWait() {
    weekPasses(change(saved().Characterdata).PetcentadsWeek);
    weekPasses(change(saved().BrideData).Week);
    auto& fed = change(saved().Questdata).QpetEat;
    fed.assign(fed.size(), false);
}
