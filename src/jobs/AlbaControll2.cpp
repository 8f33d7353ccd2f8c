#include "jobs/AlbaControll2.h"

#include "hub/floor/Windows.h"

void AlbaControll2::Btn_buffAlert(int kind) {
    Alertbuff_kind = kind;
    openPopup(Popup::Bonuses);
}
