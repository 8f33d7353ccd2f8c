#include "online/account/AccountDeletion.h"

#include "data/save/DataManager.h"
#include "data/save/LocalData.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "hub/floor/Telling.h"
#include "online/account/CloudManager.h"
#include "online/account/CloudVeil.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

void Btn_DeleteApple2() { hub().cloud->OnSignIn(appleAccount, CloudManager::SignInKind::Delete); }
void Btn_DelelteGoogel2() { hub().cloud->OnSignIn(googleAccount, CloudManager::SignInKind::Delete); }

}  // namespace

void askToDeleteAccount(Notice whose) {
    notice(whose,
           format("{0}\n\n<color=#FF0000>{1}</color>",
                  T::S(612),    // “Delete your account?”
                  T::S(613)));  // “Your account, its cloud save and the game on this device will be gone for good....”
}

Routine DeleteCloudAccountAndData() {
    const CloudVeil veil;
    try {
        co_await hub().cloud->auth.ask({"DELETE", "/auth/user"});
    } catch (const CloudError& error) {
        logError(std::string("deleting the account: ") + error.what());
        co_return refuse(T::S(611));  // “Sorry, something went wrong. Please write to us.”
    }
    hub().cloud->auth.adopt({});
    saved().refuseSaves();
    ClearLocalData();
    toast(T::S(610), Emblem::Warning);  // “Your account and your game are deleted. Goodbye, and take care!”
    co_await realSeconds(2);
    app().quit();
}

void addDeletionNotices(NoticeDialog& notice) {
    notice.codes.add(Notice::DeleteAppleAccount, {.ok = Btn_DeleteApple2, .forGood = true});
    notice.codes.add(Notice::DeleteGoogleAccount, {.ok = Btn_DelelteGoogel2, .forGood = true});
}
