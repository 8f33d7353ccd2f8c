#include "tutorials/Pointing.h"

#include <cmath>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Lifted.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "hub/ControllCenter.h"

namespace {

Object* firstShown(Object& from, std::string_view name) {
    if (from.name == name) return &from;
    for (auto& child : from.children())
        if (Object* found = child->shownSelf() ? firstShown(*child, name) : nullptr) return found;
    return nullptr;
}

// A low window shows less of a list, and nobody can scroll it while the arrow is there.
void bringIntoView(Object& control) {
    layOut();
    for (Object* list = control.parent(); list; list = list->parent()) {
        auto* view = list->component<ScrollView>();
        if (!view) continue;
        const float below = -list->toWorld().undo(control.worldPosition()).y;
        const float margin = std::min(control.get<Box>().size().y / 2, 30.f);
        if (std::abs(below) + margin > list->get<Box>().size().y / 2) view->scrollTo(view->position() + below);
    }
}

List* listAround(Object& control) {
    for (Object* object = &control; object; object = object->parent())
        if (auto* list = object->component<List>()) return list;
    return nullptr;
}

}  // namespace

Within::Within(Object& part) : lifted(lift(part)) {}

Within::~Within() {
    if (lifted) lifted->destroy();
}

Pointing::Pointing(Object& control, Veil veil)
    : only(control),
      arrow(templates().create("tutorials/arrow", layer("effects"))),
      list(listAround(control)),
      veils(veil != Veil::None) {
    bringIntoView(control);
    if (list) list->keepInView(&control);
    arrow->get<ObjArrow>().target = control;
    arrow->get<Box>().opacity = 0;  // until it has found its place
    arrow->show();
    if (veils) hub().Panel_Black->showVeil(veil == Veil::Pale ? "Transparent_Purple" : "Transparent_Middle_Black");
}

Pointing::~Pointing() {
    if (list) list->keepInView(nullptr);
    if (!arrow) return;
    arrow->destroy();
    if (veils) hub().Panel_Black->hideVeil();
}

Routine pointAt(Ref<Object> control, Event untilThis, Veil veil) {
    const Pointing pointer(*control, veil);
    co_await guide().next(untilThis);
}

void ObjArrow::lateTick() {
    constexpr float touch = 4, bob = 2.5f, bobsPerSecond = 1.6f;
    Box& own = object().get<Box>();
    own.opacity = target && target->shown() ? 1 : 0;
    if (own.opacity == 0) return;

    Object& screen = *object().parent();
    if (const Vec2 now = screen.get<Box>().size(); now != std::exchange(window, now)) bringIntoView(*target);
    const Vec2 middle = screen.toWorld().undo(target->worldPosition());
    const float swing = bob * std::sin(static_cast<float>(scene().clock.real() * 2 * M_PI) * bobsPerSecond);
    // Its tip touches the control, and covers neither its picture nor its name.
    const float away = (target->get<Box>().size().y + own.size().y) / 2 - touch + bob;
    const bool fromBelow = middle.y + away + own.size().y > screen.get<Box>().size().y / 2;
    object().setRotation(fromBelow ? 180 : 0);
    object().setPosition(middle + Vec2{0, (fromBelow ? -1 : 1) * (away + swing)});
}

Object& control(Object& window, std::string_view name) {
    if (Object* found = firstShown(window, name)) return *found;
    throw std::out_of_range(window.path() + " shows no " + std::string(name));
}
