/*
 * Shapes words with HarfBuzz and draws their glyphs with FreeType, both from the same bytes of one
 * font file. shape gives glyph numbers and places as parts of the font size, and keeps them for
 * the next time; draw turns such a number into a picture of a given size. Faces with fixed sizes
 * count as coloured, and their pictures are scaled instead of drawn anew, without an outline.
 */
#include "engine/text/Font.h"

#include <ft2build.h>
#include <hb-ot.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_STROKER_H

#include <cmath>
#include <stdexcept>

#include "engine/pictures/ScaledBitmap.h"

namespace {

constexpr size_t mostWords = 5000;  // that stay shaped

template <auto destroy>
struct With {
    void operator()(auto* thing) const { destroy(thing); }
};

// Grey levels tell how much of a pixel the glyph covers. One clear pixel around it keeps stretched edges soft.
Bitmap whiteBitmap(const FT_Bitmap& source) {
    Bitmap bitmap{int(source.width) + 2, int(source.rows) + 2, {}};
    // White but clear, also at the border, so that stretching mixes in no dark edge. A glyph of 3
    // by 5 pixels gives 5 by 7.
    bitmap.pixels.resize(size_t(bitmap.width * bitmap.height), 0xFFFFFF);
    for (int y = 0; y < int(source.rows); ++y)
        for (int x = 0; x < int(source.width); ++x)
            bitmap.pixels[size_t((y + 1) * bitmap.width + x + 1)] |= std::uint32_t(source.buffer[y * source.pitch + x])
                                                                     << 24;
    return bitmap;
}

// Blue, green, red and alpha, in colours that are already faded
Bitmap colouredBitmap(const FT_Bitmap& source) {
    Bitmap bitmap{int(source.width), int(source.rows), {}};
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x) {
            const auto* pixel = &source.buffer[y * source.pitch + 4 * x];
            const std::uint32_t alpha = pixel[3];
            // Undoes the fading: a part of 64 at alpha 128 becomes 127. Clear pixels give 0, as
            // they can't be divided by their alpha.
            auto full = [&](std::uint32_t part) { return alpha ? std::min(part * 255 / alpha, 255u) : 0; };
            bitmap.pixels.push_back(alpha << 24 | full(pixel[0]) << 16 | full(pixel[1]) << 8 | full(pixel[2]));
        }
    return bitmap;
}

}  // namespace

// The order matters, as members are destroyed in reverse: pen and face go before freetype, and the
// face before the file, whose bytes it reads without a copy.
struct Font::Libraries {
    std::unique_ptr<hb_blob_t, With<hb_blob_destroy>> file;
    std::unique_ptr<hb_font_t, With<hb_font_destroy>> font;
    std::unique_ptr<hb_buffer_t, With<hb_buffer_destroy>> buffer;
    std::unique_ptr<FT_LibraryRec_, With<FT_Done_FreeType>> freetype;
    std::unique_ptr<FT_FaceRec_, With<FT_Done_Face>> face;
    std::unique_ptr<FT_StrokerRec_, With<FT_Stroker_Done>> pen;
    float unit = 1;  // of the file's measures
};

Font::Font(const std::string& file, int number) : libraries(new Libraries) {
    auto& [blob, font, buffer, freetype, face, pen, unit] = *libraries;
    blob.reset(hb_blob_create_from_file_or_fail(("/usr/share/fonts/" + file).c_str()));
    if (!blob) throw std::runtime_error("missing font: " + file);
    // The font keeps its own hold on this face, so it may be let go at the end of the constructor.
    const std::unique_ptr<hb_face_t, With<hb_face_destroy>> shaper(hb_face_create(blob.get(), unsigned(number)));
    font.reset(hb_font_create(shaper.get()));
    buffer.reset(hb_buffer_create());
    unit = 1.f / float(hb_face_get_upem(shaper.get()));

    FT_Library library;
    FT_Init_FreeType(&library);
    freetype.reset(library);
    unsigned length;
    const char* bytes = hb_blob_get_data(blob.get(), &length);
    FT_Face opened;
    if (FT_New_Memory_Face(library, reinterpret_cast<const FT_Byte*>(bytes), length, number, &opened))
        throw std::runtime_error("broken font: " + file);
    face.reset(opened);
    FT_Stroker stroker;
    FT_Stroker_New(library, &stroker);
    pen.reset(stroker);
}

Font::~Font() = default;

