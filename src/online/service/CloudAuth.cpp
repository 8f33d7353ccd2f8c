/*
 * Keeps the session of the signed-in player and makes requests in their name. recall reads the
 * user and the refresh token from a file, and adopt replaces the session both in memory and there.
 * ask sends a call with the current token, and on a 401 gets a new one through refresh and tries
 * once more. Since a session can change during a wait, signOut and refresh work with copies taken
 * beforehand.
 */
#include "online/service/CloudAuth.h"

#include <fcntl.h>
#include <unistd.h>

#include <fstream>
#include <nlohmann/json.hpp>

#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "server/base/Input.h"

using nlohmann::json;
using server::textIn;

namespace {

std::filesystem::path sessionFile() { return dataFolder() / "CloudSession"; }

// It is never readable by others, not even for an instant, and leaves no backup.
void writePrivately(const std::filesystem::path& path, const std::string& text) {
    // The text goes to a second file that is then renamed over the first, so a crash halfway
    // leaves the old session whole.
    const std::string fresh = path.string() + ".tmp";
    const int file = open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC, S_IRUSR | S_IWUSR);
    // A short write counts as a failure. The fsync comes before the rename, so that the final name
    // doesn't point to text that hasn't reached the disk.
    const bool written = file >= 0 && write(file, text.data(), text.size()) == std::ssize(text) && fsync(file) == 0;
    if (file >= 0) close(file);
    if (!written || std::rename(fresh.c_str(), path.c_str()) != 0) logError("the sign-in could not be written down");
}

std::string naming(const CloudSession& session) { return json{{"refreshToken", session.refreshToken}}.dump(); }

}  // namespace

void CloudAuth::recall() {
    current = {};
    // Without a file both strings stay empty, which means nobody is signed in. The token isn't
    // stored, so the first ask after a restart begins with a refresh.
    std::ifstream(sessionFile()) >> current.user >> current.refreshToken;
}

void CloudAuth::adopt(CloudSession session) {
    current = std::move(session);
    std::error_code notThere;
    if (current.user.empty()) std::filesystem::remove(sessionFile(), notThere);
    else writePrivately(sessionFile(), current.user + "\n" + current.refreshToken + "\n");
}

Routine CloudAuth::signOut() {
    // Copied first, because adopt wipes the session whose tokens the server still needs to see.
    const CloudSession last = current;
    adopt({});
    co_await end(last);
}

// Somebody else may have signed in by the time the answer comes.
Routine CloudAuth::refresh() {
    if (user().empty()) throw CloudError(CloudError::notSignedIn, "nobody is signed in");
    // The refresh token serves as the mark of this session: if it differs after the wait, the
    // answer belongs to an earlier one and must not touch the present one.
    const std::string asked = current.refreshToken;
    try {
        CloudSession fresh = co_await begin({"POST", "/auth/refresh", naming(current)});
        if (current.refreshToken == asked) current = std::move(fresh);
    } catch (const CloudError& error) {
        if (current.refreshToken != asked) throw;
        // Only 401 and 410 end the session. A lost connection has status 0 and leaves the player
        // signed in.
        if (error.status == CloudError::notSignedIn || error.status == CloudError::userDeleted) adopt({});
        if (error.status == CloudError::userDeleted && whenUserWasDeleted) whenUserWasDeleted();
        throw;
    }
}

// The server tells when a token has expired: the device's clock may say anything.
RoutineOf<std::string> CloudAuth::ask(ServerCall call) {
    try {
        call.token = current.token;
        if (!call.token.empty()) co_return co_await askServer(call);
    } catch (const CloudError& error) {
        if (error.status != CloudError::notSignedIn) throw;
    }
    // Outside the handler, where co_await isn't allowed. The second attempt has no handler, so
    // another 401 reaches the caller instead of going round again.
    co_await refresh();
    call.token = current.token;
    co_return co_await askServer(call);
}

RoutineOf<CloudSession> CloudAuth::begin(ServerCall call) {
    const json answer = json::parse(co_await askServer(call), nullptr, false);
    CloudSession session{textIn(answer, "user"), textIn(answer, "subject"), textIn(answer, "token"),
                         textIn(answer, "refreshToken")};
    // Checked before the next step, since value throws on an answer that is no JSON object.
    if (session.user.empty() || session.token.empty()) throw CloudError(CloudError::noAnswer, "no session");
    // A missing field, or one that isn't a boolean, counts as false.
    session.recent = answer.value("recent", json()) == true;
    co_return session;
}

Routine CloudAuth::end(CloudSession session) {
    if (session.user.empty()) co_return;
    try {
        co_await askServer({"POST", "/auth/signout", naming(session), session.token});
    } catch (const CloudError& error) {
        logInfo(std::string("signed out on this device only: ") + error.what());
    }
}
