#pragma once

#include "engine/scene/Object.h"

// The round icons of the home screen, which stand for a counter in town. A dot says that something waits there.
class ShortcutApps : public Component {
   public:
    void BuffAppCheck();
    static bool errandWaits();  // behind any of them

    void created() override;
};
