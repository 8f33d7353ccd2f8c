/*
 * A palette of compile-time constants, used through the struct's name without an object. Colours
 * with a fourth number set their own alpha, from 0 to 255; the others leave it to Colour's
 * default.
 */
#pragma once

#include "engine/Vec.h"

// The colours that panels give their widgets. Equal ones keep their own names: they may part one day.
struct Colours {
    // At alpha 0 nothing of it shows, unlike Cat_Balck, which has the same red, green and blue.
    static constexpr Colour Transparent_Black{0, 0, 0, 0};
    // An alpha of 190 lets about a quarter of the background through, the 120 of the next one
    // about half.
    static constexpr Colour Transparent_Middle_Black{0, 0, 0, 190};
    static constexpr Colour Transparent_Middle_LightBlack{0, 0, 0, 120};
    static constexpr Colour Transparent_Purple{252, 239, 255, 190};
    static constexpr Colour Transparent_White{255, 255, 255, 130};
    static constexpr Colour Transparent_White200{255, 255, 255, 200};
    static constexpr Colour Transparent_red{255, 100, 100, 200};
    // Shares red, green and blue with LightGreen and MessageGreen, but a change to one of the
    // three does not reach the others.
    static constexpr Colour Transparent_rGreen{42, 214, 25, 200};
    static constexpr Colour Red{255, 67, 67};
    static constexpr Colour Green{46, 224, 56};
    static constexpr Colour CBlue{66, 191, 255};
    static constexpr Colour Purple{167, 97, 255};
    static constexpr Colour LightBlue{129, 210, 255};
    static constexpr Colour SBlue{76, 100, 241};
    static constexpr Colour Pink{255, 66, 158};
    static constexpr Colour MessagePink{255, 142, 124};
    static constexpr Colour Brown{67, 56, 31};
    static constexpr Colour LightYellow{254, 238, 192};
    static constexpr Colour Yellow{255, 201, 83};
    static constexpr Colour OrangeYellow{255, 166, 32};
    static constexpr Colour LightPink{255, 206, 198};
    static constexpr Colour Gray{130, 130, 130};
    static constexpr Colour LightPurple{203, 197, 255};
    static constexpr Colour LightGreen{42, 214, 25};
    static constexpr Colour GrayPurple{128, 110, 149};
    static constexpr Colour LightGray{200, 200, 200};
    static constexpr Colour MoreLightGray{225, 225, 225};
    static constexpr Colour DarkGray{70, 70, 70};
    static constexpr Colour Color_Nonselect{255, 225, 160};
    static constexpr Colour Cat_Balck{0, 0, 0};
    static constexpr Colour Cat_Yellow{255, 255, 114};
    static constexpr Colour MessageGreen{42, 214, 25};
    static constexpr Colour Ranking_Pink{253, 94, 171};
    static constexpr Colour Ranking_Red{255, 111, 83};
    static constexpr Colour Ranking_Orange{255, 152, 83};
};
