#pragma once

#include "engine/scene/Object.h"

// The parents' home and its garden.
class Tutorial2 : public Component {
   public:
    enum Visit { ForTheHolidays, ByTheRoad };

    void Tuto2FirstSetting();  // as the opening shows it
    void MyhomeFirstSetting(Visit kind);
    void welcome();  // when the player sees it

    static int allowanceAfter(std::int64_t harvest);  // Mum helps out when the eggs don't pay the tuition

    bool Firsthome = false;  // the player has been here since the holidays' work was done
    bool laidOut = false;    // since the place was made
    Ref<class EmtyNPC> _npcMom, _npcDad;

    void bind(Binder& b) override;

   private:
    void ParentPos();
    void put(EmtyNPC& parent, const char* spots, int number);
    Routine Mom_tutifee();

    Ref<Object> Obj_myroom, Dog1, Borderline, Borderline_notFinish, Food;
    std::vector<Ref<Object>> TriggerObj;  // the ways out, by visit
    Ref<class CropManager> cropmanager;
    bool allowanceWaits = false;
};
