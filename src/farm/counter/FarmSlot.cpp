/*
 * Draws a slot as filled or empty and passes its two taps on to the card that owns it. Both looks
 * go through show().
 */
#include "farm/counter/FarmSlot.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

void FarmSlot::bind(Binder& b) {
    b("Picture", picture);
    b("Name", name);
    b("Btn_Delete", Btn_Delete);
}

void FarmSlot::show(std::string_view family, int number, std::string label) {
    picture->show(family, number);
    name->set(std::move(label));
    Btn_Delete->object().show();
    object().get<Box>().wear("chosen");
}

void FarmSlot::showEmpty() {
    constexpr int emptySlot = 50;
    show("ItemSprite2", emptySlot, T::W(304));  // “Select”
    // show() has just turned on the cross and the chosen look, so both are taken back after it,
    // not before.
    Btn_Delete->object().hide();
    object().get<Box>().wear("chosen", false);
}

void FarmSlot::onTap(std::function<void()> choose, std::function<void()> remove) {
    object().get<Button>().onTap = std::move(choose);
    Btn_Delete->onTap = std::move(remove);
}
