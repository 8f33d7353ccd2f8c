#pragma once

#include "data/tables/Year.h"
#include "engine/scene/Object.h"

// The nest that lies in every classroom in the real November. In some hours there is something in it.
class EventNest : public Component {
   public:
    static constexpr int month = Month::November;

    static Ref<EventNest> build(Object& room, Vec2 position);  // it goes with the room
    void ClickSetting(bool filled);

    void bind(Binder& b) override;
    void shown() override { ClickSetting(false); }

   private:
    void collect();

    bool canClick = false;
    Ref<class Sprite> _img;
};
