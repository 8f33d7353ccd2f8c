/*
 * Builds the wording and prize cells that event panels share, filling translated patterns with
 * month, title or date.
 */
#include "quests/events/EventParts.h"

#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"

// “[{0} Event] {1}”
std::string monthTitle(int month, const std::string& title) { return format(T::W(1910), monthInLabel(month), title); }

// “until {date}”
std::string untilEndOf(EventType event) { return fill(T::S(1041), {{"date", EventSchedule::GetEndDateText(event)}}); }

// Adds behind the cells already there, so whoever fills a strip anew has to clear it first.
void addToStrip(Object& strip, CellLook prize, std::string caption) {
    prize.caption = std::move(caption);
    Object& cell = templates().create("economy/small-cell", strip);
    cell.get<ItemControll>().ItemSetting(prize);
    cell.show();
}

void refuseEmptyDraw() { refuse(T::S(276)); }  // “You don't have any.”
