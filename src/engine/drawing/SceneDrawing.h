#pragma once

#include <functional>
#include <vector>

#include "engine/drawing/SortGroup.h"

class DrawList;
class Graphic;
class Object;
class SeenThrough;

// A drawing of the world, and where the figure stands to which it belongs
struct WorldPart {
    bool inFront = true;  // false for backdrops
    SortLevel level = SortLevel::Standing;
    float feet = 0;
    int figure = 0;
    const SeenThrough* seenThrough = nullptr;  // that figure, if it is one
    Graphic* graphic = nullptr;
};

// From back to front: by their levels and feet, each figure as a whole
std::vector<WorldPart> partsOf(
    const Object& world, const std::function<bool(const Graphic&)>& wanted = [](const Graphic&) { return true; });
void drawPart(DrawList& list, const WorldPart& part);

// Whoever is SeenThrough is, also behind whole trees.
void drawWorld(DrawList& list, const Object& world);

// The interface, and what is drawn like it: an object and all below it in the order of the tree
void drawTree(DrawList& list, const Object& root);
