/*
 * Builds the cards of the monthly quests and hands over what they promise. One index finds a
 * quest's counter, goal and flag, so petQuests has to keep the order of the saved lists. A free
 * pet is claimed at once, while one for sale goes through the purchase dialog, and buyPet then
 * sets its flag. That path needs addQuestPets to have told the dialog about the kind. The play
 * time card stands last and pays a look or gems.
 */
#include "quests/tabs/MonthlyQuests.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Day.h"
#include "life/Buffs.h"
#include "pets/BirdLooks.h"
#include "quests/QuestControll.h"
#include "quests/Quests.h"

namespace {

// In the order of their counters
struct PetQuest {
    // The number of the text for T::S, and the species, which also serves as the uid of the order.
    int sentence, pet;
    bool forSale = false;
};
constexpr PetQuest petQuests[]{{320, 11}, {321, 12}, {322, 14}, {323, 15}, {324, 16, true}, {324, 13, true}};
constexpr Price petPrice = Price::gems(10'000);
constexpr int gemsForAKnownLook = 500;
constexpr int hour = 3600;

// The flag is returned by value, so it must be a proxy, such as std::vector<bool> gives, for the
// assignment in buyPet to reach the save.
auto claimed(int quest) { return change(saved().Questdata).Save_SpacialQ_Fin.at(quest); }

void showPurchase() {
    hub().quests->QuestCheck_Side();
    if (hub().Quest_) hub().Quest_->refresh();
}

void takePet(int quest) {
    const auto [sentence, pet, forSale] = petQuests[quest];
    // whyNotPay is asked for every pet, but its answer counts only for one that is for sale.
    if (const Refusal why = whyNotPay(petPrice); forSale && why) return tell(*why);
    if (petRoom() <= 0) return tell(T::S(3));  // “That's the limit!”
    if (!forSale) return void(claim(claimed(quest), {Reward::pet(pet)}));
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::QuestPet,
                                          .name = speciesName(pet),
                                          .uid = pet,
                                          .price = petPrice,
                                          .picture = speciesCell(pet),
                                          .after = showPurchase});
}

bool buyPet(const Order& order) {
    // The order carries the species and not the quest, so the quest is looked up: uid 16 leads to
    // quest 4. This needs each species to stand only once in petQuests.
    for (int quest = 0; quest < std::ssize(petQuests); ++quest)
        if (petQuests[quest].pet == order.uid) claimed(quest) = true;
    give(Rewards(order.quantity, Reward::pet(order.uid)));
    return true;
}

void takeBirdLook(Object&) {
    // Whoever has this month's look already gets 500 gems in its place.
    const bool known = contains(saved().Characterdata.Cos_GetBird, realMonth());
    claim(claimed(Monthly::PlayTime), {known ? Reward::gems(gemsForAKnownLook) : Reward::birdLook(realMonth())});
}

std::string hoursAndMinutes(int seconds) {
    // 5400 seconds give 1 hour, and 5400 % 3600 / 60 = 30 minutes. Below an hour the minutes stand
    // alone, even as 0, and 7230 seconds show only the 2 hours.
    const std::string hours = format("{0}{1}", seconds / hour, T::W(24));          // “h”
    const std::string minutes = format("{0}{1}", seconds % hour / 60, T::W(115));  // “m”
    if (seconds < hour) return minutes;
    return seconds % hour < 60 ? hours : hours + " " + minutes;
}

// The number in the sentence comes apart from the goal, because play time is counted in seconds
// but asked for in hours.
QuestCard cardOf(int quest, int sentence, float asked) {
    const Progress progress{saved().Questdata.Save_SpacialQ.at(quest), SpacialMAX.at(quest)};
    return {.title = fill(T::S(sentence), {{"num", format("{0:n0}", asked)}}),
            .progress = progress,
            .state = stateOf(progress, saved().Questdata.Save_SpacialQ_Fin.at(quest)),
            .label = T::W(154)};  // “Get”
}

QuestCard petCard(int quest) {
    const auto [sentence, pet, forSale] = petQuests[quest];
    QuestCard card = cardOf(quest, sentence, SpacialMAX.at(quest));
    card.picture = speciesCell(pet);
    const std::string anyStar = "★1~★5 " + speciesName(pet);
    card.reward = rewardLine(forSale ? withRemark(anyStar, T::W(219)) : anyStar);  // “for sale”
    card.hint = Buffs::BuffText(pet, 1, Buffs::Plain);
    card.claim = [quest](Object&) { takePet(quest); };
    if (forSale) {
        card.note = T::S2(59);  // “A rare pet may move in for 10,000 gems.”
        // Here the button names the price in place of the “Get” that cardOf has set.
        card.label = priceText(petPrice);
        card.gems = true;
    }
    return card;
}

QuestCard playTimeCard() {
    QuestCard card = cardOf(Monthly::PlayTime, 325, SpacialMAX.at(Monthly::PlayTime) / hour);  // “Play for {num} hours”
    // A reference, so that the text lands in the card itself and not in a copy.
    Progress& played = *card.progress;
    played.text =
        hoursAndMinutes(static_cast<int>(played.done)) + " / " + hoursAndMinutes(static_cast<int>(played.goal));
    card.picture = {.frames = birdCell(realMonth()).frames, .pace = birdCell(realMonth()).pace};
    card.reward = rewardLine(birdLookText(realMonth()));
    card.claim = takeBirdLook;
    return card;
}

}  // namespace

QuestCards monthlyCards() {
    QuestCards cards;
    for (int quest = 0; quest < std::ssize(petQuests); ++quest) cards.push_back(petCard(quest));
    cards.push_back(playTimeCard());
    return cards;
}

void addQuestPets(PurchaseDialog& dialog) {
    // The room is asked for anew at each call, as it shrinks with every pet that moves in.
    dialog.kinds.add(PurchaseKind::QuestPet, {buyPet, [](const Order&) { return petRoom(); }});
}
