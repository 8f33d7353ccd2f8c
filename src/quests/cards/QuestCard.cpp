/*
 * Works out the state of a quest card and words its reward line.
 */
#include "quests/cards/QuestCard.h"

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"

// Claimed matters only once the goal is reached: 2 of 3 is Open even if claimed is true.
QuestCard::State stateOf(const Progress& progress, bool claimed) {
    if (!progress.reached()) return QuestCard::Open;
    return claimed ? QuestCard::Done : QuestCard::Ready;
}

std::string rewardLine(const std::string& what) { return labelled(T::W(208), what); }  // “Reward”

std::string rewardLine(Reward reward) {
    // An item needs its name looked up by uid; the other kinds are worded by kind and amount
    // alone.
    if (reward.kind == RewardKind::Item)
        return rewardLine(soMany(reward.amount, TextSetting::Txt_Item_Lang.at(reward.uid)));
    return rewardLine(inWords({reward.kind, reward.amount}));
}
