#pragma once

#include <optional>
#include <vector>

#include "ui/dialogs/BackButtonHandler.h"

// What helps in the job or in the class that is looked at, and where it comes from.
class BuffAlert : public Component {
   public:
    void Btn_exit();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override { backKey.reset(); }

   private:
    std::optional<BackKeyTaken> backKey;
    std::vector<Ref<Object>> slot_Buff;
    std::vector<Ref<class Text>> text_slotbuff;
};
