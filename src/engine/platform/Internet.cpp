/*
 * Carries web requests on a thread of its own with curl's multi interface. ask() wraps a request
 * in an Exchange and hands it to the Line, whose thread runs it, fills in the answer or the error
 * and sets done. The routine from answerOf() waits for that flag and then returns the answer or
 * throws. The Exchange is shared by both sides, so it outlives whichever lets go first.
 */
#include "engine/platform/Internet.h"

#include <curl/curl.h>
#include <ifaddrs.h>
#include <net/if.h>

#include <atomic>
#include <mutex>
#include <thread>

namespace {

// 16 << 20 is 16,777,216 bytes, or 16 MiB. takeBody() counts the whole body against it, not a
// single piece.
constexpr std::size_t longestBody = 16 << 20;

WebError::Kind kindOf(CURLcode code) {
    switch (code) {
        case CURLE_UNSUPPORTED_PROTOCOL:
        case CURLE_URL_MALFORMAT:
            return WebError::Kind::Address;
        case CURLE_COULDNT_RESOLVE_HOST:
        case CURLE_COULDNT_RESOLVE_PROXY:
        case CURLE_COULDNT_CONNECT:
            return WebError::Kind::NoConnection;
        case CURLE_OPERATION_TIMEDOUT:
            return WebError::Kind::TimedOut;
        // The only write function is takeBody(), which refuses data just when the body would grow
        // too long.
        case CURLE_WRITE_ERROR:
            return WebError::Kind::TooLarge;
        default:
            return WebError::Kind::Broken;
    }
}

// One request on its way. The main thread looks at the answer once it is done.
struct Exchange {
    explicit Exchange(WebRequest asked);
    ~Exchange() {
        curl_slist_free_all(headers);
        curl_easy_cleanup(handle);
    }
    // Curl keeps pointers into this object, to the answer and the request's body, so it must not
    // be copied.
    Exchange(const Exchange&) = delete;
    Exchange& operator=(const Exchange&) = delete;

    void finish(CURLcode code);

    const WebRequest request;
    CURL* const handle = curl_easy_init();
    curl_slist* headers = nullptr;
    WebAnswer answer;
    std::optional<WebError> error;
    std::atomic<bool> done = false;
};

// Curl calls this for each piece that arrives. Returning less than count makes it stop with
// CURLE_WRITE_ERROR: with 16,777,000 bytes held, a piece of 1,000 would pass the limit and is
// refused whole.
std::size_t takeBody(const char* data, std::size_t, std::size_t count, void* answer) {
    std::string& body = static_cast<WebAnswer*>(answer)->body;
    if (body.size() + count > longestBody) return 0;
    body.append(data, count);
    return count;
}

Exchange::Exchange(WebRequest asked) : request(std::move(asked)) {
    curl_easy_setopt(handle, CURLOPT_PRIVATE, this);
    curl_easy_setopt(handle, CURLOPT_URL, request.url.c_str());
    curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(handle, CURLOPT_MAXREDIRS, 5L);
    // Curl wants milliseconds: a timeout of 30 becomes 30000. It covers the whole transfer, not
    // just connecting.
    curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, static_cast<long>(request.timeout * 1000));
    // Without this curl may use signals for timeouts, which doesn't go together with several
    // threads.
    curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(handle, CURLOPT_ACCEPT_ENCODING, "");
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, takeBody);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, &answer);
    if (!request.method.empty()) curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, request.method.c_str());
    // Plain requests to this computer itself go past a proxy that the environment may name.
    if (request.url.starts_with("http://")) curl_easy_setopt(handle, CURLOPT_NOPROXY, "127.0.0.1,localhost,::1");
    if (!request.token.empty()) {
        curl_easy_setopt(handle, CURLOPT_HTTPAUTH, CURLAUTH_BEARER);
        curl_easy_setopt(handle, CURLOPT_XOAUTH2_BEARER, request.token.c_str());
    }
    if (!request.body) return;
    // The size is given because the body may hold zero bytes, where curl would otherwise stop.
    // Curl doesn't copy POSTFIELDS: the text must stay unchanged in request until the transfer is
    // over.
    curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(request.body->size()));
    curl_easy_setopt(handle, CURLOPT_POSTFIELDS, request.body->c_str());
    headers = curl_slist_append(headers, ("Content-Type: " + request.contentType).c_str());
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, headers);
}

