#include "hub/floor/Windows.h"

#include "hub/ControllCenter.h"
#include "ui/dialogs/TrsBG.h"

void openPopup(Popup panel) { hub()._trsBG->TrsBGFirstSetting(panel); }
