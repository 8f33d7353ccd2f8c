#pragma once

#include <string>

std::string labelled(const std::string& label, const std::string& what);  // Recipe: Fried Egg
