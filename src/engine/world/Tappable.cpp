#include "engine/world/Tappable.h"

#include "engine/world/Collider.h"

Tappable& addBody(Object& thing, const Rect& outline) {
    Object& body = thing.add("body");
    auto& area = body.add<Collider>();
    area.offset = outline.middle;
    area.size = outline.size;
    area.touchable = false;
    return body.add<Tappable>();
}
