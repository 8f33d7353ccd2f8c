#pragma once

#include <vector>

#include "engine/pictures/Atlas.h"

// What a frame shows, as quads in pixels of the window: x to the right, y down from its upper edge. Whatever
// comes later lies on top.
class DrawList {
   public:
    void begin(Vec2 windowPixels);  // empty again

    void setView(const Transform& toPixels) { view = toPixels; }  // for everything added after it
    const Transform& toPixels() const { return view; }

    // `where` is in the place's own units, y up.
    void quad(const Region& region, const Transform& place, const Rect& where, Colour tint = {});
    void fill(const Transform& place, const Rect& where, Colour colour);

    // What lies outside is cut off, along the edges of the screen.
    void pushClip(const Transform& place, const Rect& where);
    void popClip() { clips.pop_back(); }
    void pushOpacity(float opacity) { opacities.push_back(opacities.back() * opacity); }  // until popTo()

    struct Depth {
        std::size_t clips, opacities;
    };
    Depth depth() const { return {clips.size(), opacities.size()}; }
    void popTo(Depth depth);

    struct Vertex {
        Vec2 at, texture;
        Colour colour;
    };
    struct Box {
        int left, top, right, bottom;
        bool operator==(const Box&) const = default;
    };
    // Quads that are drawn in one go
    struct Batch {
        int page;  // of the atlas; -1 for plain colours alone
        Box clip;
        int first, count;
    };
    Vec2 size() const { return pixels; }
    int quads() const { return static_cast<int>(corners.size()) / 4; }
    bool hides(Vec2 pixel, int first = 0) const;                     // whether a quad from that one on is opaque there
    void fade(int first, float opacity);                             // those from that one on
    const std::vector<Vertex>& vertices() const { return corners; }  // four a quad, clockwise
    const std::vector<Batch>& batches() const { return runs; }

   private:
    void add(const Region& region, const Transform& place, const Rect& where, Colour colour);
    bool isOpaque(int page, int quad, Vec2 pixel) const;

    Vec2 pixels;
    Transform view;
    std::vector<Box> clips;
    std::vector<float> opacities{1};
    std::vector<Vertex> corners;
    std::vector<Batch> runs;
};
