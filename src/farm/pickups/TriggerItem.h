#pragma once

#include <functional>
#include <optional>

#include "engine/scene/Object.h"

// Something on the ground that the player gets by walking into it. Finds.h lays out those of the game.
class TriggerItem : public Component {
   public:
    static TriggerItem& lay(Object& place, Vec2 where, std::string_view picture, float size = 1);

    std::function<bool(Object& find)> collect;  // says whether it was taken, and is gone

    void fadeAfter(double lifetime);  // nobody gets it once it fades, and it doesn't outlast the visit

    void contactBegan(Collider& other) override;
    void tick() override;

   private:
    Routine lieFor(double lifetime);

    std::optional<Running> fading;
    bool isFading = false;
};

// A dish on a table, another one each time that it is shown:
//     <zone id="Food" component="FoodOnTable" w="2" h="2"><sprite id="picture"/></zone>
class FoodOnTable : public TriggerItem {
   public:
    void shown() override;
};
