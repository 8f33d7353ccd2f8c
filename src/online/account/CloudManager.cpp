#include "online/account/CloudManager.h"

#include <nlohmann/json.hpp>

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/KeyValues.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "life/Calendar.h"
#include "online/account/AccountDeletion.h"
#include "online/account/CloudCopy.h"

namespace {

// The Stock Club trades in the last week of a month: nobody may save before it and load again after a loss.
Refusal whyNotSave() {
    constexpr int lastWeek = 4;
    // “The Stock Club meets this week. Please save to the cloud later.”
    if (hub().calendar->isNowWeek == lastWeek && saved().Characterdata.Club == Club::Stocks) return T::S(773);
    return {};
}

}  // namespace

void CloudManager::firstFrame() {
    if (!hasServer()) return;
    auth.recall();
    auth.whenUserWasDeleted = forgetAccountIds;
    run(startUp());
}

// Without a connection the last run's user stays signed in, and a new player tries again at the next start.
Routine CloudManager::startUp() {
    try {
        if (!auth.user().empty()) co_await auth.refresh();
    } catch (const CloudError& error) {
        logInfo(std::string("the last sign-in is not confirmed: ") + error.what());
    }
    try {
        co_await SignInAnonymouslyIfNeeded();
        co_await askForIssuers();
    } catch (const CloudError& error) {
        logWarning(std::string("no cloud at the start: ") + error.what());
    }
}

// An anonymous user whose session is lost can never be signed in again, and is replaced.
Routine CloudManager::SignInAnonymouslyIfNeeded() {
    if (hasCloudUser() || auth.user() == rankingUserId()) co_return;
    co_await auth.signOut();
    keyValues().remove(CloudAnonymousUserIdKey);
    auth.adopt(co_await CloudAuth::begin({"POST", "/auth/anonymous", "{}"}));
    keyValues().set(CloudAnonymousUserIdKey, auth.user());
}

Routine CloudManager::askForIssuers() {
    const auto names = nlohmann::json::parse(co_await askServer({"GET", "/auth/providers"}), nullptr, false);
    issuers.clear();
    for (const auto& name : names)
        if (name.is_string()) issuers.insert(name.get<std::string>());
}

bool CloudManager::offers(const AccountProvider& provider) const {
    return hasOwnAccounts() ? std::string_view(provider.name) == googleAccount.name : issuers.contains(provider.name);
}

bool CloudManager::EnsureCloudAuthenticated() const {
    if (auth.user().empty()) logInfo("no cloud user is signed in");
    return !auth.user().empty();
}

void CloudManager::run(Routine work) {
    if (busy()) return refuse(T::S2(2401));  // “One moment…”
    job = start(std::move(work));
}

void CloudManager::OnSignIn(const AccountProvider& provider, SignInKind kind) {
    if (kind == SignInKind::Save && refused(whyNotSave())) return;
    run(signIn(provider, kind));
}

Routine CloudManager::signIn(AccountProvider provider, SignInKind kind) {
    try {
        if (!co_await signInSilently(provider, kind) && !co_await signInInBrowser(provider, kind))
            co_return tell(T::S2(2402) + "\n" + T::S(960));  // “Login canceled:” “This isn't the account linked to...”
    } catch (const std::exception& error) {
        logInfo(std::string("no sign-in: ") + error.what());
        // Whoever plays on has given it up.
        if (panel && panel->shown()) tell(T::W(398));  // “Sign-in failed.”
        co_return;
    }
    switch (kind) {
        case SignInKind::Link:
            co_return toast(T::W(397));  // “Signed in!”
        case SignInKind::Save:
            co_return co_await CheckSettingDataAndAskOverwrite(auth.user());
        case SignInKind::Load:
            co_return co_await CheckCloudDataVersionAndAskLoad(auth.user());
        case SignInKind::Delete:
            co_return co_await DeleteCloudAccountAndData();
    }
}

RoutineOf<bool> CloudManager::signInSilently(AccountProvider provider, SignInKind kind) {
    if (kind == SignInKind::Link || !provider.linked() || auth.user() != cloudUserId()) co_return false;
    try {
        co_await auth.refresh();
    } catch (const CloudError& error) {
        if (error.status != CloudError::notSignedIn) throw;
        co_return false;
    }
    co_return kind != SignInKind::Delete || auth.session().recent;
}

// False for another account than the linked one. Whoever was signed in before stays so then.
RoutineOf<bool> CloudManager::signInInBrowser(AccountProvider provider, SignInKind kind) {
    co_await askForIssuers();  // so that no browser opens on a server that isn't there
    CloudSession session = co_await browser.signIn(provider.name);
    if (kind != SignInKind::Link && hasCloudUser() && session.user != cloudUserId()) {
        start(CloudAuth::end(session));
        co_return false;
    }
    start(CloudAuth::end(auth.session()));
    auth.adopt(session);
    keyValues().set(CloudUserIdKey, session.user);
    keyValues().set(provider.idKey, session.subject);
    co_return true;
}

void CloudManager::GoogleLogout() { run(signOutAndQuit()); }

// The key of the saved game stays: the clock still saves at the quit.
Routine CloudManager::signOutAndQuit() {
    forgetAccountIds();
    co_await auth.signOut();
    app().quit();
}
