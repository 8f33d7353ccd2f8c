#pragma once

#include "engine/scene/Component.h"

// Mika's flash sale: ten seconds until the button opens, and then a coin decides.
class Event_Coupong : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine countDown();
    void Btn_Buy();

    Ref<class Text> oldPrice, smallPrint, text_buy;
    Ref<class Button> buy;
};
