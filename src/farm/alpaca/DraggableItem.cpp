/*
 * Lets a finger carry an alpaca across the board. Dragging moves just the object, while place
 * keeps the last settled position until standAt sets both.
 */
#include "farm/alpaca/DraggableItem.h"

#include "engine/scene/Binder.h"
#include "engine/ui/Draggable.h"
#include "engine/ui/Text.h"
#include "ui/effects/ObjAni.h"

void DraggableItem::bind(Binder& b) {
    b("_meImg", _meAni);
    b("text_level", text_level);
    auto& finger = object().add<Draggable>();
    finger.onBegin = [this](Vec2) {
        isCarried = true;
        object().toFront();
    };
    finger.onDrag = [this](Vec2 by) { object().setPosition(object().position() + by); };
    finger.onEnd = [this] {
        // Cleared before onDrop, which saves the board and may even destroy this object in a
        // merge, so nothing may follow that call.
        isCarried = false;
        onDrop();
    };
}

void DraggableItem::AlpacaSetting(int newLevel, Vec2 where) {
    level = std::clamp(newLevel, 1, highestLevel);
    // Levels count from 1, pictures from 0.
    _meAni->AniImageSetting({pictures().get("Sp_Alpaca", level - 1), pictures().get("Sp_Alpaca2", level - 1)});
    text_level->set(std::to_string(level));
    standAt(where);
}

void DraggableItem::standAt(Vec2 where) {
    place = where;
    object().setPosition(where);
}
