/*
 * Fills a bubble with a picture and words and notes the game time of filling. Through says, a
 * caller can find out whether a bubble on show already carries a text.
 */
#include "ui/dialogs/TalkNotice.h"

#include "data/save/DataManager.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

void TalkNotice::bind(Binder& b) {
    b("Img_icon", Img_icon);
    b("Text_content", Text_content);
}

void TalkNotice::FirstSetting(Bubble kind, int icon, std::string text) {
    const bool bird = kind == Bubble::Bird;
    object().get<Box>().wear("bird", bird);
    // For a bird the icon argument is ignored, and the picture comes from the saved Cos_isBird.
    if (bird) Img_icon->show("BirdSprite", saved().Characterdata.Cos_isBird);
    else Img_icon->show("IconSprite", icon);
    Text_content->set(std::move(text));
    ActivatedTime = scene().clock.game();
}

bool TalkNotice::says(const std::string& text) const { return object().shownSelf() && Text_content->markup() == text; }
