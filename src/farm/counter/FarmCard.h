#pragma once

#include <vector>

#include "engine/scene/Object.h"

// A card on a page of the farm's counter
class FarmCard : public Component {
   public:
    virtual void fill() = 0;  // whenever the counter is
};

// One with slots, which the chooser fills
class SlotCard : public FarmCard {
   public:
    static inline int chosenSlot = 0;  // for which the chooser is open

    void bind(Binder& b) override;

   protected:
    virtual void choose() = 0;
    virtual void remove(int slot) = 0;

    std::vector<Ref<class FarmSlot>> slots;
};

void farmChanged();  // the counter and the farm show who lives there now
