#pragma once

#include <source_location>

// The body of an operation that a later feature will fill. It tells itself in the log; tools/not-built lists them all.
void NOT_BUILT(std::source_location where = std::source_location::current());
