/*
 * Shows the state of the one egg and opens the ways to breeding and the contest. BrideData.Week
 * decides: above 0 it is the weeks left, 0 means due, -1 none. PetBrideSetting() hatches a due egg
 * before it draws the page.
 */
#include "pets/centre/Breeder.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/counters/SanginControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Sounds.h"
#include "online/ranking/Park_10002.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr Milestone breedings[]{{1, 153}, {10, 155}, {50, 156}, {100, 157}};
constexpr int superChildCard = 154;

std::string weeksLeft() { return fill(T::W(185), {{"num", saved().BrideData.Week}}); }  // “{num} wk left”

void Btn_Bride() {
    // Refuses at 0 as well: a due egg keeps the place until it hatches.
    if (saved().BrideData.Week >= 0) return refuse(weeksLeft());
    if (petRoom() < 1) return tell(T::S(3));                    // “That's the limit!”
    if (PetList::PetDataDic.empty()) return refuse(T::S(929));  // “You don't have a pet yet.”
    sfx(Sfx::Click);
    openPopup(Popup::Breeding);
}

void Btn_MiniGame() {
    hub()._sangin->Btn_Exit();
    openPopup(Popup::PetContest);
}

void hatch() {
    give({{RewardKind::BredPet, saved().BrideData.Num}});
    // The current place may have no such component, and then there is nothing to refresh.
    if (auto* park = hub().MM->NowPlace_->object().component<Park_10002>()) park->PetSetting();
}

}  // namespace

bool anEggIsDue() { return saved().BrideData.Week == 0; }

void BrideOTLCheck() {
    // breed() raises Ex, so an egg counts before it hatches.
    award(saved().BrideData.Ex, breedings);
    if (saved().BrideData.super) award(superChildCard);
}

void Breeder::bind(Binder& b) {
    b("Btn_Bride", button, Btn_Bride);
    b("Btn_MiniGame", Btn_MiniGame);
    b("text_Bride", text_Bride);
    b("Img_Bride", Img_Bride);
}

void Breeder::PetBrideSetting() {
    // Before the first breeding a Week of 0 would look like a due egg, so it is set to -1 ahead of
    // the check.
    if (saved().BrideData.Ex == 0) change(saved().BrideData).Week = -1;
    if (anEggIsDue()) hatch();
    const bool expecting = saved().BrideData.Week > 0;
    button->wear("off", expecting);
    text_Bride->set(expecting ? weeksLeft() : T::W(304));  // “Select”
    Img_Bride->show(expecting ? "icons/speckled-egg" : "icons/heart-red");
}
