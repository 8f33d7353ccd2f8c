#include "engine/text/TextLayout.h"

#include <cmath>

#include "engine/drawing/DrawList.h"
#include "engine/text/Font.h"
#include "engine/text/Fonts.h"
#include "engine/text/GlyphPictures.h"
#include "engine/text/Markup.h"
#include "engine/text/TextBreaks.h"
#include "engine/text/TextLanguage.h"

namespace {

constexpr float ascent = 1.069f, descent = 0.293f;           // of the Latin font: all others stand on its lines
constexpr float markHeight = 1.06f, markLineHeight = 1.25f;  // for stacked marks, at least
constexpr float paragraphGap = 8;
constexpr float rounding = 0.01f;

}  // namespace

// Puts a text on one endless line and cuts that into rows.
class TextLayout::Setter {
   public:
    Setter(TextLayout& layout, std::string_view source);

    float widest() const;  // of what must not break
    void tear(float room);
    void addRows(float room);

   private:
    struct Piece {  // stays on one row
        size_t end;
        float left, right;  // without the blanks after it
        float harm = 0;     // of a row that ends with it
        bool endsLine = false, endsParagraph = false;

        float width() const { return right - left; }
    };
    using Place = std::vector<Piece>::const_iterator;

    bool unbroken(size_t at) const;
    void addLetters(size_t end, Piece& piece);
    void addRow(Place first, Place end);
    std::vector<Place> rowEnds(Place first, Place end, float room) const;

    TextLayout& layout;
    const Markup markup;
    const std::vector<Letter> letters;
    std::vector<Piece> pieces;
    size_t next = 0;  // letter
    float pen = 0;
};

TextLayout::Setter::Setter(TextLayout& layout, std::string_view source)
    : layout(layout),
      markup(source, {layout.style.colour, layout.style.size, layout.style.bold}),
      letters(lettersOf(markup.text)) {
    layout.letterCount = int(letters.size());
    for (auto [end, forced, harm] : lineBreaks(markup.text)) {
        if (!forced && unbroken(end)) continue;
        Piece piece{0, pen, pen, harm, forced, std::ranges::binary_search(markup.paragraphs, end)};
        while (next < letters.size() && letters[next].from < end) addLetters(end, piece);
        piece.end = layout.glyphs.size();
        pieces.push_back(piece);
    }
}

bool TextLayout::Setter::unbroken(size_t at) const {
    if (at == markup.text.size()) return false;
    return !layout.style.wrap || (markup.lookAt(at - 1).unbroken && markup.lookAt(at).unbroken);
}

// The next letters that have one look and one font are shaped together.
void TextLayout::Setter::addLetters(size_t end, Piece& piece) {
    const std::string_view text = markup.text;
    auto lookOf = [&](const Letter& letter) { return &markup.lookAt(letter.from); };
    auto fontOf = [&](const Letter& letter) {
        return &fontFor(text.substr(letter.from, letter.to - letter.from), lookOf(letter)->bold);
    };
    const auto* look = lookOf(letters[next]);
    Font* font = fontOf(letters[next]);
    size_t last = next;
    while (last + 1 < letters.size() && letters[last + 1].from < end && lookOf(letters[last + 1]) == look &&
           fontOf(letters[last + 1]) == font)
        ++last;

    const size_t from = letters[next].from;
    for (auto& glyph : font->shape(text.substr(from, letters[last].to - from))) {
        while (next < last && letters[next + 1].from <= from + glyph.from) ++next;
        const Vec2 at = Vec2{pen, 0} + glyph.shift * look->size;
        layout.glyphs.push_back({font, glyph.id, int(next), look->size, at, look->colour});
        pen += glyph.advance * look->size;
        if (text[letters[next].from] != ' ') piece.right = pen;
    }
    next = last + 1;
}

float TextLayout::Setter::widest() const {
    float width = 0;
    for (auto& piece : pieces) width = std::max(width, piece.width());
    return width;
}

// A word that is wider than the room goes on in the next row wherever it must.
void TextLayout::Setter::tear(float room) {
    std::vector<Piece> torn;
    size_t first = 0;
    for (Piece piece : pieces) {
        const size_t end = piece.width() > room ? piece.end : first;
        for (size_t i = first + 1; i < end; ++i) {
            const Glyph& glyph = layout.glyphs[i];
            if (glyph.letter == layout.glyphs[i - 1].letter) continue;
            torn.push_back({i, piece.left, glyph.at.x});
            piece.left = glyph.at.x;
        }
        torn.push_back(piece);
        first = piece.end;
    }
    pieces = std::move(torn);
}

void TextLayout::Setter::addRows(float room) {
    for (Place first = pieces.begin(); first != pieces.end();) {
        Place end = std::find_if(first, pieces.cend(), [](auto& piece) { return piece.endsLine; });
        if (end != pieces.end()) ++end;
        for (Place last : rowEnds(first, end, room)) {
            addRow(first, last);
            first = last;
        }
    }
}

