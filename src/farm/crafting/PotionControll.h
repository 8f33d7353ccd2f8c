#pragma once

#include "engine/scene/Object.h"

struct PotionData;

// The potions that work now, in the head-up display: a sign and a bar for each.
class PotionControll : public Component {
   public:
    void PotionSetting();  // those that are spent go

    static int iconOf(int potion);
    static void showWeeksLeft(Object& bar, int potion, const PotionData& weeks);

    void created() override;

   private:
    Ref<Object> Trs_potionlist;
};
