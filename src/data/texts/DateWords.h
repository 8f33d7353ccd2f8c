#pragma once

#include <chrono>
#include <string>

std::string monthInSentence(int number);  // 1 to 12, written out

// Months and weekdays beside a noun, as in "Jun Event". What English shortens there is written out elsewhere.
std::string monthInLabel(int number);  // 1 to 12
std::string dayInLabel(int number);    // 0 Sunday to 6 Saturday

std::string weeksInLabel(int count);  // 3wk

std::string dateInLabel(std::chrono::month_day date);  // 5 Jul
