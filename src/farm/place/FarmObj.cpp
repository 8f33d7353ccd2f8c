/*
 * Lets a plot of the field be planted, tended and harvested. Crop and growth are read from the
 * save each time, and show() has to follow every change to them. Standing on the plot starts
 * Cor_GrowingUp, which trades energy for growth stroke by stroke; leaving or hiding the plot stops
 * it. A ripe crop is reaped by ResetFarm, either at the end of that routine or on the next step
 * onto the plot.
 */
#include "farm/place/FarmObj.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "farm/Crops.h"
#include "farm/pickups/Finds.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/NeedBars.h"
#include "ui/scenes/CStringAni.h"
#include "world/player/isPlayerState.h"

namespace {

// Whoever listens doesn't work: the first lesson would cost energy by the word.
Until talkIsOver() {
    return until([] { return !hub().CString_->talking(); });
}

}  // namespace

void FarmObj::bind(Binder& b) {
    b("Img", Img);
    b("growBarObj", growBarObj);
    b("growBar", growBar);
}

int FarmObj::crop() const {
    const std::vector<int>& crops = saved().StatData.FramKind;
    // A plot beyond the end of the saved list counts as having no crop, and growth() then returns
    // 0 without looking further.
    return MyUID < std::ssize(crops) ? crops[MyUID] : 0;
}

int FarmObj::growth() const { return crop() < 1 ? 0 : saved().StatData.FramGrow.at(MyUID); }

void FarmObj::FarmFirstSetting(int plot) {
    MyUID = plot;
    show();
}

void FarmObj::show() {
    Img->show(cropPicture(crop(), growth()));
    growBarObj->setShown(!isEmpty() && growth() < ripeCrop);
    // The bar is stretched by the share of ripeness, so a crop halfway there gets a width of 0.5.
    growBar->setScale({static_cast<float>(growth()) / ripeCrop, 1});
}

void FarmObj::FarmSetting(int seed) {
    sow(MyUID, seed);
    sfx(Sfx::Pop);
    show();
    // The player may already be standing here when planting, and then no new contact would start
    // the work.
    tending = start(Cor_GrowingUp());
}

void FarmObj::contactBegan(Collider& other) {
    if (other.object().tag != "Player") return;
    player().ColObj = object();
    if (growth() >= ripeCrop) {
        sfx(Sfx::Pop);
        ResetFarm();
    } else if (!isEmpty()) {
        tending = start(Cor_GrowingUp());
    }
}

void FarmObj::contactEnded(Collider& other) {
    if (other.object().tag == "Player") letPlayerGo();
}

void FarmObj::letPlayerGo() {
    tending.stop();
    // The player may have stepped onto the next plot before leaving this one, so ColObj is cleared
    // only if it still points here.
    if (hub().Player_isMe && player().ColObj.get() == &object()) player().ColObj = nullptr;
}

// Whoever only walks across does not stop to work.
Routine FarmObj::Cor_GrowingUp() {
    constexpr int strokesForAWord = 5;
    co_await seconds(0.3);
    co_await talkIsOver();
    const int stroke = 1 + bonus(BonusKind::FarmGrowth).whole();
    // A higher farm speed shortens the wait between strokes: a speed of 2 gives half a second.
    const double pause = 1 / farmSpeed();
    // Both limits are checked anew before each stroke, so work ends as soon as the crop is ripe or
    // the energy is gone.
    for (int strokes = 1; growth() < ripeCrop && saved().StatData.isEnergy > 0; ++strokes) {
        player().AnimSetting(Stance::Busy);
        tend(MyUID, stroke);
        hub().needs->StatuPlusSetting2(-1);
        show();
        // Speaks on strokes 5, 10, 15 and so on; a growth of 450 is told as 45%.
        if (strokes % strokesForAWord == 0)
            birdSays(format(T::W(2010), TextSetting::Txt_Item_Lang.at(crop()), growth() / 10));  // “{0} Growth ({1}%)”
        co_await seconds(pause);
        co_await talkIsOver();
    }
    player().stand();
    // Ripeness is asked first: a last stroke that uses up the energy and also ripens the crop
    // still ends in a harvest.
    if (growth() >= ripeCrop) ResetFarm();
    else bubble(Bubble::Outdoors, Icon::Energy, T::S(37));  // “Not enough energy.”
}

void FarmObj::ResetFarm() {
    constexpr Milestone harvests[]{{1, 133}, {500, 134}, {1000, 135}, {5000, 136}, {10'000, 137}};
    // Reaping comes before show(), which then draws the plot as the save has it afterwards.
    const int harvest = reap(MyUID);
    award(++change(saved().StatData).FarmGet, harvests);
    sfx(Sfx::Click);
    tellOfFind(harvest, Icon::Cooking, player().object());
    show();
    showCards();
}
