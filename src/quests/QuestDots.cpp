#include "quests/QuestDots.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "data/tables/GameTables.h"
#include "data/tables/ItemLists.h"
#include "home/Costumes.h"
#include "hub/floor/Bag.h"
#include "quests/Quests.h"

namespace {

const QuestData& quests() { return saved().Questdata; }

int itemsBut(std::initializer_list<std::span<const int>> lists) {
    int sum = 0;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (std::ranges::none_of(lists, [&](auto list) { return contains(list, uid); })) sum += item.Num;
    return sum;
}

bool dailyWaits() {
    bool all = true;
    for (std::size_t quest = 0; quest < TQ_MAX.size(); ++quest) {
        const bool done = quests().Save_TodayQ[quest] >= TQ_MAX[quest];
        if (done && !quests().Save_TodayQ_Fin[quest]) return true;
        all &= done;
    }
    return all && !quests().Save_AllQ_Fin;
}

bool monthlyWaits(int quest) {
    return quests().Save_SpacialQ.at(quest) >= SpacialMAX.at(quest) && !quests().Save_SpacialQ_Fin.at(quest);
}

// Some goals end with their last reward.
bool goalWaits() {
    struct Goal {
        std::int64_t reached, next, last = INT64_MAX;
    };
    const AlbumData& album = saved().Albumdata;
    const CharacterData& player = saved().Characterdata;
    const Goal goals[]{
        {GetTotalCos(), quests().TotalGoal_Cos},
        {GetTotalItem(), quests().TotalGoal_Item},
        {std::ssize(album.OTL), quests().TotalGoal_Event, 10 * std::ssize(Collection_eventNum)},
        {std::ssize(album.Ending), quests().TotalGoal_Ending, 5 * std::ssize(Collection_endingNum)},
        {player.AreanEx, quests().TotalGoal_Arena, 50 * std::ssize(Collection_arenaNum)},
        {player.UFOArean, quests().TotalGoal_Arenascore, 19'999'999},
        {GetTotalCretureEX(), quests().TotalGoal_CreatureEx},
    };
    return std::ranges::any_of(
        goals, [](Goal goal) { return goal.next >= 1 && goal.next <= std::min(goal.reached, goal.last); });
}

bool friendWaits() {
    constexpr std::array eliosCreatures{64, 66, 65};
    const auto isOpen = [](int stage) { return stage >= 0 && stage < 3; };
    const int elio = quests().NPCQuest.at(Friend::Elio), rosa = quests().NPCQuest.at(Friend::Rosa);
    return (isOpen(elio) && itemCount(eliosCreatures[elio]) > 0) ||
           (isOpen(rosa) && quests().NPCQ_9[rosa] >= NPCQ_9_MAX[rosa]);
}

}  // namespace

QuestDots mainQuestDots() {
    constexpr int boxOpensAfter = 7200;
    const std::array counted{Monthly::Work, Monthly::Classes, Monthly::Fun, Monthly::Skills};
    return {dailyWaits(), std::ranges::any_of(counted, monthlyWaits) || goalWaits(),
            saved().PlayTimedata.Time_NewGetCos >= boxOpensAfter};
}

QuestDots sideQuestDots() {
    const bool strayWaits = std::ranges::any_of(quests().QpetLove, [](int love) { return love >= 100; });
    return {monthlyWaits(Monthly::PlayTime), saved().Goodsdata.Quest3_Egg >= 1, strayWaits || friendWaits()};
}

int GetTotalCos() {
    int sum = 0;
    for (CostumeKind kind : costumeKinds)
        for (int uid : costumes(kind).owned()) sum += costumes(kind).rank(uid);
    return sum;
}

int GetTotalItem() { return itemsBut({Potion_num, seed_num, Mushroom_num}); }
int GetTotalCretureEX() { return itemsBut({NowUseCreatureList}); }
