#pragma once

#include <map>
#include <optional>
#include <stdexcept>
#include <string>

#include "engine/scene/Routine.h"

struct WebRequest {
    std::string url;  // http or https
    double timeout = 10;
    std::optional<std::string> body = {};  // makes it a POST
    std::string contentType = {};
    std::string method = {};  // another than GET or POST
    std::string token = {};   // goes as "Authorization: Bearer"
};

struct WebAnswer {
    long status = 0;
    std::string body;
    std::map<std::string, std::string> headers;  // by names in small letters

    bool fine() const { return status >= 200 && status < 300; }
};

// Why no answer came
struct WebError : std::runtime_error {
    enum class Kind { Address, NoConnection, TimedOut, TooLarge, Broken } kind;

    WebError(Kind kind, const std::string& message) : std::runtime_error(message), kind(kind) {}
};

// The way to other computers. This one leads nowhere, as on a device without a connection: tests and tools run on it.
class Web {
   public:
    Web();
    virtual ~Web();
    Web(const Web&) = delete;
    Web& operator=(const Web&) = delete;

    virtual bool reachable() const { return false; }
    virtual Task<WebAnswer> ask(WebRequest request);
};

Web& web();

inline Task<WebAnswer> webGet(std::string url, double timeout) { return web().ask({std::move(url), timeout}); }
