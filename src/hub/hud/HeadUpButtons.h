#pragma once

#include <optional>

#include "engine/scene/Component.h"

// The main buttons. Each opens a window, and closes it when it is open.
class HeadUpButtons : public Component {
   public:
    void Btn_OpenSpecUp();
    void Btn_OpenPhone();
    void Btn_OpenDummyPhone();                            // somebody calls
    void Btn_GoUniversity(std::optional<int> only = {});  // with all subjects, or with one
    void Btn_GoAlba2();
    void Btn_InfoOpen();
    void Btn_QuestOpen();
    void Btn_BirdSetting();
    void Btn_NewInvenOpen(int panel);  // of NewCosInven

    void created() override;
};
