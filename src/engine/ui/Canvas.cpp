/*
 * Builds the interface as one box with a box for each layer inside, and ties it to the phases of
 * the tick: touches in Input, layout in Camera. follow() comes before layOut() there, since a new
 * size of the view makes the outermost box stale.
 */
#include "engine/ui/Canvas.h"

#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"

namespace {

Canvas* current = nullptr;

// From back to front
constexpr std::array layers{"hud",  "windows", "phone",  "popups", "dialogs", "cover",
                            "talk", "results", "notice", "toast",  "effects"};

}  // namespace

Canvas& canvas() { return *current; }

Canvas::Canvas(Object& world, Object& interface) : touch(interface), world(world), interface(interface) {
    current = this;
    interface.add<Box>("interface");
    for (const char* name : layers) interface.add(name).add<Box>("layer", std::vector<std::string>{name});
    follow();
    scene().each(Phase::Input, [this] { touch.update(); });
    scene().each(Phase::Camera, [this] {
        follow();
        layOut();
    });
}

Canvas::~Canvas() {
    touch.type(nullptr);
    current = nullptr;
}

void Canvas::follow() {
    constexpr float width = 270, height = 480, larger = 1.3f;
    const Rect seen = camera().view();
    const float ratio = seen.size.x / seen.size.y;
    // A tall view with a ratio of 0.5 gets 540 units, so that it stays 270 wide; a wide one gets
    // about 369, which makes everything larger.
    const float units = ratio > 1 ? height / larger : std::max(height, width / ratio);
    interface.setPosition(seen.middle);
    interface.setScale(seen.size.y / units);
    // Setting the size just when it differs spares a layout in each tick.
    if (const Vec2 now{units * ratio, units}; now != size) interface.get<Box>().setSize(size = now);
}

const Box& Canvas::frame() const { return interface.get<Box>(); }

Object& Canvas::layer(std::string_view name) {
    if (name == "world") return world;
    for (auto& child : interface.children())
        if (child->name == name) return *child;
    throw std::invalid_argument("no layer " + std::string(name));
}
