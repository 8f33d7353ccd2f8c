#pragma once

#include <string>

#include "engine/scene/Routine.h"

// A small table on the web tells the oldest version that may still be played. Whoever gets no answer plays on.
Routine CheckCoupon_Sheet2();

class NoticeDialog;
void addUpdateNotice(NoticeDialog& notice);

// A cell of such a table as it is compared: in capitals, without blanks and quotes
std::string Clean(std::string_view cell);
