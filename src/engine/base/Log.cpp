/*
 * Prints messages to stderr and passes each one to the hooks whose handles are still held. The
 * list has only weak pointers, so a hook lives as long as the handle from hearLog() or a copy of
 * it. The mutex guards that list.
 */
#include "engine/base/Log.h"

#include <fmt/core.h>

#include <cstdlib>
#include <mutex>
#include <vector>

namespace {

std::mutex mutex;
std::vector<std::weak_ptr<LogHook>> hooks;

// Drops dead entries and returns owning copies. The lock ends here, before write() calls the
// hooks, so a hook may itself log or add another hook without locking the mutex twice.
std::vector<std::shared_ptr<LogHook>> listeners() {
    std::lock_guard lock(mutex);
    std::vector<std::shared_ptr<LogHook>> living;
    std::erase_if(hooks, [&](auto& hook) {
        auto alive = hook.lock();
        if (alive) living.push_back(alive);
        return !alive;
    });
    return living;
}

bool printed(LogLevel level) {
    // Read once, at the first message.
    static const bool talkative = std::getenv("DANDELION_LOG") != nullptr;
    return talkative || level != LogLevel::Info;
}

void write(LogLevel level, std::string_view name, std::string_view message) {
    if (printed(level)) fmt::print(stderr, "{}{}\n", name, message);
    for (auto& hook : listeners()) (*hook)(level, message);
}

}  // namespace

void logInfo(std::string_view message) { write(LogLevel::Info, "", message); }
void logWarning(std::string_view message) { write(LogLevel::Warning, "warning: ", message); }
void logError(std::string_view message) { write(LogLevel::Error, "error: ", message); }

std::shared_ptr<void> hearLog(LogHook hook) {
    auto handle = std::make_shared<LogHook>(std::move(hook));
    std::lock_guard lock(mutex);
    hooks.push_back(handle);
    return handle;
}
