#include "Screen.h"

#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "world/scenery/Sign.h"

namespace {

using Objects = std::vector<Object*>;

void collect(Object& object, Objects& shown) {
    if (!object.shown()) return;
    shown.push_back(&object);
    for (auto& child : object.children()) collect(*child, shown);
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

Objects those(Objects objects, const std::function<bool(const Object&)>& fits) {
    std::erase_if(objects, [&](Object* object) { return !fits(*object); });
    return objects;
}

Objects named(Object& outer, const std::string& name) {
    const Objects all = allShown(outer);
    if (name.ends_with('*'))
        return those(all, [&](auto& one) { return one.name.starts_with(name.substr(0, name.size() - 1)); });
    if (!name.starts_with('~')) return those(all, [&](auto& one) { return one.name == name; });
    const std::string words = name.substr(1);
    const Objects exact = those(all, [&](auto& one) { return ownWords(one) == words; });
    if (!exact.empty()) return exact;
    return those(all, [&](auto& one) { return ownWords(one).value_or("").find(words) != words.npos; });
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
    Objects shown;
    collect(outermost, shown);
    return shown;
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
    return those(allShown(scene().root()), [](const Object& object) {
        return object.component<Button>() && within(canvas().touch.at(pixelOf(object)), &object);
    });
}

std::string wordsOn(Object& object) {
    Words words;
    for (Object* one : allShown(object))
        if (const auto own = ownWords(*one)) words.push_back(*own);
    const auto first = std::ranges::find_if(words, [](auto& one) { return !one.empty(); });
    return fmt::to_string(fmt::join(first, words.end(), " "));
}

Vec2 pixelOf(const Object& object) { return camera().toPixels(object.worldPosition()); }

std::string whyOutOfReach(Object& object) {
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
