#pragma once

#include "engine/scene/Component.h"

// Tells the player when the saved game is in trouble: what was damaged, and that nothing can be saved.
class SaveNotices : public Component {
   public:
    static void askToQuit();  // and says what would be lost
    static bool mayClose();   // the window, without that question

    void tick() override;

   private:
    bool told = false;
};
