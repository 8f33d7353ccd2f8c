#pragma once

// What shows in the bubble over somebody's head. The numbers are those of IconSprite.
enum class Feeling {
    Sleepy = 0,
    Sigh = 1,
    Flustered = 8,
    Pleased = 10,
    Yummy = 13,
    Tip = 18,
    Hello = 56,
    Speechless = 69,
    Shock = 75,
    Laughing = 76,
    Surprise = 79,
    Puzzled = 82,
    Hurt = 92,
    Love = 99,
    Singing = 164,
};

// Any other icon: what somebody does, wants or talks about
constexpr Feeling thinkingOf(int icon) { return Feeling{icon}; }

// Expressions, of SkinSprite. Each suits every tone of skin.
namespace Face {
inline constexpr int Plain = 5, GrownUp = 6, Beaming = 7, Flustered = 8, Cross = 9, Staring = 12, Sleepy = 13;
inline constexpr int Surprised = 14, Shouting = 15, Tearful = 17, Crying = 18, Insisting = 19, Blushing = 20;
inline constexpr int Grinning = 21, Proud = 22, Delighted = 24, Greedy = 25, Cool = 27, Laughing = 28, Pale = 30;
inline constexpr int Shy = 31, Blank = 32, Blissful = 33, Warm = 34;
}  // namespace Face
