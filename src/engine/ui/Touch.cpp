#include "engine/ui/Touch.h"

#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Draggable.h"
#include "engine/ui/Image.h"
#include "engine/ui/Lifted.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"
#include "engine/ui/ToCatch.h"
#include "engine/ui/ToConsider.h"
#include "engine/ui/ToRead.h"

namespace {

constexpr double press = 0.1;     // a usual one; slower fingers do things late
constexpr double twice = 0.25;    // many people click twice on everything
constexpr double toLook = 0.4;    // whoever taps on sooner hasn't seen what came of it
constexpr double toNotice = 0.6;  // a question under the finger
constexpr double toTakeIn = 1;    // what has come or gone, however anybody taps meanwhile
constexpr float fingertip = 22;   // smaller buttons can be tapped beside their edge, too
constexpr float dragStart = 6;    // a finger that moves less than this taps

template <class T>
T* around(const Object* object) {
    for (; object; object = object->parent())
        if (T* found = object->component<T>()) return found;
    return nullptr;
}

// One that nobody listens to leaves its taps to what it lies on.
Button* buttonAround(Object* object) {
    Button* button = around<Button>(object);
    return !button || button->onTap ? button : buttonAround(button->object().parent());
}

// With a copy of its own, because a handler may put another one in its place while it runs.
template <class... Values>
void call(const Object* owner, std::function<void(Values...)> handler, std::type_identity_t<Values>... values) {
    if (handler) Scene::guard(owner, [&] { handler(values...); });
}

// What lies over other things, be it a window, one that has opened in it, or a talk
const Object& windowAround(const Object& object) {
    const Box* outer = object.get<Box>().outer();
    return !outer || outer->style().flow == Flow::Layer ? object : windowAround(outer->object());
}

bool holdsWords(const Object& plate) {
    return std::ranges::any_of(plate.children(), [](const auto& child) {
        const auto* text = child->template component<Text>();
        return text && child->shownSelf() && !text->markup().empty();
    });
}

// Looks for what lies foremost at a place. A small button that is near enough counts when nothing before it was hit.
// Words that pass by leave taps to what lies under them; but whoever taps them doesn't mean the ground.
struct Search {
    Vec2 place;
    Object* near = nullptr;
    Object* words = nullptr;

    Object* find(Object& object) {
        if (!object.shown()) return nullptr;
        if (auto* lifted = object.component<Lifted>()) return lifted->get() ? find(*lifted->get()) : nullptr;
        const Box* box = object.component<Box>();
        if (!box) return findBelow(object);
        const Style& style = box->style();
        // Pressed, it sinks, and the finger still means it.
        const Vec2 own = object.toWorld().undo(place) - Vec2{0, box->sunk}, size = box->size();
        const bool inside = Rect{{}, size}.contains(own);
        if (style.scrolls && !inside) return nullptr;
        if (style.takesTaps == false) {
            findWords(object);
            return nullptr;
        }
        if (Object* hit = findBelow(object)) return hit;
        const auto* button = object.component<Button>();
        const bool listens = button && button->onTap;
        const bool longList = box->overflows() && object.component<ScrollView>();
        if (inside && (listens || longList || style.takesTaps || style.plate.fill.a > 0 || object.component<Image>()))
            return &object;
        const Rect touch{{}, {std::max(size.x, fingertip), std::max(size.y, fingertip)}};
        if (!near && listens && touch.contains(own)) near = &object;
        return nullptr;
    }

    Object* findBelow(Object& object) {
        for (auto child = object.children().rbegin(); child != object.children().rend(); ++child)
            if (Object* hit = find(**child)) return hit;
        return nullptr;
    }

    void findWords(Object& object) {
        if (words || !object.shownSelf()) return;
        const Box* box = object.component<Box>();
        if (box && box->style().plate.fill.a > 0 && holdsWords(object) &&
            Rect{{}, box->size()}.contains(object.toWorld().undo(place)))
            words = &object;
        for (auto& child : object.children()) findWords(*child);
    }
};

}  // namespace

Object* Touch::at(Vec2 pixels) const {
    Search search{camera().toWorld(pixels)};
    Object* hit = search.find(interface);
    if (search.near && !buttonAround(hit)) return search.near;
    return hit ? hit : search.words;
}

bool Touch::hurries() const { return scene().clock.real() - lastTap < toLook; }

bool Touch::isTooSoon(Vec2 pixels, Object* object) const {
    const double now = scene().clock.real();
    const bool again = isThereAgain(pixels);
    if (const auto* question = around<ToConsider>(object); question && again) {
        const double shownAt = question->object().get<Box>().shownAt();
        if (now - (question->forGood ? std::max(shownAt, lastTap) : shownAt) < toNotice) return true;
    }
    // On the same spot a slow finger may only repeat itself. Whoever goes elsewhere knows what is there.
    const double since = now - (again ? lastDone : lastMeant);
    if (again && since < rest(object)) return true;
    const bool isSeen = since >= toTakeIn;
    if (!hurries() || isSeen || around<ToCatch>(object)) return false;
    const auto isNew = [this](const Object& one) { return one.get<Box>().shownAt() >= lastMeant; };
    const bool isGone = !lastTapped || !lastTapped->shown() || isNew(*lastTapped);
    return (isGone && again) || (object && isNew(windowAround(*object)));
}

