#pragma once

#include "engine/scene/Component.h"

// The stamp card of the anniversary: a stamp for each run that ends meanwhile, and a pet for three of them.
class ObjAniver : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override { GetSetting(); }

   private:
    void GetSetting();

    Ref<class QuestRow> card;
};
