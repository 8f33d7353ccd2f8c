#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The seven-day board: a row for each day, with a gift in each column
class Week7Quest : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void UISetting();
    void SetListPositionByDay();

    std::vector<Ref<Object>> days;
    Ref<class ScrollView> list;
};
