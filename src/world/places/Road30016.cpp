#include "world/places/Road30016.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "hub/floor/Day.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"

namespace {

constexpr int may = 5, december = 12;

}  // namespace

void Road30016::bind(Binder& b) {
    b("Obj5", Obj5);
    b("Obj12", Obj12);
}

void Road30016::shown() {
    EX_Star = EX_GM = EX_hairTicket = EX_petAccTicket = EX_petTicket = 0;
    Obj5->setShown(realMonth() == may);
    Obj12->setShown(realMonth() == december);
}

void Road30016::tellOfSeason() {
    if (realMonth() == may || realMonth() == december)
        bubble(Bubble::Outdoors, Icon::Wave, T::S2(realMonth() == may ? 33 : 5));
}
