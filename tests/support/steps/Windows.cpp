// everywhere fits      takes that step in every window that a feature has registered, and behind each of its tabs
// everywhere shot tall-*.png      with the name of the window for the star
// everywhere twice     taps all that is there, and again at once: that answers nothing that has just come up
#include <fmt/format.h>

#include <set>

#include "Player.h"
#include "Screen.h"
#include "economy/counters/SanginControll.h"
#include "economy/rewards/ItemGet.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/scenes/CStringAni.h"

namespace {

struct Window {
    std::string name;
    std::function<void()> open;
};

std::vector<Window> allWindows() {
    std::vector<Window> windows;
    const auto add = [&](auto& registry, auto open) {
        for (auto& [key, entry] : registry.all())
            windows.push_back({registry.describe(key), [open, key] { open(key); }});
    };
    add(hub()._trsBG->panels, openPopup);
    add(hub()._sangin->kinds, openCounter);
    add(hub()._getpanel->kinds, [](ChooserKind kind) { hub()._getpanel->GetPanelSetting(kind); });
    add(hub().PC_->apps, [](PhoneApp app) { hub().PC_->btn_GoApp(app); });
    for (auto& button : hub().UI_Bot_iconObj) windows.push_back({button->name, button->get<Button>().onTap});
    // He has wares only while he stands at the gate.
    std::erase_if(windows, [&](auto& one) { return one.name == hub()._sangin->kinds.describe(CounterKind::Merchant); });
    return windows;
}

// On the windows alone: the main buttons are drawn as tabs, too, and the settings' first ones change the language.
std::vector<Ref<Object>> tabsInReach() {
    std::vector<Ref<Object>> tabs;
    for (Object* button : buttonsInReach()) {
        const Object* outer = button;
        while (outer && outer != &layer("hud")) outer = outer->parent();
        if (!outer && button->get<Box>().tag() == "tab" && !button->name.starts_with("Img_Lang"))
            tabs.emplace_back(*button);
    }
    return tabs;
}

// On a lived save a tab may hand over what was waiting there, and a lesson begin.
void uncover(Player& player) {
    for (; OpenWindow::currentState() == BackKey::Reward; player.run(0.2)) hub().IG_->Btn_OK();
    if (hub().CString_->talking()) fail("somebody talks over it");
}

void closeAll() {
    for (const char* one : {"windows", "phone", "popups", "dialogs", "talk", "results", "notice"})
        for (auto& window : layer(one).children()) window->hide();
}

Words namedFor(const std::string& window, Words step) {
    for (std::string& word : step)
        if (const auto star = word.find("*.png"); star != word.npos) word.replace(star, 1, window);
    return step;
}

void takeEverywhere(Player& player, const Words& step) {
    std::string faults;
    const auto look = [&](const std::string& where) {
        player.run(0.2);
        player.checkLog();
        try {
            uncover(player);
            Step::take(player, namedFor(where, step));
        } catch (const std::runtime_error& fault) {
            faults += fmt::format("\n  {}: {}", where, fault.what());
        }
    };
    for (const Window& window : allWindows()) {
        try {
            window.open();
            look(window.name);
            for (auto& tab : tabsInReach()) {
                if (!tab) continue;
                const std::string name = wordsOn(*tab);
                player.tap(pixelOf(*tab));
                look(window.name + ", " + name);
            }
        } catch (const std::exception& error) {
            faults += fmt::format("\n  {}: {}", window.name, error.what());
        }
        closeAll();
    }
    if (!faults.empty()) fail("not in every window:" + faults);
}

Button* buttonUnder(Vec2 pixel) {
    for (Object* object = canvas().touch.at(pixel); object; object = object->parent())
        if (auto* button = object->component<Button>(); button && button->onTap) return button;
    return nullptr;
}

// What has come up under the finger is answered a second after the last tap, and not sooner.
void goOnTapping(Player& player, Object& first) {
    const Vec2 pixel = pixelOf(first);
    const std::string path = first.path();
    const Ref<Button> tapped = buttonUnder(pixel);
    player.tapCalmly([pixel] { return pixel; });
    for (const double pause : {0.08, 0.15, 0.3, 1.}) {
        player.run(pause);
        const Ref<Button> there = buttonUnder(pixel);
        if (!there || !there->enabled() || there.get() == tapped.get()) return;
        bool answered = false;
        const auto own = std::exchange(there->onTap, [&] { answered = true; });
        player.tap(pixel);
        there->onTap = own;
        if (answered != (pause == 1)) fail(fmt::format("{}, then {} after {} s", path, there->object().path(), pause));
    }
}

// In every window, on one button of a kind: cells of a list have names that only differ in their numbers.
void tapTwiceEverywhere(Player& player, const Words&) {
    std::set<std::string> done;
    const auto isNew = [&done](const Object& button) {
        std::string kind = button.path();
        std::erase_if(kind, [](unsigned char sign) { return std::isdigit(sign); });
        return !kind.starts_with("interface/hud") && kind.find("Img_Lang") == kind.npos && done.insert(kind).second;
    };
    for (const Window& window : allWindows())
        while (true) {
            closeAll();
            window.open();
            player.run(0.5);
            const auto buttons = buttonsInReach();
            const auto next = std::ranges::find_if(buttons, [&](const Object* one) { return isNew(*one); });
            if (next == buttons.end()) break;
            goOnTapping(player, **next);
        }
}

const Step step{"everywhere", 1, takeEverywhere};
const Step twice{"everywhere twice", 0, tapTwiceEverywhere};

}  // namespace
