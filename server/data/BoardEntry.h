#pragma once

#include "server/base/Input.h"

namespace server {

// Every player's game reads the boards, so an entry holds known members of known types and nothing else.
bool isBoardEntry(const Json& entry);

}  // namespace server
