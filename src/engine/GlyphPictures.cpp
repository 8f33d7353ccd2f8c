/*
 * Keeps drawn glyphs on the atlas for as long as they are in use. A list holds them by their last
 * use and a map leads from a key into the list, so both must change together. A known glyph moves
 * to the front; a new one is drawn, and beyond 6000 the last in the list makes room.
 */
#include "engine/GlyphPictures.h"

#include <cmath>
#include <list>

#include "engine/Font.h"

namespace {

constexpr size_t most = 6000;  // far more than one screen shows

struct Key {
    const Font* font;
    std::uint32_t glyph;
    int pixels, outline;  // in quarters
    bool operator==(const Key&) const = default;
};

struct Hash {
    size_t operator()(const Key& key) const {
        size_t hash = std::hash<const void*>()(key.font);
        for (size_t part : {size_t(key.glyph), size_t(key.pixels), size_t(key.outline)})
            hash = (hash ^ part) * 0x9E3779B97F4A7C15u;
        return hash ^ hash >> 32;
    }
};

using Used = std::list<std::pair<Key, GlyphPicture>>;  // the last one first

GlyphPicture drawn(Font& font, std::uint32_t glyph, float pixels, float outline) {
    const auto [bitmap, corner] = font.draw(glyph, pixels, outline);
    return {atlas().add(bitmap), corner, {float(bitmap.width), float(bitmap.height)}, font.coloured()};
}

}  // namespace

const GlyphPicture& glyphPicture(Font& font, std::uint32_t glyph, float pixels, float outline) {
    static Used used;
    static std::unordered_map<Key, Used::iterator, Hash> places;

    // Rounded to quarters of a pixel, so nearly equal sizes share a picture: 12.1 is drawn at 12,
    // and 12.2 at 12.25.
    const Key key{&font, glyph, int(std::lround(pixels * 4)), int(std::lround(outline * 4))};
    auto [place, fresh] = places.try_emplace(key);
    if (!fresh) {
        // Splicing moves the node itself, so the iterator in the map stays valid.
        used.splice(used.begin(), used, place->second);
        return place->second->second;
    }
    used.emplace_front(key, drawn(font, glyph, float(key.pixels) / 4, float(key.outline) / 4));
    place->second = used.begin();
    if (used.size() > most) {
        // The region and the key are read from the last node, so it has to go last.
        atlas().remove(used.back().second.region);
        places.erase(used.back().first);
        used.pop_back();
    }
    return used.front().second;
}
