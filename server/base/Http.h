#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <stdexcept>
#include <string>

namespace server {

using Fields = std::map<std::string, std::string>;

struct Request {
    std::string method = "GET";
    std::string path = "/";
    Fields fields = {};      // of the query, or of a form
    std::string token = {};  // of "Authorization: Bearer"
    std::string login = {};  // of "Authorization: Basic", in Base64
    std::string body = {};
    std::string contentType = "application/json";
    std::string peer = {};    // the address that it came from
    std::string realIp = {};  // of "X-Real-IP": what a proxy says, or anybody

    std::string field(const std::string& name) const;  // empty when it is missing
};

struct Response {
    int status = 200;
    std::string body = {};
    std::string contentType = "application/json; charset=utf-8";
    Fields headers = {};
};

// Ends a request with a status and a word that tells why.
struct Refused : std::runtime_error {
    Refused(int status, const std::string& word) : std::runtime_error(word), status(status) {}
    int status;
};

Response redirectTo(std::string address);
std::string encoded(const std::string& text);
std::string encoded(const Fields& fields);  // as a form or a query
std::string withQuery(const std::string& address, const Fields& fields);
std::string httpDate(std::int64_t time);

// Whether a secret may travel there: encrypted, or without leaving this computer
bool keepsSecrets(std::string_view address);

// Asks, and waits for the answer. Fields go as a form in a POST, else as the query. Throws when no answer comes.
Response fetch(const std::string& address, const Request& request = {});

// Answers requests on threads of its own, from its construction to its end. Throws when the port is taken.
class HttpServer {
   public:
    using Handler = std::function<Response(const Request&)>;
    static constexpr std::size_t longestBody = 1 << 20;  // as much as most proxies let through

    HttpServer(const std::string& host, int port, int threads, Handler handler);
    ~HttpServer();

    int port() const;
    void close();  // takes no more requests, and doesn't wait for those under way

   private:
    struct Listening;
    std::unique_ptr<Listening> listening;
};

}  // namespace server
