#include "server/Server.h"

#include <latch>

#include "server/base/Database.h"
#include "server/data/DataRequests.h"
#include "server/data/Sheets.h"
#include "server/identity/SignIn.h"
#include "server/identity/Users.h"

namespace server {

namespace {
constexpr int threads = 16;
}

struct Server::Services {
    Settings settings;
    Database database{settings.database};
    Tickets tickets{database, settings};
    Users users{database, tickets, settings};
    SignIn signIn{database, tickets, users, settings};
    DataRequests data{database, users};
    Sheets sheets{database, users, settings.gameVersion};

    const std::map<std::string, HttpServer::Handler> routes{
        {"GET /", [](const Request&) { return Response{.body = "{}"}; }},  // for its date
        {"POST /auth/anonymous", std::bind_front(&Users::signInAnonymously, &users)},
        {"POST /auth/refresh", std::bind_front(&Users::refresh, &users)},
        {"POST /auth/signout", std::bind_front(&Users::signOut, &users)},
        {"DELETE /auth/user", std::bind_front(&Users::remove, &users)},
        {"GET /auth/providers", std::bind_front(&SignIn::providers, &signIn)},
        {"GET /auth/start", std::bind_front(&SignIn::start, &signIn)},
        {"POST /auth/password", std::bind_front(&SignIn::password, &signIn)},
        {"GET /auth/callback", std::bind_front(&SignIn::callback, &signIn)},
        {"POST /auth/token", std::bind_front(&SignIn::token, &signIn)},
        {"POST /cleanRankings", std::bind_front(&DataRequests::cleanRankings, &data)},
        {"GET /sheets/version.csv", std::bind_front(&Sheets::version, &sheets)},
        {"PUT /sheets/version.csv", std::bind_front(&Sheets::setVersion, &sheets)},
        {"GET /sheets/testers.csv", std::bind_front(&Sheets::testers, &sheets)},
        {"POST /sheets/testers.csv", std::bind_front(&Sheets::addTesters, &sheets)},
        {"POST /sheets/mark", std::bind_front(&Sheets::markUsed, &sheets)},
    };

    std::latch ready{1};  // the port is only known when requests can already come
    HttpServer http{settings.host, settings.port, threads, std::bind_front(&Services::answer, this)};

    Response route(const Request& request) {
        if (const auto known = routes.find(request.method + " " + request.path); known != routes.end())
            return known->second(request);
        if (request.path.starts_with('/') && request.path.ends_with(DataRequests::ending)) return data.answer(request);
        throw Refused(404, "no-such-path");
    }

    // Paths and queries hold ids and codes, so they stay out of the log.
    Response answer(const Request& request) {
        ready.wait();
        try {
            Response response = route(request);
            response.headers["Date"] = httpDate(settings.now());
            return response;
        } catch (const Refused&) {
            throw;
        } catch (const std::exception& error) {
            settings.logError(request.method + " failed: " + error.what());
            throw;
        }
    }
};

Server::Server(Settings settings) : services(new Services{.settings = std::move(settings)}) {
    if (services->settings.publicAddress.empty()) services->settings.publicAddress = address();
    services->ready.count_down();
}

Server::~Server() = default;

std::string Server::address() const {
    return "http://" + services->settings.host + ":" + std::to_string(services->http.port());
}

}  // namespace server
