#pragma once

#include "endings/graduation/EndingPage.h"

struct Guests;

// The photograph of the graduation, with all who came to it.
class ClassPhoto : public EndingPage {
   public:
    Routine develop(Guests guests);
    Routine lifeGoesOn();

    void bind(Binder& b) override;

   private:
    void compose(const Guests& guests);
    Routine ScaleAndRotate();
    Routine TypeText(std::string text);

    Ref<Object> Print;
    Ref<class Image> Img_GraduationBG, Img_Faculty, Img_Graduation, _me, Img_Mum, Img_Dad;
    std::vector<Ref<Image>> Img_Friend;
    Ref<class Text> text_PrintText;
    Ref<class Button> _btn_goscore;
};
