#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The message box of the whole game. Its code tells what OK and close do.
class NoticeDialog : public Component {
   public:
    void NomalNoticeSetting(int code, std::string text) { NOT_BUILT(); }
};
