#pragma once

#include "engine/scene/Component.h"

// The breeder's page of the service window: the way to the contest, and the one egg that is in her care.
class Breeder : public Component {
   public:
    void PetBrideSetting();  // an egg that is due hatches now

    void bind(Binder& b) override;

   private:
    Ref<class Box> button;
    Ref<class Text> text_Bride;
    Ref<class Image> Img_Bride;
};

bool anEggIsDue();
void BrideOTLCheck();
