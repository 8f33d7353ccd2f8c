/*
 * Plays a sale in which a button opens after a countdown and a coin toss decides whether the
 * player gets the goods. Showing the page starts countDown, which keeps the button disabled until
 * it ends; Btn_Buy then tosses and passes the outcome to the shared result window. The callback
 * that goes along, takeResult, gives the prize and finishes the request.
 */
#include "quests/games/Event_Coupong.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "npc/TownLooks.h"
#include "phone/EventResult.h"
#include "world/travel/MapManager.h"

namespace {

void takeResult(bool won) {
    constexpr int luckyCard = 95, tooSlowCard = 96, homeWithMika = 1;
    if (won) give({Reward::item(Item::Paperback)});
    EventResult::finishRequest(Friend::Mika, won ? luckyCard : tooSlowCard);
    if (saved().FurData.HouseLV == homeWithMika) hub().MM->NowRoom_->RoomCheck();
}

}  // namespace

void Event_Coupong::bind(Binder& b) {
    b("text_Price", oldPrice);
    b("text_SmallPrint", smallPrint);
    b("text_buy", text_buy);
    b("Btn_Buy", buy, &Event_Coupong::Btn_Buy);
}

void Event_Coupong::shown() {
    oldPrice->set(moneyText(1'000'000));
    smallPrint->set(format("{0} | {1}", T::W(357), T::W(358)));  // “One per person” “No refunds”
    start(countDown());
}

Routine Event_Coupong::countDown() {
    sfx(Sfx::Pop);
    buy->enable(false);
    // Counting whole tenths keeps rounding errors out of the loop: 100 shows as 00:00:10.0 and the
    // last step, 1, as 00:00:0.1.
    for (int tenths = 100; tenths > 0; --tenths) {
        text_buy->set(format(T::W(359), format("00:00:{0:F1}", tenths / 10.)));  // “Opens in {0}”
        co_await seconds(0.1);
    }
    text_buy->set(T::W(223));  // “Buy”
    buy->enable(true);
}

void Event_Coupong::Btn_Buy() {
    constexpr int keen = 25;
    // Disabled at once, so a second press can't toss again; only the end of a new countdown
    // enables it.
    buy->enable(false);
    text_buy->set(T::W(362));  // “Claimed”
    const bool won = dice().chance(0.5f);
    // “You got it!” “Too slow!”
    hub().eventResult->Cor_EReultWindow({won, friendLook(Friend::Mika), keen, T::W(won ? 360 : 361),
                                         // “It's on its way to your door!” “Somebody had faster thumbs.”
                                         T::S(won ? 375 : 376), [won] { takeResult(won); }});
}
