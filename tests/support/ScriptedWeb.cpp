#include "ScriptedWeb.h"

#include <fmt/chrono.h>

#include "engine/platform/WallClock.h"

namespace {

RoutineOf<WebAnswer> dated(RoutineOf<WebAnswer> coming, std::chrono::seconds ahead) {
    WebAnswer answer = co_await std::move(coming);
    const std::tm now = fmt::gmtime(std::chrono::system_clock::to_time_t(wallClock().now() + ahead));
    answer.headers.try_emplace("date", fmt::format("{:%a, %d %b %Y %H:%M:%S} GMT", now));
    co_return answer;
}

}  // namespace

Task<WebAnswer> ScriptedWeb::ask(WebRequest request) {
    for (auto& [address, site] : script.sites)
        if (script.connected && request.url.starts_with(address)) return dated(site(std::move(request)), script.ahead);
    return Web::ask(std::move(request));
}
