#pragma once

#include "engine/scene/Object.h"

class GetPanel;

// The weekdays on which things of the bag are traded: dishes on Tuesday and Thursday, old looks on Wednesday

class Event_Tue : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Ref<class Text> text_title, text_Explain;
};

class Event_Wen : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Ref<class Text> text_title;
};

void addTradeChoosers(GetPanel& chooser);
