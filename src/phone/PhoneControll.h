#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/base/Registry.h"
#include "engine/scene/Object.h"

// The phone: a home screen, and apps of which one is open at a time. The feature that owns an app says from which
// template it is made when it is first opened:
//     hub.PC_->apps.add(11, "album");
class PhoneControll : public Component {
   public:
    static constexpr int homeScreen = 0, settings = 1;
    Registry<int, std::string> apps{"app"};

    void PhoneFirstSetting();  // opens at the home screen
    void btn_GoApp(int app);
    void _Exit();

    bool rings = false;  // somebody calls, and the ringing phone is shown instead
    void DummyPhoneFirstSetting() { NOT_BUILT(); }

    bool StartPhone = false, GiftWearNotice = false, GiftOk = false, ReviewQuestCheck = false;
    void SortIcons() { NOT_BUILT(); }
    void Btn_GiftOK() { NOT_BUILT(); }
    void Btn_NPCCosReset2() { NOT_BUILT(); }
    void Btn_parting(int step) { NOT_BUILT(); }
    void PhoneDataSetting() { NOT_BUILT(); }

    void bind(Binder& b) override;

   private:
    Object* window(int app);

    Ref<Object> home, RealAppList, windows, open;
    Ref<class Button> BTN_BACK;
};
