#pragma once

#include "engine/scene/Component.h"
#include "quests/festivals/EventSchedule.h"

// The seasonal event in the quest window: the points that the rabbit brought, and the draw that spends them.
class ObjEvent_rabbit : public Component {
   public:
    void Init(EventType event);  // its draws stay this event's, also when the date moves on
    void CountUpdate();

    void bind(Binder& b) override;

   private:
    void Btn_Draw();

    EventType currentEvent = EventType::None;
    Ref<class Text> text_title, text_content, text_EX;
    Ref<class Image> GetIcon, BirdObj, ClickObj, Rabbit;
    Ref<Object> strip;
};
