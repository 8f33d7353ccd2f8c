#include "world/places/Road30016.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "hub/floor/Day.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"

void Road30016::bind(Binder& b) {
    b("Obj5", Obj5);
    b("Obj12", Obj12);
}

void Road30016::shown() {
    EX_Star = EX_GM = EX_hairTicket = EX_petAccTicket = EX_petTicket = 0;
    const std::chrono::year_month_day today = realDate();
    const bool may = today.month() == std::chrono::May, december = today.month() == std::chrono::December;
    Obj5->setShown(may);
    Obj12->setShown(december);
    if (may || december) bubble(Bubble::Outdoors, Icon::Wave, T::S2(may ? 33 : 5));
}
