#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/pictures/Atlas.h"

// One face of a font file. Measures are parts of the type size, up is positive.
class Font {
   public:
    explicit Font(const std::string& file, int face = 0);  // below the folder of the system's fonts
    ~Font();

    bool has(char32_t sign) const;

    struct Glyph {
        std::uint32_t id;
        std::uint32_t from;  // its first byte in the text
        Vec2 shift;
        float advance;
    };
    // Stays until the next call.
    const std::vector<Glyph>& shape(std::string_view text);

    struct Picture {
        Bitmap bitmap;
        Vec2 corner;  // lower left, in pixels from the glyph's start on the line
    };
    // In white; with an outline only that, in pixels to both sides of the edge. Emoji have their own colours.
    Picture draw(std::uint32_t glyph, float pixels, float outline = 0);
    bool coloured() const;
    Picture original(std::uint32_t glyph);  // an emoji in the size that the file has it

   private:
    struct Libraries;
    std::unique_ptr<Libraries> libraries;
    std::unordered_map<std::string, std::vector<Glyph>> shaped;
};
