#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Raising the rank of clothes.
class ItemEnhance : public Component {
   public:
    void Btn_Ok2() { NOT_BUILT(); }
};
