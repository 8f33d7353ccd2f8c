#pragma once

#include <string>

#include "engine/scene/Tween.h"

class Text;

std::string wholeNumber(double number);  // 1,250

// The text runs from one number to the other. A new count on it takes the place of the one before.
Tween countUp(Text& text, double from, double to, double seconds, std::string (*written)(double) = wholeNumber,
              double delay = 0);
