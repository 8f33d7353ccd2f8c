#pragma once

#include <array>
#include <optional>

#include "data/records/NPCInfoData.h"
#include "engine/scene/Routine.h"
#include "hub/floor/Places.h"

class Date;

// The four dates with one friend. They are played in their order, each once a run.
struct Romance {
    static constexpr int dates = 4;
    struct Outing {
        PlaceId place;
        Routine (*screenplay)(Date&);
        const char *upper, *lower;  // the answers to its question
        int rightAnswer;            // 0 or 1
    };

    decltype(NPCInfoData::NPC6Mry) NPCInfoData::* done;
    int firstMemory;  // two for each date: of its good end, and of the other
    std::array<Outing, dates> outings;

    int memory(int date, bool wentWell) const { return firstMemory + 2 * date + (wentWell ? 0 : 1); }
};

extern const Romance withNora, withTimo, withLila, withRosa, withMika, withHugo, withElio;
const Romance* romanceWith(int uid);  // none with parents and professors

// The first date that is still to come, if the love is enough for it
std::optional<int> nextDate(int uid);

void goOnDate(int uid, int index);
