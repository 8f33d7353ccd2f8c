#pragma once

#include <functional>

#include "engine/Component.h"
#include "engine/Registry.h"

// The back key of the device closes what is on top. Screens tell their number when they open; whoever owns a number
// says what closes it.
class BackButtonHandler : public Component {
   public:
    enum State {
        MainScreen,
        Phone,
        TextInput,
        PhoneApp,
        Inventory,
        InfoWindow,
        SkillUp,
        QuestWindow,
        UniversityMenu,
        JobList,
        JobDetail
    };
    static inline int currentState = MainScreen;

    Registry<int, std::function<void()>> states{"back-key state"};

    void HandleBackKey();

    void created() override;
    void destroyed() override;
};
