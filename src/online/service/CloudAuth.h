#pragma once

#include <functional>

#include "online/service/ServerCall.h"

// What the server hands to somebody who has signed in
struct CloudSession {
    std::string user, subject;  // the id in the cloud; the account's name at its provider
    std::string token, refreshToken;
    bool recent = false;  // enough for deleting the account
};

// Who is signed in at the server. It lasts over a restart, in a file that only the player can read.
class CloudAuth {
   public:
    const CloudSession& session() const { return current; }
    const std::string& user() const { return current.user; }  // empty when nobody is

    void recall();  // the last run's session
    void adopt(CloudSession session);
    Routine signOut();  // here at once, and at the server if it answers

    // A new token. When the server doesn't know the session any more, nobody is signed in afterwards.
    Routine refresh();
    std::function<void()> whenUserWasDeleted;  // on another device, or by a request whose answer was lost

    RoutineOf<std::string> ask(ServerCall call);  // as the user

    // For sessions that aren't adopted
    static RoutineOf<CloudSession> begin(ServerCall call);
    static Routine end(CloudSession session);

   private:
    CloudSession current;
};
