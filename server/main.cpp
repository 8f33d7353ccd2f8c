// The server on its own, set up by its environment: see README.md.
#include <malloc.h>
#include <signal.h>
#include <sys/stat.h>

#include <iostream>

#include "server/Server.h"

namespace {

std::string setting(const std::string& name, const std::string& otherwise = "") {
    const char* value = std::getenv(("DANDELION_" + name).c_str());
    return value && *value ? value : otherwise;
}

void addIssuer(server::Settings& settings, const std::string& provider, const std::string& prefix) {
    const server::Issuer issuer{setting(prefix + "_ISSUER"), setting(prefix + "_CLIENT_ID"),
                                setting(prefix + "_CLIENT_SECRET")};
    const int missing = issuer.address.empty() + issuer.clientId.empty() + issuer.clientSecret.empty();
    if (missing == 0) settings.issuers[provider] = issuer;
    else if (missing < 3) throw std::runtime_error(provider + " needs an issuer, a client id and a client secret");
}

server::Settings settingsFromEnvironment() {
    server::Settings settings;
    settings.database = setting("DATABASE", settings.database);
    settings.host = setting("HOST", settings.host);
    settings.port = std::stoi(setting("PORT", "8642"));
    settings.publicAddress = setting("PUBLIC_ADDRESS");
    settings.operatorToken = setting("OPERATOR_TOKEN");
    settings.texts = setting("TEXTS", settings.texts);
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

    const server::Server server(settingsFromEnvironment());
    std::cout << "listening on " << server.address() << std::endl;
    int signal = 0;
    sigwait(&endings, &signal);
} catch (const std::exception& error) {
    std::cerr << error.what() << '\n';
    return 1;
}