// As few rows as the room allows. Of all ways to do that, it takes the one that reads best: with rows that are about
// equally full, and that end after a sentence rather than between two words. The last one may be short, unless all are
// balanced. One row more is better than a phrase that is torn apart.
std::vector<TextLayout::Setter::Place> TextLayout::Setter::rowEnds(Place first, Place end, float room) const {
    constexpr float anotherRow = 100, tornPhrase = anotherRow + 1;
    const auto harmOfEnd = [](const Piece& piece) { return piece.harm < 1 ? piece.harm : tornPhrase; };
    struct Way {
        float harm = 0;
        Place rowEnd;
    };
    std::vector<Way> ways(end - first + 1);  // from each piece to the end
    for (Place row = end; row != first;) {
        Way& best = ways[--row - first];
        best.harm = INFINITY;
        for (Place last = row; last != end; ++last) {
            const float width = last->right - row->left;
            if (width > room && last != row) break;
            const bool isEnd = last + 1 == end;
            const float unused = isEnd && !layout.style.balanced ? 0 : std::max(0.f, 1 - width / room);
            const float harm =
                ways[last + 1 - first].harm + anotherRow + unused * unused + (isEnd ? 0 : harmOfEnd(*last));
            if (harm < best.harm) best = {harm, last + 1};
        }
    }
    std::vector<Place> ends;
    for (Place row = first; row != end; row = ends.back()) ends.push_back(ways[row - first].rowEnd);
    return ends;
}

void TextLayout::Setter::addRow(Place first, Place end) {
    const Piece& last = *std::prev(end);
    const size_t start = layout.rows.empty() ? 0 : layout.rows.back().end;
    float size = layout.style.size;
    for (size_t i = start; i < last.end; ++i) size = std::max(size, layout.glyphs[i].size);

    const bool marks = textLanguage().stackedMarks;
    const float height = size * std::max(layout.style.lineHeight, marks ? markLineHeight : 0);
    const float above = (height + size * (ascent - descent)) / 2;
    const float baseline = std::max(layout.area.y + above, marks ? size * markHeight : 0);
    layout.rows.push_back({last.end, first->left, last.right, baseline});
    layout.area.x = std::max(layout.area.x, last.right - first->left);
    layout.area.y = baseline + height - above + (last.endsParagraph ? paragraphGap : 0);
}

TextLayout::TextLayout(std::string_view markup, const TextStyle& look, float width, float height) : style(look) {
    if (width <= 0) width = INFINITY;
    if (height <= 0) height = INFINITY;

    Setter setter(*this, markup);
    const float widest = setter.widest();
    if (widest > width) scale = std::max(width / widest, style.shrinkTo);
    const float room = width / scale + rounding;
    const bool torn = style.wrap && widest > room;
    if (torn) setter.tear(room);
    setter.addRows(room);
    fitting = !torn && size().x <= width + rounding && size().y <= height + rounding;
}

// Glyphs are made for the pixels of the screen and stand on whole ones. Only while a text grows or shrinks, as in a
// window that pops in, glyphs of a few sizes are stretched.
class TextLayout::PixelGrid {
   public:
    PixelGrid(const Transform& view, const Transform& place, float zoom, bool steady)
        : place(place), toPixels(view * place), whole(steady && toPixels.b == 0) {
        density = std::hypot(view.a, view.b) * (steady ? zoom : std::exp2(std::round(std::log2(zoom) * 4) / 4));
    }

    const Transform& place;
    float density;  // pixels a unit

    Vec2 point(Vec2 at) const { return whole ? toPixels.undo(rounded(toPixels * at)) : at; }
    Vec2 distance(Vec2 length) const { return whole ? rounded(length * density) / density : length; }

   private:
    static Vec2 rounded(Vec2 v) { return {std::round(v.x), std::round(v.y)}; }

    Transform toPixels;
    bool whole;
};

void TextLayout::draw(DrawList& list, const Transform& place, const Rect& box, int letters) const {
    const float zoom = std::hypot(place.a, place.b);
    if (zoom == 0) return;
    const PixelGrid grid(list.toPixels(), place, zoom, zoom == 1 || zoom == lastZoom);
    lastZoom = zoom;
    if (style.outlineWidth > 0 && style.outline.a > 0) drawGlyphs(list, grid, box, letters, style.outlineWidth);
    drawGlyphs(list, grid, box, letters, 0);
}

void TextLayout::drawGlyphs(DrawList& list, const PixelGrid& grid, const Rect& box, int letters, float outline) const {
    const float column = float(int(style.align) % 3) / 2, line = float(int(style.align) / 3) / 2;
    const float top = box.top() - (box.size.y - size().y) * line;

    size_t i = 0;
    for (auto& row : rows) {
        const float left = box.left() + (box.size.x - (row.right - row.left) * scale) * column;
        const Vec2 start = grid.point({left, top - row.baseline * scale});
        for (; i < row.end && glyphs[i].letter < letters; ++i) {
            const auto& glyph = glyphs[i];
            const bool coloured = glyph.font->coloured();
            if (coloured && outline > 0) continue;

            const auto& picture =
                atlas().glyphs().get(*glyph.font, glyph.id, glyph.size * scale * grid.density, outline * grid.density);
            const Vec2 size = picture.size / grid.density;
            const Vec2 fromStart = grid.distance((glyph.at - Vec2{row.left, 0}) * scale);
            const Vec2 middle = start + fromStart + picture.corner / grid.density + size / 2;
            Colour tint = outline > 0 ? style.outline : glyph.colour;
            if (coloured) tint = Colour().withAlpha(tint.a);
            list.quad(picture.region, grid.place, {middle, size}, tint);
        }
    }
}

// Blanks that don't break and marks that nobody sees are there for the lines only.
std::string withoutMarkup(std::string_view markup) {
    std::string text = Markup(markup, {}).text;
    for (auto [mark, seen] :
         {std::pair<std::string_view, std::string_view>{"\u00A0", " "}, {"\u200B", ""}, {"\u2060", ""}})
        for (size_t at; (at = text.find(mark)) != text.npos;) text.replace(at, mark.size(), seen);
    return text;
}

std::string asName(std::string_view typed) {
    std::string name = "<nobr>";
    for (char sign : typed) {
        name += sign;
        if (sign == '<') name += "\u2060";  // invisible, and no markup has it
    }
    return name + "</nobr>";
}
