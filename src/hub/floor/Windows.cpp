/*
 * Opens a panel in the shared popup window, or closes that window with a click.
 */
#include "hub/floor/Windows.h"

#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "ui/dialogs/TrsBG.h"

void openPopup(Popup panel) { hub()._trsBG->TrsBGFirstSetting(panel); }

void closePopup() {
    sfx(Sfx::Click);
    hub()._trsBG->object().hide();
}
