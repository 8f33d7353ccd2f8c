/*
 * Prepares the road whenever it is shown: it sets the counters back to zero and puts out the
 * object of the season, by the player's local date.
 */
#include "world/Road30016.h"

#include "data/T.h"
#include "engine/Binder.h"
#include "engine/WallClock.h"
#include "hub/ControllCenter.h"
#include "hub/Popups.h"
#include "ui/SimpleNotice.h"

void Road30016::bind(Binder& b) {
    b("Obj5", Obj5);
    b("Obj12", Obj12);
}

void Road30016::shown() {
    EX_Star = EX_GM = EX_hairTicket = EX_petAccTicket = EX_petTicket = 0;
    const std::chrono::year_month_day today(std::chrono::floor<std::chrono::days>(wallClock().local()));
    const bool may = today.month() == std::chrono::May, december = today.month() == std::chrono::December;
    Obj5->setShown(may);
    Obj12->setShown(december);
    // May brings text 33 and December text 5; other months bring no notice.
    if (may || december) hub().popups->SpawnObject(2, SimpleNotice::information, T::S2(may ? 33 : 5));
}
