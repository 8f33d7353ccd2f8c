#pragma once

#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"

class Random;

// Small things that lie about on one ground of the map around them, each where it fits: tufts, pebbles, dandelions.
class Strewn : public Graphic {
   public:
    char ground = 0;
    std::vector<std::string> things;
    float share = 0.3f;  // how many cells have one
    float size = 0.8f;
    int seed = 1;

    void created() override;
    void renumber(std::string_view group, int number) override;
    void draw(DrawList& list, const Transform& place) override;

   private:
    struct Thing {
        Vec2 at;
        int kind;
    };
    Vec2 room(int kind) const;

    std::vector<PictureHandle> shown;
    std::vector<Thing> lying;
};
