#pragma once

#include "engine/scene/Component.h"
#include "hub/floor/Day.h"

// The time until there are new quests, in the quest window: <chip use="quests/countdown"/>
class QuestCountdown : public Component {
   public:
    void CountdownCheck_Day();  // to midnight
    void CountdownCheck();      // to the end of the month

    void bind(Binder& b) override;

   private:
    enum class Span { Day, Month };
    void begin(Span span, RealTime end);
    Routine countTo(Span span, RealTime end);

    Ref<class Text> countdownText;
};
