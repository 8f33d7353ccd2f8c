#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "economy/cells/Cells.h"
#include "figures/drawings/PersonDrawing.h"

class Object;

struct Progress {
    double done = 0, goal = 1;
    std::string text = {};                      // on the bar; none: 3 / 20
    std::optional<CellLook::Frame> goods = {};  // before the text

    bool reached() const { return done >= goal; }
};

// One row of a QuestList: what is asked, how far it has come, and a button.
struct QuestCard {
    CellLook picture = {};
    std::optional<Look> person = {};  // in its place
    std::string tag = {};             // under it
    std::string title = {}, note = {}, reward = {}, hint = {};
    std::optional<int> sign = {};  // of IconSprite, before the reward
    Rewards prizes = {};           // three at most, in small cells
    std::optional<Progress> progress = {};

    enum State { Open, Ready, Done } state = Open;
    std::string label = {};  // none: there is no button
    bool gems = false;       // the label is so many

    std::function<void(Object& button)> claim = nullptr;  // while it is ready; the list is filled anew afterwards
};
using QuestCards = std::vector<QuestCard>;

QuestCard::State stateOf(const Progress& progress, bool claimed = false);

std::string rewardLine(const std::string& what);  // Reward : …
std::string rewardLine(Reward reward);            // of a currency or an item
