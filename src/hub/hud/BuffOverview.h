#pragma once

#include <array>

#include "engine/scene/Component.h"

// All bonuses that the player has now, in the settings.
class BuffOverview : public Component {
   public:
    void NowGetBuff();

    void bind(Binder& b) override;
    void shown() override { NowGetBuff(); }
    void languageChanged() override { NowGetBuff(); }

   private:
    std::array<Ref<class Text>, 5> columns;
};
