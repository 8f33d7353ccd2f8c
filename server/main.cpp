// The server on its own, set up by its environment: see README.md.
#include <malloc.h>
#include <signal.h>
#include <sys/stat.h>

#include <charconv>
#include <iostream>

#include "engine/platform/Assets.h"
#include "server/Server.h"
#include "server/base/Database.h"
#include "server/base/Http.h"
#include "server/base/Input.h"
#include "server/identity/Pages.h"

namespace fs = std::filesystem;

namespace {

std::string setting(const std::string& name, const std::string& otherwise = "") {
    const char* value = std::getenv(("DANDELION_" + name).c_str());
    return value && *value ? value : otherwise;
}

void need(bool fine, const std::string& name, const std::string& wanted) {
    if (!fine) throw std::runtime_error("DANDELION_" + name + " has to be " + wanted + ": " + setting(name));
}

// An error of what is made of a setting tells which one it was.
template <class Make>
auto madeOf(const std::string& name, Make make) try {
    return make();
} catch (const std::exception& error) {
    throw std::runtime_error("DANDELION_" + name + ": " + error.what());
}

int port() {
    const std::string text = setting("PORT", "8642");
    std::uint16_t port = 0;
    const char* end = text.data() + text.size();
    const auto [at, error] = std::from_chars(text.data(), end, port);
    need(at == end && error == std::errc(), "PORT", "a number up to 65535");
    return port;
}

std::string webAddress(const std::string& name) {
    const std::string address = setting(name);
    need(address.empty() || server::keepsSecrets(address), name, "an https:// address");
    return address;
}

std::string proxy(const std::string& otherwise) {
    const std::string address = setting("PROXY", otherwise);
    need(!server::addressBytes(address).empty(), "PROXY", "an IP address");
    return address;
}

// The game's own table, wherever the server is started
fs::path texts(const fs::path& usual) {
    const fs::path chosen = setting("TEXTS");
    return chosen.empty() ? findAssets() / usual : chosen;
}

void addIssuer(server::Settings& settings, const std::string& provider, const std::string& prefix) {
    const server::Issuer issuer{webAddress(prefix + "_ISSUER"), setting(prefix + "_CLIENT_ID"),
                                setting(prefix + "_CLIENT_SECRET")};
    const int missing = issuer.address.empty() + issuer.clientId.empty() + issuer.clientSecret.empty();
    if (missing == 0) settings.issuers[provider] = issuer;
    else if (missing < 3)
        throw std::runtime_error("DANDELION_" + prefix + "_ISSUER, _CLIENT_ID and _CLIENT_SECRET go together");
}

server::Settings settingsFromEnvironment() {
    server::Settings settings;
    settings.database = setting("DATABASE", settings.database);
    settings.host = setting("HOST", settings.host);
    settings.port = port();
    settings.publicAddress = webAddress("PUBLIC_ADDRESS");
    if (settings.publicAddress.ends_with('/')) settings.publicAddress.pop_back();
    settings.proxy = proxy(settings.proxy);
    settings.operatorToken = setting("OPERATOR_TOKEN");
    settings.texts = texts(settings.texts);
    settings.gameVersion = GAME_VERSION;
    settings.logError = [](const std::string& message) { std::cerr << message + "\n"; };
    addIssuer(settings, "google", "GOOGLE");
    addIssuer(settings, "apple", "APPLE");
    return settings;
}

}  // namespace

int main() try {
    umask(S_IRWXG | S_IRWXO);  // the database is nobody else's business
    mallopt(M_ARENA_MAX, 2);   // else every thread keeps the memory of its largest request
    sigset_t endings;
    sigemptyset(&endings);
    sigaddset(&endings, SIGINT);
    sigaddset(&endings, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &endings, nullptr);  // before there are threads, which inherit it

    const server::Settings settings = settingsFromEnvironment();
    madeOf("TEXTS", [&] { return server::Pages(settings.texts); });
    madeOf("DATABASE", [&] { return server::Database(settings.database); });
    const server::Server server = madeOf("HOST or _PORT", [&] { return server::Server(settings); });
    std::cout << "listening on " << server.address() << std::endl;
    int signal = 0;
    sigwait(&endings, &signal);
} catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
    return 1;
}
