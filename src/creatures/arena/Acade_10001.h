#pragma once

#include "creatures/arena/Match.h"
#include "engine/scene/Object.h"

class ArenaMonster;

// The arcade's arena. Monsters climb out of a saucer and walk up to the line; the player shoots and summons creatures.
class Acade_10001 : public Component {
   public:
    Match match;
    bool teaches = false;  // the host's lesson is on: arrows point at the cards

    void Acade10001Setting();  // for a new visit, while nobody sees it

    // The steps of the show (ArenaShow.h)
    void showDisplay();
    void CardSetting();
    ArenaMonster& SpawnMonster();
    void armPlayer();
    Routine play();  // one match, up to its result

    // After the result
    bool isRecord = false;
    void UploadUFOArenaScoreOnly() const;
    void UFOFinish();

    Ref<class Saucer> _UFOObj;
    Ref<class EmtyNPC> _npc;  // the host
    std::vector<Ref<EmtyNPC>> _insNPC;

    void bind(Binder& b) override;
    void tick() override;
    void hidden() override;

   private:
    Routine Cor_SpawnMonsterLoop();
    void SpawnCreature(Vec2 place);
    void EndGame();
    void book();
    void UFOPanelOn() const;

    std::vector<Ref<Object>> DropButtons, ObjMonSwpan;
    Ref<Object> creatures, monsters, Trs_Arena;
};

Acade_10001& arena();
