#pragma once

#include <string>
#include <string_view>

// SVG text without its outer element, on a canvas of a known size. 80 units are one cell, one unit is a pixel at
// 1080 × 1920.
struct Drawing {
    std::string svg;
    float width = 0, height = 0;

    bool empty() const { return svg.empty(); }
    Drawing& operator+=(const Drawing& above);
};

Drawing operator+(Drawing below, const Drawing& above);

Drawing transformed(Drawing drawing, std::string_view transform);
Drawing placed(Drawing drawing, float x, float y, float size = 1);
Drawing mirrored(Drawing drawing);  // left to right, round the middle of its canvas

Drawing cut(Drawing drawing, float left, float top, float size);  // a square of its canvas

std::string document(const Drawing& drawing);  // a complete SVG file
