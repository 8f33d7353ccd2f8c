#include "engine/ui/Text.h"

#include <fmt/format.h>

#include "engine/drawing/DrawList.h"
#include "engine/scene/Object.h"
#include "engine/scene/Scene.h"

namespace {

std::function<std::string(std::string_view)> textSource = [](std::string_view key) { return std::string(key); };

constexpr float rounding = 0.01f;  // a box exactly as wide as its words holds them

}  // namespace

void setTextSource(std::function<std::string(std::string_view)> source) { textSource = std::move(source); }

void Text::set(std::string markup) {
    key.clear();
    visible = INT_MAX;
    if (markup == words) return;
    words = std::move(markup);
    forget();
    object().get<Box>().changed();
}

void Text::setKey(std::string next) {
    set(textSource(next));
    key = std::move(next);
}

void Text::languageChanged() {
    if (!key.empty()) words = textSource(key);
    forget();
    object().get<Box>().changed();
}

void Text::setSize(float size) { object().get<Box>().set("size", fmt::to_string(size)); }
void Text::setColour(std::string_view name) { object().get<Box>().set("ink", std::string(name)); }

void Text::forget() {
    unbroken.reset();
    broken.reset();
}

const TextLayout& Text::layout(float room) {
    const TextStyle& style = object().get<Box>().style().text;
    if (!unbroken) unbroken.emplace(words, style, 0);
    if (unbroken->size().x <= room + rounding) return *unbroken;
    if (!broken || brokenAt != room) {
        broken.emplace(words, style, room);
        brokenAt = room;
    }
    return *broken;
}

Vec2 Text::measure(float room) { return layout(room).size(); }

void Text::draw(DrawList& list, const Transform& place) {
    const Rect room = object().get<Box>().inner();
    layout(room.size.x).draw(list, place, room, visible);
}

bool Text::fits() {
    const Rect room = object().get<Box>().inner();
    const TextLayout& text = layout(room.size.x);
    return text.fits() && text.size().x <= room.size.x + rounding && text.size().y <= room.size.y + rounding;
}

Routine Text::typeOut(double lettersPerSecond) {
    const int all = layout(Style::open).letters();
    for (double typed = 0; typed < all; typed += lettersPerSecond * scene().clock.delta()) {
        visible = static_cast<int>(typed);
        co_await nextTick();
    }
    showAll();
}
