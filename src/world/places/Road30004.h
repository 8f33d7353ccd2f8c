#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Rewards.h"

// The forest. The open road and seven areas of it share one map, which is laid out anew for each. What is found there
// is the player's at once, and the way home tells of it.
class Road30004 : public Component {
   public:
    enum Area {
        FromTown,
        AlienHunt,
        PetMeadow,
        NorasRequest,
        FirstCave,
        SecondCave,
        ThirdCave,
        LastCave,
        FromHometown
    };
    void Road30004MapSetting(Area area);

    void found(int item);  // a mushroom, or what a monster drops
    int mushroomsFound() const;
    Rewards takeFinds();

    Ref<Object> wildlife;  // all that grows and walks in this area, and goes with it
    Ref<class Monster> DummyEventMon;

    void bind(Binder& b) override;

   private:
    void showScenery(Area area);
    void bringToLife(Area area);

    Ref<Object> Forest, Cave, openRoad, closedRoad, closedHut, portals;
    std::vector<Ref<Object>> caves;  // what each has in it
    Ref<class PetDummy> _petdummy;
    std::map<int, int> finds;     // of this outing: how many of each item
    bool FirstRaod30004 = false;  // the open road has had its mushrooms
};
