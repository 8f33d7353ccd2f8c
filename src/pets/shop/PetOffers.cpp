#include "pets/shop/PetOffers.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/base/Split.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "online/AdManager.h"
#include "pets/NewPet.h"
#include "phone/TicketPanel.h"

namespace {

constexpr PetDraw petDraws[]{{RewardKind::PetTicket, GetPet, kkk, 1},
                             {RewardKind::SpecialPetTicket, GetPet, ddd, 3},
                             {RewardKind::SuperPetTicket, GetpremiumPet, ddd, 3}};

Reward anyPet() { return Reward::pet(GetRandomPetIndex()); }

void GetPetSave(int count) {
    give(several(count, anyPet));
    guide().on(Event::PetDrawn);
}

void GetPetSPSave(int count) { give(Rewards(count, {RewardKind::SuperPetDraw})); }
void GetPetSPSave_just(int count) { give(Rewards(count, {RewardKind::SpecialPetDraw})); }

void Get_AdsDraw(int count) {
    give(several(count, [] { return Reward::petCostume(GetRandomPetCosIndex()); }));
    guide().on(Event::PetCostumeDrawn);
}

// Any of them, also those that no ticket brings; but number 0 is none
void CostumeReset() { change(saved().Settingdata).Save_TodayPetCos = dice().between(1, PetAccCountMAX); }

void TodayGetPet() {
    if (refused(whyNoMorePets())) return;
    claim(change(saved().Settingdata).Save_TodayPet, {Reward::pet(GetRandomPetIndex(), 1)});
}

bool TodayGetPetCos(const Order& order) {
    if (!pay(order.price)) return false;
    give({Reward::petCostume(order.uid)});
    return true;
}

// It counts as the day's free pet, too.
bool GetGemPet(const Order&) {
    give({anyPet()});
    change(saved().Settingdata).Save_TodayPet = true;
    return true;
}

void AdsCostumeReward() {
    startTimer(Timer::FreePetCostumes);
    Get_AdsDraw(3);
    sfx(Sfx::Harp);
}

// The club finds a home for it also when there is no room.
void AdsPetClubReward() {
    startTimer(Timer::FreePet);
    give({anyPet()});
}

}  // namespace

const PetDraw& petDrawOf(RewardKind ticket) { return *std::ranges::find(petDraws, ticket, &PetDraw::ticket); }

std::string MakePetProbabilityText(const PetDraw& draw) {
    std::vector<std::string> lines;
    for (int star = draw.firstStar; double percent : draw.percents) {
        const std::string stars = format("<color=#63097D>★{0}</color>", star++),
                          ofOne = format("{0:0.###}", percent / static_cast<double>(draw.species.size()));
        // “{num}% a pet”
        lines.push_back(labelled(stars, withRemark(format("{0:0.##}%", percent), fill(T::W(178), {{"num", ofOne}}))));
    }
    return joined(lines, "\n");
}

void Petmall_TimeCheck() {
    if (!newDay(change(saved().Settingdata).LastTime_Petmall)) return;
    saved().Settingdata.Save_TodayPet = false;
    CostumeReset();
}

Refusal whyNoMorePets() { return petRoom() < 1 ? Refusal(T::S(3)) : Refusal(); }  // “That's the limit!”

Refusal whyNoFreePet() {
    if (Refusal why = AdManager::whyNot()) return why;
    return saved().Settingdata.Save_TodayPet ? T::S(264) : whyNoMorePets();  // “That's all for today. Come back...”
}

void addPetOffers(ControllCenter& hub) {
    TicketPanel& tickets = *hub.ticketUse;
    tickets.add(RewardKind::PetCostumeTicket, {193, Notice::DrawPetCostumes, Get_AdsDraw});
    tickets.add(RewardKind::PetTicket, {220, Notice::DrawPets, GetPetSave, petRoom});
    tickets.add(RewardKind::SuperPetTicket, {643, Notice::DrawSuperPets, GetPetSPSave, petRoom});
    tickets.add(RewardKind::SpecialPetTicket, {311, Notice::DrawSpecialPets, GetPetSPSave_just, petRoom});

    hub.purchase->kinds.add(PurchaseKind::DailyPetCostume, {.deed = TodayGetPetCos, .payment = Payment::ByDeed});
    hub.purchase->kinds.add(PurchaseKind::PetForGems, {GetGemPet});

    auto& free = hub._admanager->kinds;
    free.add(AdKind::PetCostumes, AdsCostumeReward);
    free.add(AdKind::DailyPet, TodayGetPet);
    free.add(AdKind::NewPetCostumeOffer, CostumeReset);
    free.add(AdKind::ClubPet, AdsPetClubReward);
}
