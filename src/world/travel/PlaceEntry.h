#pragma once

#include <optional>
#include <string>

#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"

// One way into a place. Several may lead to the same: the forest has nine. Whoever owns a place adds them:
//     hub.MM->add({.id = PlaceId::Harbour, .file = "10003_Port"});
struct PlaceEntry {
    PlaceId id;
    std::string file;                      // in assets/places
    std::string start = "Start";           // the spot where one arrives, unless the caller says where
    const HeadUp* headUp = &HeadUp::town;  // none and no music: as it was
    std::optional<Music> music = Music::Stroll;
    isPlayerState::Mode mode = isPlayerState::Outdoors;
    std::optional<Vec2> sky = {};  // where it stands, if it can be seen
    int view = following;          // of a camera that stands still
    int greeting = 0;              // the word that a toast says on arrival

    void (*arrange)() = nullptr;  // while nobody sees it
    void (*begin)() = nullptr;    // when everybody does again

    static constexpr int following = -1;
    static constexpr Vec2 skyInTown{-0.5f, -0.5f}, skyOnCampus{-22.5f, 19.5f}, skyAtWork{-0.5f, 1.5f};
};
