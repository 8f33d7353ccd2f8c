#include "hub/hud/ResultPanel.h"

#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"

void ResultPanel::bind(Binder& b) { b("Exit_Result", &ResultPanel::Exit_Result); }

// Hidden first, so that nobody is paid twice.
void ResultPanel::Exit_Result() {
    object().hide();
    hub().Fanfare->hide();
    if (auto* follow = kinds.find(Kind_Result)) (*follow)();
    else logError("not built: " + kinds.describe(Kind_Result));
}
