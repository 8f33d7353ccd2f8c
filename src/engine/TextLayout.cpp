/*
 * Lays marked-up text out in rows and draws it. The constructor shapes the text as one endless
 * line of glyphs, cut into pieces where a line may break, then picks a scale, tears what is still
 * too wide and gathers the pieces into rows. Glyphs keep their unscaled places on that endless
 * line; a row only knows its edges, its baseline and where its glyphs end. Drawing therefore walks
 * through rows and glyphs side by side and applies the scale there.
 */
#include "engine/TextLayout.h"

#include <cmath>

#include "engine/DrawList.h"
#include "engine/Font.h"
#include "engine/Fonts.h"
#include "engine/GlyphPictures.h"
#include "engine/Markup.h"
#include "engine/TextBreaks.h"
#include "engine/TextLanguage.h"

namespace {

constexpr float ascent = 1.069f, descent = 0.293f;  // of the Latin font: all others stand on its lines
constexpr float paragraphGap = 8;
constexpr float rounding = 0.01f;

// Glyphs are drawn for the pixels of the screen and stand on whole ones. Only where a window that pops in, say, changes
// their size for a moment, they are stretched a little instead.
class PixelGrid {
   public:
    PixelGrid(const Transform& view, const Transform& place) : toPixels(view * place) {
        // The zoom is rounded to quarter powers of two, so that a moving window asks for few sizes
        // of glyphs: 1.1 becomes 2^0.25, about 1.19. A zoom of 1 stays 1.
        const float zoom = std::hypot(place.a, place.b), step = std::exp2(std::round(std::log2(zoom) * 4) / 4);
        density = std::hypot(view.a, view.b) * step;
        // Snapping to pixels would make text jitter while it grows or turns, so it is left to
        // views at an exact step and without rotation.
        resting = zoom == step && toPixels.b == 0;
    }

    float density;  // pixels a unit
    Vec2 place(Vec2 at) const { return resting ? toPixels.undo(rounded(toPixels * at)) : at; }
    Vec2 distance(Vec2 length) const { return resting ? rounded(length * density) / density : length; }

   private:
    static Vec2 rounded(Vec2 v) { return {std::round(v.x), std::round(v.y)}; }

    Transform toPixels;
    bool resting;
};

}  // namespace

TextLayout::TextLayout(std::string_view markup, const TextStyle& look, float width, float height) : style(look) {
    // No limit is infinity from here on, so the comparisons below need no special case.
    if (width <= 0) width = INFINITY;
    if (height <= 0) height = INFINITY;

    Pieces pieces = shape(markup);
    float widest = 0;
    for (auto& piece : pieces) widest = std::max(widest, piece.right - piece.left);
    // The widest piece decides: 125 in a width of 100 gives 0.8. If shrinkTo is 0.9, the scale
    // stops there and the piece has to be torn.
    if (widest > width) scale = std::max(width / widest, style.shrinkTo);

    // Pieces are measured unscaled, so the width is scaled up instead. The small extra keeps a
    // piece that fits exactly from being torn by a rounding error.
    const float room = width / scale + rounding;
    if (style.wrap && widest > room) {
        pieces = torn(pieces, room);
        fitting = false;
    }
    for (auto first = pieces.cbegin(); first != pieces.cend();) {
        // Each stretch up to a forced break is filled, and balanced, by itself.
        auto end = std::find_if(first, pieces.cend(), [](auto& piece) { return piece.endsLine; });
        if (end != pieces.cend()) ++end;
        const float length = style.balanced ? balancedRoom(first, end, room) : room;
        while (first != end) {
            auto next = rowEnd(first, end, length);
            addRow(first, next);
            first = next;
        }
    }
    fitting = fitting && size().x <= width + rounding && size().y <= height + rounding;
}

TextLayout::Pieces TextLayout::shape(std::string_view source) {
    const Markup markup(source, {style.colour, style.size, style.bold});
    const std::string_view text = markup.text;
    const auto letters = lettersOf(text);
    letterCount = int(letters.size());

    Pieces pieces;
    float pen = 0;
    size_t letter = 0;
    for (auto [end, forced] : lineBreaks(text)) {
        // A break is passed over when the signs on both sides are marked unbroken. Without
        // wrapping, only forced breaks and the end of the text remain.
        const bool unbroken = !style.wrap || (markup.lookAt(end - 1).unbroken && markup.lookAt(end).unbroken);
        if (unbroken && !forced && end < text.size()) continue;

        Piece piece{0, pen, pen, forced, std::ranges::binary_search(markup.paragraphs, end)};
        auto lookAt = [&](size_t i) { return &markup.lookAt(letters[i].from); };
        auto fontAt = [&](size_t i) {
            return &fontFor(text.substr(letters[i].from, letters[i].to - letters[i].from), lookAt(i)->bold);
        };
        while (letter < letters.size() && letters[letter].from < end) {
            // Letters of one look and one font are shaped together.
            const auto* look = lookAt(letter);
            Font* font = fontAt(letter);
            size_t next = letter + 1;
            while (next < letters.size() && letters[next].from < end && lookAt(next) == look && fontAt(next) == font)
                ++next;

            const size_t from = letters[letter].from;
            // Shaping may join letters or make several glyphs of one. The glyph's byte offset
            // tells which letter it belongs to, and the drawing of the first letters and the
            // tearing of words rely on that number.
            for (auto& glyph : font->shape(text.substr(from, letters[next - 1].to - from))) {
                while (letter + 1 < next && letters[letter + 1].from <= from + glyph.from) ++letter;
                glyphs.push_back(
                    {font, glyph.id, int(letter), look->size, Vec2{pen, 0} + glyph.shift * look->size, look->colour});
                pen += glyph.advance * look->size;
                // Blanks move the pen but not the right edge, so a blank at the end of a row
                // neither makes it too wide nor shifts it when centred.
                if (text[letters[letter].from] != ' ') piece.right = pen;
            }
            letter = next;
        }
        piece.end = glyphs.size();
        pieces.push_back(piece);
    }
    return pieces;
}

