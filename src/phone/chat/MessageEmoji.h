#pragma once

#include <array>

// What the two answer buttons of a question show
struct MessageEmoji {
    static int emoji(int npc, int question, int button) { return rows.at(npc).emoji.at(2 * question + button); }
    static int label(int npc, int question, int button) { return rows.at(npc).firstLabel + 2 * question + button; }

   private:
    struct Row {
        int firstLabel;             // of T::M2; the others follow
        std::array<int, 10> emoji;  // of EmojiSprite, two for each question
    };
    static constexpr std::array<Row, 13> rows{{
        {66, {1, 37, 1, 30, 1, 30, 1, 30, 1, 30}},
        {56, {1, 37, 30, 1, 30, 1, 52, 1, 1, 46}},
        {76, {56, 54, 14, 30, 52, 44, 14, 37, 53, 27}},
        {86, {59, 44, 59, 44, 59, 44, 59, 44, 59, 44}},
        {96, {30, 21, 30, 21, 30, 21, 30, 21, 30, 21}},
        {106, {30, 7, 10, 37, 14, 21, 55, 52, 44, 56}},
        {40, {7, 30, 56, 29, 14, 1, 14, 29}},
        {16, {41, 52, 44, 29, 14, 1, 56, 14}},
        {8, {54, 29, 52, 56, 56, 52, 1, 53}},
        {24, {52, 62, 56, 52, 56, 52, 37, 52}},
        {48, {41, 7, 56, 52, 56, 52, 1, 53}},
        {0, {19, 13, 52, 59, 53, 30, 21, 29}},
        {32, {12, 16, 44, 29, 14, 1, 46, 52}},
    }};
};
