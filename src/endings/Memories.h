#pragma once

#include <string>

// What a memory of a date or of a happy ending says, with the sweetheart's name in it
std::string memoryText(int memory);
