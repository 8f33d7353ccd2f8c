#pragma once

#include <vector>

#include "engine/Atlas.h"

// What a frame shows, as triangles in pixels of the window: x to the right, y down from its upper edge. Whatever
// comes later lies on top.
class DrawList {
   public:
    void begin(Vec2 pixels);  // empty again, for a window of this size

    void setView(const Transform& toPixels) { view = toPixels; }  // for everything added after it
    const Transform& toPixels() const { return view; }

    // `where` is in the place's own units, y up.
    void quad(const Region& region, const Transform& place, const Rect& where, Colour tint = {});
    void fill(const Transform& place, const Rect& where, Colour colour);

    // What lies outside is cut off, along the edges of the screen.
    void pushClip(const Transform& place, const Rect& where);
    void popClip() { clips.pop_back(); }
    void pushOpacity(float opacity) { opacities.push_back(opacities.back() * opacity); }
    void popOpacity() { opacities.pop_back(); }

    struct Vertex {
        Vec2 at, texture;
        Colour colour;
    };
    struct Box {
        float left, top, right, bottom;
        bool operator==(const Box&) const = default;
    };
    // Triangles that the renderer draws in one go
    struct Batch {
        int page;  // of the atlas; -1 for plain colours alone
        Box clip;
        int first, count;  // of the indices
    };
    const std::vector<Vertex>& vertices() const { return corners; }
    const std::vector<int>& indices() const { return order; }
    const std::vector<Batch>& batches() const { return runs; }

   private:
    void add(const Region& region, const Transform& place, const Rect& where, Colour colour);

    Transform view;
    std::vector<Box> clips;
    std::vector<float> opacities{1};
    std::vector<Vertex> corners;
    std::vector<int> order;
    std::vector<Batch> runs;
};