// Runs on the Line's thread. A status such as 404 is no error here: it arrives as an answer, and
// error is left to failed transfers.
void Exchange::finish(CURLcode code) {
    if (code != CURLE_OK) error.emplace(kindOf(code), request.url + ": " + curl_easy_strerror(code));
    curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &answer.status);
    // Names are stored in lower case, so "Content-Type" is found as "content-type". When a name
    // comes more than once, the last value stays.
    for (curl_header* header = nullptr; (header = curl_easy_nextheader(handle, CURLH_HEADER, -1, header));) {
        std::string name = header->name;
        std::ranges::transform(name, name.begin(), [](unsigned char c) { return std::tolower(c); });
        answer.headers[name] = header->value;
    }
    // This must come last: from here on the main thread may read and move the answer, and nothing
    // may write to it any more.
    done = true;
}

// Takes the pointer by value so that the routine itself keeps the Exchange alive while it waits.
RoutineOf<WebAnswer> answerOf(std::shared_ptr<Exchange> exchange) {
    co_await until([exchange] { return exchange->done.load(); });
    if (exchange->error) throw *exchange->error;
    co_return std::move(exchange->answer);
}

}  // namespace

// The thread that carries all requests at the same time
class Internet::Line {
   public:
    Line() : thread([this] { run(); }) {}
    // The thread must have ended before the handles are removed here, since a multi handle may not
    // be used by two threads at once. The wakeup spares the join the rest of a poll.
    ~Line() {
        closing = true;
        curl_multi_wakeup(multi);
        thread.join();
        for (auto& exchange : running) curl_multi_remove_handle(multi, exchange->handle);
        curl_multi_cleanup(multi);
    }

    void add(std::shared_ptr<Exchange> exchange) {
        {
            std::lock_guard lock(mutex);
            waiting.push_back(std::move(exchange));
        }
        // Of the calls on the multi handle, this one may come from another thread while the Line
        // polls.
        curl_multi_wakeup(multi);
    }

   private:
    void run();
    void takeNew();
    void takeDone();

    CURLM* const multi = curl_multi_init();
    std::mutex mutex;
    std::vector<std::shared_ptr<Exchange>> waiting, running;
    std::atomic<bool> closing = false;
    // Declared last, so that run() starts when all the other members are ready.
    std::thread thread;
};

void Internet::Line::run() {
    while (!closing) {
        takeNew();
        int left = 0;
        curl_multi_perform(multi, &left);
        takeDone();
        // Sleeps until a transfer moves, a wakeup comes or a second is over. A wakeup given before
        // the poll begins ends it at once, so a request added in between doesn't wait.
        curl_multi_poll(multi, nullptr, 0, 1000, nullptr);
    }
}

void Internet::Line::takeNew() {
    std::lock_guard lock(mutex);
    for (auto& exchange : std::exchange(waiting, {})) {
        curl_multi_add_handle(multi, exchange->handle);
        running.push_back(std::move(exchange));
    }
}

void Internet::Line::takeDone() {
    for (int left = 0; CURLMsg* message = curl_multi_info_read(multi, &left);) {
        const auto ended = std::ranges::find(running, message->easy_handle, [](auto& one) { return one->handle; });
        // The message is gone once its handle is removed, so the code is copied first.
        const CURLcode code = message->data.result;
        curl_multi_remove_handle(multi, (*ended)->handle);
        (*ended)->finish(code);
        running.erase(ended);
    }
}

// Defined here, where Line is complete, as its unique_ptr needs.
Internet::Internet() = default;
Internet::~Internet() = default;

// Asks for an interface that is up and running with an IPv4 or IPv6 address, other than the
// loopback. It sends nothing, so true doesn't promise that a server answers.
bool Internet::reachable() const {
    ifaddrs* all = nullptr;
    if (getifaddrs(&all) != 0) return false;
    const std::unique_ptr<ifaddrs, void (*)(ifaddrs*)> owner(all, freeifaddrs);
    for (const ifaddrs* one = all; one; one = one->ifa_next) {
        const bool running = (one->ifa_flags & IFF_UP) && (one->ifa_flags & IFF_RUNNING);
        const bool addressed =
            one->ifa_addr && (one->ifa_addr->sa_family == AF_INET || one->ifa_addr->sa_family == AF_INET6);
        if (running && addressed && !(one->ifa_flags & IFF_LOOPBACK)) return true;
    }
    return false;
}

Task<WebAnswer> Internet::ask(WebRequest request) {
    // The thread starts with the first request.
    if (!line) line = std::make_unique<Line>();
    auto exchange = std::make_shared<Exchange>(std::move(request));
    line->add(exchange);
    return answerOf(std::move(exchange));
}
