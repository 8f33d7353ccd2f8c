#include "Screen.h"

#include <fmt/format.h>

#include <algorithm>
#include <optional>
#include <regex>

#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "figures/ways/Walker.h"
#include "world/scenery/Sign.h"

namespace {

using Objects = std::vector<Object*>;

// Steps that wait search the whole scene in every tick: this is where a long story spends its time.
void collect(Object& object, const auto& fits, Objects& found) {
    if (!object.shown()) return;
    if (fits(object)) found.push_back(&object);
    for (auto& child : object.children()) collect(*child, fits, found);
}

Objects those(Object& outermost, const auto& fits) {
    Objects found;
    collect(outermost, fits, found);
    return found;
}

bool within(const Object* object, const Object* outer) {
    while (object && object != outer) object = object->parent();
    return object;
}

std::optional<std::string> ownWords(const Object& object) {
    const auto* text = object.component<Text>();
    const auto* sign = object.component<Sign>();
    if (!text && !sign) return {};
    std::string words = text ? withoutMarkup(text->markup()) : sign->said();
    std::ranges::replace(words, '\n', ' ');
    return words;
}

Objects saying(Object& outer, std::string_view words) {
    Objects holding = those(outer, [words](const Object& one) {
        const auto own = ownWords(one);
        return own && own->find(words) != own->npos;
    });
    Objects exact = holding;
    std::erase_if(exact, [words](const Object* one) { return ownWords(*one) != words; });
    return exact.empty() ? holding : exact;
}

Objects named(Object& outer, std::string_view name) {
    if (name.starts_with('~')) return saying(outer, name.substr(1));
    if (!name.ends_with('*')) return those(outer, [name](const Object& one) { return one.name == name; });
    name.remove_suffix(1);
    return those(outer, [name](const Object& one) { return one.name.starts_with(name); });
}

Objects nearest(Object& text, const std::string& name) {
    Objects found;
    for (Object* outer = &text; outer && found.empty(); outer = outer->parent()) found = named(*outer, name);
    return found;
}

// A text is tapped by way of the button that it stands on.
Object& tapped(Object& object) {
    for (Object* outer = &object; outer && object.component<Text>(); outer = outer->parent())
        if (outer->component<Button>()) return *outer;
    return object;
}

}  // namespace

std::vector<Object*> allShown(Object& outermost) {
    return those(outermost, [](const Object&) { return true; });
}

std::vector<Object*> findAll(const std::string& path) {
    layOut();
    Objects found{&scene().root()};
    bool afterText = false;
    for (std::size_t from = 0, to = 0; from < path.size(); from = to + 1) {
        to = std::min(path.find('/', from), path.size());
        const std::string name = path.substr(from, to - from);
        for (Object* outer : std::exchange(found, {}))
            for (Object* one : afterText ? nearest(*outer, name) : named(*outer, name))
                if (std::ranges::find(found, one) == found.end()) found.push_back(one);
        afterText = name.starts_with('~');
    }
    return found;
}

Object& findShown(const std::string& name) {
    const Objects found = findAll(name);
    if (found.empty()) fail(name + " is not shown");
    return *found.front();
}

Object* findReachable(const std::string& name) {
    const Objects found = findAll(name);
    for (Object* object : found)
        if (whyOutOfReach(*object).empty()) return object;
    return found.empty() || found.front()->component<Button>() ? nullptr : found.front();
}

std::vector<Object*> buttonsInReach() {
    layOut();
    return those(scene().root(), [](const Object& object) {
        return object.component<Button>() && within(canvas().touch.at(pixelOf(object)), &object);
    });
}

std::string faultsOfTexts() {
    static const std::regex placeholder(R"(\{\w+(:[^}]*)?\})"), thousands(R"((^|[^#\w=.,-])\d{4,}([ /<)]|$))");
    layOut();
    std::string faults;
    for (Object* object : allShown(scene().root())) {
        auto* text = object->component<Text>();
        if (!text) continue;
        if (!text->fits()) faults += fmt::format("\n    {} has no room for \"{}\"", object->path(), text->markup());
        if (std::regex_search(text->markup(), thousands))
            faults += fmt::format("\n    {} has no separator: \"{}\"", object->path(), text->markup());
        if (std::regex_search(text->markup(), placeholder))
            faults += fmt::format("\n    {} is not filled in: \"{}\"", object->path(), text->markup());
    }
    return faults;
}

std::string wordsOn(Object& object) {
    Words words;
    for (Object* one : allShown(object))
        if (const auto own = ownWords(*one)) words.push_back(*own);
    const auto first = std::ranges::find_if(words, [](auto& one) { return !one.empty(); });
    return fmt::to_string(fmt::join(first, words.end(), " "));
}

Area outlineOf(const Object& thing) {
    if (auto* sprite = thing.component<Sprite>())
        if (const auto ink = sprite->ink())
            return {thing.toWorld() * ink->middle,
                    {ink->size.x * thing.toWorld().a / 2, ink->size.y * thing.toWorld().d / 2}};
    for (auto& part : thing.children())
        if (part->shownSelf() && part->component<Sprite>()) return outlineOf(*part);
    const auto* ground = thing.component<Collider>();
    return ground ? ground->area() : Area{thing.worldPosition(), {}};
}

Vec2 pixelOf(const Object& object) {
    constexpr Vec2 waist{0, 0.6f};
    if (object.component<Walker>()) return camera().toPixels(object.worldPosition() + waist);
    return camera().toPixels(object.component<Tappable>() ? outlineOf(object).middle : object.worldPosition());
}

std::string whyOutOfReach(Object& object) {
    if (!object.component<Box>() && !camera().view().contains(camera().toWorld(pixelOf(object))))
        return "it is outside the screen";
    const Object &target = tapped(object), *hit = canvas().touch.at(pixelOf(object));
    if (object.component<Box>() ? !within(hit, &target) : hit != nullptr)
        return hit ? hit->path() + " lies over it" : "no finger reaches it";
    const auto* button = target.component<Button>();
    return button && !button->enabled() ? "it is switched off" : "";
}

std::string whyOutOfReach(Vec2 cell) {
    if (!camera().view().contains(cell)) return "the cell is outside the screen";
    const Object* over = canvas().touch.at(camera().toPixels(cell));
    return over ? over->path() + " lies over it" : "";
}

Vec2 takeTarget(Words& words) {
    if (words.empty()) fail("this step needs more words");
    const std::string name = words.front();
    words.erase(words.begin());
    if (name != "cell" && name != "screen") {
        for (Object* object : findAll(name))
            if (whyOutOfReach(*object).empty()) return pixelOf(*object);
        fail(whyOutOfReach(findShown(name)));
    }
    if (words.size() < 2) fail("two numbers follow");
    const Vec2 place{number(words[0]), number(words[1])};
    words.erase(words.begin(), words.begin() + 2);
    const Rect seen = camera().view();
    if (name == "screen")
        return camera().toPixels({seen.left() + place.x * seen.size.x, seen.top() - place.y * seen.size.y});
    if (const std::string why = whyOutOfReach(place); !why.empty()) fail(why);
    return camera().toPixels(place);
}
