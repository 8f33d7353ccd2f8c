#pragma once

#include <string>
#include <vector>

#include "engine/scene/Object.h"

class RiverStone;

// One game of the contest. The entered pet jumps down the river from tube to tube until one of them sinks; which of
// the two in a row it takes makes no difference. A few rows serve the whole river: one that has left the screen at
// the top comes again at the bottom. The row that can be tapped is called NextRow.
class RiverStoneGameManager : public Component {
   public:
    void InitGame();
    void btn_GoBackHome();  // not during a game

    void bind(Binder& b) override;
    void lateTick() override;

   private:
    enum class State { Waiting, Moving, Over };

    Object& rowObject(int row) const { return *rows[row % rows.size()]; }
    void SpawnRow(int row);
    void RefreshSelectableStones();
    void showPet(int frame);
    void SelectStone(RiverStone& stone);
    Routine Co_SelectStone(Ref<RiverStone> stone);
    Routine JumpTo(Ref<RiverStone> stone);
    Routine goOn();
    Routine GameOver(Ref<RiverStone> stone);
    void RestartGame();

    State state = State::Over;
    int currentRow = 0;  // the next one, and so many were passed
    float successProbability = 50;
    Ref<RiverStone> standsOn;

    std::vector<Ref<Object>> rows;
    Ref<Object> rootParent, player, ButtonTrs, hint;
    Ref<class Text> text_SucProb, text_step, text_ticket;
};
