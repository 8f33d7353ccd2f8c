#pragma once

#include <array>
#include <string>

#include "engine/scene/Component.h"

// Fullness, fun, hygiene and energy: how they change, and how the head-up display shows it.
class NeedBars : public Component {
   public:
    enum Need { Hungry, Fun, Clean, Energy };

    void StatuPlusSetting(int need, float plus);  // with a word about it
    void StatuPlusSetting2(float plus);           // energy, silently: it is not saved either

    void eat(int food, int portions = 1);     // each need that the dish serves
    void takeIn(int food, int portions);      // the same in two steps: it counts first,
    void tellOfMeal(int food, int portions);  // and the bars rise when the plate is empty

    static float& value(int need);
    static int icon(int need);
    static bool tired();          // evening comes, and the player can sleep
    float share(int need) const;  // 1 is full

    void EnergySetting();
    void isStateBarSetting();  // the three others
    void showAll();            // the bars alone, while work drains them
    void flash(int need);      // it has run out

    static std::optional<int> firstLowNeed();

    float isHungryMAX = 100, isFunMAX = 100, isCleanMAX = 100, isEnergyMAX = 1000;

    void created() override;
    void languageChanged() override { showAll(); }

   private:
    void raise(int need, float plus);
    void tellOfRise(int need, float plus);

    struct Bar {  // energy has no sum beside it
        Ref<class Box> need;
        Ref<class Level> level;
        Ref<class Text> number;
        Ref<Object> plus;  // how much it rose, for a moment
        Ref<class Text> sum;
    };

    void show(const Bar& bar, float value, float most);
    void showEnergy();
    Routine Cor_StatuPlusSetting(int need, std::string plus);

    std::array<Bar, 4> bars;
    Running _cor;
};
