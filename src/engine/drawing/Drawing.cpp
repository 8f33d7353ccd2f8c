/*
 * Builds pictures by joining and wrapping SVG text. Changes of place wrap the text in a group and
 * leave the canvas size alone; cut() alone sets a new one, and document() turns the size into the
 * viewBox.
 */
#include "engine/drawing/Drawing.h"

#include <fmt/core.h>

Drawing& Drawing::operator+=(const Drawing& above) {
    // SVG paints in the order of its text, so what is appended lies on top.
    svg += above.svg;
    width = std::max(width, above.width);
    height = std::max(height, above.height);
    return *this;
}

Drawing operator+(Drawing below, const Drawing& above) { return below += above; }

Drawing transformed(Drawing drawing, std::string_view transform) {
    if (!drawing.empty()) drawing.svg = fmt::format("<g transform=\"{}\">{}</g>", transform, drawing.svg);
    return drawing;
}

Drawing placed(Drawing drawing, float x, float y, float size) {
    if (x == 0 && y == 0 && size == 1) return drawing;
    // The scale acts first: with x = 5 and size = 2, 10 lands at 25.
    return transformed(std::move(drawing), fmt::format("translate({} {}) scale({})", x, y, size));
}

Drawing mirrored(Drawing drawing) {
    // On a canvas 80 wide, 10 lands at 70.
    auto transform = fmt::format("matrix(-1 0 0 1 {} 0)", drawing.width);
    return transformed(std::move(drawing), transform);
}

Drawing cut(Drawing drawing, float left, float top, float size) {
    // Nothing is removed from the text; the rest merely lies outside the new canvas.
    drawing = placed(std::move(drawing), -left, -top);
    drawing.width = drawing.height = size;
    return drawing;
}

std::string document(const Drawing& drawing) {
    return fmt::format(
        "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{0}\" height=\"{1}\" viewBox=\"0 0 {0} {1}\">{2}</svg>",
        drawing.width, drawing.height, drawing.svg);
}
