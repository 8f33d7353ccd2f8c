#include "engine/ui/TextField.h"

#include <fmt/format.h>

#include "engine/drawing/Camera.h"
#include "engine/platform/Device.h"
#include "engine/scene/Object.h"
#include "engine/scene/Scene.h"
#include "engine/text/TextBreaks.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"

namespace {

// One line has no room for others, nor for tabs.
std::string oneLine(std::string_view text) {
    std::string line;
    for (char letter : text)
        if (static_cast<unsigned char>(letter) >= ' ') line += letter;
    return line;
}

}  // namespace

void TextField::created() {
    Object &inside = object().add("inside"), &line = inside.add("text");
    inside.add<Box>("inside");
    line.add<Box>("text");
    words = line.add<Text>();
    cursor = inside.add("cursor");
    cursor->add<Box>("cursor");
    cursor->hide();
    onTap = [this] { open(); };
}

void TextField::set(std::string text) {
    typed = oneLine(text);
    place = typed.size();
    composing.clear();
    allChosen = false;
    show();
}

Rect TextField::pixels() const {
    const Transform toPixels = camera().toPixels() * object().toWorld();
    const Vec2 size = object().get<Box>().size();
    return {toPixels * Vec2{}, {size.x * toPixels.a, size.y * std::abs(toPixels.d)}};
}

void TextField::open() {
    if (opened) return;
    canvas().touch.type(this);
    opened = true;
    place = typed.size();
    blinking = start(blink());
    show();
}

void TextField::close() {
    opened = allChosen = false;
    composing.clear();
    blinking.stop();
    cursor->hide();
    show();
}

void TextField::shown() { show(); }

void TextField::hidden() {
    Button::hidden();
    if (opened) canvas().touch.type(nullptr);
}

Routine TextField::blink() {
    while (true) {
        cursor->setShown(!cursor->shownSelf());
        co_await realSeconds(0.5);
    }
}

void TextField::take(const TextEvent& event) {
    composing = event.composing ? event.text : "";
    if (!event.composing) insert(event.text);
    show();
}

// As much of it as the field may still hold
void TextField::insert(const std::string& text) {
    if (allChosen) erase(0, typed.size());
    std::string line = oneLine(text);
    const auto letters = lettersOf(line);
    const std::size_t used = lettersOf(typed).size(), room = most > used ? most - used : 0;
    if (letters.size() > room) line.resize(letters[room].from);
    typed.insert(place, line);
    place += line.size();
}

void TextField::erase(std::size_t from, std::size_t to) {
    typed.erase(from, to - from);
    place = from;
    allChosen = false;
}

std::size_t TextField::before() const {
    const auto letters = lettersOf(std::string_view(typed).substr(0, place));
    return letters.empty() ? 0 : letters.back().from;
}

std::size_t TextField::after() const {
    const auto letters = lettersOf(std::string_view(typed).substr(place));
    return letters.empty() ? typed.size() : place + letters.front().to;
}

void TextField::take(Key key) {
    const bool all = std::exchange(allChosen, false);
    switch (key) {
        case Key::Erase:
            all ? erase(0, typed.size()) : erase(before(), place);
            break;
        case Key::Delete:
            all ? erase(0, typed.size()) : erase(place, after());
            break;
        case Key::Left:
            place = all ? 0 : before();
            break;
        case Key::Right:
            place = all ? typed.size() : after();
            break;
        case Key::Home:
            place = 0;
            break;
        case Key::End:
            place = typed.size();
            break;
        case Key::SelectAll:
            allChosen = true;
            break;
        case Key::Copy:
        case Key::Cut:
            allChosen = all && key == Key::Copy;
            if (all) device().copy(typed);
            if (all && key == Key::Cut) erase(0, typed.size());
            break;
        case Key::Paste:
            if (all) erase(0, typed.size());
            insert(device().clipboard());
            break;
        case Key::Enter:
            if (onEnter) Scene::guard(&object(), onEnter);
            break;
        case Key::Back:
            break;
    }
    show();
}

// The line moves to the left when the cursor would leave the field.
void TextField::show() {
    const std::string left = typed.substr(0, place) + composing;
    words->setPlain(left + typed.substr(place));
    words->object().get<Box>().wear("marked", allChosen);

    layOut();  // so that it knows its own size and letters
    const Box& inside = cursor->parent()->get<Box>();
    const TextStyle& style = inside.style().text;
    const float width = TextLayout(asName(left + "|"), style, 0).size().x - TextLayout("|", style, 0).size().x;
    const float shift = std::max(0.f, width + cursor->get<Box>().size().x - inside.size().x);
    words->object().get<Box>().set("x", fmt::to_string(-shift));
    cursor->get<Box>().set("x", fmt::to_string(width - shift));
}
