#include "ui/dialogs/InputControll.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"
#include "hub/PlayerName.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

void InputControll::bind(Binder& b) {
    b("text_Input", text_Input);
    b("text_extext", text_extext);
    b("Btn_OK", &InputControll::Btn_OK);
    b("Btn_Exit", &InputControll::Btn_Exit);
    text_Input->onEnter = [this] { Btn_OK(); };
}

void InputControll::InputSetting(int asked, std::string question) {
    if (!kinds.find(asked)) return logError("nobody has registered " + kinds.describe(asked));
    kind = asked;
    text_extext->set(question.empty() ? T::S(10) : std::move(question));  // “Please type it in.”
    text_Input->set("");
    sfx(Sfx::Click);
    object().show();
    text_Input->open();
}

// The tap on the button has closed the field: whoever has to try again goes on typing.
void InputControll::Btn_OK() {
    if (accepted()) Btn_Exit();
    else text_Input->open();
}

bool InputControll::accepted() const {
    const Kind& asked = *kinds.find(kind);
    const PlayerName name(text_Input->text());
    if (name.tooLong() && !asked.anyLength) tell(T::S(283));  // “Too long! 10 letters at most.”
    // “Please type it in.” “Letters and numbers only, no spaces.”
    else if (name.text.empty() && !asked.mayBeEmpty) tell(T::S(10) + "\n" + T::S(21));
    else return asked.take(name.text);
    return false;
}

void InputControll::Btn_Exit() {
    sfx(Sfx::Click);
    object().hide();
}
