#pragma once

#include <deque>
#include <optional>

#include "economy/rewards/Batch.h"
#include "engine/scene/Clock.h"
#include "engine/scene/Component.h"

// The reward window. It only tells of what the player has already, one batch after the other, while game time stands
// still. Features use the verbs of hub/floor/Rewards.h.
class ItemGet : public Component {
   public:
    void ItemCal(const Rewards& rewards);  // grants them; they wait to be shown
    void tellOf(const Rewards& kept);      // grants nothing; they wait, too
    void show();                           // what waits, unless it is showing something
    void setTitle(std::string title);      // of the batch on show
    void Btn_OK();

    void showCardsAfterwards() { cardsFollow = true; }

    void bind(Binder& b) override;
    void hidden() override { pause.reset(); }

   private:
    void fill(const Batch& batch);
    Routine Cor_OTLWindow(bool festive);
    void sendOff(const Batch& batch);

    std::deque<Batch> waiting;  // the first one is on show
    bool cardsFollow = false;
    std::optional<TimeHold> pause;

    Ref<Object> Obj_Scale, Confetti;  // which lies behind the cells
    Ref<class Text> text_Content, text_Catch;
    Ref<class CellGrid> List_;
};
