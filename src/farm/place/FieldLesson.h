#pragma once

#include "engine/scene/Object.h"

// The bird shows how the field works: the first plot, three seeds, and what becomes of them.
class FieldLesson : public Component {
   public:
    static bool begun();  // there are no plots before

    void arrived();  // goes on where it was left
    void plotBought();

    void created() override;

   private:
    Routine showCounter();
    Routine bringSeeds();
    Routine showPlot();
    Routine explainGrowth();
    Routine leadTo(std::string spot);
};
