#pragma once

#include "farm/counter/FarmCard.h"
#include "ui/dialogs/GetPanel.h"

bool describeAnimal(const Choice& animal);  // what it is good for, in a toast

// The animals that are kept at the farm
class AnimalSetting : public SlotCard {
   public:
    static GetPanel::Kind chooser();

    void fill() override;

   private:
    void choose() override;
    void remove(int slot) override;
};
