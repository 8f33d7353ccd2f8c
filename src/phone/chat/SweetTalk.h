#pragma once

#include <vector>

#include "engine/scene/Object.h"

// The choice of this week's love talk, and the next date.
class SweetTalk : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_Date();

    std::vector<Ref<class Text>> _text;
    Ref<Object> date;
};