// A word that is wider than its box goes on in the next line wherever it must.
TextLayout::Pieces TextLayout::torn(const Pieces& pieces, float room) const {
    Pieces result;
    size_t glyph = 0;
    for (Piece piece : pieces) {
        if (piece.right - piece.left > room)
            for (size_t i = glyph + 1; i < piece.end; ++i) {
                // Cuts before every new letter, never between glyphs of the same one; rowEnd()
                // then puts as many together as fit. Only the last part keeps the piece's marks
                // for the end of a line or paragraph.
                if (glyphs[i].letter == glyphs[i - 1].letter) continue;
                result.push_back({i, piece.left, glyphs[i].at.x});
                piece.left = glyphs[i].at.x;
            }
        glyph = piece.end;
        result.push_back(piece);
    }
    return result;
}

TextLayout::Pieces::const_iterator TextLayout::rowEnd(Pieces::const_iterator first, Pieces::const_iterator end,
                                                      float room) {
    // The search starts at the second piece, so a row takes at least one, however wide, and the
    // loops that call this come to an end.
    return std::find_if(first + 1, end, [&](auto& piece) { return piece.right - first->left > room; });
}

// The least width that takes no more rows
float TextLayout::balancedRoom(Pieces::const_iterator first, Pieces::const_iterator end, float room) {
    auto rowsIn = [&](float width) {
        int count = 0;
        for (auto next = first; next != end; ++count) next = rowEnd(next, end, width);
        return count;
    };
    // Halves the range between a width that needs more rows and one that doesn't. Three pieces of
    // 40 in a room of 100 take two rows; 50 and 75 prove too narrow, 87.5 is enough, and the
    // search ends just above 80. The result is always a width that was tried with the wanted
    // count.
    const int wanted = rowsIn(room);
    if (wanted == 1) return room;
    float tooNarrow = 0;
    while (room - tooNarrow > 0.5f) {
        const float middle = (room + tooNarrow) / 2;
        (rowsIn(middle) > wanted ? tooNarrow : room) = middle;
    }
    return room;
}

void TextLayout::addRow(Pieces::const_iterator first, Pieces::const_iterator end) {
    const size_t start = rows.empty() ? 0 : rows.back().end;
    const auto& last = *std::prev(end);
    float size = style.size;
    // Starting from the style's size gives a row without glyphs its height too.
    for (size_t i = start; i < last.end; ++i) size = std::max(size, glyphs[i].size);

    const float height = size * std::max(style.lineHeight, textLanguage().lineHeight);
    // Centres the font's ascent and descent in the row. With size 20 and height 20 the baseline
    // lies 17.76 below the top, and both stick out by 3.62.
    const float baseline = area.y + (height + size * (ascent - descent)) / 2;
    rows.push_back({last.end, first->left, last.right, baseline});
    area = {std::max(area.x, last.right - first->left), area.y + height};
    if (last.endsParagraph) area.y += paragraphGap;
}

void TextLayout::draw(DrawList& list, const Transform& place, const Rect& box, int count) const {
    // All outlines come first, since one drawn later would cover the glyph beside it.
    if (style.outlineWidth > 0 && style.outline.a > 0) drawGlyphs(list, place, box, count, style.outlineWidth);
    drawGlyphs(list, place, box, count, 0);
}

void TextLayout::drawGlyphs(DrawList& list, const Transform& place, const Rect& box, int count, float outline) const {
    const PixelGrid grid(list.toPixels(), place);
    const float column = float(int(style.align) % 3) / 2, line = float(int(style.align) / 3) / 2;
    const float top = box.top() - (box.size.y - size().y) * line;

    size_t i = 0;
    for (auto& row : rows) {
        const float left = box.left() + (box.size.x - (row.right - row.left) * scale) * column;
        const Vec2 start = grid.place({left, top - row.baseline * scale});
        // The index runs on from row to row. Once it meets a letter beyond the count it stays
        // there, so later rows draw nothing either.
        for (; i < row.end && glyphs[i].letter < count; ++i) {
            const auto& glyph = glyphs[i];
            const bool coloured = glyph.font->coloured();
            if (coloured && outline > 0) continue;

            // The picture is asked for in pixels, and its size and corner are divided by the same
            // density to get back to units.
            const auto& picture =
                atlas().glyphs().get(*glyph.font, glyph.id, glyph.size * scale * grid.density, outline * grid.density);
            const Vec2 size = picture.size / grid.density;
            const Vec2 corner =
                start + grid.distance((glyph.at - Vec2{row.left, 0}) * scale) + picture.corner / grid.density;
            // Coloured glyphs keep their own colours and take only the transparency of the text.
            const Colour tint = coloured      ? Colour().withAlpha(glyph.colour.a)
                                : outline > 0 ? style.outline
                                              : glyph.colour;
            list.quad(picture.region, place, {corner + size / 2, size}, tint);
        }
    }
}

std::string withoutMarkup(std::string_view markup) { return Markup(markup, {}).text; }

std::string asName(std::string_view typed) {
    std::string name;
    for (char sign : typed) {
        // A no-break space keeps the parts of a name in one line.
        if (sign == ' ') name += "\u00A0";
        else name += sign;
        if (sign == '<') name += "\u2060";  // invisible, and no markup has it
    }
    return name;
}
