#include "ui/dialogs/BackButtonHandler.h"

#include "engine/drawing/Camera.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/scenes/CStringAni.h"

namespace {

// Nothing is closed under somebody who talks about it.
bool talkLiesOnTop() {
    const Object& box = hub().CString_->object();
    const Object* foremost = canvas().touch.at(camera().toPixels(box.worldPosition()));
    while (foremost && foremost != &box) foremost = foremost->parent();
    return foremost;
}

}  // namespace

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
    if (state != BackKey::MainScreen && talkLiesOnTop()) return;
    states.at(state)();
}
