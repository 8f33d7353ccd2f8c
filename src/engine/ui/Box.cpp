/*
 * Keeps the state of boxes and gathers what their layout needs. A change does no layout by itself:
 * changed() marks the box and those around it stale and queues the outermost one, so many changes
 * before the next layOut() cost one pass. layOut() takes a queued box through prepare(), which
 * restyles it and sorts its children into lists, then measures it, and last gives it its place.
 * Entrances follow, when styles and sizes are known. restyle() starts from the theme and puts the
 * box's own attributes on top.
 */
#include "engine/ui/Box.h"

#include <fmt/format.h>

#include "engine/base/Log.h"
#include "engine/drawing/DrawList.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Layouts.h"
#include "engine/ui/Theme.h"

namespace {

std::vector<Ref<Box>> waiting;   // the outermost boxes that have changed
std::vector<Ref<Box>> entering;  // those just shown
long layouts = 0;

constexpr float barWidth = 2.5f, barRoom = 4.5f;  // of a list's scroll bar, alone and with air around it

Colour darker(Colour colour) {
    const auto dim = [](std::uint8_t part) { return static_cast<std::uint8_t>(part * 0.95f); };
    return {dim(colour.r), dim(colour.g), dim(colour.b), colour.a};
}

}  // namespace

long layoutsDone() { return layouts; }

void layOut() {
    // Boxes that change during a pass land in a fresh list and get another round; the exchange
    // keeps them from growing the list that is being walked.
    while (!waiting.empty()) {
        ++layouts;
        for (auto& box : std::exchange(waiting, {})) {
            if (!box || !box->stale) continue;
            box->prepare();
            const float width = box->naturalWidth();
            box->place(box->home, {width, box->heightAt(width)});
        }
    }
    for (auto& box : std::exchange(entering, {}))
        if (box && box->object().shown()) enter(*box);
}

Box::Box(std::string tag, std::vector<std::string> worn, Attributes attributes)
    : tag_(std::move(tag)), looks(std::move(worn)), own(std::move(attributes)) {}

Box* Box::outer() const { return object().parent() ? object().parent()->component<Box>() : nullptr; }

void Box::changed() {
    Box* box = this;
    for (Box* next = this; next; next = box->outer()) {
        box = next;
        // The mark has to reach all the way up, because prepare() goes down into stale boxes and
        // passes by the others.
        box->stale = true;
    }
    if (std::ranges::find(waiting, box, &Ref<Box>::get) == waiting.end()) waiting.emplace_back(box);
}

void Box::shown() {
    since = scene().clock.real();
    // While it is unstyled its entrance is not known yet, so it is queued in any case.
    if (unstyled || style_.entrance != Entrance::None) entering.emplace_back(this);
}

bool Box::wears(std::string_view look) const { return std::ranges::find(looks, look) != looks.end(); }

void Box::wear(std::string_view look, bool on) {
    if (wears(look) == on) return;
    if (on) looks.emplace_back(look);
    else std::erase(looks, look);
    unstyled = true;
    changed();
}

void Box::setColour(std::string_view name) {
    const std::string* look = theme().state(*this, name);
    if (!look) return logError(fmt::format("{}: the theme has no state {}", object().path(), name));
    if (wears(*look)) return;
    // A box wears one state at a time. The new one is not worn yet, so wear() is sure to add it
    // and to report the change for both steps.
    std::erase_if(looks, [](auto& worn) { return theme().isState(worn); });
    wear(*look);
}

void Box::set(const std::string& attribute, std::string value) {
    auto place = std::ranges::find(own, attribute, &Attributes::value_type::first);
    if (place == own.end()) place = own.emplace(place, attribute, "");
    if (place->second == value) return;
    place->second = std::move(value);
    unstyled = true;
    changed();
}

void Box::setSize(Vec2 size) {
    set("w", fmt::to_string(size.x));
    set("h", fmt::to_string(size.y));
}

Rect Box::inner() const {
    const Sides& pad = style_.pad;
    // Origin in the middle, y upwards: pads of 10 left and 4 right move the middle by 3 and take
    // 14 from the width.
    return {{(pad.left - pad.right) / 2, (pad.bottom - pad.top) / 2}, {size_.x - pad.width(), size_.y - pad.height()}};
}

void Box::setScroll(const Scroll& scroll) {
    scroll_ = scroll;
    changed();
}

// Texts look like those of the box around them, and what floats over the world like the rest of the interface.
void Box::restyle() {
    unstyled = false;
    const Box *parent = outer(), *around = parent ? parent : &canvas().frame();
    style_ = theme().style(*this, around->style_.text);
    for (auto& [name, value] : own) {
        Scene::guard(&object(), [&] {
            if (!apply(style_, theme(), name, value)) throw std::invalid_argument("no attribute " + name);
        });
    }
    if (content) content->restyled();
    // They inherit the text style, so they must be styled again; stale makes prepare() visit them.
    // They pass it on to their own children in turn.
    for (auto& child : object().children())
        if (auto* box = child->component<Box>()) box->unstyled = box->stale = true;
}

void Box::prepare() {
    content = object().component<Content>();
    if (unstyled) restyle();
    natural.reset();
    known.reset();
    inside.clear();
    anchored.clear();
    for (auto& child : object().children()) {
        auto* box = child->component<Box>();
        if (!box || !child->shownSelf()) continue;
        // Before the next test, which reads the child's fresh list.
        if (box->stale) box->prepare();
        // An empty box that closes goes into neither list, so it costs its parent no gap either.
        if (box->style_.closes && box->inside.empty()) {
            box->size_ = {};
            continue;
        }
        (box->style_.at || style_.flow == Flow::Layer ? anchored : inside).push_back(box);
    }
}

void Box::draw(DrawList& list, const Transform& place) {
    if (opacity < 1) list.pushOpacity(opacity);
    if (style_.plate.fill.a > 0 && size_.x > 0) {
        Plate plate = style_.plate;
        plate.lip = std::max(0.f, plate.lip - sunk);
        if (sunk > 0) plate.fill = darker(plate.fill);
        canvas().plates.draw(list, place, {{}, size_}, plate, theme().colour("shade"));
    }
    // The left edge stays where it is and the right one moves out by barRoom, so that a bar beside
    // the list is not cut off.
    if (style_.scrolls) list.pushClip(place, {{barRoom / 2, 0}, {size_.x + barRoom, size_.y}});
}

// It lies on the pad at the right edge, or just outside when there is none: never on what is in the list.
std::optional<Rect> Box::scrollBar() const {
    constexpr float ends = 5, shortest = 16;
    if (!overflows() || size_.y < shortest + 2 * ends) return std::nullopt;
    const float track = size_.y - 2 * ends, length = std::max(shortest, track * size_.y / (size_.y + overflow_));
    const float beside = (style_.pad.right < barRoom ? barRoom : -barRoom) / 2;
    // At the top the factor is 0.5, at the end -0.5. A height of 100 with an overflow of 100 has a
    // track of 90 and a bar of 45, whose middle goes from 22.5 down to -22.5.
    return Rect{{size_.x / 2 + beside, (track - length) * (0.5f - scrolled() / overflow_)}, {barWidth, length}};
}

void Box::drawOver(DrawList& list, const Transform& place) {
    constexpr float round = barWidth / 2;
    if (const auto bar = scrollBar())
        canvas().plates.fill(list, place, *bar, {round, round, round, round}, theme().colour("scroll-bar"));
}
