#pragma once

// What the panels of the event tab have in common

#include <string>

#include "economy/cells/Cells.h"
#include "quests/festivals/EventSchedule.h"

class Object;

std::string monthTitle(int month, const std::string& title);  // [Jun Event] Water Me!
std::string untilEndOf(EventType event);                      // until 5 Jul

void addToStrip(Object& strip, CellLook prize, std::string caption = {});
void refuseEmptyDraw();
