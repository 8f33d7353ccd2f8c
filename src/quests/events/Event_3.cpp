/*
 * Shows the eggs collected today with the odds of their prizes, and opens them all at one press.
 * Whether it is the weekend is settled in shown and kept, so pictures, listed odds and the draw
 * itself go by the same table even if midnight passes meanwhile. The number of eggs lives in the
 * save and is read from there for each display.
 */
#include "quests/events/Event_3.h"

#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "quests/Quests.h"
#include "quests/events/EventParts.h"
#include "quests/events/Weekdays.h"
#include "quests/sightings/EventBird.h"
#include "ui/effects/ObjAni.h"

// Per mille for one egg. Golden bands add up to 30, leaving 970 blanks in a thousand; white ones
// add up to 100, leaving 900.
const Bands& eggPrizes(bool weekend) {
    static const Bands golden{{6, Reward::tickets(RewardKind::CostumeTicket)},
                              {6, Reward::tickets(RewardKind::PetCostumeTicket)},
                              {6, Reward::tickets(RewardKind::PetTicket)},
                              {6, Reward::gems(1)},
                              {6, Reward::money(1000)}},
        white{{50, Reward::money(1000)}, {50, Reward::stars(25)}};
    return weekend ? golden : white;
}

void Event_3::bind(Binder& b) {
    b("text_title", text_title);
    b("text_EX", text_EX);
    b("text_Explain2", text_Explain2);
    b("Egg", egg);
    b("EggOnButton", eggOnButton);
    b("Bird", bird);
    b("Odds", odds);
    b("Btn_Draw", &Event_3::Btn_Draw);
}

void Event_3::shown() {
    weekend = isWeekend(realWeekday());
    text_title->set(format(T::W(1911), dayInLabel(realWeekday())));  // “{0} Event”
    text_Explain2->set("*" + T::S(161));                             // “Unopened eggs will be gone tomorrow.”
    bird->AniImageSetting(EventBird::frames(weekend));
    egg->show("IconSprite", weekend ? Icon::GoldenEgg : Icon::WhiteEgg);
    eggOnButton->show("HouseIconSprite", weekend ? Emblem::GoldenEgg : Emblem::WhiteEgg);
    showOdds();
    UISetting();
}

void Event_3::showOdds() {
    // Tenths appear only where needed: 6 per mille reads 0.6%, 50 reads 5%.
    const auto add = [this](Reward prize, int perMille) {
        addToStrip(*odds, rewardCell(prize), format("{0:0.#}%", perMille / 10.));
    };
    odds->destroyChildren();
    // Starts at the full thousand and loses each band's share, so the blank listed last gets the
    // rest, just as in hitsOn.
    int empty = 1000;
    for (const Band& band : eggPrizes(weekend)) {
        add(band.prize, band.perMille);
        empty -= band.perMille;
    }
    add(blank, empty);
}

void Event_3::UISetting() { text_EX->set(wholeNumber(saved().Goodsdata.Quest3_Egg)); }

void Event_3::Btn_Draw() {
    if (!eggsWait()) return refuseEmptyDraw();
    // The exchange hands over the whole count as the number of rolls and leaves zero in the save
    // before the prizes are given, so no egg can pay twice.
    give(drawInSums(eggPrizes(weekend), std::exchange(change(saved().Goodsdata).Quest3_Egg, 0)));
    UISetting();
    hub().quests->QuestCheck_Side();
}
