/*
 * Builds a shop from its tag: the room behind the window with counter and clerk, the front before
 * it, and the colliders that let one in by the door alone. Nearly all of it hangs on the shop and
 * is placed from the middle of its first cell. The two thresholds are its siblings, so the shop
 * must have its own place before they are added.
 */
#include "world/scenery/ShopFront.h"

#include <fmt/format.h>

#include "engine/drawing/SortGroup.h"
#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "engine/world/WorldTags.h"
#include "npc/EmtyNPC.h"
#include "world/scenery/Sign.h"
#include "world/travel/Trigger.h"
#include "world/travel/WayIn.h"

namespace {

constexpr int width = 4, depth = 6, door = 3;  // the door's column
// Whole numbers are middles of cells, so the house reaches from -0.5 to 3.5 across and its lower
// edge lies at -0.5.
constexpr float middle = (width - 1) / 2.f, street = -0.5f;

// The drawings of a shop lie over one another. This is where the street begins on them.
constexpr float base = 486;
struct Pixel {
    float x, y;
    // Pixels count downwards, cells upwards. Pixel{0, 486} becomes (-0.5, -0.5), the lower left
    // corner of the first cell.
    Vec2 cell() const { return {x / pixelsPerCell - 0.5f, street + (base - y) / pixelsPerCell}; }
};

Object& addSprite(Object& parent, const std::string& picture, Vec2 place, std::optional<float> ground, int order = 0) {
    Object& object = parent.add("sprite");
    object.setPosition(place);
    auto& sprite = object.add<Sprite>();
    sprite.ground = ground;
    sprite.order = order;
    sprite.show(picture);
    return object;
}

void addWall(Object& parent, Vec2 from, Vec2 size) {
    Object& wall = parent.add("wall");
    wall.layer = Layer::Wall;
    // The place given is the middle of the lower left cell, but a collider is placed by its own
    // middle: from (0, 1) with a size of 4 by 5 that is (1.5, 3).
    wall.setPosition(from + (size - Vec2{1, 1}) / 2);
    wall.add<Collider>().size = size;
}

// Beside the shop, as it must be there when the front is away. It lies across the middle of its cell, so that whoever
// turns round on the threshold is either in or out.
void addTrigger(Object& shop, float y, const std::string& does) {
    Object& zone = shop.parent()->add("zone");
    zone.setPosition(shop.position() + Vec2{door, y});
    auto& threshold = zone.add<Collider>();
    threshold.trigger = true;
    threshold.size = {1, 0.15f};
    zone.add<Trigger>().setAction(does);
}

void leadToDoor(Object& shop) {
    Object& house = shop.add("house");
    house.setPosition({middle, depth / 2.f + street});
    house.add<Collider>().size = {width, depth};
    // The door is given from the middle of the house, (1.5, 2.5), and so becomes (1.5, -2.5).
    house.add<WayIn>().setDoor(Vec2{door, 0} - house.position());
}

void addShop(Object& shop, const Element& element) {
    place(shop, element);
    const std::string colours = ": " + element.text("colours"), room = element.text("room");
    addSprite(shop, "shop/inside-" + element.text("sign") + colours, Pixel{160, 280}.cell(), {})
        .add<SortGroup>(SortLevel::Floor);
    addSprite(shop, "shop/counter" + colours, Pixel{140, 468}.cell(), -4);
    if (element.has("clerk")) {
        Object& clerk = templates().create("figures/EmtyNPC", shop);
        clerk.setPosition(Pixel{140, 436}.cell());
        clerk.get<EmtyNPC>().CharacterSetting_nomal(static_cast<int>(element.number("clerk")));
        clerk.get<EmtyNPC>().setContact(false);  // seen through the window
        clerk.show();
    }

    Object& front = shop.add("front");
    front.setPosition({middle, street});
    front.add<SortGroup>();
    // The shape also chooses the snow, so each front needs a drawing of its own under Season.
    const std::string shape = element.text("front", "front");
    addSprite(front, "shop/" + shape + colours, {}, base);
    addSprite(front, "Season/" + shape + "/3", {}, base);  // snow
    addSprite(front, "shop/sign-" + element.text("sign"), {0, (base - 130) / pixelsPerCell}, {}, 1);
    if (element.has("t")) {
        Object& name = front.add("name");
        name.setPosition({0, (base - 230) / pixelsPerCell});
        name.add<Sign>().configure(element);
    }

    // The three walls fill the house but for the door's cell (3, 0), and close that one on the
    // right. It can be entered from the street below only.
    addWall(shop, {0, 0}, {door, 1});
    addWall(shop, {0, 1}, {width, depth - 1});
    addWall(shop, {width, 0}, {1, 1});  // no way leads across the threshold
    // One threshold lies in the door's cell and the other in the street cell before it, so the way
    // in and the way out are crossed at different places.
    addTrigger(shop, 0, "enter " + room);
    addTrigger(shop, -1, "leave " + room);
    leadToDoor(shop);
}

}  // namespace

void registerShopTag(Templates& templates) { templates.tags.add("shop", addShop); }
