/*
 * Keeps the account part of the settings in step with the cloud and turns its buttons into
 * sign-ins. After bind() has connected the scene's objects, CloudAccountReset() works out the view
 * from the linked ids and the CloudManager at each showing and tick. A click therefore changes
 * nothing here by itself: it starts a job, and a later tick shows what became of it.
 */
#include "online/account/AccountPanel.h"

#include "data/texts/T.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "online/account/AccountDeletion.h"
#include "online/account/CloudManager.h"

namespace {

// The handler outlives this call, so it holds its own copies of the provider and the kind.
std::function<void()> signingIn(AccountProvider provider, CloudManager::SignInKind kind) {
    return [=] {
        sfx(Sfx::Click);
        hub().cloud->OnSignIn(provider, kind);
    };
}

// Runs at every tick, so the text is set only when its words differ.
void keepSaying(Text& text, const std::string& words) {
    if (text.markup() != words) text.set(words);
}

}  // namespace

// The name is a prefix of the scene's object names: “Google” leads to “GoogleLinked”,
// “GoogleLoginButton0” and “Btn_Googledelete”. These have to match the scene's spelling.
void AccountPanel::Half::bind(Binder& b, const std::string& name, const AccountProvider& provider, Notice deletion) {
    using enum CloudManager::SignInKind;
    b(name + "Linked", whileLinked);
    b(name + "LoginButton0", signIn, signingIn(provider, Link));
    b(name + "LoginButton1", save, signingIn(provider, Save));
    b(name + "LoginButton2", load, signingIn(provider, Load));
    b("Btn_" + name + "delete", remove, [deletion] { askToDeleteAccount(deletion); });
}

void AccountPanel::Half::show(const AccountProvider& provider) {
    const bool linked = provider.linked();
    signIn->object().setShown(!linked);
    whileLinked->setShown(linked);
    // The stored number lets the button appear without a linked account, too. The command
    // “rundmilo” sets it to 1.
    remove->object().setShown(linked || keyValues().number(showDeletionKey) == 1);
    // A button should be enabled exactly when no job runs, so equal values mean it is wrong.
    // Enabled while busy, true == true, leads to enable(false); a button that is right already is
    // left alone.
    for (const Ref<Button>& button : {signIn, save, load, remove})
        if (button->enabled() == hub().cloud->busy()) button->enable(!hub().cloud->busy());
}

void AccountPanel::bind(Binder& b) {
    // CloudManager::signIn() tells of a failure only while this panel is shown.
    hub().cloud->panel = object();
    google.bind(b, "Google", googleAccount, Notice::DeleteGoogleAccount);
    apple.bind(b, "Apple", appleAccount, Notice::DeleteAppleAccount);
    b("LoginBG_google", LoginBG_google);
    b("LoginBG_apple", LoginBG_apple);
    b("GoogleLabel", googleLabel);
    b("InBrowser", inBrowser);
    b("Working", working);
    b("CloudUser", cloudUser);
    b("OnThisComputer", onThisComputer);
    b("OnAnyDevice", onAnyDevice);
    b("text_loginLog2", text_loginLog2);
    b("Btn_UIDCopy", &AccountPanel::Btn_UIDCopy);
    b("Btn_CancelSignIn", [] { hub().cloud->browser.cancel(); });
}

// Where the server has accounts of its own, Google's half stands for them and bears no name.
void AccountPanel::CloudAccountReset() {
    const CloudManager& cloud = *hub().cloud;
    google.show(googleAccount);
    apple.show(appleAccount);
    // With nothing linked, each half on offer shows. Once Google is linked only its half stays,
    // and Apple's stays alone when only Apple is linked.
    LoginBG_google->setShown(googleAccount.linked() || (!appleAccount.linked() && cloud.offers(googleAccount)));
    LoginBG_apple->setShown(!googleAccount.linked() && (appleAccount.linked() || cloud.offers(appleAccount)));
    keepSaying(*googleLabel, cloud.hasOwnAccounts() ? T::S2(2454) : T::W(393));  // “Sign In” “Google”

    inBrowser->setShown(cloud.browser.waiting());
    // Waiting for the browser is part of a running job, so it is taken out here and the two signs
    // never show together.
    working->setShown(cloud.busy() && !cloud.browser.waiting());
    cloudUser->setShown(hasCloudUser());
    keepSaying(*text_loginLog2, asName("UUID : " + cloudUserId()));
    onThisComputer->setShown(serverIsOnThisComputer());
    onAnyDevice->setShown(!serverIsOnThisComputer());
}

void AccountPanel::Btn_UIDCopy() {
    device().copy(cloudUserId());
    toast(T::W(378));  // “To Clipboard”
}
