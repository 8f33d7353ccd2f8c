#pragma once

#include "figures/BirdFigure.h"

// A wild bird, which flies from perch to perch and sits a while on each. It sits two cells above those named:
//     <figure use="pets/wild-bird" look="13" perches="5 -2, 9 -8"/>
class BirdDummy : public BirdFigure {
   public:
    void configure(const Element& element) override;
    void created() override;
    void shown() override { start(flyAbout()); }

   private:
    Routine flyAbout();

    int look = 0;
    std::vector<Cell> TargetPos;
};
