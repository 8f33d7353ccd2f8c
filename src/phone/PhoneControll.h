#pragma once

#include <string>

#include "engine/base/Registry.h"
#include "engine/scene/Object.h"
#include "hub/floor/Windows.h"

// Why the phone rings. The caller decides the look of its button, and the screen on which it opens.
enum class Call {
    Letter,        // PhoneApp::Letter
    FirstTuition,  // PhoneApp::Bank; from here on a veil lies over everything else
    Rent,
    Tuition,
    ReportCard,  // PhoneApp::ReportCard
    Shares,      // no app: whoever is called back shows a page
};

// The phone: a home screen, and apps of which one is open at a time. The feature that owns an app says from which
// template it is made when it is first opened:
//     hub.PC_->apps.add(PhoneApp::Album, {"endings/album"});
// The template's root is a vbox with class="screen" grow="", and fills itself in shown().
class PhoneControll : public Component {
   public:
    struct App {
        std::string file;
        std::function<void(Object&)> made = nullptr;  // for the hub's reference to it
    };
    Registry<PhoneApp, App> apps{"phone app"};

    void PhoneFirstSetting();                   // opens at the home screen
    void btn_GoApp(PhoneApp app);               // also when the phone is closed
    Object* window(PhoneApp app);               // made now, if it hasn't been
    Object& showPage(const std::string& file);  // a screen that is no app
    Object& page(const std::string& file);      // the same, made and not shown
    void _Exit();
    void back();  // as the key of the device does

    // Both hold until another screen is shown.
    std::function<bool()> turnBack;  // an app with pages of its own goes back by one, and says whether it did
    void holdKeys(bool held);        // while an app tells of something

    // The button rings until it is tapped. Then the phone opens on the caller's screen, and calls back:
    //     hub().PC_->ring(Call::Rent, [] { hub().PC_->window(PhoneApp::Bank)->get<DummyBank>().bill(rent); });
    // A call has no keys to leave it, unless its screen shows them (Btn_Bot); it ends by _Exit() or by hiding the
    // phone.
    void ring(Call call, std::function<void()> answered = nullptr);
    bool rings() const { return waiting.has_value(); }
    void DummyPhoneFirstSetting();  // answers

    void showBadges(int unreadThreads);
    void SortIcons();  // as they stood at first

    Ref<class PhoneSheet> sheet;
    Ref<Object> Btn_Bot;      // its two keys
    bool StartPhone = false;  // it lies open because the game began

    bool ReviewQuestCheck = false;

    void bind(Binder& b) override;
    void hidden() override;

   private:
    void show(Object& screen);
    bool shows(PhoneApp app) const;
    void goBack();
    bool putAway();
    void InappObjDestroy();

    struct WaitingCall {
        Call call;
        std::function<void()> answered;
    };
    std::optional<WaitingCall> waiting;
    bool inCall = false;

    std::map<PhoneApp, Ref<Object>> _App;
    std::vector<Ref<Object>> Appicon;
    Ref<Object> RealAppList, uiRoot, open;
    Ref<Object> icon_MessageCount, Alert_Recipe, Alert_Fishing;
    Ref<class Button> BTN_EXIT, BTN_BACK;
};
