#pragma once

#include "engine/scene/Object.h"

class EmtyNPC;
class Sprite;

// The campus. In March everybody is there: friends on the lawn, and the clubs at their stands.
class RealUnivControll : public Component {
   public:
    Ref<Object> Inside_hall;
    std::vector<Ref<Object>> ObjClassInside, ObjMonthEvent;  // March, all other months, a date
    std::vector<Ref<EmtyNPC>> NPC_instQuest, NPC, LeaderNPC;

    void HallFirstSetting(int fooduid, int portions);  // a meal in the canteen

    void bind(Binder& b) override;
    void shown() override;

   private:
    void welcomeFreshers();
    Routine StartMotion(int fooduid, int portions);

    Ref<Sprite> hall_food;
};