bool Font::has(char32_t sign) const {
    hb_codepoint_t glyph;
    return hb_font_get_nominal_glyph(libraries->font.get(), sign, &glyph);
}

const std::vector<Font::Glyph>& Font::shape(std::string_view text) {
    // Empties everything before the new word goes in, so a list returned earlier lasts only until
    // then.
    if (shaped.size() >= mostWords) shaped.clear();
    auto [place, fresh] = shaped.try_emplace(std::string(text));
    auto& glyphs = place->second;
    if (!fresh) return glyphs;

    auto* buffer = libraries->buffer.get();
    hb_buffer_reset(buffer);
    hb_buffer_add_utf8(buffer, text.data(), int(text.size()), 0, int(text.size()));
    hb_buffer_set_language(buffer, hb_language_from_string("en", -1));  // the face decides about the forms of signs
    // Fills in only what isn't set yet, such as script and direction, so the language stays as it
    // is.
    hb_buffer_guess_segment_properties(buffer);
    hb_shape(libraries->font.get(), buffer, nullptr, 0);

    unsigned count;
    const auto* infos = hb_buffer_get_glyph_infos(buffer, &count);
    const auto* places = hb_buffer_get_glyph_positions(buffer, &count);
    // After shaping, codepoint is the number of the glyph in the font, and cluster the byte of
    // text it comes from. With 1000 units to the font size, an advance of 500 becomes 0.5.
    for (unsigned i = 0; i < count; ++i)
        glyphs.push_back({infos[i].codepoint, infos[i].cluster,
                          Vec2{float(places[i].x_offset), float(places[i].y_offset)} * libraries->unit,
                          float(places[i].x_advance) * libraries->unit});
    return glyphs;
}

Font::Picture Font::draw(std::uint32_t id, float pixels, float outline) {
    FT_Face face = libraries->face.get();
    if (coloured()) {
        // Has to come before the scale, as original selects the size that y_ppem tells. At 32
        // pixels and a y_ppem of 128 the picture shrinks to a quarter.
        auto [bitmap, corner] = original(id);
        const float scale = pixels / float(face->size->metrics.y_ppem);
        return {scaled(bitmap, int(std::lround(float(bitmap.width) * scale)),
                       int(std::lround(float(bitmap.height) * scale))),
                corner * scale};
    }

    // FreeType counts in 64ths, and without a resolution a point is a pixel: 20.5 pixels become
    // 1312.
    FT_Set_Char_Size(face, 0, std::lround(pixels * 64), 0, 0);
    FT_Glyph glyph;
    if (FT_Load_Glyph(face, id, FT_LOAD_NO_HINTING) || FT_Get_Glyph(face->glyph, &glyph)) return {};
    if (outline > 0) {
        FT_Stroker_Set(libraries->pen.get(), std::lround(outline * 64), FT_STROKER_LINECAP_ROUND,
                       FT_STROKER_LINEJOIN_ROUND, 0);
        // Puts the stroked glyph in place of the old one and frees that, as FT_Glyph_To_Bitmap
        // does below, so one FT_Done_Glyph is enough at the end.
        FT_Glyph_Stroke(&glyph, libraries->pen.get(), true);
    }
    Picture picture;
    if (!FT_Glyph_To_Bitmap(&glyph, FT_RENDER_MODE_NORMAL, nullptr, true)) {
        const auto& drawn = *reinterpret_cast<FT_BitmapGlyph>(glyph);
        // A space has no rows and leaves the bitmap empty.
        if (drawn.bitmap.rows > 0) picture.bitmap = whiteBitmap(drawn.bitmap);
        // The lower left corner, seen from the origin of the glyph with y upwards. The 1 is the
        // clear border: a top of 14 and 18 rows give -5.
        picture.corner = Vec2{float(drawn.left - 1), float(drawn.top - int(drawn.bitmap.rows) - 1)};
    }
    FT_Done_Glyph(glyph);
    return picture;
}

bool Font::coloured() const { return FT_HAS_FIXED_SIZES(libraries->face.get()); }

Font::Picture Font::original(std::uint32_t id) {
    FT_Face face = libraries->face.get();
    if (FT_Select_Size(face, 0) || FT_Load_Glyph(face, id, FT_LOAD_COLOR)) return {};
    const auto& drawn = *face->glyph;
    // This bitmap has no clear border, so nothing is taken off the corner.
    return {colouredBitmap(drawn.bitmap),
            Vec2{float(drawn.bitmap_left), float(drawn.bitmap_top - int(drawn.bitmap.rows))}};
}
