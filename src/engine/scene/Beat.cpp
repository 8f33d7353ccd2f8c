/*
 * Calls one hook on its members, whose slots hold their indices. A hook may call leave() during
 * run(), so that only blanks the entry; the next run() closes the gaps and renumbers before
 * calling.
 */
#include "engine/scene/Beat.h"

#include "engine/scene/Scene.h"

void Beat::join(Component& component) {
    component.*slot = static_cast<int>(members.size());
    members.push_back(&component);
}

void Beat::leave(Component& component) {
    if (component.*slot < 0) return;
    members[std::exchange(component.*slot, -1)] = nullptr;
    gaps = true;
}

void Beat::run() {
    if (std::exchange(gaps, false)) {
        std::erase(members, nullptr);
        for (int i = 0; Component * member : members) member->*slot = i++;
    }
    for (std::size_t i = 0; i < members.size(); ++i)
        if (Component* member = members[i]) Scene::guard(&member->object(), [&] { (member->*hook)(); });
}
