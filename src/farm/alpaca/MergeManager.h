#pragma once

#include <vector>

#include "engine/scene/Object.h"

class DraggableItem;

// A meadow on the phone. Alpacas turn up on it while it is open, and two of a level make one of the next.
class MergeManager : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void LoadAlpaca();
    void SaveAlpaca();  // the higher ones first, which is also how they are drawn
    DraggableItem& add(int level, Vec2 place);
    void remove(DraggableItem& alpaca);
    void drop(DraggableItem& dragged);
    void MergeItems(DraggableItem& dragged, DraggableItem& target);
    Routine SpawnAlpacas();
    Rect meadow() const;  // where they may stand
    Vec2 freePlace() const;
    Vec2 besideOthers(const DraggableItem& dragged, Vec2 at) const;
    void EXSetting();

    std::vector<Ref<DraggableItem>> items;
    Running spawning;
    Ref<Object> TrsBg;
    Ref<class Text> text_sec, text_ex;
};
