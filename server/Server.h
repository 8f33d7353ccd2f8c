#pragma once

#include <memory>

#include "server/Settings.h"

namespace server {

// Rankings, accounts, cloud saves and sheets. It answers on threads of its own for as long as it lives.
// Throws when the database doesn't open or the port is taken.
class Server {
   public:
    explicit Server(Settings settings);
    ~Server();

    std::string address() const;  // "http://127.0.0.1:8642"

   private:
    struct Services;
    std::unique_ptr<Services> services;
};

}  // namespace server
