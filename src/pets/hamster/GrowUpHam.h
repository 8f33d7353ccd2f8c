#pragma once

#include <optional>
#include <vector>

#include "engine/scene/Object.h"
#include "pets/hamster/Hamster.h"

// October's panel: a hamster with four needs, which grows with each care that it likes.
class GrowUpHam : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override { GrowUpHamRealFirstSetting(); }

   private:
    void GrowUpHamRealFirstSetting();
    void BarSetting(std::optional<Hamster::Care> justRaised = {});
    Routine followNeeds();
    void StartHamAction(Hamster::Care care);
    Routine careFor(Hamster::Care care);

    Ref<class HamAction> _hamAction;
    Ref<class Text> title;
    std::vector<Ref<class Level>> StatBar;
    Ref<Level> GrowBar, BarIng;
    Ref<class Image> Img_food;
    Ref<class Box> cage;
    Ref<Object> PanelShdow;
};
