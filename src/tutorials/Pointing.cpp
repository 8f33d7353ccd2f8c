/*
 * Shows the player which control to tap. A Pointing scrolls the control into view, veils the
 * screen or hushes the other buttons, and takes that back when it is destroyed. Its arrow is an
 * object of its own: in lateTick() it looks where the control is, picks the place that hides least
 * if something has changed, and swings there. Places are reckoned in the space of the arrow's
 * parent, from the middle of the window.
 */
#include "tutorials/Pointing.h"

#include <array>
#include <cmath>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Layouts.h"
#include "engine/ui/Level.h"
#include "engine/ui/Lifted.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"

namespace {

constexpr float bob = 2.5f;  // how far the arrow swings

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
        // This is how far the control's middle lies under that of the list. In a list 200 high, a
        // control 40 high and 90 below has a margin of 20; 90 + 20 is more than 100, so the list
        // scrolls on by 90. A tall control counts with a margin of 30 at most.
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

float overlap(const Rect& a, const Rect& b) {
    const float width = std::min(a.right(), b.right()) - std::max(a.left(), b.left());
    const float height = std::min(a.top(), b.top()) - std::max(a.bottom(), b.bottom());
    // Rects that lie apart give negative sides; without the clamp two of them would multiply to a
    // positive area.
    return std::max(width, 0.f) * std::max(height, 0.f);
}

// How much in there lies under this part of the screen: words above all, or the ribbon that they stand on, bars, a
// little for buttons, and of a picture, large or small, its share
float hiddenUnder(const Rect& place, Object& from, const Transform& screen) {
    constexpr float wholePicture = 200, words = 3;
    float covered = 0;
    const Vec2 middle = screen.undo(from.worldPosition());
    if (auto* text = from.component<Text>(); text && !text->markup().empty()) {
        const Box& box = from.get<Box>();
        const Rect room = box.inner();
        // A filled plate counts with its whole box, bare words with just the height that their
        // lines take up.
        covered = box.style().plate.fill.a > 0
                      ? overlap(place, {middle, box.size()})
                      : overlap(place, {middle + room.middle, {room.size.x, text->measure(room.size.x).y}});
        covered *= words;
    }
    if (from.component<Level>()) covered += overlap(place, {middle, from.get<Box>().size()});
    if (from.component<Button>()) covered += overlap(place, {middle, from.get<Box>().size()}) / 4;
    if (from.component<Image>()) {
        // A picture half hidden adds 100, whatever its size; the 1 keeps an empty one from
        // dividing by zero.
        const Vec2 size = from.get<Box>().size();
        covered += wholePicture * overlap(place, {middle, size}) / std::max(size.x * size.y, 1.f);
    }
    for (auto& child : from.children())
        if (child->shownSelf()) covered += hiddenUnder(place, *child, screen);
    return covered;
}

// That child of the whole in which the control lies
Object& partAround(Object& control, const Object& whole) {
    Object* part = &control;
    while (part->parent() && part->parent() != &whole) part = part->parent();
    return *part;
}

// The inner call finds the layer that the control is in, a sibling of “effects”, and the outer one
// the child of that layer that holds the control.
Object& windowOf(Object& control) { return partAround(control, partAround(control, *layer("effects").parent())); }

}  // namespace

Within::Within(Object& part) : lifted(lift(part)) {}

Within::~Within() {
    if (lifted) lifted->destroy();
}

Pointing::Pointing(Object& control, Veil veil)
    : only(control),
      pointedAt(control),
      arrow(templates().create("tutorials/arrow", layer("effects"))),
      list(listAround(control)),
      veils(veil != Veil::None) {
    bringIntoView(control);
    if (list) list->keepInView(&control);
    arrow->get<ObjArrow>().target = control;
    arrow->get<Box>().opacity = 0;  // until it has found its place
    arrow->show();
    if (veils) {
        control.get<Box>().wear("shines");
        hub().Panel_Black->showVeil(veil == Veil::Pale ? "Transparent_Purple" : "Transparent_Middle_Black");
    } else {
        hushOthers(control, windowOf(control));
    }
}

// What another arrow has hushed is only one more to choose from.
void Pointing::hushOthers(const Object& control, Object& window) {
    // An earlier arrow has hushed this window already, so this one just frees its control and
    // records nothing; the other buttons are left for the earlier one to restore.
    if (Box& box = control.get<Box>(); box.wears("hushed")) return box.wear("hushed", false);
    hush(control, window);
}

