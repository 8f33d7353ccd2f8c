#pragma once

#include <functional>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/Telling.h"

enum class AdKind {
    Costumes = 1,
    Item = 2,
    PetCostumes = 3,
    DailyPet = 4,
    NewCostumeOffer = 5,
    NewPetCostumeOffer = 6,
    SponsorMoney = 7,
    SkillUpHeart = 8,
    Card = 9,
    VacationBoost = 10,
    VacationRest = 11,
    Speed = 12,
    Income = 13,
    SpeedAtWork = 14,
    IncomeAtWork = 15,
    SpeedInClass = 16,
    SponsorGems = 17,
    ClubPet = 18,
    Memory = 19,
    Food = 20,
    PetCentre = 21,
    MiniPoints = 22,
};

// The free rewards. No advertisement is ever shown: they are paid at once, and count for the daily quest. The feature
// that offers one says how it is paid, and its button looks at its own conditions first:
//     hub._admanager->kinds.add(AdKind::SkillUpHeart, [] { hub().SpecUp_->GetHeart(); });
//     hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::SkillUpHeart);
class AdManager : public Component {
   public:
    Registry<AdKind, std::function<void()>> kinds{"free reward"};

    static Refusal whyNot();                           // they need the network
    void ShowRewardedVideoButtonClicked(AdKind kind);  // or refuses with that
    void GiveUserReward(AdKind kind);

    void StartSetting() { isRewardedVideoAvailable = true; }
    bool isRewardedVideoAvailable = false;  // from the second start on
};
