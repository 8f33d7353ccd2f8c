#include "engine/ui/Lifted.h"

#include "engine/drawing/SceneDrawing.h"
#include "engine/ui/Canvas.h"

void Lifted::draw(DrawList& list, const Transform&) {
    if (original) drawTree(list, *original);
}

Object& lift(Object& object) {
    Object& lifted = layer("cover").add(object.name + " lifted");
    lifted.add<Lifted>(object);
    return lifted;
}
