#pragma once

#include <vector>

#include "engine/scene/Component.h"

// Lila's concert: the hall sells out within seconds, from the front. The nearer the booked row, the more tickets.
class Event_stage : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine SelectSeatsUntilNoneLeft();
    Routine countDown();
    std::vector<Ref<class SeatButton>> freeSeats() const;
    void showOpenSeats();
    void pick(Ref<SeatButton> seat);
    void Btn_Booknow();

    std::vector<Ref<SeatButton>> SeatList;
    Ref<SeatButton> NowSelect;
    Running buyers;
    Ref<Object> Trs_SeatList, Panel_Result;
    Ref<class Text> text_Open, text_Pick, text_Countdown;
};
