/*
 * Builds objects from the elements of a template: registering ties each tag to a function that
 * places the object and then adds the components it needs. Placing comes first because it may add
 * the SortGroup that sprites look at; maps and figures add one themselves only when no level is
 * given.
 */
#include "engine/WorldTags.h"

#include <sstream>

#include "engine/SortGroup.h"
#include "engine/Sprite.h"
#include "engine/Templates.h"
#include "engine/TileMap.h"

namespace {

const std::map<std::string, Level> levels{{"sky", Level::Sky},
                                          {"ground", Level::Ground},
                                          {"floor", Level::Floor},
                                          {"standing", Level::Standing},
                                          {"overhead", Level::Overhead}};

// What lies flat is placed by its middle; what stands, by its feet, which most drawings have just above their edge.
void addSprite(Object& object, const Element& element) {
    place(object, element);
    auto& sprite = object.add<Sprite>();
    sprite.order = static_cast<int>(element.number("order"));
    const auto* group = object.component<SortGroup>();
    // This relies on the order of the levels: sprites in a lower group than Standing keep their
    // own ground.
    if (!group || group->level >= Level::Standing) sprite.ground = element.number("ground", -8);
    sprite.show(element.text("src"));
}

void addMap(Object& object, const Element& element) {
    place(object, element);
    if (!element.has("level")) object.add<SortGroup>(Level::Ground);

    std::map<char, std::string> legend;
    std::istringstream entries(element.text("legend"));
    // In "g GroundTile/2" the first sign is the key, the second is skipped and the rest is the
    // tile. An entry without a second sign throws.
    for (std::string entry; std::getline(entries >> std::ws, entry, ',');) legend[entry.at(0)] = entry.substr(2);
    std::vector<std::string> lines;
    std::istringstream text(element.content());
    // Lines are split at white space, so indentation doesn't count, and a gap needs a sign that
    // isn't in the legend.
    for (std::string line; text >> line;) lines.push_back(line);

    object.add<TileMap>().read(lines, legend);
    // Cell (0, 0) is in the last line, so the object moves down: three lines at y = 5 put it at 3
    // and the first line at 5, unscaled.
    object.setPosition(object.position() - Vec2{0, static_cast<float>(lines.size()) - 1});
}

}  // namespace

void place(Object& object, const Element& element) {
    object.setPosition({element.number("x"), element.number("y")});
    const float scale = element.number("scale", 1);
    // Whether "flipped" is there decides, not its value; only x is mirrored.
    object.setScale({element.has("flipped") ? -scale : scale, scale});
    object.setRotation(element.number("turn"));
    // An unknown level throws.
    if (element.has("level")) object.add<SortGroup>(levels.at(element.text("level")));
}

void registerWorldTags(Templates& templates) {
    templates.tags.add("place", place);
    templates.tags.add("sprite", addSprite);
    templates.tags.add("map", addMap);
    templates.tags.add("figure", [](Object& object, const Element& element) {
        place(object, element);
        if (!element.has("level")) object.add<SortGroup>();
    });
}
