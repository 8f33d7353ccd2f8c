#include "hub/floor/Windows.h"

#include "hub/ControllCenter.h"
#include "ui/dialogs/TrsBG.h"

bool openPopup(Popup panel) { return hub()._trsBG->TrsBGFirstSetting(panel); }
