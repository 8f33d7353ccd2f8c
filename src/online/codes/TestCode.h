#pragma once

#include <string>

// The developers' short cuts, which no button leads to: runTestCode("TestCode_Update"). One of them takes a number.
// False when there is none of that name.
bool runTestCode(const std::string& name, int number = 0);
