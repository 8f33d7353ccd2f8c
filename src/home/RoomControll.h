#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

class UseCheck;

// A place of the world, and what stands in it.
class RoomControll : public Component {
   public:
    Ref<Object> Img_Food;  // on the table during meals

    void RemoveObjectFromLists(UseCheck& user) { NOT_BUILT(); }  // frees its seats at all furniture
    void DeskitemCheck() { NOT_BUILT(); }                        // shows what lies on the desk
};
