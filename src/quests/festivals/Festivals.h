#pragma once

#include <string>

#include "quests/events/PrizeDraw.h"
#include "quests/festivals/EventSchedule.h"

// What a seasonal event says and shows, and what its points can win
struct Festival {
    const char *title, *text;  // keys of texts
    int icon;                  // of its points
    int bird;                  // the look that only this event gives
    const char* companion;     // a picture beside that bird
    Bands prizes;

    std::string name() const;
    Rewards draw(int rolls, bool ownsBird) const;
};

const Festival& festivalOf(EventType event);  // of any but None
const Festival* festivalThatGives(int birdLook);
std::string rabbitOf(EventType event);  // the pictures of the one that brings its points
