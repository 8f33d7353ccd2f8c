/*
 * Runs the pet shop: ticket draws, free offers, today's accessory, upgrades and the odds behind
 * the draws. bind wires the buttons; shown resets the view and ends in refresh, which fills
 * today's offers and the wares from the saved data. A ware carries its own buy action with a ready
 * order, and the order's after callback leads back to refresh, so a limit or price is read anew.
 * The handlers only check and ask; purchases, videos and choosers are passed on to the hub's
 * dialogs and managers.
 */
#include "pets/shop/PetMall.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "economy/cells/SellObj.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Currencies.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "home/furniture/PetBowl.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "online/AdManager.h"
#include "pets/Peticon.h"
#include "pets/shop/PetOffers.h"
#include "phone/PhoneControll.h"
#include "phone/TicketPanel.h"
#include "ui/Rows.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

// Limits for what was added, not for the whole room. At 45 extra places the next 5 are still
// offered; at 50 the ware is left out of the list.
constexpr int mostExtraPets = 50, mostExtraFood = 20'000;
constexpr Look clubMember{.hair = 39, .clothes = 7, .accessory = 16};

void takeFree(AdKind kind) { hub()._admanager->ShowRewardedVideoButtonClicked(kind); }

int todaysAccessory() { return saved().Settingdata.Save_TodayPetCos; }
std::string todaysAccessoryName() { return format(T::W(1210), T::W(516)); }  // “Today's {0}” “Pet Accessory”
CellLook todaysAccessoryCell() { return costumeOnShow(CostumeKind::PetAccessory, todaysAccessory(), 1); }

Ware gemPet(std::function<void()> after) {
    // “Random Adoption”
    Ware ware{.picture = emblemCell(Emblem::Surprise, ""), .name = T::W(1610), .note = "★1~★5", .price = gemPetPrice};
    // The order is captured by value and completed on each tap, which is why the lambda is
    // mutable. The price is tested first and the room for another pet second, so only one reason
    // is told, and the dialog opens only when both pass.
    ware.buy = [order = orderOf(PurchaseKind::PetForGems, 0, ware), after]() mutable {
        order.after = after;
        if (!refused(whyNotPay(gemPetPrice)) && !refused(whyNoMorePets())) askToBuy(order);
    };
    return ware;
}

// What sets one upgrade apart from another. The present total is in now, so 30 with a step of 5
// gives the note 30 → 35.
struct Upgrade {
    PurchaseKind kind;
    CellLook picture;
    int word, step, now;
    Price price;
};

Ware upgradeWare(const Upgrade& more, std::function<void()> after) {
    Ware ware{.picture = more.picture,
              .name = format("{0} +{1:n0}", T::W(more.word), more.step),
              .note = format("{0:n0} → {1:n0}", more.now, more.now + more.step),
              .price = more.price};
    // The order is made from the ware, so its picture, name and price have to be set by now.
    Order order = orderOf(more.kind, -1, ware);
    order.after = std::move(after);
    ware.buy = [order] { askToBuy(order); };
    return ware;
}

}  // namespace

void PetMall::bind(Binder& b) {
    b("ShopList", list);
    b("Obj_Probability", Obj_Probability);
    b("Obj_Club", Obj_Club);
    b("Trs_Wares", Trs_Wares);
    b("OddsPets", oddsPets);
    b("OddsBlock", oddsBlocks);
    b("_peticon", _peticon);
    b("_NPC", _NPC);
    b("TodayCos", TodayCos);
    b("text_TodayPet", text_TodayPet);
    b("text_TodayPetState", text_TodayPetState);
    b("text_TodayCos", text_TodayCos);
    b("text_FreeDraws", text_FreeDraws);
    b("text_ClubDraw", text_ClubDraw);

    using enum RewardKind;
    // Makes a handler for one kind of ticket. The inner lambda copies the ticket, since it is
    // called long after this parameter is gone.
    const auto draws = [](RewardKind ticket) { return [ticket] { hub().ticketUse->Phone_PurchaseSetting(ticket); }; };
    b("Btn_PetDraw", draws(PetTicket));
    b("Btn_PetSPDraw_just", draws(SpecialPetTicket));
    b("Btn_PetSPDraw", draws(SuperPetTicket));
    b("Btn_PetCosDraw", draws(PetCostumeTicket));
    b("Btn_SpPetCostumeDraw", &PetMall::Btn_SpPetCostumeDraw);
    b("Btn_Probability_NormalPremium", [this] { showOdds({PetTicket, SpecialPetTicket}); });
    b("Btn_Probability_SuperPremium", [this] { showOdds({SuperPetTicket}); });
    b("Btn_Probability", [this] {
        sfx(Sfx::Click);
        showList();
    });
    b("Btn_GetTodyPet", Btn_GetTodyPet, &PetMall::Btn_TodayGetPet);
    b("Btn_TodayPetCos", &PetMall::Btn_TodayPetCos);
    b("Btn_PetTodayCosReset", &PetMall::Btn_PetTodayCosReset);
    b("Btn_Exchange", [] { hub().PC_->btn_GoApp(PhoneApp::StarExchange); });

    // Needed only within bind: they are filled by the two lines below, told what to follow, and
    // not used by another method.
    Ref<Countdown> freeAccessories, clubPet;
    b("Btn_LockAd", freeAccessories);
    b("Btn_LockAd_Club", clubPet);
    freeAccessories->follow(Timer::FreePetCostumes, [] { takeFree(AdKind::PetCostumes); });
    clubPet->follow(Timer::FreePet, [] { takeFree(AdKind::ClubPet); });
}

