#pragma once

#include <optional>
#include <stdexcept>
#include <string>

#include "engine/scene/Routine.h"

std::string serverAddress();
inline bool hasServer() { return !serverAddress().empty(); }
bool serverIsOnThisComputer();

// For whoever looks after the server's boards: it comes from the environment, and players have none.
std::string operatorToken();

struct ServerCall {
    std::string method, path;
    std::optional<std::string> body = {};
    std::string token = {};
    std::string contentType = "application/json";
};

// Why the server didn't do it. Its words hold no id and no token, so it may be logged.
struct CloudError : std::runtime_error {
    static constexpr long noAnswer = 0, notSignedIn = 401, userDeleted = 410;

    CloudError(long status, const std::string& why) : std::runtime_error(why), status(status) {}
    long status;
};

// The body of the answer. Throws a CloudError when it is no success, or doesn't come in time.
RoutineOf<std::string> askServer(ServerCall call);
