// list unregistered      the named numbers of the shared windows that no feature has registered yet, for
// tools/not-built
#include <fmt/format.h>

#include "Step.h"
#include "economy/PurchaseDialog.h"
#include "hub/ControllCenter.h"
#include "hub/hud/ResultPanel.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// The compiler writes "[key = Notice::Sleep]", or "[key = (Notice)4]" for a number without a name.
template <auto key>
std::string_view nameOf() {
    std::string_view name = __PRETTY_FUNCTION__;
    name = name.substr(name.rfind("= ") + 2);
    return name.starts_with('(') ? "" : name.substr(0, name.size() - 1);
}

template <class Key, class Entry>
void listMissing(const Registry<Key, Entry>& registry, std::optional<Key> builtIn = {}) {
    const auto check = [&](Key key, std::string_view name) {
        if (!name.empty() && key != builtIn && !registry.find(key))
            fmt::print("unregistered: {} ({})\n", name, registry.describe(key));
    };
    [&]<int... number>(std::integer_sequence<int, number...>) {
        (check(Key{number}, nameOf<Key{number}>()), ...);
    }(std::make_integer_sequence<int, 100>());
}

void listUnregistered(Player&, const Words&) {
    listMissing(hub().notice->codes);
    listMissing(hub().Panel_Result->kinds);
    listMissing(hub()._trsBG->panels);
    listMissing(hub().purchase->kinds);
    listMissing(hub()._getpanel->kinds);
    listMissing(hub()._admanager->kinds);
    listMissing(hub().backKey->states);
    listMissing(hub().PC_->apps, {PhoneApp::Home});
}

const Step list{"list unregistered", 0, listUnregistered};

}  // namespace
