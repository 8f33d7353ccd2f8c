#pragma once

#include <set>

#include "engine/scene/Component.h"
#include "online/account/AccountIds.h"
#include "online/service/BrowserSignIn.h"

// The player in the cloud: an anonymous user from the first start on, an account once one is linked. Everything that
// is done with an account begins with a sign-in, and one such job runs at a time.
class CloudManager : public Component {
   public:
    enum class SignInKind { Link, Save, Load, Delete };

    CloudAuth auth;
    BrowserSignIn browser;
    Ref<Object> panel;  // where the player follows what is done

    void OnSignIn(const AccountProvider& provider, SignInKind kind);
    void GoogleLogout();  // of any account; then the game quits

    bool EnsureCloudAuthenticated() const;  // somebody is signed in

    void run(Routine work);  // or says that the last job isn't done yet
    bool busy() const { return job.running(); }

    // A server without issuers has accounts of its own, in Google's place.
    bool hasOwnAccounts() const { return issuers.empty(); }
    bool offers(const AccountProvider& provider) const;

    void firstFrame() override;

   private:
    Routine startUp();
    Routine SignInAnonymouslyIfNeeded();
    Routine askForIssuers();

    Routine signIn(AccountProvider provider, SignInKind kind);
    RoutineOf<bool> signInSilently(AccountProvider provider, SignInKind kind);
    RoutineOf<bool> signInInBrowser(AccountProvider provider, SignInKind kind);
    Routine signOutAndQuit();

    Running job;
    std::set<std::string> issuers;
};
