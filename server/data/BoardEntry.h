#pragma once

#include <cstdint>

#include "server/base/Input.h"

namespace server {

// Orders as text: the higher score, and among equals the earlier one, has the greater key. The game writes it into its
// entries, too.
std::string CreateRankSort(std::int64_t score, std::int64_t timestamp);

// Every player's game reads the boards, so an entry holds known members of known types and nothing else. A sort key is
// that of its score and time.
bool isBoardEntry(const Json& entry);
bool isMemberOfEntry(const std::string& name, const Json& value);

std::string rankSortOf(const Json& entry);

}  // namespace server
