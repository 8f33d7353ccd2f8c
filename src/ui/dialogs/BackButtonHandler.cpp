#include "ui/dialogs/BackButtonHandler.h"

#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/scenes/CStringAni.h"

void BackButtonHandler::created() {
    canvas().touch.toGame = [this](Key key) {
        if (key == Key::Back) HandleBackKey();
    };
}

void BackButtonHandler::destroyed() { canvas().touch.toGame = nullptr; }

void BackButtonHandler::HandleBackKey() {
    if (hub().notice->object().shown()) return hub().notice->leave();
    if (CStringAni::NowTuto) return;
    const BackKey state = OpenWindow::currentState();
    if (auto* close = states.find(state)) (*close)();
    else logError("not built: " + states.describe(state));
}
