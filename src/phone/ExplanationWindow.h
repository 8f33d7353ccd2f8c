#pragma once

#include "engine/scene/Component.h"

// One of the phone's three explanations, with its picture. Nothing opens it yet.
class ExplanationWindow : public Component {
   public:
    static void Btn_ExWindow(int number);  // shows it, or puts away the one that is shown

    void bind(Binder& b) override;
    void hidden() override;

   private:
    Ref<class Text> text_ex;
    Ref<class Image> Img_ex;
};
