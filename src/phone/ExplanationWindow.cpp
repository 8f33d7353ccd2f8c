#include "phone/ExplanationWindow.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "phone/PhoneControll.h"

void ExplanationWindow::Btn_ExWindow(int number) {
    Object& phone = hub().PC_->object();
    Object* made = phone.find("Obj_Ex");
    if (made && made->shownSelf()) return made->hide();
    auto& window = (made ? *made : templates().create("phone/explanation", phone)).get<ExplanationWindow>();
    window.text_ex->set(T::S(1142 + number));
    window.Img_ex->show("Sprites2/EXImg", number);
    window.object().show();
}

void ExplanationWindow::bind(Binder& b) {
    b("text_ex", text_ex);
    b("Img_ex", Img_ex);
    b("Btn_ExWindow", [this] { object().hide(); });
}

void ExplanationWindow::hidden() { object().hide(); }  // it doesn't come back with the phone
