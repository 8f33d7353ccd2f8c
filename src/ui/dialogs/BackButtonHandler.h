#pragma once

#include <functional>
#include <utility>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"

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
        JobDetail,
        BonusWindow
    };
    static inline int currentState = MainScreen;

    Registry<int, std::function<void()>> states{"back-key state"};

    void HandleBackKey();

    void created() override;
    void destroyed() override;
};

// What lies over another screen takes the back key from it, and gives it back when this goes.
class BackKeyTaken {
   public:
    explicit BackKeyTaken(int state) : before(std::exchange(BackButtonHandler::currentState, state)) {}
    ~BackKeyTaken() { BackButtonHandler::currentState = before; }
    BackKeyTaken(const BackKeyTaken&) = delete;
    BackKeyTaken& operator=(const BackKeyTaken&) = delete;

   private:
    int before;
};
