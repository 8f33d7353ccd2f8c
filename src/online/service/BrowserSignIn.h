#pragma once

#include <memory>

#include "online/service/CloudAuth.h"

namespace server {
class HttpServer;
}

// The player signs in at the server in the system's browser, which then brings a code to a port of ours.
class BrowserSignIn {
   public:
    BrowserSignIn();
    ~BrowserSignIn();

    RoutineOf<CloudSession> signIn(std::string provider);  // throws a CloudError when it fails or is cancelled
    bool waiting() const;                                  // for the player
    void cancel();

   private:
    struct Letterbox;
    void listen();

    std::shared_ptr<Letterbox> letterbox;
    std::unique_ptr<server::HttpServer> listener;  // outlives its sign-in: its end would wait for an idle browser
};
