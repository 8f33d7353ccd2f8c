/*
 * Tests web requests against a small server on the loopback address. Server answers on its own
 * thread, one connection at a time, with the text that a test's function returns for the path, and
 * then closes the connection. The requests are tasks awaited in a routine, so wait() keeps ticking
 * the stage until an answer or an error has arrived, and failure() turns either into a short text.
 * `asked` is written by the server's thread, and the tests read it after wait() has returned.
 */
#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/socket.h>
#include <unistd.h>

#include <thread>

#include "engine/platform/Internet.h"
#include "engine/platform/Web.h"
#include "engine/scene/Scene.h"

// Answers on this machine, one request after the other, and keeps what it was asked.
class Server {
   public:
    explicit Server(std::function<std::string(const std::string& path)> answer) : answer(std::move(answer)) {
        bind(listening, reinterpret_cast<sockaddr*>(&address), length);
        listen(listening, 8);
        // Port 0 let the system choose a free port. The real one is read back here, and url()
        // depends on it.
        getsockname(listening, reinterpret_cast<sockaddr*>(&address), &length);
        thread = std::thread([this] { serve(); });
    }
    ~Server() {
        // Shutting down first makes the blocked accept() fail, which ends serve(). close() comes
        // after join(), so the thread does not use a descriptor that is already closed.
        shutdown(listening, SHUT_RDWR);
        thread.join();
        close(listening);
    }
    std::string url(const std::string& path) const {
        return "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + path;
    }
    std::string asked;

   private:
    void serve() {
        for (int guest; (guest = accept(listening, nullptr, nullptr)) >= 0; close(guest)) {
            char buffer[4096];
            const auto count = recv(guest, buffer, sizeof buffer, 0);
            asked.assign(buffer, std::max<ssize_t>(count, 0));
            const auto path = asked.substr(asked.find(' ') + 1);
            const auto text = answer(path.substr(0, path.find(' ')));
            // A client that timed out may be gone by now; without MSG_NOSIGNAL, writing to it
            // could end the whole test program with SIGPIPE.
            send(guest, text.data(), text.size(), MSG_NOSIGNAL);
        }
    }

    std::function<std::string(const std::string&)> answer;
    const int listening = socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{.sin_family = AF_INET, .sin_port = 0, .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
    socklen_t length = sizeof address;
    std::thread thread;
};

struct WebTest : testing::Test {
    Scene stage;
    Internet network;

    WebAnswer wait(const Task<WebAnswer>& task) {
        std::optional<WebAnswer> answer;
        std::exception_ptr error;
        // The pointers to locals stay valid, because wait() does not return before the routine has
        // written to one of them.
        startUnowned([](Task<WebAnswer> asked, std::optional<WebAnswer>* into, std::exception_ptr* failed) -> Routine {
            try {
                *into = co_await asked;
            } catch (...) {
                *failed = std::current_exception();
            }
        }(task, &answer, &error));
        while (!answer && !error) {
            stage.tick();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        if (error) std::rethrow_exception(error);
        return *answer;
    }
    std::string failure(const Task<WebAnswer>& task) {
        // Indexed by the kind of a WebError, so the order must follow that enumeration.
        static const char* const kinds[]{"address", "no connection", "timed out", "too large", "broken"};
        try {
            return "answer " + std::to_string(wait(task).status);
        } catch (const WebError& error) {
            return kinds[static_cast<int>(error.kind)];
        }
    }
};

TEST_F(WebTest, GetsAndPosts) {
    Server server([](auto& path) {
        if (path == "/moved") return std::string("HTTP/1.1 302 Found\r\nLocation: /sheet\r\nContent-Length: 0\r\n\r\n");
        return std::string("HTTP/1.1 200 OK\r\nDate: Mon, 02 Mar 2026 09:00:00 GMT\r\nContent-Length: 4\r\n\r\na,b\n");
    });
    const WebAnswer sheet = wait(webGet(server.url("/moved"), 5));
    EXPECT_TRUE(sheet.fine());
    EXPECT_EQ(sheet.body, "a,b\n");
    // The server sent "Date"; header names are looked up in lower case.
    EXPECT_EQ(sheet.headers.at("date"), "Mon, 02 Mar 2026 09:00:00 GMT");

    wait(
        web().ask({.url = server.url("/used"), .body = "code=A1", .contentType = "application/x-www-form-urlencoded"}));
    EXPECT_TRUE(server.asked.starts_with("POST /used")) << server.asked;
    EXPECT_TRUE(server.asked.ends_with("\r\n\r\ncode=A1")) << server.asked;
    EXPECT_NE(server.asked.find("Content-Type: application/x-www-form-urlencoded"), std::string::npos);
}

TEST_F(WebTest, TellsWhyNoAnswerCame) {
    std::string gone;
    {
        Server server([](auto& path) -> std::string {
            if (path == "/slow") std::this_thread::sleep_for(std::chrono::milliseconds(300));
            // 17 MiB without a Content-Length, so the size shows only while the body is being
            // read.
            if (path == "/huge") return "HTTP/1.1 200 OK\r\n\r\n" + std::string(17 << 20, 'x');
            return path == "/none" ? "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n" : "";
        });
        // The address is kept past the Server's end, when nobody listens there any more.
        gone = server.url("/");
        EXPECT_EQ(failure(webGet(server.url("/none"), 5)), "answer 404");
        EXPECT_EQ(failure(webGet(server.url("/nonsense"), 5)), "broken");
        EXPECT_EQ(failure(webGet(server.url("/slow"), 0.1)), "timed out");
        EXPECT_EQ(failure(webGet(server.url("/huge"), 20)), "too large");
    }
    EXPECT_EQ(failure(webGet(gone, 5)), "no connection");
    EXPECT_EQ(failure(webGet("file:///etc/hostname", 5)), "address");
    Web nowhere;
    EXPECT_EQ(failure(webGet(gone, 5)), "no connection");
}

TEST_F(WebTest, ClosesWhileRequestsAreOnTheirWay) {
    Server server([](auto&) {
        std::this_thread::sleep_for(std::chrono::milliseconds(200));
        return "";
    });
    // The test ends with this request unanswered: the task goes first, then the server, and after
    // them the fixture's network and stage.
    auto task = webGet(server.url("/slow"), 5);
    stage.tick();
    EXPECT_FALSE(task.done());
}
