#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The phone and its apps.
class PhoneControll : public Component {
   public:
    bool StartPhone = false, GiftWearNotice = false, GiftOk = false, ReviewQuestCheck = false;

    void _Exit() { NOT_BUILT(); }
    void btn_GoApp(int app) { NOT_BUILT(); }
    void SortIcons() { NOT_BUILT(); }
    void PhoneFirstSetting() { NOT_BUILT(); }
    void DummyPhoneFirstSetting() { NOT_BUILT(); }
    void Btn_GiftOK() { NOT_BUILT(); }
    void Btn_NPCCosReset2() { NOT_BUILT(); }
    void Btn_parting(int step) { NOT_BUILT(); }
    void PhoneDataSetting() { NOT_BUILT(); }
};
