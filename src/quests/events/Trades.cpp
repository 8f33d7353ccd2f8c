/*
 * Trades dishes and costumes for stars or gems through the shared chooser panel. The two
 * components only fill in texts and bind buttons; a button opens the panel with a chooser number,
 * and the panel works with the kind that addTradeChoosers stored under that number. Each kind is a
 * set of functions built by trade: what can be picked, what a selection is worth and how a piece
 * is taken away. The price of dishes also depends on Notice_Today, which has to be set before the
 * panel opens.
 */
#include "quests/events/Trades.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "quests/events/EventParts.h"
#include "quests/events/Weekdays.h"
#include "ui/dialogs/GetPanel.h"

namespace {

constexpr int starsForDish = 100, gemsForDish = 10, starsForRank = 10;
constexpr std::array _nowFoodList{19, 34, 41, 61, 67, 90, 91};  // Mum's kitchen

constexpr std::pair<ChooserKind, CostumeKind> costumeTrades[]{{ChooserKind::TradeHair, CostumeKind::Hair},
                                                              {ChooserKind::TradeClothes, CostumeKind::Clothes},
                                                              {ChooserKind::TradeAccessories, CostumeKind::Accessory}};

// The day on which the chooser opened: midnight doesn't change the price while the player picks.
int Notice_Today = Weekday::Tuesday;

// A dish that stands twice in FoodInfo becomes two choices, so each portion is picked and paid by
// itself.
Choices wantedDishes() {
    Choices dishes;
    for (int food : saved().Characterdata.FoodInfo)
        if (contains(_nowFoodList, food)) dishes.push_back({food, foodCell(food)});
    return dishes;
}

// Three portions bring 300 stars if the chooser opened on a Tuesday and 30 gems otherwise.
Reward payForDishes(const Choices& picked) {
    const int portions = static_cast<int>(picked.size());
    return Notice_Today == Weekday::Tuesday ? Reward::stars(portions * starsForDish)
                                            : Reward::gems(portions * gemsForDish);
}

void offerDishes() {
    if (wantedDishes().empty()) return refuse(T::S(276));  // “You don't have any.”
    sfx(Sfx::Click);
    Notice_Today = realWeekday();
    hub()._getpanel->GetPanelSetting(ChooserKind::TradeFoods);
}

GetPanel::Kind trade(int title, std::function<Choices()> goods, std::function<Reward(const Choices&)> worth,
                     std::function<void(int id)> take) {
    return {.title = title,
            .list = [goods](int) { return goods(); },
            .ok =
                [worth, take](const Choices& picked) {
                    // The worth is taken before the pieces go, because a costume's rank is looked
                    // up by its uid and the discard comes next.
                    const Reward pay = worth(picked);
                    for (const Choice& choice : picked) take(choice.id);
                    give({pay});
                    return true;
                },
            .many = true,
            .line =
                [worth](const Choices& picked) {
                    const Reward pay = worth(picked);
                    return GetPanel::Line{wholeNumber(static_cast<double>(pay.amount)),
                                          pay.kind == RewardKind::Gems ? Icon::Gem : Icon::Star};
                }};
}

// The functions keep the pointer and read the collection anew at each call, so the pieces must
// live as long as the panel's kinds.
GetPanel::Kind costumeTrade(const Costumes* pieces) {
    const auto owned = [pieces] {
        Choices choices;
        for (int uid : pieces->owned()) choices.push_back({uid, costumeCell(pieces->kind, uid)});
        return choices;
    };
    const auto worth = [pieces](const Choices& picked) {
        int ranks = 0;
        for (const Choice& choice : picked) ranks += pieces->rank(choice.id);
        return Reward::stars(ranks * starsForRank);
    };
    GetPanel::Kind kind = trade(pieces->word, owned, worth, [pieces](int uid) { pieces->discard(uid); });
    // The list from owned includes pieces in use; they are turned down here, when the player tries
    // to pick one.
    kind.mayPick = [pieces](const Choice& choice) {
        return !refused(pieces->isInUse(choice.id) ? Refusal(T::S(6)) : std::nullopt);  // “It's in use right now.”
    };
    return kind;
}

}  // namespace

void Event_Tue::bind(Binder& b) {
    b("text_title", text_title);
    b("text_Explain", text_Explain);
    b("Btn_Get", offerDishes);
    Ref<Object> strip;
    b("Foods", strip);
    for (int food : _nowFoodList) addToStrip(*strip, foodCell(food));
}

void Event_Tue::shown() {
    text_title->set(todaysTitle());
    text_Explain->set(fill(T::S(realWeekday() == Weekday::Tuesday ? 173 : 177),  // “Hungry Tuesday! Bring a dish...”
                           {{"food", format("<color=#FF0000>{0}</color>", T::W(306))}}));  // “Mum's Kitchen”
}

void Event_Wen::bind(Binder& b) {
    b("text_title", text_title);
    // The buttons are numbered by the table's order: Btn_Get0 is hair, Btn_Get1 clothes, Btn_Get2
    // accessories. Reordering costumeTrades would swap what they open.
    for (int number = 0; const auto& [chooser, kind] : costumeTrades)
        b(format("Btn_Get{0}", number++), [chooser] {
            sfx(Sfx::Click);
            hub()._getpanel->GetPanelSetting(chooser);
        });
}

void Event_Wen::shown() { text_title->set(todaysTitle()); }

void addTradeChoosers(GetPanel& chooser) {
    chooser.kinds.add(ChooserKind::TradeFoods,
                      trade(28, wantedDishes, payForDishes, [](int food) { std::ignore = takeFood(food); }));
    for (const auto& [number, kind] : costumeTrades) chooser.kinds.add(number, costumeTrade(&costumes(kind)));
}
