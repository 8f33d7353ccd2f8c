#pragma once

#include <memory>
#include <string_view>

#include "engine/scene/Component.h"

// Opens the game. Until its first page stands, the screen is white.
class StartUp : public Component {
   public:
    void Start();

   private:
    Routine StartAsync();

    std::shared_ptr<void> ear;
};
