#pragma once

#include <cstdint>

#include "engine/Atlas.h"

class Font;

struct GlyphPicture {
    Region region;
    Vec2 corner, size;  // in pixels, from the glyph's start on the line
    bool coloured = false;
};

// Drawn when it is first needed. The few thousand used last stay on the atlas.
const GlyphPicture& glyphPicture(Font& font, std::uint32_t glyph, float pixels, float outline = 0);
