#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

class Sprite;

// A stray, or a pet that is looked after:
//     <figure component="PetDummy" kind="0" x="3" y="2"/>
class PetDummy : public Component {
   public:
    void PetFirstSetting(int kind);
    void PetJustSetting(const struct PetLook& look);

    void configure(const Element& element) override;
    void created() override;

    bool isEat = false;  // it takes no other treat meanwhile
    void GoEatMotion(int food) { NOT_BUILT(); }

   private:
    int kind = 0;
    Ref<Sprite> picture;
};
