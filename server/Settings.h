#pragma once

#include <cstdint>
#include <ctime>
#include <filesystem>
#include <functional>
#include <map>
#include <string>

namespace server {

// Somebody else's sign-in service, which speaks OpenID Connect
struct Issuer {
    std::string address, clientId, clientSecret;
};

struct Settings {
    std::string database = "dandelion.db";  // an SQLite file, or "postgresql://" and a connection string
    std::string host = "127.0.0.1";
    int port = 0;                                // 0 takes any that is free
    std::string publicAddress = {};              // as browsers reach it, where a proxy stands before it
    std::string proxy = "127.0.0.1";             // the only peer that is believed for whom it asks
    std::string operatorToken = {};              // without one, nobody is the operator
    std::map<std::string, Issuer> issuers = {};  // "google", "apple"
    std::string gameVersion = {};
    std::filesystem::path texts = "assets/texts/CSVSentence2.csv";

    std::function<std::int64_t()> now = [] { return std::time(nullptr); };
    std::function<void(const std::string&)> logError = [](const std::string&) {};  // from any thread
};

}  // namespace server
