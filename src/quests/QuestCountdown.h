#pragma once

#include "engine/scene/Component.h"
#include "hub/floor/Day.h"

// The time until there are new quests, in the quest window: <chip use="quests/countdown"/>
class QuestCountdown : public Component {
   public:
    void CountdownCheck_Day() { follow(Span::Day); }  // to midnight
    void CountdownCheck() { follow(Span::Month); }    // to the end of the month

    void bind(Binder& b) override;
    void shown() override { begin(); }

   private:
    enum class Span { Day, Month };
    void follow(Span next);
    void begin();
    Routine countTo(RealTime end);

    Span span = Span::Day;
    Ref<class Text> countdownText;
};
