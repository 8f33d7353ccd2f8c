#pragma once

#include <optional>

#include "engine/scene/Object.h"
#include "farm/fishing/Cast.h"

// The fishing game: a look under the water, and two buttons that steer the hook.
class FishingManager : public Component {
   public:
    void open();    // the line is out, and its energy is paid
    void giveUp();  // unless it is decided

    void bind(Binder& b) override;
    void tick() override;

   private:
    Routine fish();
    Routine Cor_ThrowFishingWeight();
    Routine Cor_FishingSuccess();
    Routine Cor_FishingFail();
    void steer(int way);
    void wiggleRod(float tilt);
    void allowSteering(bool on);
    void showCast();
    void showGauges();
    void showLine();
    void revealFish();
    void _Exit();

    std::optional<Cast> cast;
    bool steering = false;

    Ref<Object> Trs_Fish, Trs_Player, FishStick, rodTip, line;
    Ref<class Box> reach, clock;
    Ref<class Level> Img_Progress, timeBar;
    Ref<class Text> text_Progress, text_Time, text_RodBonus;
    std::vector<Ref<class Button>> controls;
};
