#pragma once

#include <span>

#include "online/ranking/RankingEntry.h"

// How a board is shown
struct RankingBoard {
    enum class Companion { Bird, Creature, Pet };

    const std::string& key;
    int titleWord;
    std::string (*scoreText)(const RankingEntry&);
    Companion companion = Companion::Bird;

    std::string title() const;
};

std::span<const RankingBoard> rankingBoards();  // in the order of the app's menu
const RankingBoard& rankingBoard(const std::string& key);
