#pragma once

#include <optional>
#include <vector>

#include "engine/scene/Component.h"
#include "hub/floor/OpenWindow.h"
#include "hub/hud/BonusBadges.h"

// What helps in the job or in the class that is looked at, and where it comes from.
class BuffAlert : public Component {
   public:
    static void Btn_buffAlert(BonusBadges::Work work);  // opens it
    void Btn_exit();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override { open.reset(); }

   private:
    static inline BonusBadges::Work Alertbuff_kind{};
    std::optional<OpenWindow> open;
    std::vector<Ref<Object>> slot_Buff;
    std::vector<Ref<class Text>> text_slotbuff;
};
