/*
 * Turns a villager's present request into a card for the board, either as an offer or as an
 * accepted one. Both start from cardOf, which sets the person, title, text and reward, and then
 * add their own button and details. The request is the villager's QNum, counted from 0 to 2, and
 * most of the tables are read by villager first and request second.
 */
#include "quests/village/RequestCards.h"

#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "hub/floor/Sounds.h"
#include "npc/TownLooks.h"
#include "quests/VillagerRequests.h"

namespace {

// Numbers of words for T::W, as are those in the table below.
constexpr int street = 447, campus = 498;

// Where each villager is to be met
struct Haunt {
    // A house of 0 means that the place alone is named.
    int place, house = 0;  // words
};
// The index is the villager's number. Villager 6 is found on the campus, at the house named by
// word 267.
constexpr Haunt haunts[]{{street},      {street},      {street},      {street},      {street},      {campus},
                         {campus, 267}, {campus, 679}, {street, 526}, {street, 442}, {street, 575}, {street, 441},
                         {street},      {street, 451}, {street, 47},  {street, 449}, {street},      {street, 462},
                         {street, 450}, {street, 450}, {street, 450}};

std::string whereLine(int villager) {
    // The table ends with villager 20; for later ones the line stays empty.
    if (villager >= std::ssize(haunts)) return "";
    const auto [place, house] = haunts[villager];
    std::string line = labelled(T::W(597), T::W(place));  // “Find me”
    if (house) line += " ▶ " + T::W(house);
    return line;
}

QuestCard cardOf(int villager, int request) {
    // These tables are the other way round: one for each request, and the villager is the index
    // within it.
    const std::array texts{&TextSetting::Txt_QQInstNPC_Lang0, &TextSetting::Txt_QQInstNPC_Lang1,
                           &TextSetting::Txt_QQInstNPC_Lang2};
    Look look = neighbourLook(villager);
    // The face goes with the request, so it can differ from one wish to the next.
    look.face = TextSetting::Txt_QQInstNPC_Skin.at(villager).at(request);
    QuestCard card{.person = look,
                   .title = format("{0} [{1}/3]", TextSetting::Txt_InstNPC_Name.at(villager), request + 1),
                   .note = texts.at(request)->at(villager)};
    // The heart and its number appear only above 0.
    if (const int love = saved().Questdata.InstNPCQuest.at(villager); love > 0)
        card.title += format(" (<color=#D84C84>♥</color>{0})", love);
    if (const auto reward = requestReward(villager, request)) card.reward = rewardLine(*reward);
    return card;
}

void accept(int villager) {
    acceptRequest(villager);
    sfx(Sfx::Click);
    toast(T::S(728) + "\n" + inBrackets(T::S(729)));  // “Request accepted!” “you'll find it under Neighbours”
}

}  // namespace

std::optional<CellLook::Frame> goodsOf(int villager, int request) {
    constexpr int wantsTickets = 9, watchesWork = 14;
    // A negative number means that the request has no goods to show, and the result is empty.
    const int picture = TextSetting::Txt_QQInstNPC_DoneItem.at(villager).at(request);
    if (picture < 0) return {};
    // These two villagers have pictures from another sheet, so they are sorted out before the
    // choice between food and items.
    if (villager == wantsTickets || villager == watchesWork) return {{"HouseIconSprite", picture}};
    return {{asksForFood(villager) ? "FoodSprite" : "ItemSprite", picture}};
}

QuestCard offeredCard(int villager) {
    const int request = InstNPCList::InstNPCDataDic[villager].QNum;
    QuestCard card = cardOf(villager, request);
    if (const auto month = monthOf(villager)) card.tag = format(T::W(1913), monthInLabel(*month));  // “{0} Quest”
    // Items share one parcel icon; other rewards show the icon of their currency.
    if (const auto reward = requestReward(villager, request))
        card.sign = reward->kind == RewardKind::Item ? Icon::Parcel : currencyOf(reward->kind).icon;
    // An offer has no progress to wait for, so its button is ready at once.
    card.state = QuestCard::Ready;
    card.label = T::W(497);  // “Accept”
    card.claim = [villager](Object&) { accept(villager); };
    return card;
}

QuestCard acceptedCard(int villager) {
    const InstNPCData& record = InstNPCList::InstNPCDataDic[villager];
    QuestCard card = cardOf(villager, record.QNum);
    card.hint = whereLine(villager);
    // The casts are needed because braces do not allow a whole number in a variable to turn into a
    // double by itself.
    card.progress = {static_cast<double>(GetInstNpcCurrentEX(villager, record.QNum, record.Ex)),
                     static_cast<double>(TextSetting::Txt_QQInstNPC_DoneEX.at(villager).at(record.QNum)), "",
                     goodsOf(villager, record.QNum)};
    // Read from the progress just set, so it has to come after it.
    card.state = stateOf(*card.progress);
    card.label = T::W(460);  // “Hand in”
    // Enough for a card on its own; the board puts its own function here to turn back to the
    // offers.
    card.claim = [villager](Object&) { handInRequest(villager); };
    return card;
}