// Whoever taps on after a second click means each tap.
double Touch::rest(Object* object) const {
    constexpr float creeping = 0.02f;  // what moves less in a tick looks still
    // Nobody knows which line is the last.
    if (lastTapped && !lastTapped->shown() && lastTapped->component<ToRead>()) return toTakeIn;
    if (tapsOn) return 0;
    // Outdoors the view moves with whoever is on her way, and brings something else there.
    if (!object) return (camera().position - viewed).length() > creeping ? toLook : 0;
    if (onlyStopped) return twice;
    const Button* tapped = buttonAround(object);
    return tapped && &tapped->object() == lastTapped.get() && lastTapped->get<Box>().style().once ? twice : 0;
}

bool Touch::isThereAgain(Vec2 pixels) const { return (toCanvas(pixels) - tappedAt).length() <= fingertip; }

Vec2 Touch::toCanvas(Vec2 pixels) const { return interface.toWorld().undo(camera().toWorld(pixels)); }

void Touch::update() {
    for (const InputEvent& event : input().take()) {
        layOut();
        std::visit([this](auto& one) { take(one); }, event);
    }
    viewed = camera().position;
}

void Touch::take(const PointerEvent& event) {
    const Vec2 before = toCanvas(std::exchange(finger, event.at));
    if (event.kind == Pointer::Move) return move(toCanvas(finger) - before);
    if (event.kind == Pointer::Up) return up();
    Object* object = at(finger);
    pressed = finger;
    draggable = around<Draggable>(object);
    const bool counts = !isTooSoon(finger, object);
    met = counts && object;
    if (!counts) return;
    tapsOn = hurries() && isThereAgain(finger);
    onlyStopped = draggable && draggable->touched();
    lastMeant = lastDone = scene().clock.real();
    tappedAt = toCanvas(finger);
    const Button* tapped = buttonAround(object);
    lastTapped = tapped ? tapped->object() : object ? *object : interface;
    if (object) return down(*object);
    const Vec2 place = camera().toWorld(finger);
    if (camera().view().contains(place)) call(nullptr, toWorld, place);
}

void Touch::down(Object& object) {
    if (uncoveredField() && around<TextField>(&object) != field.get()) type(nullptr);
    button = buttonAround(&object);
    if (button && !button->enabled()) button = nullptr;
    if (onlyStopped) {
        lastTapped = draggable->object();
        button = nullptr;
    }
    if (!button) return;
    const Object& its = button->object();
    if (!its.component<ToCatch>() && !its.component<ToRead>()) return button->press(true);
    // By the time the finger is lifted it would be gone, or typed to its end.
    const Ref<Button> answers = std::exchange(button, nullptr);
    call(&answers->object(), answers->onTap);
}

// Whoever drags doesn't tap, and may do so at once.
void Touch::move(Vec2 by) {
    const Vec2 start = toCanvas(pressed), way = toCanvas(finger) - start;
    if (draggable && !dragging && way.length() > (draggable->canMove() ? dragStart : Draggable::slip)) {
        dragging = true;
        by = way;
        if (button) {
            std::exchange(button, nullptr)->press(false);
            lastTapped = interface;
        }
        call(&draggable->object(), draggable->onBegin, start);
    }
    if (dragging && draggable) call(&draggable->object(), draggable->onDrag, by);
}

void Touch::up() {
    const Ref<Draggable> dropped = std::exchange(draggable, nullptr);
    const Ref<Button> tapped = std::exchange(button, nullptr);
    if (std::exchange(dragging, false)) {
        if (dropped) call(&dropped->object(), dropped->onEnd);
        return;
    }
    lastTap = scene().clock.real();
    if (met) lastDone = std::max(lastMeant, lastTap - press);
    if (!tapped || !tapped->object().shown()) return;
    tapped->press(false);
    const bool still = (toCanvas(finger) - toCanvas(pressed)).length() <= dragStart;
    if (buttonAround(at(still ? pressed : finger)) != tapped.get() || !tapped->enabled()) return;
    call(&tapped->object(), tapped->onTap);
}

void Touch::type(TextField* next) {
    if (field) field->close();
    field = next;
    input().typing = next ? std::optional(next->pixels()) : std::nullopt;
}

// The innermost list under the pointer that has more to show
void Touch::take(const WheelEvent& event) {
    constexpr float notch = 36;
    for (Object* object = at(event.at); object; object = object->parent()) {
        auto* list = object->component<ScrollView>();
        if (!list || !list->canMove()) continue;
        return list->scrollTo(list->position() + event.notches * notch);
    }
}

// What lies on top holds the keys: nothing is typed under a notice.
TextField* Touch::uncoveredField() const {
    return field && around<TextField>(at(camera().toPixels(field->object().worldPosition()))) == field.get()
               ? field.get()
               : nullptr;
}

void Touch::take(const KeyEvent& event) {
    if (uncoveredField() && event.key != Key::Back) field->take(event.key);
    else call(nullptr, toGame, event.key);
}

void Touch::take(const TextEvent& event) {
    if (uncoveredField()) field->take(event);
}
