#pragma once

#include <string>

// What was typed into the phone's coupon box: a tester's code, the month's, an event's, or else a command. Says
// whether the box may close.
bool redeemCode(const std::string& code);
