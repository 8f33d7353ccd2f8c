#include "Findings.h"

#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <nlohmann/json.hpp>

using nlohmann::json;

NLOHMANN_DEFINE_TYPE_NON_INTRUSIVE(Finding, row, value, where)

Findings apart(const std::function<Findings()>& measure) {
    const std::unique_ptr<std::FILE, int (*)(std::FILE*)> note(std::tmpfile(), std::fclose);
    std::fflush(stdout);
    const pid_t child = fork();
    if (child == 0) {
        std::ignore = std::freopen("/dev/null", "w", stderr);  // what is wrong in the log is thrown, too
        json outcome;
        try {
            outcome["found"] = measure();
        } catch (const std::exception& error) {
            outcome["error"] = error.what();
        }
        std::fputs(outcome.dump().c_str(), note.get());
        std::fflush(nullptr);
        std::_Exit(0);
    }
    int status = 0;
    if (child < 0 || waitpid(child, &status, 0) < 0 || status != 0) throw std::runtime_error("the game has crashed");
    std::rewind(note.get());
    const json outcome = json::parse(note.get());
    if (outcome.contains("error")) throw std::runtime_error(outcome["error"]);
    return outcome["found"];
}
