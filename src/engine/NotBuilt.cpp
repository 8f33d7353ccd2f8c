/*
 * Logs the function that `where` names as not built, then returns normally.
 */
#include "engine/NotBuilt.h"

#include <fmt/core.h>

#include "engine/Log.h"

void NOT_BUILT(std::source_location where) { logError(fmt::format("not built: {}", where.function_name())); }
