#include "ui/ResultAnim.h"

#include "data/DataManager.h"
#include "engine/Binder.h"
#include "engine/Tween.h"
#include "engine/ui/Box.h"
#include "ui/ImgPlayerAnim.h"

void ResultAnim::bind(Binder& b) {
    b("figure", figure);
    b("FailPanel", FailPanel);
    figure->MeSelect = true;
    figure->object().setScale(1.8f);
}

void ResultAnim::FirstSetting(bool success) {
    constexpr float length = 108;
    constexpr int asItIs = -1;
    const auto& saved = DataManager::Instance().Characterdata;
    figure->wear({.hair = saved.Cos_isMyHair, .accessory = saved.Cos_isMyAcc});
    figure->AnimSetting(success ? ImgPlayerAnim::Triumph : ImgPlayerAnim::Despair, asItIs);
    FailPanel->set("h", "0");
    FailPanel->object().setShown(!success);
    if (!success)
        tween(FailPanel->object()).number(0, length, 1, [this](float height) {
            FailPanel->set("h", std::to_string(height));
        });
}
