/*
 * Logs the calling function's name as an error, then returns to it.
 */
#include "engine/base/NotBuilt.h"

#include <fmt/core.h>

#include "engine/base/Log.h"

void NOT_BUILT(std::source_location where) { logError(fmt::format("not built: {}", where.function_name())); }
