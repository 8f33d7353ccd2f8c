#pragma once

#include "hub/ControllCenter.h"
#include "ui/scenes/ScreenFade.h"

// The game can't be played while it is being replaced or deleted. However that ends, the veil goes.
class CloudVeil {
   public:
    CloudVeil() { cover->showVeil("Transparent_Purple"); }
    ~CloudVeil() {
        if (cover) cover->hideVeil();
    }
    CloudVeil(const CloudVeil&) = delete;
    CloudVeil& operator=(const CloudVeil&) = delete;

   private:
    const Ref<ScreenFade> cover = hub().Panel_Black;
};
