#pragma once

#include "engine/scene/Component.h"
#include "quests/events/PrizeDraw.h"

const Bands& eggPrizes(bool weekend);

// The eggs that the bird at work has left today, and what is in them.
class Event_3 : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void UISetting();
    void showOdds();
    void Btn_Draw();

    bool weekend = false;  // when it was shown
    Ref<class Text> text_title, text_EX, text_Explain2;
    Ref<class Image> egg, eggOnButton;
    Ref<class ObjAni> bird;
    Ref<Object> odds;
};
