#pragma once

#include <vector>

#include "engine/Object.h"
#include "engine/Registry.h"

class Place;

// The places, and the ways between them.
class MapManager : public Component {
   public:
    Ref<class RoomControll> NowRoom_;  // the room of the house that is shown
    std::vector<Ref<class NPCWalk>> InviteNPC;

    // Made from its file and hidden, with whatever a feature lets it do
    Place& create(const std::string& name);

    // What a place does beyond standing there: hub.MM->behaviour<Road10000>("10000_Village")
    template <class T>
    void behaviour(const std::string& place) {
        behaviours.add(place, [](Object& root) { root.add<T>(); });
    }

   private:
    Registry<std::string, void (*)(Object&)> behaviours{"behaviour of place"};
};
