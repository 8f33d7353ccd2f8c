/*
 * Gathers the cards for strays, friends and accepted requests from the saved quest data, and says
 * whether a stray or a friend is ready. A card is a snapshot: its texts and progress are worked
 * out when it is built, while the claim of a stray or a friend keeps just two numbers and goes to
 * the saved data again when it runs. A claim that goes through clears the saved love or request,
 * so the next villageCards() leaves that card out.
 */
#include "quests/village/VillageCards.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "farm/Livestock.h"
#include "home/bag/BagDeeds.h"
#include "hub/floor/Bag.h"
#include "npc/TownLooks.h"
#include "phone/messages/Messages.h"
#include "quests/VillagerRequests.h"
#include "quests/village/RequestCards.h"

namespace {

constexpr int fullLove = 100;
constexpr std::array eliosCreatures{64, 66, 65};

// It moves in even when the house is full.
void adopt(int stray, int pet) {
    // Zero love takes the stray off the list, as villageCards() shows those above 0.
    change(saved().Questdata).QpetLove.at(stray) = 0;
    give({Reward::pet(pet)});
}

// Its name and its gift come out as it gets to trust the player.
QuestCard strayCard(int stray, int pet) {
    constexpr int tellsName = 30, tellsGift = 60, loveOfASentence = 20;
    const int love = saved().Questdata.QpetLove.at(stray);
    const Progress progress{static_cast<double>(love), fullLove, "", {{"IconSprite", Icon::Heart}}};
    return {.picture = speciesCell(pet),
            .title = love >= tellsName ? speciesName(pet) : "???",
            .note = T::S(628 + std::min(love / loveOfASentence, 4)),
            .reward = love >= tellsGift ? TextSetting::Txt_Buff_Lang.at(pet) : "???",
            .progress = progress,
            .state = stateOf(progress),
            .label = T::W(154),  // “Get”
            .claim = [stray, pet](Object&) { adopt(stray, pet); }};
}

// Rosa wants company at the gym, and Elio a creature. Nobody else has a goal.
Progress progressFor(int who, int quest) {
    if (who == Friend::Rosa) {
        const int done = saved().Questdata.NPCQ_9.at(quest), goal = NPCQ_9_MAX.at(quest);
        return {static_cast<double>(done), static_cast<double>(goal),
                format("{0} / {1}{2}", done, goal, T::W(quest == 0 ? 329 : 253))};  // “s”
    }
    if (who != Friend::Elio) return {};
    // There is a creature for requests 0 to 2, and at() throws for anything else, so callers test
    // for a running request first.
    const int creature = eliosCreatures.at(quest);
    return {static_cast<double>(itemCount(creature)),
            1,
            TextSetting::Txt_Item_Lang.at(creature),
            {{"ItemSprite", creature}}};
}

Reward rewardOf(int who) {
    if (who == Friend::Rosa) return Reward::stars(1000);
    return Reward::gems(who == Friend::Elio ? 100 : 0);
}

// The last of its kind leaves the room or the farm, too.
bool handOver(int creature) {
    if (!takeItem(creature)) return false;
    // With two of the kind one is left after the trade, so nothing has to leave the room or the
    // farm.
    if (itemCount(creature) > 0) return true;
    takeBackCreature(creature);
    std::ranges::replace(change(saved().ClubData).FarmAlpaca, creature, noHelper);
    return true;
}

void trade(int who, int quest) {
    // Elio's creature has to be taken before anything else changes: if that fails, the request
    // stays open and no gems are given.
    if (who == Friend::Elio && !handOver(eliosCreatures.at(quest))) return;
    QuestData& quests = change(saved().Questdata);
    // Rosa's counts start from zero for her next request, and the -1 below marks a friend who asks
    // for nothing.
    if (who == Friend::Rosa) quests.NPCQ_9 = {};
    quests.NPCQuest.at(who) = -1;
    give({rewardOf(who)});
}

QuestCard friendCard(int who, int quest) {
    const QnpcTableData& row = TextSetting::QnpcInfo.at(who);
    const Progress progress = progressFor(who, quest);
    return {.person = friendLook(who),
            .title = Messages::GetNPCName(who),
            .note = (*std::array{&row.Lang0, &row.Lang1, &row.Lang2}.at(quest))[TextSetting::Langint],
            .reward = rewardLine(rewardOf(who)),
            .progress = progress,
            .state = stateOf(progress),
            .label = T::W(460),  // “Hand in”
            .claim = [who, quest](Object&) { trade(who, quest); }};
}

}  // namespace

QuestCards villageCards() {
    const QuestData& quests = saved().Questdata;
    QuestCards cards;
    for (const auto& [stray, pet] : TextSetting::QpetInfo2)
        if (quests.QpetLove.at(stray) > 0) cards.push_back(strayCard(stray, pet));
    for (int who = 0; who < Friend::count; ++who)
        if (const int quest = quests.NPCQuest.at(who); quest >= 0) cards.push_back(friendCard(who, quest));
    for (int villager : acceptedVillagers()) cards.push_back(acceptedCard(villager));
    return cards;
}

bool villageWaits() {
    const QuestData& quests = saved().Questdata;
    // The test for a running request has to come first, since progressFor() would look up number
    // -1 and throw.
    const auto isMet = [&](int who) {
        return quests.NPCQuest.at(who) >= 0 && progressFor(who, quests.NPCQuest[who]).reached();
    };
    return std::ranges::max(quests.QpetLove) >= fullLove || isMet(Friend::Rosa) || isMet(Friend::Elio);
}
