#include "hub/ControllCenter.h"

#include "engine/ui/Canvas.h"
#include "hub/HeadUpButtons.h"
#include "ui/SimpleNotice.h"

ControllCenter* ControllCenter::CC_ = nullptr;

namespace {

// A window whose feature is still to come says so and leaves the player free to go on.
struct ClosedWindow : Component {
    void shown() override {
        HeadUpButtons::close(object());
        hub().ObjSimpleNotice->tellNotYet();
    }
};

}  // namespace

Object& ControllCenter::emptyWindow(const char* name) {
    Object& window = layer("windows").add(name);
    window.hide();
    window.add<ClosedWindow>();
    return window;
}
