#pragma once

#include "farm/counter/FarmCard.h"
#include "ui/dialogs/GetPanel.h"

// The two creatures that work at the farm overnight
class FarmHelpers : public SlotCard {
   public:
    static GetPanel::Kind chooser();

    void fill() override;
    void bind(Binder& b) override;

   private:
    void choose() override;
    void remove(int slot) override;

    std::vector<Ref<class Text>> duties;
};