void Pointing::hush(const Object& control, Object& from) {
    if (&from == &control || !from.shownSelf()) return;
    if (from.component<Button>()) {
        from.get<Box>().wear("hushed");
        hushed.emplace_back(from.get<Box>());
    }
    for (auto& child : from.children()) hush(control, *child);
}

Pointing::~Pointing() {
    for (auto& button : hushed)
        if (button) button->wear("hushed", false);
    if (list) list->keepInView(nullptr);
    if (veils && pointedAt) pointedAt->get<Box>().wear("shines", false);
    if (!arrow) return;
    arrow->destroy();
    if (veils) hub().Panel_Black->hideVeil();
}

Routine pointAt(Ref<Object> control, Event untilThis, Veil veil) {
    // The Pointing lives in the routine's own frame, so arrow and tap block last until the event
    // comes and go when the routine ends.
    const Pointing pointer(*control, veil);
    co_await guide().next(untilThis);
}

void ObjArrow::lateTick() {
    Box& own = object().get<Box>();
    own.opacity = target && target->shown() ? 1 : 0;
    if (own.opacity == 0) return;
    Surroundings now = lookAround();
    // A new window size may push the control out of its list's view. Scrolling moves it, so the
    // look has to be taken again.
    if (now.window != around.window) {
        bringIntoView(*target);
        now = lookAround();
    }
    // Weighing the places walks through all that is shown in the control's layer, so it is done
    // again only when window, control or layout count differ.
    if (now != std::exchange(around, now)) place = bestPlace();
    swing();
}

ObjArrow::Surroundings ObjArrow::lookAround() const {
    const Object& screen = *object().parent();
    const Vec2 middle = screen.toWorld().undo(target->worldPosition());
    return {screen.get<Box>().size(), {middle, target->get<Box>().size()}, layoutsDone()};
}

// Its tip touches the control: in the middle of a side or, where that hides much less, nearer to a corner, where it
// is less clear what it means.
ObjArrow::Place ObjArrow::bestPlace() const {
    // An offset of 0.25 costs 50 and one of 0.4 costs 80, and a later candidate must win by more
    // than 12. If the middle of a side hides 100, a place at a quarter that hides 30 wins (30 + 50
    // = 80, below 88), and one that hides 40 does not. Where nothing has room, the first place,
    // above the control, is kept.
    constexpr float touch = 4, offScreen = 1e6f, muchLess = 12, awry = 200;
    constexpr std::array<Place, 4> sides{{{{0, 1}, 0}, {{0, -1}, 180}, {{-1, 0}, 90}, {{1, 0}, -90}}};
    // At the inner end of its swing the tip reaches 4 into the control. An arrow 40 high rests
    // with its middle 20 - 4 + 2.5 = 18.5 off the edge.
    const float beyond = object().get<Box>().size().y / 2 - touch + bob;
    Place best;
    float fewest = INFINITY;
    for (const float aside : {0.f, -0.25f, 0.25f, -0.4f, 0.4f})
        for (Place side : sides) {
            const Vec2 along{std::abs(side.outwards.y), std::abs(side.outwards.x)};
            side.middle = around.control.middle + side.outwards * (around.control.size / 2 + Vec2{beyond, beyond}) +
                          along * around.control.size * aside;
            const float harm = (hasRoom(side.middle) ? covers(side) : offScreen) + awry * std::abs(aside);
            if (harm >= fewest - muchLess) continue;
            fewest = harm;
            best = side;
        }
    return best;
}

bool ObjArrow::hasRoom(Vec2 middle) const {
    const Vec2 room = (around.window - object().get<Box>().size()) / 2;
    return std::abs(middle.x) <= room.x && std::abs(middle.y) <= room.y;
}

// On its way to and fro
float ObjArrow::covers(const Place& at) const {
    constexpr Vec2 clear{4, 2};  // around the arrow in its picture
    const Object& screen = *object().parent();
    const Vec2 swings{std::abs(at.outwards.x), std::abs(at.outwards.y)};
    return hiddenUnder({at.middle, object().get<Box>().size() - clear + swings * (2 * bob)},
                       partAround(*target, *screen.parent()), screen.toWorld());
}

void ObjArrow::swing() {
    constexpr float bobsPerSecond = 1.6f;
    const float out = bob * std::sin(static_cast<float>(scene().clock.real() * 2 * M_PI) * bobsPerSecond);
    object().setRotation(place.turned);
    object().setPosition(place.middle + place.outwards * out);
}

Object& control(Object& window, std::string_view name) {
    if (Object* found = firstShown(window, name)) return *found;
    // Throws instead of returning null, so callers get a reference that they need not test.
    throw std::out_of_range(window.path() + " shows no " + std::string(name));
}
