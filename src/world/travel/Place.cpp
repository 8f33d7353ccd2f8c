/*
 * Looks after what stands in a place: it finds marked spots, adds figures, and fits everything
 * below an object to season and weather. Spots and seasons both go through visitAll, which walks
 * the whole tree, hidden objects included. Positions from spot are in the world, while children of
 * a place count from its corner.
 */
#include "world/travel/Place.h"

#include <fmt/format.h>

#include "data/tables/Year.h"
#include "engine/drawing/Graphic.h"
#include "engine/pictures/Catalogue.h"
#include "engine/platform/App.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "home/MediaIncome.h"

namespace {

// Parents come before their children, and these in their order, which is the order that spots
// returns. visit must not add or remove siblings of the object it gets.
template <class Visit>
void visitAll(Object& object, const Visit& visit) {
    visit(object);
    for (auto& child : object.children()) visitAll(*child, visit);
}

// Panes show a grey sky. What has a drawing NAME.winter beside its own wears that on top: snow on a roof.
void wrapUp(Sprite& sprite, bool isWinter, bool isFair) {
    constexpr std::string_view dull = " dull";
    const std::string& address = sprite.shownAddress();
    const std::string path = address.substr(0, address.find_first_of(": "));
    // Works back to the bare picture, so that a second call doesn't add a second layer. On a fair
    // winter day \"hut: red dull + hut.winter: red\" is cut to \"hut: red\", then becomes \"hut:
    // red + hut.winter: red\".
    std::string plain = address.substr(0, address.find(" + " + path + "."));
    // A plus that is left belongs to a picture put together from others, which stays as it is.
    if (plain.find(" + ") != plain.npos) return;
    if (plain.ends_with(dull)) plain.resize(plain.size() - dull.size());
    const Catalogue& pictures = app().catalogue();
    std::string wrapped = plain;
    if (!isFair && pictures.hasPanes(path)) wrapped += dull;
    if (const std::string snow = path + ".winter"; isWinter && pictures.hasLayer(snow))
        wrapped += fmt::format(" + {}{}", snow, plain.substr(path.size()));
    if (wrapped != address) sprite.show(wrapped);
}

}  // namespace

// The file counts cells by their middles. Scripts count from the corner of the first cell: their (2.5, 0.5) is the
// middle of cell (2, 0).
void Place::created() {
    // The two shifts cancel out, so nothing moves in the world. Only children that are there now
    // are shifted; figures that come later are placed by the scripts' count.
    constexpr Vec2 half{0.5f, 0.5f};
    for (auto& child : object().children()) child->setPosition(child->position() + half);
    object().setPosition(-half);
}

void Place::shown() { startMediaIncomes(object()); }

std::vector<Vec2> Place::spots(std::string_view name) const {
    std::vector<Vec2> found;
    visitAll(object(), [&](const Object& one) {
        if (one.tag == "Spot" && one.name == name) found.push_back(one.worldPosition());
    });
    return found;
}

Vec2 Place::spot(std::string_view name) const {
    const auto found = spots(name);
    // A missing spot throws, with both names in the message, instead of sending somebody to a
    // wrong place.
    if (found.empty()) throw std::out_of_range(fmt::format("{} has no spot {}", object().name, name));
    return found.front();
}

// where is a world position, as spot returns it, unlike the position that MapManager::invite
// takes.
Object& Place::hire(std::string_view figure, std::string name, Vec2 where) const {
    Object& one = templates().create(figure, object());
    one.name = std::move(name);
    one.setWorldPosition(where);
    return one;
}

void showSeason(Object& below, int season, bool isFair) {
    static constexpr std::array names{"summer", "winter", "autumn", "spring"};  // in the order of Season
    visitAll(below, [&](Object& one) {
        // With season 1 an object called winter is shown, and summer, autumn and spring are
        // hidden. Objects with other names are left alone.
        if (const auto own = std::ranges::find(names, one.name); own != names.end())
            one.setShown(own - names.begin() == season);
        if (one.name == "sunshine") one.setShown(isFair);
        for (auto& component : one.components())
            if (auto* graphic = dynamic_cast<Graphic*>(component.get())) graphic->renumber("Season/", season);
        // Comes after renumber, which may have changed the picture that wrapUp reads.
        if (auto* sprite = one.component<Sprite>()) wrapUp(*sprite, season == Season::Winter, isFair);
    });
}
