#pragma once

#include <array>

#include "engine/scene/Object.h"

// The parents' garden. Its beds are the spots inside it.
class CropManager : public Component {
   public:
    static constexpr int empty = -1;
    static inline std::array<int, 6> CropGet{empty, empty, empty, empty, empty, empty};  // by bed; it isn't saved

    void CropManagerSetting();  // what has grown since the last time comes into sight

   private:
    std::array<Ref<Object>, 6> CropObj;
};
