#pragma once

#include "engine/scene/Component.h"

// The creature collection: each creature that the player owns pays gems once in a real month, and all of them together
// a last one, once in a life.
class AlpacaQuest : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_Getgem(int index);
    void UpdateCompleteCount();

    Ref<class CellGrid> creatures;
    Ref<class QuestRow> finalReward;
};
