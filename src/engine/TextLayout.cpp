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

// Windows that pop in change their size for a moment. Their letters are drawn in few sizes, and stretched a little.
float steady(float zoom) { return std::exp2(std::round(std::log2(zoom) * 4) / 4); }

}  // namespace

TextLayout::TextLayout(std::string_view markup, const TextStyle& look, float width, float height) : style(look) {
    if (width <= 0) width = INFINITY;
    if (height <= 0) height = INFINITY;

    Pieces pieces = shape(markup);
    float widest = 0;
    for (auto& piece : pieces) widest = std::max(widest, piece.right - piece.left);
    if (widest > width) scale = std::max(width / widest, style.shrinkTo);

    const float room = width / scale + rounding;
    if (style.wrap && widest > room) {
        pieces = torn(pieces, room);
        fitting = false;
    }
    for (auto first = pieces.cbegin(); first != pieces.cend();) {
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
            for (auto& glyph : font->shape(text.substr(from, letters[next - 1].to - from))) {
                while (letter + 1 < next && letters[letter + 1].from <= from + glyph.from) ++letter;
                glyphs.push_back(
                    {font, glyph.id, int(letter), look->size, Vec2{pen, 0} + glyph.shift * look->size, look->colour});
                pen += glyph.advance * look->size;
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
    return std::find_if(first + 1, end, [&](auto& piece) { return piece.right - first->left > room; });
}

// The least width that takes no more rows
float TextLayout::balancedRoom(Pieces::const_iterator first, Pieces::const_iterator end, float room) {
    auto rowsIn = [&](float width) {
        int count = 0;
        for (auto next = first; next != end; ++count) next = rowEnd(next, end, width);
        return count;
    };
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
    for (size_t i = start; i < last.end; ++i) size = std::max(size, glyphs[i].size);

    const float height = size * std::max(style.lineHeight, textLanguage().lineHeight);
    const float baseline = area.y + (height + size * (ascent - descent)) / 2;
    rows.push_back({last.end, first->left, last.right, baseline});
    area = {std::max(area.x, last.right - first->left), area.y + height};
    if (last.endsParagraph) area.y += paragraphGap;
}

void TextLayout::draw(DrawList& list, const Transform& place, const Rect& box, int count) const {
    const Transform& view = list.toPixels();
    const float density = std::hypot(view.a, view.b) * steady(std::hypot(place.a, place.b));
    const float column = float(int(style.align) % 3) / 2, line = float(int(style.align) / 3) / 2;
    const float top = box.top() - (box.size.y - size().y) * line;

    auto drawAll = [&](float outline) {
        size_t i = 0;
        for (auto& row : rows) {
            const float left = box.left() + (box.size.x - (row.right - row.left) * scale) * column;
            for (; i < row.end && glyphs[i].letter < count; ++i) {
                const auto& glyph = glyphs[i];
                const auto& picture =
                    atlas().glyphs().get(*glyph.font, glyph.id, glyph.size * scale * density, outline * density);
                const Vec2 start{left + (glyph.at.x - row.left) * scale, top - (row.baseline - glyph.at.y) * scale};
                const Vec2 size = picture.size / density;
                Colour colour = outline > 0 ? style.outline : glyph.colour;
                if (picture.coloured) colour = Colour().withAlpha(colour.a);
                list.quad(picture.region, place, {start + picture.corner / density + size / 2, size}, colour);
            }
        }
    };
    if (style.outlineWidth > 0 && style.outline.a > 0) drawAll(style.outlineWidth);
    drawAll(0);
}

std::string withoutMarkup(std::string_view markup) { return Markup(markup, {}).text; }

std::string asName(std::string_view typed) {
    std::string name;
    for (char sign : typed) {
        if (sign == ' ') name += "\u00A0";
        else name += sign;
        if (sign == '<') name += "\u2060";  // invisible, and no markup has it
    }
    return name;
}
