/*
 * Looks up names below root and connects taps. A name that isn't found is logged and leaves its
 * member or button unset, and the binding goes on.
 */
#include "engine/scene/Binder.h"

#include <fmt/core.h>

#include "engine/base/Log.h"
#include "engine/world/Tappable.h"

Object* Binder::find(std::string_view name) {
    Object* object = root.find(name);
    if (!object) tellMissing(name, "object");
    return object;
}

void Binder::operator()(std::string_view name, std::function<void()> tapped) {
    Object* object = find(name);
    if (!object) return;
    if (auto* tappable = object->component<Tappable>()) tappable->onTap = std::move(tapped);
    else tellMissing(name, "button");
}

void Binder::tellMissing(std::string_view name, const char* what) {
    logError(fmt::format("{}: no {} named {}", root.path(), what, name));
}
