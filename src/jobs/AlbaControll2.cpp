#include "jobs/AlbaControll2.h"

#include "hub/ControllCenter.h"
#include "ui/dialogs/TrsBG.h"

void AlbaControll2::Btn_buffAlert(int kind) {
    constexpr int bonuses = 5;
    Alertbuff_kind = kind;
    hub()._trsBG->TrsBGFirstSetting(bonuses);
}
