#pragma once

#include "engine/scene/Object.h"

// The player in the result panel cheers, or sinks down before a banner that unrolls.
class ResultAnim : public Component {
   public:
    void FirstSetting(bool success, int accessory = -1);  // or the own one

    void bind(Binder& b) override;

   private:
    Ref<class ImgPlayerAnim> figure;
    Ref<class Box> FailPanel;
};
