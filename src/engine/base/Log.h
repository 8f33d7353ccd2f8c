#pragma once

#include <functional>
#include <memory>
#include <string_view>

enum class LogLevel { Info, Warning, Error };

using LogHook = std::function<void(LogLevel, std::string_view)>;

void logInfo(std::string_view message);  // printed only where the environment has DANDELION_LOG
void logWarning(std::string_view message);
void logError(std::string_view message);

// Everybody who adds a hook hears every message; the handle that comes back takes the hook out again.
[[nodiscard]] std::shared_ptr<void> hearLog(LogHook hook);
