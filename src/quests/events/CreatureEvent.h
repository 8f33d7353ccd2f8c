#pragma once

#include "data/tables/Year.h"
#include "engine/scene/Component.h"

// The event of the real month: creatures to be counted towards a prize, an outing, or both. June and October have
// panels of their own.
class CreatureEvent : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void showGoal();

    int month = Month::January;
    Ref<class Text> text_title, text_Expl;
    Ref<class Image> picture;
    Ref<class QuestRow> goal;
    Ref<class Countdown> Btn_Lock;
    Ref<Object> toAlpacas;
};
