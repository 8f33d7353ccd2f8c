#pragma once

#include <functional>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/OpenWindow.h"

// The back key of the device closes what is on top. Windows tell their state when they open (OpenWindow); whoever owns
// a state says what closes it.
class BackButtonHandler : public Component {
   public:
    Registry<BackKey, std::function<void()>> states{"back-key state"};

    void HandleBackKey();

    void created() override;
    void destroyed() override;
};
