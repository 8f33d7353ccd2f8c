#pragma once

#include "engine/scene/Component.h"

// Somebody's face in a panel or a list. Stands on an image.
class HEAD : public Component {
   public:
    void HeadSetting(int kind, int hair, int accessory, int skin, int icon);  // any kind but 0 shows the icon alone
    void MyHead();
    void NPCHead(int uid);
};
