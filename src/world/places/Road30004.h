#pragma once

#include <string>

#include "engine/scene/Object.h"

class Monster;
class PetDummy;

// The forest. The open road and seven areas of it share one map, which is laid out anew for each. What was found there
// waits for the way home.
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

    int YellowMushroomEx = 0, BlueMushroomEx = 0, GreenMushroomEx = 0, RedMushroomEx = 0;
    int JellyEx = 0, SnowEx = 0, HeartEx = 0;

    void MonsterStartFirstSetting();  // the hunt
    void MonsterUIUpdate();

    // Which mushrooms are out, as items: one for the season and one for how rested the player is
    static int seasonMushroom();
    static int energyMushroom();
    static bool isRested();

    void bind(Binder& b) override;

   private:
    void SpawnMushrooms();
    void grow(int item, Vec2 place);

    struct Den {
        const char* monster;
        int fewest, top, drops;  // between the fewest and one below the top
    };
    void Spawn2(const Den& den);
    Monster& Spawn(const std::string& kind, Vec2 place);
    void ClearMonsters();

    Routine AlienStart();
    Routine DecreaseBarOverTime();
    Routine AlienFinish();

    Routine helpNora();

    Ref<Object> Forest, Cave, openRoad, closedRoad, hunt;
    std::vector<Ref<Object>> caves;  // what each has in it
    Ref<PetDummy> _petdummy;
    Ref<Monster> DummyEventMon;
    std::vector<Ref<Object>> spawnedMushrooms;
    std::vector<Ref<Monster>> MonsterList;
    Area Kind = FromTown;
    bool FirstRaod30004 = false;  // the open road has had its mushrooms
};
