#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/OpenWindow.h"

// Asks for one line of text: names and codes. What becomes of it is up to the kind of question.
class InputControll : public Component {
   public:
    enum { PlayersName, PetsName, Coupon, FriendsName };

    struct Kind {
        std::function<bool(const std::string& text)> take;  // says whether the question is answered
        bool anyLength = false, mayBeEmpty = false;
    };
    Registry<int, Kind> kinds{"question for a text"};

    void InputSetting(int kind, std::string question);
    void Btn_OK();
    void Btn_Exit();

    void bind(Binder& b) override;
    void shown() override { open.emplace(BackKey::TextInput); }
    void hidden() override { open.reset(); }

   private:
    bool accepted() const;

    int kind = PlayersName;
    std::optional<OpenWindow> open;
    Ref<class TextField> text_Input;
    Ref<class Text> text_extext;
};
