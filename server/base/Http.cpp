#include "server/base/Http.h"

#include <fmt/chrono.h>
#include <httplib.h>

#include <utility>

namespace server {

namespace {

constexpr std::size_t longestPath = 1024;
constexpr int patience = 10;  // seconds, for a peer that has fallen silent

void write(const Response& response, httplib::Response& out) {
    out.status = response.status;
    out.set_content(response.body, response.contentType);
    for (auto& [name, value] : response.headers) out.set_header(name, value);
}

Response refusal(int status, std::string_view word) { return {status, fmt::format(R"({{"error":"{}"}})", word)}; }

Request read(const httplib::Request& in) {
    const std::string authorization = in.get_header_value("Authorization");
    const auto after = [&](std::string_view scheme) {
        return authorization.starts_with(scheme) ? authorization.substr(scheme.size()) : "";
    };
    return {.method = in.method == "HEAD" ? "GET" : in.method,
            .path = in.path,
            .fields = {in.params.begin(), in.params.end()},
            .token = after("Bearer "),
            .login = after("Basic "),
            .body = in.body,
            .peer = in.remote_addr,
            .realIp = in.get_header_value("X-Real-IP")};
}

// The library bounds only such bodies as tell their length and come as they are.
httplib::Server::HandlerResponse refuseUnbounded(const httplib::Request& in, httplib::Response& out) {
    const_cast<httplib::Request&>(in).ranges.clear();  // thousands of them would copy the answer as often
    const bool hasBody = in.method == "POST" || in.method == "PUT" || in.method == "PATCH";
    if (in.path.size() > longestPath) write(refusal(414, "path-too-long"), out);
    else if (in.method == "PRI") write(refusal(405, "no-such-method"), out);
    else if (in.has_header("Content-Encoding")) write(refusal(415, "encoded-body"), out);
    else if (in.has_header("Transfer-Encoding") || (hasBody && !in.has_header("Content-Length")))
        write(refusal(411, "length-needed"), out);
    else return httplib::Server::HandlerResponse::Unhandled;
    return httplib::Server::HandlerResponse::Handled;
}

void addWord(const httplib::Request&, httplib::Response& out) {
    if (out.body.empty()) write(refusal(out.status, out.status == 413 ? "too-large" : "bad-request"), out);
}

// The library's own choice would let a second server share the port.
void reuseAddressOnly(socket_t socket) {
    const int yes = 1;
    setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
}

}  // namespace

std::string Request::field(const std::string& name) const {
    const auto found = fields.find(name);
    return found == fields.end() ? "" : found->second;
}

Response redirectTo(std::string address) { return {.status = 303, .headers = {{"Location", std::move(address)}}}; }

std::string encoded(const std::string& text) { return httplib::detail::encode_query_param(text); }

std::string encoded(const Fields& fields) {
    std::string text;
    for (auto& [name, value] : fields) text += fmt::format("{}{}={}", text.empty() ? "" : "&", name, encoded(value));
    return text;
}

std::string withQuery(const std::string& address, const Fields& fields) {
    if (fields.empty()) return address;
    return address + (address.find('?') == address.npos ? '?' : '&') + encoded(fields);
}

std::string httpDate(std::int64_t time) { return fmt::format("{:%a, %d %b %Y %H:%M:%S} GMT", fmt::gmtime(time)); }

bool keepsSecrets(std::string_view address) {
    static const std::regex loopback(R"(http://(127\.0\.0\.1|localhost|\[::1\])(:\d{1,5})?)");
    const std::string_view origin = address.substr(0, address.find('/', std::size("http://")));
    return address.starts_with("https://") || std::regex_match(origin.begin(), origin.end(), loopback);
}

Response fetch(const std::string& address, const Request& request) {
    const std::size_t pathAt = std::min(address.find('/', std::size("https://")), address.size());
    const std::string path = pathAt < address.size() ? address.substr(pathAt) : "/";
    const bool form = request.method == "POST" && !request.fields.empty();

    httplib::Request out;
    out.method = request.method;
    out.path = form ? path : withQuery(path, request.fields);
    out.body = form ? encoded(request.fields) : request.body;
    if (!out.body.empty())
        out.set_header("Content-Type", form ? "application/x-www-form-urlencoded" : request.contentType);
    if (!request.token.empty()) out.set_header("Authorization", "Bearer " + request.token);
    if (!request.login.empty()) out.set_header("Authorization", "Basic " + request.login);
    if (!request.realIp.empty()) out.set_header("X-Real-IP", request.realIp);

    httplib::Client client(address.substr(0, pathAt));
    client.set_url_encode(false);
    client.set_tcp_nodelay(true);
    client.set_connection_timeout(patience);
    client.set_read_timeout(patience);
    const httplib::Result in = client.send(out);
    if (!in)
        throw std::runtime_error(
            fmt::format("no answer from {}: {}", address.substr(0, pathAt), httplib::to_string(in.error())));
    return {in->status, in->body, in->get_header_value("Content-Type"), {in->headers.begin(), in->headers.end()}};
}

// The library lets five clients wait to be let in, and the sixth is turned away.
struct PatientServer : httplib::Server {
    void letMoreWait() { ::listen(svr_sock_, SOMAXCONN); }
};

struct HttpServer::Listening {
    PatientServer server;
    int port = 0;
    bool closed = false;
    std::thread thread;
};

HttpServer::HttpServer(const std::string& host, int port, int threads, Handler handler)
    : listening(std::make_unique<Listening>()) {
    const auto answer = [handler = std::move(handler)](const httplib::Request& in, httplib::Response& out) {
        try {
            write(handler(read(in)), out);
        } catch (const Refused& refused) {
            write(refusal(refused.status, refused.what()), out);
        }
    };
    PatientServer& server = listening->server;
    server.Get(".*", answer).Post(".*", answer).Put(".*", answer).Patch(".*", answer).Delete(".*", answer);
    server.set_pre_routing_handler(refuseUnbounded).set_payload_max_length(longestBody);
    server.set_error_handler(httplib::Server::Handler(addWord));
    server.set_exception_handler([](auto&, auto& out, auto) { write(refusal(500, "server-error"), out); });
    server.set_default_headers({{"Cache-Control", "no-store"}});
    server.set_socket_options(reuseAddressOnly).set_tcp_nodelay(true).set_read_timeout(patience);
    // One request a connection: an idle one would hold a thread, and the unread body of a refused request would pass
    // for the next one.
    server.set_keep_alive_max_count(1).set_keep_alive_timeout(1);
    server.new_task_queue = [threads] { return new httplib::ThreadPool(threads); };

    listening->port = port == 0 ? server.bind_to_any_port(host) : server.bind_to_port(host, port) ? port : -1;
    if (listening->port < 0) throw std::runtime_error(fmt::format("can't listen on {}:{}", host, port));
    server.letMoreWait();
    listening->thread = std::thread([&server] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();  // until then it can't be stopped
}

HttpServer::~HttpServer() {
    close();
    listening->thread.join();
}

int HttpServer::port() const { return listening->port; }

void HttpServer::close() {
    if (!std::exchange(listening->closed, true)) listening->server.stop();
}

}  // namespace server
