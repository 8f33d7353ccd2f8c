#pragma once

#include <climits>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Vec.h"

class DrawList;
class Font;

enum class Align { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight };

struct TextStyle {
    float size = 10;
    bool bold = false;
    Colour colour{0x4A, 0x3B, 0x35};  // ink
    float lineHeight = 1.35f;         // parts of the size
    Align align = Align::TopLeft;
    bool wrap = true;
    bool balanced = false;  // lines of about the same length
    float shrinkTo = 1;     // what is too wide and must not break shrinks, to this part of its size at most
    Colour outline{0, 0, 0, 0};
    float outlineWidth = 0;
};

// A text set in lines: make it once, draw it often.
class TextLayout {
   public:
    // A width or height of 0 sets no limit.
    TextLayout(std::string_view markup, const TextStyle& style, float width, float height = 0);

    Vec2 size() const { return area * scale; }
    int lines() const { return int(rows.size()); }
    int letters() const { return letterCount; }  // as a reader counts them, with blanks
    bool fits() const { return fitting; }        // inside width and height, and no word had to be torn

    // The first letters only: the typewriter
    void draw(DrawList& list, const Transform& place, const Rect& box, int letters = INT_MAX) const;

   private:
    // The whole text stands on one endless line; every row shows a part of it.
    struct Glyph {
        Font* font;
        std::uint32_t id;
        int letter;
        float size;
        Vec2 at;
        Colour colour;
    };
    struct Row {
        size_t end;  // of its glyphs
        float left, right;
        float baseline;  // below the top of the text
    };
    class Setter;
    class PixelGrid;

    void drawGlyphs(DrawList& list, const PixelGrid& grid, const Rect& box, int letters, float outline) const;

    TextStyle style;
    std::vector<Glyph> glyphs;
    std::vector<Row> rows;
    Vec2 area;  // before shrinking
    float scale = 1;
    int letterCount = 0;
    bool fitting = true;
    mutable float lastZoom = 0;  // when it was drawn last
};

// What a reader sees
std::string withoutMarkup(std::string_view markup);

// For names that players typed: an angle bracket in them is no markup, and they stay on one line.
std::string asName(std::string_view typed);
