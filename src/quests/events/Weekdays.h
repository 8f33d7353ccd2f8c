#pragma once

// What each day of the real week has: critters for gems on Monday, dishes on Tuesday and Thursday, old looks for stars
// on Wednesday, and a bonus from Friday to Sunday.

#include "engine/scene/Component.h"
#include "quests/cards/QuestCard.h"

class GetPanel;

namespace Weekday {
inline constexpr int Sunday = 0, Monday = 1, Tuesday = 2, Wednesday = 3, Thursday = 4, Friday = 5, Saturday = 6;
}

constexpr bool isWeekend(int day) { return day == Weekday::Sunday || day >= Weekday::Friday; }

QuestCards mondayCards();
QuestCards weekendCards();

class Event_Tue : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Ref<class Text> text_title, text_Explain, text_Btn;
};

class Event_Wen : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Ref<class Text> text_title;
};

void addTradeChoosers(GetPanel& chooser);
