/*
 * Opens a pop-up panel by its number over a shared veil, creating it from its registered template
 * at first use and keeping it for the next time.
 */
#include "ui/dialogs/TrsBG.h"

#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "hub/ControllCenter.h"

void TrsBG::TrsBGFirstSetting(Popup number) {
    const Panel& known = panels.at(number);
    Ref<Object>& panel = made[number];
    // The made callback runs right after creation and before the panel is shown, so its owner has
    // its reference by then.
    if (!panel) {
        panel = templates().create(known.file, object());
        if (known.made) known.made(*panel);
    }
    object().get<Box>().setColour(known.veil);
    panel->toFront();
    panel->show();
    object().show();
}

void TrsBG::hidden() {
    for (auto& [number, panel] : made)
        if (panel) panel->hide();
}
