#pragma once

#include "engine/scene/Object.h"

// What the window shows of the world: 24 cells of its height, fewer when the window is wider than tall.
class Camera {
   public:
    Camera();
    ~Camera();
    Camera(const Camera&) = delete;
    Camera& operator=(const Camera&) = delete;

    Vec2 position;
    float halfHeight = 12;  // of what it shows; fit() sets it
    Colour background{169, 208, 143};

    Ref<Object> followed;  // the camera glides after it
    Vec2 offset;           // and keeps so far from it
    float speed = 15;      // the part of the way that it makes up for in a second

    void shake(double seconds, float reach);

    void fit(Vec2 windowPixels);
    Rect view() const;  // the part of the world that is seen

    // Places are made for screens up to twice as wide as high. A wider window has these left and right of the view.
    std::vector<Rect> margins() const;

    // Pixels count from the upper left corner of the window.
    Transform toPixels() const;
    Vec2 toPixels(Vec2 world) const { return toPixels() * world; }
    Vec2 toWorld(Vec2 pixel) const { return toPixels().undo(pixel); }

   private:
    void move();

    Vec2 window{1080, 1920}, shaken;
    double shakeEnd = 0;
    float shakeReach = 0;
};

Camera& camera();
