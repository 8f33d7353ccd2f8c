#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"
#include "quests/QuestDay.h"

// The quest window.
class QuestControll : public Component {
   public:
    void Btn_Menu(int tab) { NOT_BUILT(); }
    void Quest_TimeCheck() {
        checkQuestDay();
        NOT_BUILT();  // the bars anew, and the board's dot by CanGetAnyTodayWeek7Reward
    }
    void Exit() { NOT_BUILT(); }
    void NewGetCosFirstSetting() { NOT_BUILT(); }
    void ReviewObjSetting() { NOT_BUILT(); }
};
