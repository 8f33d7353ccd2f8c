#include "ui/dialogs/SimpleNotice.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"

namespace {

bool showsAny(const char* windows) {
    return std::ranges::any_of(layer(windows).children(), [](auto& window) { return window->shown(); });
}

// At the top of a window stands its name, and right below it what one came for. Fishing leaves the upper half free.
bool isWindowOpen() {
    return OpenWindow::currentState() != BackKey::Fishing &&
           std::ranges::any_of(std::array{"windows", "phone", "popups", "results"}, showsAny);
}

// The bag and the page about the player begin with a picture of what was chosen.
bool isPreviewOpen() {
    const BackKey open = OpenWindow::currentState();
    return open == BackKey::Inventory || open == BackKey::InfoWindow;
}

}  // namespace

void SimpleNotice::bind(Binder& b) {
    b("ObjPopup", ObjPopup);
    b("ObjPopup/_img", picture);
    b("text_content", text_content);
}

void SimpleNotice::SimpleNoticeSetting(std::string text, int emblem, bool sounds) {
    flow.stop();
    text_content->set(std::move(text));
    picture->clear();
    picture->show("HouseIconSprite", emblem);
    if (sounds) sfx(emblem == Emblem::Warning ? Sfx::Knock : Sfx::Click);
    object().show();
    flow = start(SNFlow());
}

// A window may open or close under it.
void SimpleNotice::lateTick() {
    auto& place = object().get<Box>();
    place.wear("high", isWindowOpen());
    place.wear("beside-the-purse", showsAny("phone"));
    place.wear("above-preview", isPreviewOpen());
}

Routine SimpleNotice::SNFlow() {
    constexpr float depth = 45, speed = 150;
    stopTweens(*ObjPopup);
    ObjPopup->setPosition({0, -depth});
    co_await tween(*ObjPopup).y(0, depth / speed).inRealTime();
    co_await realSeconds(2);
    object().hide();
}
