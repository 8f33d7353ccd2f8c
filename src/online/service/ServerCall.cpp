/*
 * Sends a single request to the game's server and turns every outcome but success into a
 * CloudError. askServer checks the address before anything leaves the device, waits for the
 * answer, and then checks its status and nesting before handing over the body. Failures without a
 * usable answer carry status 0; the others carry the server's own status.
 */
#include "online/service/ServerCall.h"

#include "engine/base/BoundedJson.h"
#include "engine/base/BuildSettings.h"
#include "engine/platform/Web.h"
#include "server/base/Http.h"

namespace {

constexpr double patience = 20;  // seconds; a whole saved game has to fit through a slow line
constexpr std::size_t longestWord = 60;

}  // namespace

std::string serverAddress() {
    const std::string address = buildSetting("server");
    // Paths begin with a slash, so those at the end are cut: "abc//" becomes "abc". For an empty
    // setting, npos + 1 is 0 and the result is empty, which hasServer takes as no server.
    return address.substr(0, address.find_last_not_of('/') + 1);
}

bool serverIsOnThisComputer() { return serverAddress().starts_with("http://"); }  // no other is asked without TLS

std::string operatorToken() {
    // getenv gives null for an unset variable, and a string can't be made from that.
    const char* token = std::getenv("DANDELION_OPERATOR_TOKEN");
    return token ? token : "";
}

RoutineOf<std::string> askServer(ServerCall call) {
    if (!hasServer()) throw CloudError(CloudError::noAnswer, "there is no server");
    if (!server::keepsSecrets(serverAddress())) throw CloudError(CloudError::noAnswer, "the server needs https");
    WebAnswer answer;
    try {
        answer = co_await web().ask(
            {serverAddress() + call.path, patience, std::move(call.body), call.contentType, call.method, call.token});
    } catch (const WebError& error) {  // which names the address, and with it the user
        throw CloudError(CloudError::noAnswer, error.kind == WebError::Kind::TimedOut ? "timed out" : "no connection");
    }
    if (!answer.fine())
        throw CloudError(answer.status, fmt::format("status {} {}", answer.status, answer.body.substr(0, longestWord)));
    // Callers parse this body, so the depth is limited before they get it.
    if (!isBoundedJson(answer.body)) throw CloudError(CloudError::noAnswer, "the answer is nested too deeply");
    co_return std::move(answer.body);
}
