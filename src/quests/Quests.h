#pragma once

#include "engine/scene/Component.h"
#include "quests/QuestDots.h"

// Positions in QuestData::Save_SpacialQ. The daily quests stand in tabs/DailyQuests.h.
namespace Monthly {
inline constexpr int Work = 0, Classes = 1, Fun = 2, Skills = 3, FewEndings = 4, ManyEndings = 5, PlayTime = 6;
}

// The counters of the day and the month, and the red dots that tell of them. They count what features report to the
// guide.
class Quests : public Component {
   public:
    // After anything else that may have finished a quest, or claimed one
    void QuestCheck();
    void QuestCheck_Side();
    void FirstQuestSetting();  // both

    void countEnding();  // also one that was bought

    void created() override;

   private:
    Ref<Object> icon_QuestCheck, icon_QuestCheck_side;
};
