/*
 * Draws the account part of the settings from the ids in the key-value store. GoogleLoginComplete
 * reads them afresh each time, so it can be called again after any change, while the online
 * buttons only answer with a notice for now.
 */
#include "hub/settings/AccountPanel.h"

#include "data/texts/T.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "ui/dialogs/SimpleNotice.h"

namespace {

// Returned when nothing is stored under the key, so comparing with them tells whether an id
// exists.
const std::string noAccount = "NoGoogleId", noCloudId = "NoCloudId";

std::string cloudUserId() { return keyValues().text("CloudUserId", noCloudId); }

void notYet() { hub().ObjSimpleNotice->tellNotYet(); }

}  // namespace

void AccountPanel::bind(Binder& b) {
    b("GoogleLoginButton0", signIn);
    b("GoogleLinked", linked);
    b("text_loginLog2", text_loginLog2);
    b("Btn_UIDCopy", copy, &AccountPanel::Btn_UIDCopy);
    b("Btn_Googledelete", Btn_Googledelete);
    for (const char* online : {"GoogleLoginButton0", "GoogleLoginButton1", "GoogleLoginButton2", "Btn_Googledelete"})
        b(online, notYet);
}

void AccountPanel::GoogleLoginComplete() {
    const std::string account = keyValues().text("GoogleUserId", noAccount);
    const bool isLinked = account != noAccount;
    signIn->setShown(!isLinked);
    linked->setShown(isLinked);
    // A stored 1 shows this button even when no account is linked.
    Btn_Googledelete->setShown(isLinked || keyValues().number("rundmilo") == 1);
    // Copying depends on the cloud id, not on the account, so the placeholder cannot be copied.
    copy->setShown(cloudUserId() != noCloudId);
    text_loginLog2->object().setShown(isLinked);
    text_loginLog2->setPlain("UUID : " + cloudUserId());
}

void AccountPanel::Btn_UIDCopy() {
    device().copy(cloudUserId());
    toast(T::W(378));
}
