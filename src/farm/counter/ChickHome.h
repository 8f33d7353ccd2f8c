#pragma once

#include "farm/counter/FarmCard.h"

// The tree house for the chicks, which is built of wood in two steps.
class ChickHome : public FarmCard {
   public:
    void fill() override;
    void bind(Binder& b) override;

   private:
    std::vector<Ref<Object>> Obj_ChickUI;  // the building site, and the finished house
    Ref<class Image> picture;
    Ref<class Text> text_chickhomeTitle, text_wood, text_chickTreeEx;
    Ref<class Level> img_chickhomeTree;
};
