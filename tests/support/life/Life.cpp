#include "life/Life.h"

#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "hub/floor/OpenWindow.h"

namespace {

constexpr double glance = 0.2;    // seconds between two looks at the screen
constexpr int mostInARow = 3000;  // things that come up; more go round in a circle

Button* buttonAround(Object* object) {
    while (object && !object->component<Button>()) object = object->parent();
    return object ? object->component<Button>() : nullptr;
}

bool anyWindowOpen() {
    for (const char* name : {"windows", "phone", "popups", "talk", "results", "notice"})
        if (std::ranges::any_of(layer(name).children(), &Object::shown)) return true;
    return OpenWindow::any();
}

}  // namespace

Life::Life(Player& player, std::uint64_t seed) : player(player), dice(seed) {}

std::vector<Ref<Object>> Life::inReach(const std::string& name) const {
    std::vector<Ref<Object>> found;
    for (Object* object : findAll(name))
        if (whyOutOfReach(*object).empty()) found.emplace_back(object);
    return found;
}

bool Life::atHome() const { return !anyWindowOpen() && canTap("UI_Bot_iconObj0"); }

bool Life::waitUntil(const std::function<bool()>& done, double patience) {
    int dealtWith = 0;
    for (double left = patience; !done(); left -= glance) {
        player.checkLog();
        if (Reaction::any(*this)) left = patience + glance, ++dealtWith;
        if (dealtWith > mostInARow) fail("the player goes round in a circle");
        if (left <= 0) return false;
        player.run(glance);
    }
    return true;
}

bool Life::comes(const std::string& name, double patience) {
    return waitUntil([&] { return canTap(name); }, patience);
}

Object& Life::waitFor(const std::string& name, double patience) {
    if (!comes(name, patience)) fail(name + " does not come: " + whyOutOfReach(findShown(name)));
    return *findReachable(name);
}

void Life::pause(double seconds) {
    waitUntil([] { return false; }, seconds);
}

bool Life::tap(Object& thing) {
    const Vec2 pixel = pixelOf(thing);
    if (!player.calmDown([pixel] { return pixel; })) return false;  // it may have gone meanwhile
    const auto under = [pixel] { return Ref<Button>(buttonAround(canvas().touch.at(pixel))); };
    const Ref<Button> pressed = under();
    player.touch(Pointer::Down, pixel);
    const bool held = under().get() == pressed.get();
    player.touch(Pointer::Up, pixel);
    return held;
}

void Life::tap(const std::string& name) {
    while (!tap(waitFor(name))) continue;
}

bool Life::tapIfThere(const std::string& name) {
    Object* thing = findReachable(name);
    return thing && (tap(*thing) || tapIfThere(name));
}

bool Life::tapAny(const std::string& name) {
    const auto things = inReach(name);
    return !things.empty() && (tap(*dice.oneOf(things)) || tapAny(name));
}

bool Life::buy() { return agree(1); }

// Dishes are not on the books.
bool Life::sell() {
    waitFor("Btn_NomalPurchase_OK");
    const auto item = itemOn(findShown("Img_pur/ImgItem"));
    const int pieces = item ? static_cast<int>(amount("Panel_NomalPurchase/Text_Quantity")) : 0;
    if (!agree(-1)) return false;
    if (item) ledger.gives(Reward::item(*item, pieces));
    return true;
}

bool Life::agree(int timesThePrice) {
    waitFor("Btn_NomalPurchase_OK");
    const Price price{currencyOn(findShown("Icon_Noticeprice")).value(),
                      static_cast<std::int64_t>(amount("Text_NomalPurItemPrice"))};
    tap("Btn_NomalPurchase_OK");
    if (sees("Panel_NomalPurchase")) return tap("Open_NomalPurchase"), false;
    ledger.pays(price * timesThePrice);
    return true;
}

// The back key on the main screen would quit, and a chat that can't be left wants its answer.
bool Life::leaveSomething() {
    if (tapIfThere("BTN_EXIT")) return true;
    if (OpenWindow::currentState() != BackKey::MainScreen) player.press(Key::Back);
    if (OpenWindow::any()) return tapIfThere("Img_Btn2_0");
    return tapIfThere("UI_Bot_iconTohome*");
}

// A scene may let go of the player for a moment, so home is where it is still quiet a glance later.
void Life::goHome() {
    constexpr double patience = 900;  // the first day is one long way home
    const auto there = [this] { return atHome() && !findReachable("ObjArrow"); };
    for (double waited = 0;; waited += glance) {
        if (waitUntil(there, glance) && !waitUntil(std::not_fn(there), glance)) break;
        if (!there()) leaveSomething();
        if (waited > patience) fail("the player does not get home");
    }
    player.checkLog();
    ledger.close();
}
