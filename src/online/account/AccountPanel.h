#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Windows.h"
#include "online/account/AccountIds.h"

class Button;
class Text;

// The player's account in the settings: whether one is linked, and what can be done with it. It follows the cloud's
// state by itself, whoever changes that.
class AccountPanel : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override { CloudAccountReset(); }
    void tick() override { CloudAccountReset(); }

   private:
    // The buttons of one provider
    struct Half {
        Ref<Object> whileLinked;
        Ref<Button> signIn, save, load, remove;

        void bind(Binder& b, const std::string& name, const AccountProvider& provider, Notice deletion);
        void show(const AccountProvider& provider);
    };

    void CloudAccountReset();
    void Btn_UIDCopy();

    Half google, apple;
    Ref<Object> LoginBG_google, LoginBG_apple, inBrowser, working, cloudUser, onThisComputer, onAnyDevice;
    Ref<Text> googleLabel, text_loginLog2;
};
