#pragma once

#include <cstdint>
#include <list>
#include <unordered_map>

#include "engine/pictures/Atlas.h"

class Font;

struct GlyphPicture {
    Region region;
    Vec2 corner, size;  // in pixels, from the glyph's start on the line
};

// The glyphs on the atlas: drawn when they are first needed. The few thousand used last stay.
class GlyphPictures {
   public:
    const GlyphPicture& get(Font& font, std::uint32_t glyph, float pixels, float outline = 0);

   private:
    struct Key {
        Font* font;
        std::uint32_t glyph;
        int pixels, outline;  // in quarters
        bool operator==(const Key&) const = default;
    };
    struct Hash {
        std::size_t operator()(const Key& key) const;
    };
    using Used = std::list<std::pair<Key, GlyphPicture>>;  // the last one first

    Used used;
    std::unordered_map<Key, Used::iterator, Hash> places;
};
