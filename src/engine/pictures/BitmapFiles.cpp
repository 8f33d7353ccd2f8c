/*
 * Makes bitmaps from SVG text and PNG files through SDL_image, and writes PNG files. Loaded
 * surfaces pass through checked(), which owns them, and copied(), which brings them into the pixel
 * layout of Bitmap.
 */
#include "engine/pictures/BitmapFiles.h"

#include <SDL_image.h>
#include <fmt/format.h>

namespace {

using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// Takes over the surface. Call it directly on SDL's result, before another call changes the error
// text.
Surface checked(SDL_Surface* surface, std::string_view what) {
    if (!surface) throw std::runtime_error(fmt::format("{}: {}", what, SDL_GetError()));
    return {surface, SDL_FreeSurface};
}

Bitmap copied(const SDL_Surface& surface) {
    Bitmap bitmap{surface.w, surface.h, std::vector<std::uint32_t>(static_cast<std::size_t>(surface.w) * surface.h)};
    // Rows of a surface may be padded, hence its pitch; those of a Bitmap are not.
    SDL_ConvertPixels(surface.w, surface.h, surface.format->format, surface.pixels, surface.pitch,
                      SDL_PIXELFORMAT_RGBA32, bitmap.pixels.data(), bitmap.width * 4);
    return bitmap;
}

}  // namespace

Bitmap drawn(const Drawing& drawing, int width, int height) {
    const auto text = fmt::format(
        R"(<svg xmlns="http://www.w3.org/2000/svg" width="{}" height="{}" viewBox="0 0 {} {}" preserveAspectRatio="none">{}</svg>)",
        width, height, drawing.width, drawing.height, drawing.svg);
    // Reads `text` in place, so that has to outlive the stream.
    std::unique_ptr<SDL_RWops, decltype(&SDL_RWclose)> stream(
        SDL_RWFromConstMem(text.data(), static_cast<int>(text.size())), SDL_RWclose);
    return copied(*checked(IMG_LoadSVG_RW(stream.get()), "drawing"));
}

Bitmap readPng(const std::filesystem::path& file) { return copied(*checked(IMG_Load(file.c_str()), file.string())); }

void writePng(const Bitmap& bitmap, const std::filesystem::path& file) {
    // SDL asks for a pointer that isn't const, but saving only reads. The surface borrows these
    // pixels and doesn't free them.
    auto* pixels = const_cast<std::uint32_t*>(bitmap.pixels.data());
    const auto surface = checked(SDL_CreateRGBSurfaceWithFormatFrom(pixels, bitmap.width, bitmap.height, 32,
                                                                    bitmap.width * 4, SDL_PIXELFORMAT_RGBA32),
                                 file.string());
    if (IMG_SavePNG(surface.get(), file.c_str()) != 0)
        throw std::runtime_error(fmt::format("{}: {}", file.string(), SDL_GetError()));
}
