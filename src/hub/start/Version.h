#pragma once

#include <string_view>

// -1, 0 or 1, as the first version is lower than the second, the same or higher: 1.0.4 is lower than 1.0.30. Throws
// when one of them is no version.
int CompareVersions(std::string_view current, std::string_view target);
