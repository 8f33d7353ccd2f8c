#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Raising the rank of clothes.
class ItemEnhance : public Component {
   public:
    void Btn_Ok2() { NOT_BUILT(); }
};
