/*
 * Draws a glyph when it is first asked for, puts it on the atlas and hands out the same region
 * afterwards. The list keeps the pictures in order of use and the map finds a key's node in it, so
 * both gain and lose entries together.
 */
#include "engine/text/GlyphPictures.h"

#include <cmath>

#include "engine/text/Font.h"

namespace {

constexpr size_t most = 6000;  // far more than one screen shows

}  // namespace

size_t GlyphPictures::Hash::operator()(const Key& key) const {
    size_t hash = std::hash<Font*>()(key.font);
    for (size_t part : {size_t(key.glyph), size_t(key.pixels), size_t(key.outline)})
        hash = (hash ^ part) * 0x9E3779B97F4A7C15u;
    return hash ^ hash >> 32;
}

const GlyphPicture& GlyphPictures::get(Font& font, std::uint32_t glyph, float pixels, float outline) {
    // Rounded to quarters, so that nearly equal sizes share a picture: 12.1 pixels gives 48 and is
    // drawn at 12.
    const Key key{&font, glyph, int(std::lround(pixels * 4)), int(std::lround(outline * 4))};
    auto [place, fresh] = places.try_emplace(key);
    if (!fresh) {
        used.splice(used.begin(), used, place->second);
        return place->second->second;
    }

    const auto [bitmap, corner] = font.draw(glyph, float(key.pixels) / 4, float(key.outline) / 4);
    const Vec2 size{float(bitmap.width), float(bitmap.height)};
    used.push_front({key, {atlas().add(bitmap), corner, size}});
    place->second = used.begin();
    if (used.size() > most) {
        // Region and key are read from the last node, so the node itself goes last.
        atlas().remove(used.back().second.region);
        places.erase(used.back().first);
        used.pop_back();
    }
    return used.front().second;
}
