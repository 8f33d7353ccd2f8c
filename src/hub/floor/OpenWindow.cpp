/*
 * Lists the open windows in the order they were opened, and reads the back key's state from the
 * last.
 */
#include "hub/floor/OpenWindow.h"

#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

namespace {

std::vector<const OpenWindow*> windows;  // the last one is on top

struct WindowHold : Component {
    // It is built in place, as the list keeps its address.
    std::optional<OpenWindow> open;

    void hidden() override { open.reset(); }
    void destroyed() override { open.reset(); }
};

}  // namespace

OpenWindow::OpenWindow(BackKey state, Player player) : state(state) {
    if (player == Player::Rests) hub().Player_isMe->WeaponModeFalse();
    windows.push_back(this);
}

OpenWindow::~OpenWindow() { std::erase(windows, this); }

void OpenWindow::hold(Object& window, BackKey state, Player player) {
    if (!window.shown()) return;
    WindowHold* held = window.component<WindowHold>();
    if (!held) held = &window.add<WindowHold>();
    // A second call keeps the window's place in the order, and its player argument has no effect.
    if (held->open) held->open->state = state;
    else held->open.emplace(state, player);
}

bool OpenWindow::any() { return !windows.empty(); }

BackKey OpenWindow::currentState() { return windows.empty() ? BackKey::MainScreen : windows.back()->state; }
