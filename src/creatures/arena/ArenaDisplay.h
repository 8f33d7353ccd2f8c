#pragma once

#include "engine/scene/Object.h"

struct Match;

// What the player sees of a match: the score and the time above, the EXP and the cards below
class ArenaDisplay : public Component {
   public:
    void show(const Match& match);

    void bind(Binder& b) override;

   private:
    Ref<class Text> UI_Bot_textArenaDamage, UI_Bot_textArenaExp, UI_Bot_textArenaTime;
    Ref<class Level> PosArenaTimeBar;
    Ref<class Box> time, hand;
    std::vector<Ref<class CreatureCard2>> ObjCard;
};

// One of the three cards. A tap chooses it, and the spots of the arena show where its creature may go.
class CreatureCard2 : public Component {
   public:
    void show(const Match& match, int index);

    void bind(Binder& b) override;

   private:
    void Btn_Drop();

    int MyIndex = -1;
    Ref<Box> btn_Summon;
    Ref<Level> img_bar;
    Ref<Object> img_Lock, ObjArrow;
};

// Fills the picture, attack and cost of a card, in the lobby and in the match.
void showFighter(Object& card, int creature);
