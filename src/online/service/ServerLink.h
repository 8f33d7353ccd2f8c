#pragma once

#include <memory>

namespace server {
class Server;
}

// Leads the game to its server, for as long as it lives. Where the build's settings name none, it runs one on the
// loopback address, with a database beside the data folder. A game without a link has no online features, and costs
// nothing for them.
class ServerLink {
   public:
    ServerLink();
    ~ServerLink();

   private:
    std::unique_ptr<server::Server> own;
};
