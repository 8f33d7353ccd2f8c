#include "engine/world/WorldTags.h"

#include <sstream>

#include "engine/base/Split.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "engine/world/Strewn.h"
#include "engine/world/TileMap.h"

namespace {

const std::map<std::string, SortLevel> levels{{"sky", SortLevel::Sky},
                                              {"ground", SortLevel::Ground},
                                              {"floor", SortLevel::Floor},
                                              {"standing", SortLevel::Standing},
                                              {"overhead", SortLevel::Overhead}};

const std::map<std::string, Layer> layers{{"Wall", Layer::Wall}, {"Door", Layer::Door}, {"Petline", Layer::Petline}};

Collider& addCollider(Object& object, Vec2 size, Layer layer) {
    object.layer = layer;
    auto& collider = object.add<Collider>();
    collider.size = size;
    return collider;
}

// Nobody walks through its feet: the row that they stand before is closed, as far as it is wide.
void addFeet(Object& thing, float width) {
    constexpr float least = 0.2f, rowBehind = 0.65f;
    Object& wall = thing.add("wall");
    const Vec2 feet = thing.worldPosition();
    wall.setWorldPosition({feet.x, std::floor(feet.y + rowBehind)});
    addCollider(wall, Vec2{std::max(width, least), least} / std::abs(thing.scale().y), Layer::Wall);
}

// What lies flat is placed by its middle; what stands, by its feet, which most drawings have just above their edge.
void addSprite(Object& object, const Element& element) {
    place(object, element);
    auto& sprite = object.add<Sprite>();
    sprite.order = static_cast<int>(element.number("order"));
    const auto* group = object.component<SortGroup>();
    if (!group || group->level >= SortLevel::Standing) sprite.ground = element.number("ground", -8);
    sprite.show(element.text("src"));
    if (element.has("solid")) addFeet(object, element.number("solid"));
}

std::vector<std::string> listOf(const Element& element, const char* attribute) {
    std::vector<std::string> list;
    std::istringstream entries(element.text(attribute));
    for (std::string entry; std::getline(entries >> std::ws, entry, ',');) list.push_back(entry);
    return list;
}

using Legend = std::map<char, std::string>;

Legend legendOf(const Element& element) {
    Legend legend;
    for (auto& entry : listOf(element, "legend")) legend[entry.at(0)] = entry.substr(2);
    return legend;
}

void addGround(Object& object, const Element& element, std::vector<std::string> lines) {
    const int beside = static_cast<int>(element.number("beside"));
    for (auto& line : lines) line = std::string(beside, line.front()) + line + std::string(beside, line.back());
    auto& map = object.add<TileMap>();
    map.read(lines, legendOf(element));
    for (auto& entry : listOf(element, "lips")) map.addLips(entry.at(0), entry.substr(2));
    object.setPosition(object.position() - Vec2(beside, lines.size() - 1));
}

// Rows of things that stand, between which people walk
void addRows(Object& object, const Element& element, std::vector<std::string> lines) {
    const Legend legend = legendOf(element);
    for (std::size_t row = 0; row < lines.size(); ++row) {
        Object& things = object.add("row");
        things.setPosition({0, -static_cast<float>(row)});
        things.add<SortGroup>();
        things.add<TileMap>().read({lines[row]}, legend);
        for (char& sign : lines[row]) sign = legend.contains(sign) ? '#' : '.';
    }
    if (element.has("solid")) addWalls(object, std::move(lines));
}

void addMap(Object& object, const Element& element) {
    place(object, element);
    const auto lines = split(element.content());
    if (element.text("level") == "standing") return addRows(object, element, lines);
    if (!element.has("level")) object.add<SortGroup>(SortLevel::Ground);
    addGround(object, element, lines);
}

void addTiles(Object& object, const Element& element) {
    place(object, element);
    if (!element.has("level")) object.add<SortGroup>(SortLevel::Ground);
    const auto count = [&](const char* side) { return static_cast<std::size_t>(element.number(side, 1)); };
    object.add<TileMap>().read(std::vector(count("h"), std::string(count("w"), '#')), {{'#', element.text("src")}});
    object.setPosition(object.position() - Vec2(0, count("h") - 1));
}

void addStrewn(Object& object, const Element& element) {
    auto& strewn = object.add<Strewn>();
    strewn.ground = element.text("on", "#").at(0);
    strewn.things = listOf(element, "src");
    strewn.share = element.number("share", strewn.share);
    strewn.size = element.number("scale", strewn.size);
    strewn.seed = static_cast<int>(element.number("seed", 1));
}

void addBounds(Object& object, Vec2 size) {
    constexpr float thick = 100;
    for (float side : {-1.f, 1.f}) {
        Object &beside = object.add("wall"), &beyond = object.add("wall");
        beside.setPosition({side * (size.x + thick) / 2, 0});
        beyond.setPosition({0, side * (size.y + thick) / 2});
        addCollider(beside, {thick, size.y}, Layer::Wall);
        addCollider(beyond, {size.x + 2 * thick, thick}, Layer::Wall);
    }
}

}  // namespace

