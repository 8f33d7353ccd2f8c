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
    DailyQuest{Event::ClassEnded, true, 50, "S112", Icon::Study, Monthly::Classes},
    DailyQuest{Event::WorkEnded, true, 50, "S113", Icon::Money, Monthly::Work},
    DailyQuest{Event::SkillTrained, false, 20, "S114", Icon::Fitness, Monthly::Skills},
    DailyQuest{Event::HadFun, false, 20, "S115", Icon::Games, Monthly::Fun},
    DailyQuest{Event::AdvertisementRewarded, false, 3, "S116", Icon::Gift},
    DailyQuest{Event::ReachedFurniture, false, 30, "S117", Icon::RunningShoe},
    DailyQuest{Event::HeartSpent, false, 4, "S220", Icon::Heart},
};
static_assert(dailyQuests.size() == std::tuple_size_v<decltype(QuestData::Save_TodayQ)> &&
              dailyQuests.size() == std::tuple_size_v<decltype(QuestData::Save_TodayQ_Fin)>);

QuestCards dailyCards();  // the reward for all, and each of them
