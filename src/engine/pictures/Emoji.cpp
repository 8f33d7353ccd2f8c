/*
 * Shapes the text with a font of its own under a lock, then scales a copy of the first glyph's
 * bitmap and centres it on a clear square.
 */
#include "engine/pictures/Emoji.h"

#include <cmath>
#include <mutex>

#include "engine/pictures/ScaledBitmap.h"
#include "engine/text/Font.h"
#include "engine/text/Fonts.h"

Bitmap emojiBitmap(std::string_view emoji, int pixels) {
    static std::mutex mutex;
    std::unique_lock lock(mutex);
    static Font font(emojiFontFile);  // not the one of the texts, which are set on the main thread
    const auto& glyphs = font.shape(emoji);
    if (glyphs.empty() || glyphs[0].id == 0) return {};
    const Bitmap original = font.original(glyphs[0].id).bitmap;
    // The rest works on that copy, so other threads may have the font.
    lock.unlock();
    if (original.pixels.empty()) return {};

    // The longer side fills the square: 136 × 128 at 80 pixels becomes 80 × 75, with 2 clear rows
    // above and 3 below.
    const float scale = float(pixels) / float(std::max(original.width, original.height));
    const Bitmap drawn = scaled(original, int(std::lround(float(original.width) * scale)),
                                int(std::lround(float(original.height) * scale)));
    Bitmap square{pixels, pixels, std::vector<std::uint32_t>(size_t(pixels * pixels))};
    const int left = (pixels - drawn.width) / 2, top = (pixels - drawn.height) / 2;
    for (int y = 0; y < drawn.height; ++y)
        std::copy_n(&drawn.pixels[size_t(y * drawn.width)], drawn.width,
                    &square.pixels[size_t((top + y) * pixels + left)]);
    return square;
}