void place(Object& object, const Element& element) {
    object.setPosition({element.number("x"), element.number("y")});
    const float scale = element.number("scale", 1);
    object.setScale({element.has("flipped") ? -scale : scale, scale});
    object.setRotation(element.number("turn"));
    if (element.has("level")) object.add<SortGroup>(levels.at(element.text("level")));
}

// Cells of the same kind that lie side by side become one wall, as wide and then as high as it gets.
void addWalls(Object& object, std::vector<std::string> lines) {
    static const std::map<char, Layer> signs{{'#', Layer::Wall}, {'D', Layer::Door}, {'P', Layer::Petline}};
    for (std::size_t top = 0; top < lines.size(); ++top)
        for (std::size_t left = 0; left < lines[top].size(); ++left) {
            const char sign = lines[top][left];
            if (sign == '.') continue;
            const std::size_t width = std::min(lines[top].find_first_not_of(sign, left), lines[top].size()) - left;
            const std::string row(width, sign);
            std::size_t bottom = top;
            for (;
                 bottom < lines.size() && lines[bottom].compare(std::min(left, lines[bottom].size()), width, row) == 0;
                 ++bottom)
                lines[bottom].replace(left, width, width, '.');

            const Vec2 size{static_cast<float>(width), static_cast<float>(bottom - top)};
            Object& wall = object.add("wall");
            wall.setPosition({left + (size.x - 1) / 2, -(top + (size.y - 1) / 2)});
            addCollider(wall, size, signs.at(sign));
        }
}

void registerWorldTags(Templates& templates) {
    templates.tags.add("place", place);
    templates.tags.add("sprite", addSprite);
    templates.tags.add("map", addMap);
    templates.tags.add("tiles", addTiles);
    templates.tags.add("strewn", addStrewn);
    templates.tags.add("walls", [](Object& object, const Element& element) {
        place(object, element);
        addWalls(object, split(element.content()));
    });
    templates.tags.add("wall", [](Object& object, const Element& element) {
        place(object, element);
        addCollider(object, {element.number("w", 1), element.number("h", 1)}, layers.at(element.text("layer", "Wall")));
    });
    templates.tags.add("end", [](Object& object, const Element& element) {
        place(object, element);
        auto& ground = addCollider(object, {element.number("w", 1), element.number("h", 1)}, Layer::Wall);
        ground.trigger = true;
        ground.touchable = false;
    });
    templates.tags.add("bounds", [](Object& object, const Element& element) {
        place(object, element);
        addBounds(object, {element.number("w"), element.number("h")});
    });
    templates.tags.add("zone", [](Object& object, const Element& element) {
        place(object, element);
        addCollider(object, {element.number("w", 1), element.number("h", 1)}, Layer::Default).trigger = true;
    });
    templates.tags.add("spot", [](Object& object, const Element& element) {
        place(object, element);
        object.tag = "Spot";
    });
    templates.tags.add("figure", [](Object& object, const Element& element) {
        place(object, element);
        if (!element.has("level")) object.add<SortGroup>();
    });
}
