#pragma once

#include "engine/scene/Component.h"

// The player's account in the settings: whether one is linked, and what can be done with it.
class AccountPanel : public Component {
   public:
    void GoogleLoginComplete();  // redraws it, after everything that changed the account

    void bind(Binder& b) override;
    void shown() override { GoogleLoginComplete(); }

   private:
    void Btn_UIDCopy();

    Ref<Object> signIn, linked, copy, Btn_Googledelete;
    Ref<class Text> text_loginLog2;
};
