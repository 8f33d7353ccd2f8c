#pragma once

// Weeks that are left count down to 0. Below that a counter is not in use.
constexpr void weekPasses(int& left) {
    if (left > 0) --left;
}
