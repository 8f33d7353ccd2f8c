#pragma once

#include <array>
#include <optional>

#include "data/records/QuestData.h"
#include "hub/Guide.h"
#include "hub/floor/Things.h"
#include "quests/Quests.h"
#include "quests/cards/QuestCard.h"

struct DailyQuest {
    Event event;  // counts once, or by its hours
    bool hours;
    float TQ_MAX;          // the goal
    const char* sentence;  // on its card
    int icon;
    std::optional<int> monthly = {};  // the monthly quest that counts the same
};

// In the order of their counters and flags in QuestData. A new one stands at the end, and needs room there.
inline constexpr std::array dailyQuests{
    DailyQuest{Event::ClassEnded, true, 50, "S112", Icon::Study, Monthly::Classes},      // “Attend class (hours)”
    DailyQuest{Event::WorkEnded, true, 50, "S113", Icon::Money, Monthly::Work},          // “Work at a job (hours)”
    DailyQuest{Event::SkillTrained, false, 20, "S114", Icon::Fitness, Monthly::Skills},  // “Train at home or at work”
    DailyQuest{Event::HadFun, false, 20, "S115", Icon::Games, Monthly::Fun},             // “Have some fun at home”
    DailyQuest{Event::AdvertisementRewarded, false, 3, "S116", Icon::Gift},              // “Tap "Free" in the shops”
    DailyQuest{Event::ReachedFurniture, false, 30, "S117", Icon::RunningShoe},           // “Tap furniture to use it”
    DailyQuest{Event::HeartSpent, false, 4, "S220", Icon::Heart},                        // “Spend hearts on Skill-Up”
};
static_assert(dailyQuests.size() == std::tuple_size_v<decltype(QuestData::Save_TodayQ)> &&
              dailyQuests.size() == std::tuple_size_v<decltype(QuestData::Save_TodayQ_Fin)>);

QuestCards dailyCards();  // the reward for all, and each of them
