/*
 * Compares counters from the save with a table of thresholds and awards the card of each row that
 * has been passed. The table is built anew on each call from the current values, and every row is
 * tested, so one call can award several cards.
 */
#include "endings/TownCards.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "hub/floor/Cards.h"

namespace {

// A card for each counter that has passed its threshold
struct Card {
    std::int64_t counter, threshold;
    int card;
};

std::int64_t creaturesOwned() {
    // Counts the entries of the list that have a record among the items; how many the player has
    // of one creature makes no difference.
    return std::ranges::count_if(CreatureList, [](int item) { return ItemList::ItemDataDic.find(item) != nullptr; });
}

std::vector<Card> townCards() {
    const CharacterData& done = saved().Characterdata;
    const ClubData& club = saved().ClubData;
    const std::int64_t creatures = creaturesOwned();
    return {
        {done.TrashEx, 9, 79},       {done.TrashEx, 99, 80},       {done.TrashEx, 499, 81}, {done.TrashEx, 999, 82},
        {done.GymEx, 99, 87},        {done.GymEx, 499, 88},        {done.GymEx, 999, 89},   {done.GymEx, 4999, 90},
        {done.StudyEx, 99, 91},      {done.StudyEx, 499, 92},      {done.StudyEx, 999, 93}, {done.StudyEx, 4999, 94},
        {done.AreanEx, 0, 100},      {done.AreanEx, 9, 101},       {done.AreanEx, 49, 102}, {done.AreanEx, 99, 103},
        {done.AreanEx, 499, 104},    {done.AreanEx, 999, 105},     {creatures, 9, 106},     {creatures, 19, 107},
        {creatures, 29, 108},        {club.Music, 0, 158},         {club.Done, 0, 159},     {club.Done, 1'000'000, 160},
        {club.Done, 5'000'000, 161}, {club.Done, 10'000'000, 162},
    };
}

}  // namespace

void villageOTLCheck() {
    // A counter has to exceed its threshold: TrashEx at 9 earns nothing, at 10 card 79, at 100
    // cards 79 and 80. A threshold of 0 means the first time.
    for (const Card& one : townCards())
        if (one.counter > one.threshold) award(one.card);
}
