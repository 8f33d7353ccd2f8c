#include "ui/ResultAnim.h"

#include "engine/Binder.h"
#include "engine/Tween.h"
#include "engine/ui/Box.h"
#include "ui/ImgPlayerAnim.h"

void ResultAnim::bind(Binder& b) {
    b("figure", figure);
    b("FailPanel", FailPanel);
    figure->MeSelect = true;
}

void ResultAnim::FirstSetting(bool success) {
    constexpr float length = 108;
    constexpr int asItIs = -1;
    figure->AnimSetting(success ? ImgPlayerAnim::Triumph : ImgPlayerAnim::Despair, asItIs);
    FailPanel->object().setShown(!success);
    if (!success)
        tween(FailPanel->object()).number(0, length, 1, [this](float height) {
            FailPanel->set("h", std::to_string(height));
        });
}
