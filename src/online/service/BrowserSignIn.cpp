#include "online/service/BrowserSignIn.h"

#include <mutex>
#include <nlohmann/json.hpp>

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/Device.h"
#include "server/base/Secrets.h"
#include "server/identity/Pages.h"

namespace {
constexpr std::chrono::minutes patience(15);
constexpr int listenerThreads = 4;
}  // namespace

// Between the listener's threads and the game's
struct BrowserSignIn::Letterbox {
    const std::string state = server::newSecret();
    const std::string farewell = T::S2(2400), failure = T::W(398);  // “All done! You can close this page and go...”

    // The first one counts. An empty one tells that none will come.
    void put(std::string sent) {
        const std::lock_guard lock(mutex);
        if (!code) code = std::move(sent);
    }
    std::optional<std::string> look() {
        const std::lock_guard lock(mutex);
        return code;
    }

    std::mutex mutex;
    std::optional<std::string> code;
};

BrowserSignIn::BrowserSignIn() = default;
BrowserSignIn::~BrowserSignIn() = default;

// Any program and any web page can knock there, but only our own sign-in knows the state.
void BrowserSignIn::listen() {
    letterbox = std::make_shared<Letterbox>();
    listener = std::make_unique<server::HttpServer>(
        "127.0.0.1", 0, listenerThreads, [box = letterbox](const server::Request& request) {
            if (!server::sameSecret(request.field("state"), box->state)) throw server::Refused(400, "bad-state");
            box->put(request.field("code"));
            return server::Pages::message(request.field("code").empty() ? box->failure : box->farewell);
        });
}

RoutineOf<CloudSession> BrowserSignIn::signIn(std::string provider) {
    listen();
    const std::string verifier = server::newSecret();
    const server::Fields query{{"provider", provider},
                               {"port", std::to_string(listener->port())},
                               {"state", letterbox->state},
                               {"challenge", server::digestOf(verifier)},
                               {"language", std::to_string(TextSetting::Langint)}};
    if (!device().open(server::withQuery(serverAddress() + "/auth/start", query))) cancel();

    // Not by the game's ticks, which stand still while the browser covers it
    const auto latest = std::chrono::steady_clock::now() + patience;
    co_await until([this, latest] { return !waiting() || std::chrono::steady_clock::now() > latest; });
    cancel();
    listener->close();
    const std::string code = *letterbox->look();
    if (code.empty()) throw CloudError(CloudError::noAnswer, "cancelled or refused");
    const nlohmann::json proof{{"code", code}, {"verifier", verifier}};
    co_return co_await CloudAuth::begin({"POST", "/auth/token", proof.dump()});
}

bool BrowserSignIn::waiting() const { return letterbox && !letterbox->look(); }

void BrowserSignIn::cancel() {
    if (letterbox) letterbox->put("");
}
