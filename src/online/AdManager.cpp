/*
 * Pays free rewards at once: a button's call needs the network, while GiveUserReward itself
 * doesn't check, tells the guide and runs the registered payment.
 */
#include "online/AdManager.h"

#include "data/texts/T.h"
#include "hub/Guide.h"
#include "hub/floor/Day.h"

Refusal AdManager::whyNot() { return online() ? Refusal() : T::S(274); }  // “No internet right now.”

void AdManager::ShowRewardedVideoButtonClicked(AdKind kind) {
    if (!refused(whyNot())) GiveUserReward(kind);
}

void AdManager::GiveUserReward(AdKind kind) {
    const auto& pay = kinds.at(kind);
    guide().on(Event::AdvertisementRewarded, static_cast<int>(kind));
    pay();
}
