#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Object.h"

// The nest that lies in every classroom in the real November. In some hours there is something in it.
class EventNest : public Component {
   public:
    static constexpr int month = 11;

    static Ref<EventNest> build(Object& room, Vec2 position) {  // it goes with the room
        NOT_BUILT();
        return {};
    }
    void ClickSetting(bool filled) { NOT_BUILT(); }
};
