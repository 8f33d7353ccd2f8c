#pragma once

#include <string_view>

#include "engine/drawing/Graphic.h"

// Panel_Black, which covers the world and the head-up display. It has three states that can't undo each other: the
// fade of a scene change, the veil over all but what the player should see, and taps that are kept off. While any of
// them lasts, no tap goes through.
class ScreenFade : public Graphic {
   public:
    // Both take 1.5 seconds of real time, and end at once when the screen is already as it should be.
    Routine FadeIn();
    Routine FadeOut();
    Routine fade(Colour from, Colour to, double seconds);
    void uncover();  // at once: somebody talks

    Routine guard(Routine scene);  // an error in it leaves nobody in the dark

    void showVeil(std::string_view colour);  // "Transparent_Purple", say; "Transparent_Black" can't be seen
    void hideVeil();

    bool keepsTapsOff() const { return colour.a > 0 || target.a > 0 || veiled || blocks > 0; }

    void created() override;
    void draw(DrawList& list, const Transform& place) override;

   private:
    friend class TapBlock;
    void block(int more);
    void update();

    Colour colour{0, 0, 0, 0}, target = colour;
    bool veiled = false;
    int blocks = 0;
};

// Taps reach neither the world nor the head-up display as long as one of these lives.
class TapBlock {
   public:
    TapBlock();
    ~TapBlock();
    TapBlock(const TapBlock&) = delete;
    TapBlock& operator=(const TapBlock&) = delete;

   private:
    Ref<ScreenFade> cover;
};