void PetMall::shown() {
    showList();
    list->scrollTo(0);
    _NPC->wear(clubMember);
    Obj_Club->setShown(saved().Characterdata.Club == Club::Pets);
    for (const auto& icon : _peticon) icon->PetNumSetting(GetRandomPetIndex());
    Petmall_TimeCheck();
    refresh();
}

void PetMall::refresh() {
    // A purchase can call back after the page was left. There is nothing to draw then, and shown
    // fills the page on the next visit.
    if (!object().shown()) return;
    constexpr int freePets = 3;
    text_FreeDraws->set(soMany(freePets, format(T::S(182), T::W(193))));  // “Free {0}” “Pet Accessory Draw”
    text_ClubDraw->set(T::W(220) + " (★1~★5)");                           // “Pet Draw”
    showToday();
    showWaresOfTheShop();
}

void PetMall::showToday() {
    const bool taken = saved().Settingdata.Save_TodayPet;
    text_TodayPet->set(format(T::W(1210), T::W(1610)));                  // “Today's {0}” “Random Adoption”
    // Being offline comes first: without a connection the text says so even if today's pet was
    // taken. The button is off in both cases.
    text_TodayPetState->set(T::W(!online() ? 269 : taken ? 182 : 137));  // “Offline” “Done” “Free”
    Btn_GetTodyPet->wear("off", taken || !online());
    text_TodayCos->set(todaysAccessoryName());
    TodayCos->ItemSetting(todaysAccessoryCell());
}

void PetMall::showWaresOfTheShop() {
    const CharacterData& player = saved().Characterdata;
    // The orders may outlive this page, so they hold a Ref that is tested before use instead of a
    // bare pointer.
    const auto after = [self = Ref(*this)] {
        if (self) self->refresh();
    };
    Wares wares{gemPet(after)};
    if (player.PetMax < mostExtraPets)
        wares.push_back(upgradeWare({PurchaseKind::PetRoom,
                                     {{{"IconSprite", Icon::Paws}}},
                                     642,
                                     5,
                                     PetMax + player.PetMax,
                                     Price::money(100'000'000)},
                                    after));
    if (player.PetFoodMax < mostExtraFood)
        wares.push_back(upgradeWare(
            {PurchaseKind::BowlRoom, {{{"PetSprite", 0}}}, 533, 1'000, petFoodRoom(), Price::money(10'000'000)},
            after));
    showWares(*Trs_Wares, wares);
}

// The list and the odds take turns: showing one hides the other, here and in showOdds.
void PetMall::showList() {
    Obj_Probability->hide();
    list->object().show();
}

// The tickets of one view bring the same kinds of pet.
void PetMall::showOdds(std::vector<RewardKind> tickets) {
    sfx(Sfx::Click);
    // The blocks are fixed in number, so those without a ticket are hidden. With two blocks and
    // one ticket, the second is hidden and skipped before tickets is read beyond its end.
    for (std::size_t i = 0; i < oddsBlocks.size(); ++i) {
        oddsBlocks[i]->setShown(i < tickets.size());
        if (i >= tickets.size()) continue;
        oddsBlocks[i]->find("Name")->get<Text>().set(T::W(currencyOf(tickets[i]).word));
        oddsBlocks[i]->find("Lines")->get<Text>().set(MakePetProbabilityText(petDrawOf(tickets[i])));
    }
    // Only the first ticket is asked for its species, so the callers must pass at least one.
    const std::span<const int> species = petDrawOf(tickets.front()).species;
    showRows(*oddsPets, "economy/goods-cell", species.size(), [&](Object& cell, int index) {
        CellLook look = speciesCell(species[index]);
        look.caption = speciesName(species[index]);
        cell.get<ItemControll>().ItemSetting(look);
    });
    list->object().hide();
    Obj_Probability->show();
    Obj_Probability->find("OddsList")->get<ScrollView>().scrollTo(0);
}

void PetMall::Btn_TodayGetPet() {
    if (!refused(whyNoFreePet())) takeFree(AdKind::DailyPet);
    // Runs after a refusal too, so that the text and button follow a connection or day that has
    // changed since the page was filled.
    showToday();
}

void PetMall::Btn_TodayPetCos() {
    // Being short of money is told before the limit. Both are tested ahead of the dialog, so
    // nobody is asked to pay for an accessory that is at its top rank.
    if (refused(whyNotPay(todaysAccessoryPrice))) return;
    // “That's the limit!”
    if (costumes(CostumeKind::PetAccessory).rank(todaysAccessory()) >= Costumes::topRank) return refuse(T::S(3));
    askToBuy({.kind = PurchaseKind::DailyPetCostume,
              .name = todaysAccessoryName(),
              .uid = todaysAccessory(),
              .price = todaysAccessoryPrice,
              .picture = todaysAccessoryCell()});
}

void PetMall::Btn_PetTodayCosReset() {
    sfx(Sfx::Click);
    takeFree(AdKind::NewPetCostumeOffer);
    showToday();
}

void PetMall::Btn_SpPetCostumeDraw() {
    // The ticket is only looked for here, not spent; with none, the reason is told and the chooser
    // stays closed.
    if (refused(whyNotPay(Price::tickets(RewardKind::SpecialPetCostumeTicket)))) return;
    hub()._getpanel->GetPanelSetting(ChooserKind::SpecialPetCostume);
}
