#pragma once

#include "figures/PetFigure.h"

// A dog that lives in a place: it walks somewhere near its own spot, rests there, and walks on.
//     <figure component="isDog_Action" kind="0" x="3" y="2"/>
class isDog_Action : public PetFigure {
   public:
    void configure(const Element& element) override;
    void created() override;
    void shown() override { start(MainLoop()); }

   private:
    Routine MainLoop();

    int kind = 0;
    std::optional<Cell> haunt;
};
