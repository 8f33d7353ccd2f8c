#pragma once

// What a new week brings, by its date

#include <string>
#include <vector>

#include "world/places/GateVisitors.h"

struct GradeData;
enum class Weather;

struct Greeting {
    std::string text;
    int emblem;
};
Greeting greetingOf(int month, int week, bool noTuition);

std::vector<Visitor> visitorsOf(int month, int week);

Weather drawWeather(int month, int week);

// Top marks in the semester that ends waive the next one's tuition.
bool hasScholarship(const GradeData& grades, int semesterSlot);
