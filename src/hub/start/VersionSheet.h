#pragma once

#include <optional>
#include <string>

#include "engine/scene/Routine.h"

// A small table on the web tells the oldest version that may still be played. Whoever gets no answer plays on.
Routine CheckCoupon_Sheet2();
RoutineOf<std::optional<std::string>> fetchVersionSheet();

class NoticeDialog;
void addUpdateNotice(NoticeDialog& notice);

// A cell of such a table as it is compared: in capitals, without blanks and quotes
std::string Clean(std::string_view cell);

// Of the first row with this key: all that follows the key, and the cleaned second cell. Commas and tabs part the
// cells.
std::optional<std::string> sheetCells(std::string_view sheet, std::string_view key);
std::optional<std::string> sheetValue(std::string_view sheet, std::string_view key);
