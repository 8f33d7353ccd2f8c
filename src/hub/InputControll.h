#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Asks for one line of text: a name or a code.
class InputControll : public Component {
   public:
    void InputSetting(int kind, std::string question) { NOT_BUILT(); }
};
