#pragma once

#include <functional>

#include "engine/scene/Object.h"

// An alpaca of the merge board, which follows the finger.
class DraggableItem : public Component {
   public:
    static constexpr int highestLevel = 12;

    void AlpacaSetting(int newLevel, Vec2 where);
    void standAt(Vec2 where);

    int level = 1;
    Vec2 place;  // on the meadow; while it is carried, from where
    bool isCarried = false;
    std::function<void()> onDrop;

    void bind(Binder& b) override;

   private:
    Ref<class ObjAni> _meAni;
    Ref<class Text> text_level;
};
