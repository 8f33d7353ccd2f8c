#include "quests/tabs/ReviewQuest.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Format.h"
#include "engine/platform/Device.h"
#include "hub/ControllCenter.h"
#include "pets/BirdLooks.h"
#include "phone/PhoneControll.h"
#include "phone/PhoneSheet.h"
#include "quests/cards/QuestRow.h"

namespace {
constexpr int look = 16, gems = 300;
}

// Not while this version waits for the store's own review
void ReviewQuest::ReviewObjSetting() {
    const bool inReview = hub().PC_->ReviewQuestCheck;
    if (inReview) hub().PC_->sheet->CheckCoupon_Sheet2();
    Object& panel = *object().find("Panel_Review");
    panel.setShown(!inReview && !saved().Settingdata.ReviewCheck && !buildSetting("storePage").empty());
    panel.get<QuestRow>().show({
        .picture = {{{"BirdSprite", look}}},
        .title = T::S(625),  // “A gift for your review”
        .note = T::S2(136),  // “Tell others about the game!”
        .reward = rewardLine(listed({birdLookText(look), inWords(Price::gems(gems))})),
        .state = QuestCard::Ready,
        .label = isWaitingForReviewReturn ? T::W(154) : T::S2(137),  // “Get” “Open the store”
        .claim = [this](Object&) { Btn_review(); },
    });
}

// On a computer the game goes on beside the browser, so there the way back is a second tap.
void ReviewQuest::Btn_review() {
    if (isWaitingForReviewReturn) return GiveReviewReward();
    isWaitingForReviewReturn = device().open(buildSetting("storePage"));
    ReviewObjSetting();
}

void ReviewQuest::appResumed() {
    if (isWaitingForReviewReturn) GiveReviewReward();
}

void ReviewQuest::GiveReviewReward() {
    isWaitingForReviewReturn = false;
    claim(change(saved().Settingdata).ReviewCheck, {Reward::birdLook(look), Reward::gems(gems)});
    ReviewObjSetting();
}
