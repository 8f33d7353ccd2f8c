#pragma once

#include "farm/counter/FarmCard.h"
#include "ui/dialogs/GetPanel.h"

// The four fish of the pond, and the bonus that they bring together
class FishBuffSetting_river : public SlotCard {
   public:
    static GetPanel::Kind chooser();

    void fill() override;
    void bind(Binder& b) override;

   private:
    void choose() override;
    void remove(int slot) override;

    Ref<class Text> text_title, text_buff;
};
