// see owners      every named number of the shared windows has been registered by some feature
#include <fmt/format.h>

#include "Step.h"
#include "economy/counters/SanginControll.h"
#include "economy/purchases/PurchaseDialog.h"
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
    // Of "[key = Notice::Sleep]" this leaves "Notice::Sleep]", and the next line drops the
    // bracket. "(Notice)4]" begins with a parenthesis and becomes empty, which tells seeOwned to
    // skip that number.
    name = name.substr(name.rfind("= ") + 2);
    return name.starts_with('(') ? "" : name.substr(0, name.size() - 1);
}

template <class Key, class Entry>
void seeOwned(const Registry<Key, Entry>& registry, std::optional<Key> builtIn = {}) {
    const auto check = [&](Key key, std::string_view name) {
        // Without a builtIn nothing is excepted, because an empty optional is unequal to every
        // key.
        if (!name.empty() && key != builtIn && !registry.find(key))
            fail(fmt::format("nobody has registered {} ({})", name, registry.describe(key)));
    };
    // nameOf needs its key as a template argument, so the numbers 0 to 99 are unfolded at compile
    // time rather than counted in a loop. A key of 100 or more isn't looked at; an enum that grows
    // so far needs a larger bound here.
    [&]<int... number>(std::integer_sequence<int, number...>) {
        (check(Key{number}, nameOf<Key{number}>()), ...);
    }(std::make_integer_sequence<int, 100>());
}

void seeOwners(Player&, const Words&) {
    seeOwned(hub().notice->codes);
    seeOwned(hub().Panel_Result->kinds);
    seeOwned(hub()._trsBG->panels);
    seeOwned(hub().purchase->kinds);
    seeOwned(hub()._getpanel->kinds);
    seeOwned(hub()._admanager->kinds);
    seeOwned(hub().backKey->states);
    seeOwned(hub()._sangin->kinds);
    seeOwned(hub().PC_->apps, {PhoneApp::Home});
}

const Step owners{"see owners", 0, seeOwners};

}  // namespace
