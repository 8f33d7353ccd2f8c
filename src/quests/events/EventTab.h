#pragma once

#include <string>

#include "engine/scene/Component.h"
#include "quests/cards/QuestCard.h"

// The quest window's tab of all that lasts for a while. Whenever it is shown, it makes the panels of that real day.
class EventTab : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void HollidaySetting();
    void addMonth();
    void EventQSetting();

    Object& add(Object& column, const std::string& panel);
    class QuestList& addCards(Object& column, std::string name, QuestCards (*cards)());

    Ref<Object> ofToday, ofWeekday, everyDay;  // on a wide screen the last stands beside them
};
