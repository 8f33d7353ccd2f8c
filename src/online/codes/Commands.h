#pragma once

#include <string>

// The developers' words for the coupon box, which work for whoever knows them. False when it is none.
bool runCommand(const std::string& word);
