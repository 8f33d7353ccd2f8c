/*
 * Shows one of two pictures: closed from bind() on, open when something touches the zone, closed
 * again when it leaves. Bullets and monsters change nothing.
 */
#include "world/scenery/DoorTrigger.h"

#include "engine/scene/Binder.h"
#include "engine/world/Collider.h"

namespace {
bool opensDoors(const Collider& one) { return one.object().tag != "Bullet" && one.object().tag != "Monster"; }
}  // namespace

void DoorTrigger::bind(Binder& b) {
    b("open", open);
    b("closed", closed);
    show(false);
}

void DoorTrigger::show(bool opened) {
    open->setShown(opened);
    closed->setShown(!opened);
}

void DoorTrigger::contactBegan(Collider& other) {
    if (opensDoors(other)) show(true);
}

void DoorTrigger::contactEnded(Collider& other) {
    if (opensDoors(other)) show(false);
}
