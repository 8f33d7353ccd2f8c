/*
 * Resizes a bitmap by weighted averages, one direction at a time. The pixels are unpacked into
 * Light, stretched along their lines and turned, stretched and turned back, then packed again.
 */
#include "engine/pictures/ScaledBitmap.h"

#include <cmath>

namespace {

// With colours that count as much as they are seen
struct Light {
    float r = 0, g = 0, b = 0, a = 0;

    // Colours are multiplied by alpha, so that clear pixels don't tint their neighbours; pixel()
    // divides it out again.
    explicit Light(std::uint32_t pixel = 0) : a(float(pixel >> 24)) {
        r = float(pixel & 255) * a;
        g = float(pixel >> 8 & 255) * a;
        b = float(pixel >> 16 & 255) * a;
    }
    void add(const Light& other, float part) {
        r += other.r * part;
        g += other.g * part;
        b += other.b * part;
        a += other.a * part;
    }
    std::uint32_t pixel() const {
        // Also keeps the divisions below away from an alpha of 0.
        if (a < 0.5f) return 0;
        auto byte = [](float value) { return std::uint32_t(std::lround(std::min(value, 255.f))); };
        return byte(a) << 24 | byte(b / a) << 16 | byte(g / a) << 8 | byte(r / a);
    }
};

// Changes the length of all lines, and turns lines into columns: twice makes a picture of the new size.
std::vector<Light> stretched(const std::vector<Light>& pixels, int length, int wanted) {
    const int lines = int(pixels.size()) / length;
    // When shrinking, the reach grows with the step so that no pixel is skipped; when enlarging,
    // it stays at 1 and blends neighbours.
    const float step = float(length) / float(wanted), reach = std::max(step, 1.f);
    std::vector<Light> result(size_t(wanted * lines));
    for (int to = 0; to < wanted; ++to) {
        // From 4 pixels to 2, the first lies at 0.5 with a reach of 2: pixels 0, 1 and 2 weigh
        // 0.75, 0.75 and 0.25. Dividing by their sum, 1.75, keeps the edges as bright as the rest.
        const float middle = (float(to) + 0.5f) * step - 0.5f;
        const int first = std::max(int(std::ceil(middle - reach)), 0);
        const int last = std::min(int(std::floor(middle + reach)), length - 1);
        auto weight = [&](int from) { return 1 - std::abs(float(from) - middle) / reach; };
        float sum = 0;
        for (int from = first; from <= last; ++from) sum += weight(from);
        for (int from = first; from <= last; ++from)
            for (int line = 0; line < lines; ++line)
                result[size_t(to * lines + line)].add(pixels[size_t(line * length + from)], weight(from) / sum);
    }
    return result;
}

}  // namespace

Bitmap scaled(const Bitmap& bitmap, int width, int height) {
    if (bitmap.pixels.empty() || width <= 0 || height <= 0) return {};
    const std::vector<Light> source(bitmap.pixels.begin(), bitmap.pixels.end());
    Bitmap result{width, height, {}};
    for (auto& light : stretched(stretched(source, bitmap.width, width), bitmap.height, height))
        result.pixels.push_back(light.pixel());
    return result;
}
