/*
 * Dresses the figure in the player's look, starts a happy or a sad motion and, after a failure,
 * unrolls the banner and then shows its cloud.
 */
#include "ui/effects/ResultAnim.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "figures/Feeling.h"
#include "figures/WornLook.h"
#include "ui/portraits/ImgPlayerAnim.h"

void ResultAnim::bind(Binder& b) {
    b("figure", figure);
    b("FailPanel", FailPanel);
    // Keeps the figure from starting a motion of its own when shown, as FirstSetting chooses it.
    figure->MeSelect = true;
    figure->object().setScale(1.8f);
}

void ResultAnim::FirstSetting(bool success, int accessory) {
    constexpr float length = 98;
    constexpr int asItIs = -1;
    Object& cloud = *FailPanel->object().find("cloud");
    Look look = wornLook();
    // Changes just this copy of the look. A negative accessory leaves the worn one.
    if (accessory >= 0) look.accessory = accessory;
    // Dressing comes before AnimSetting, because wear replaces the face as well and would undo the
    // tearful one.
    figure->wear(look);
    figure->AnimSetting(success ? ImgPlayerAnim::Triumph : ImgPlayerAnim::Despair, success ? asItIs : Face::Tearful);
    figure->object().get<Box>().set("y", success ? "0" : "-14");  // who hangs their head stands higher
    FailPanel->set("h", "0");
    FailPanel->object().setShown(!success);
    cloud.hide();
    if (success) return;
    // The banner grows from 0 to 98 in one second, and the cloud appears once it is open.
    tween(FailPanel->object())
        .number(0, length, 1, [this](float height) { FailPanel->set("h", std::to_string(height)); })
        .whenOver([cloud = Ref(cloud)] {
            if (cloud) cloud->show();
        });
}
