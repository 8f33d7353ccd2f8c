#include "economy/malls/DressMallSetting.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/cells/ItemControll.h"
#include "economy/cells/SellObj.h"
#include "economy/malls/Malls.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "phone/TicketPanel.h"
#include "ui/dialogs/GetPanel.h"

namespace {

struct Slot {
    CostumeKind kind;
    PurchaseKind purchase;
    int (*draw)();
    int obtainable;

    Reward anyPiece() const { return {costumes(kind).reward, draw()}; }
};
constexpr std::array slots{Slot{CostumeKind::Hair, PurchaseKind::DailyHair, GetRandomHairIndex, MyHairMax},
                           Slot{CostumeKind::Clothes, PurchaseKind::DailyClothes, GetRandomCosIndex, MyCostumeMax},
                           Slot{CostumeKind::Accessory, PurchaseKind::DailyAccessory, GetRandomAccIndex, MyAccMax}};
constexpr Price anOffer = Price::gems(200);
constexpr int freePieces = 3;

std::vector<int>& offers() { return saved().Settingdata.Save_TodayCos; }

void CostumeReset() {
    std::vector<int> drawn;
    for (const Slot& slot : slots) drawn.push_back(slot.draw());
    change(saved().Settingdata).Save_TodayCos = drawn;
}

void DressRomm_TimeCheck() {
    constexpr int lost = 0;  // all that a damaged file leaves of an offer
    if (newDay(saved().Settingdata.LastTime_Dressmall) || contains(offers(), lost)) CostumeReset();
}

Refusal whyNotBuy(const Slot& slot, int uid) {
    const Costumes& pieces = costumes(slot.kind);
    if (const Refusal lacking = whyNotPay(anOffer)) return lacking;
    // “That's the limit!”
    if (std::ssize(pieces.owned()) >= slot.obtainable || pieces.rank(uid) >= Costumes::topRank) return T::S(3);
    return {};
}

void Btn_Today(int number) {
    const Slot& slot = slots.at(number);
    const int uid = offers().at(number);
    if (refused(whyNotBuy(slot, uid))) return;
    askToBuy({.kind = slot.purchase,
              .name = format(T::W(1210), T::W(costumes(slot.kind).word)),  // “Today's {0}”
              .uid = uid,
              .price = anOffer,
              .picture = costumeOnShow(slot.kind, uid, costumes(slot.kind).rank(uid))});
}

void Get_AdsDraw(int count) {
    if (!guide().on(Event::ClothesDrawn, count))
        return give(several(count, [] { return dice().oneOf(slots).anyPiece(); }));
    Rewards outfit;
    for (int slot : {0, 0, 1, 1, 2}) outfit.push_back(slots.at(slot).anyPiece());
    give(outfit);
}

void AdsCostumeReward() {
    startTimer(Timer::FreeCostumes);
    Get_AdsDraw(freePieces);
}

void choose(ChooserKind catalogue) {
    sfx(Sfx::Click);
    hub()._getpanel->GetPanelSetting(catalogue);
}

}  // namespace

void DressMallSetting::bind(Binder& b) {
    Ref<Countdown> freeDraw;
    b("_List", list);
    b("TodayCos", TodayCos);
    b("text_FreeDraw", text_FreeDraw);
    b("Btn_Lock", freeDraw);
    b("Btn_TodayCosReset", &DressMallSetting::Btn_TodayCosReset);
    b("Btn_InappDraw", [] { hub().ticketUse->Phone_PurchaseSetting(RewardKind::CostumeTicket); });
    b("Btn_SpCostumeDraw", [] { choose(ChooserKind::SpecialCostume); });
    b("Btn_SpCostumeDraw2", [] { choose(ChooserKind::SuperCostume); });
    b("Btn_InappTicket", [] { hub().PC_->btn_GoApp(PhoneApp::StarExchange); });
    for (int slot = 0; slot < std::ssize(TodayCos); ++slot) {
        Binder offer(*this, *TodayCos[slot]);
        offer("Btn_Buy", [slot] { Btn_Today(slot); });
        offer("Ads_OnebyOne", [this, slot] { Ads_OnebyOne(slot); });
    }
    freeDraw->follow(Timer::FreeCostumes, [] { hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::Costumes); });
}

void DressMallSetting::shown() {
    list->scrollTo(0);
    DressRomm_TimeCheck();
    text_FreeDraw->set(soMany(freePieces, format(T::S(182), T::W(192))));  // “Free {0}” “Costume Draw”
    GetTodayCostume();
}

void DressMallSetting::GetTodayCostume() {
    for (std::size_t i = 0; i < slots.size(); ++i) {
        Object& offer = *TodayCos.at(i);
        offer.find("Kind")->get<Text>().set(T::W(costumes(slots[i].kind).word));
        offer.find("Piece")->get<ItemControll>().ItemSetting(costumeOnShow(slots[i].kind, offers()[i], 0));
        offer.find("Price")->get<Text>().set(priceText(anOffer));
    }
}

void DressMallSetting::Ads_OnebyOne(int slot) {
    OnebyOne = slot;
    hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::NewCostumeOffer);
}

void DressMallSetting::CostumeReset_OnebyOne() {
    sfx(Sfx::Pop);
    change(saved().Settingdata).Save_TodayCos.at(OnebyOne) = slots.at(OnebyOne).draw();
    GetTodayCostume();
}

void DressMallSetting::Btn_TodayCosReset() {
    sfx(Sfx::Pop);
    CostumeReset();
    GetTodayCostume();
}

void addCostumeMall(ControllCenter& hub) {
    templates().component<DressMallSetting>();
    hub.PC_->apps.add(PhoneApp::CostumeMall,
                      {"economy/costume-mall", [&hub](Object& app) { hub.dressMall = app.get<DressMallSetting>(); }});
    for (const Slot& slot : slots) {
        const auto buy = [kind = slot.kind](const Order& order) {
            if (!pay(order.price)) return false;
            give({{costumes(kind).reward, order.uid}});
            return true;
        };
        hub.purchase->kinds.add(slot.purchase, {.deed = buy, .payment = Payment::ByDeed});
    }
    hub._admanager->kinds.add(AdKind::Costumes, AdsCostumeReward);
    hub._admanager->kinds.add(AdKind::NewCostumeOffer, [&hub] { hub.dressMall->CostumeReset_OnebyOne(); });
    hub.ticketUse->add(RewardKind::CostumeTicket, {.word = 192, .question = Notice::DrawCostumes, .draw = Get_AdsDraw});
}
