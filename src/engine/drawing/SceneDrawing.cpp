/*
 * Draws a tree of objects, either as a world sorted by depth or simply in the order of the tree.
 * For the world, Collector gives each Graphic the place of its figure, partsOf() sorts these
 * parts, and drawWorld() draws them figure by figure and fades those that hide somebody.
 * drawTree() sorts nothing; drawPart() uses it for a Graphic that frames what is below it.
 */
#include "engine/drawing/SceneDrawing.h"

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Graphic.h"
#include "engine/drawing/SeenThrough.h"
#include "engine/scene/Object.h"
#include "engine/scene/Scene.h"

namespace {

// Backdrops come first, then lower levels, then larger feet, so a figure at y 5 is drawn before
// one at y 2. The figure's number settles equal feet before `order` is looked at, so that two
// figures don't mix.
bool isBehind(const WorldPart& a, const WorldPart& b) {
    return std::tuple(a.inFront, a.level, -a.feet, a.figure, a.graphic->order) <
           std::tuple(b.inFront, b.level, -b.feet, b.figure, b.graphic->order);
}

struct Collector {
    const std::function<bool(const Graphic&)>& wanted;
    std::vector<WorldPart> parts{};
    int figures = 0;

    // `part` is passed by value: children inherit the figure they are in, but one that begins in a
    // child doesn't reach its siblings.
    void collect(const Object& object, WorldPart part) {
        if (!object.shown()) return;
        if (auto* backdrop = object.component<Backdrop>(); backdrop && backdrop->on) {
            if (backdrop->away) return;
            part.inFront = false;
        }
        auto begin = [&](SortLevel level, float feet) {
            // Flat levels get feet 0, so the number of the figure decides, which follows the tree.
            const bool flat = level < SortLevel::Standing;
            part = {part.inFront, level, flat ? 0 : object.worldPosition().y + feet, ++figures,
                    object.component<SeenThrough>()};
        };
        if (auto* group = object.component<SortGroup>()) begin(group->level, group->feet);
        for (auto& component : object.components()) {
            auto* graphic = dynamic_cast<Graphic*>(component.get());
            if (!graphic) continue;
            // Numbers start at 1, so 0 means that no figure has begun. What is below joins this
            // one unless a SortGroup begins another.
            if (part.figure == 0) begin(SortLevel::Standing, 0);
            part.graphic = graphic;
            if (wanted(*graphic)) parts.push_back(part);
            // drawPart() draws the whole tree of such an object, so collecting its children would
            // draw them twice.
            if (graphic->frames()) return;
        }
        for (auto& child : object.children()) collect(*child, part);
    }
};

void draw(DrawList& list, Graphic& graphic) {
    Scene::guard(&graphic.object(), [&] { graphic.draw(list, graphic.object().toWorld()); });
}

// The more of somebody a figure hides, the clearer it gets: so it doesn't flicker as they walk by.
float opacityBefore(const SeenThrough& somebody, const DrawList& list, int first) {
    // Tests the middles of 4 by 7 cells over the body. A quarter of these 28 points, 7, is enough
    // for the lowest opacity; 3 hidden ones give 1 - 0.55 * 3 / 7, about 0.76.
    constexpr int columns = 4, rows = 7;
    constexpr float clearest = 0.45f, much = 0.25f;
    const Transform toPixels = list.toPixels() * somebody.object().toWorld();
    int hidden = 0;
    for (int x = 0; x < columns; ++x)
        for (int y = 0; y < rows; ++y) {
            const Vec2 share{(x + 0.5f) / columns - 0.5f, (y + 0.5f) / rows - 0.5f};
            hidden += list.hides(toPixels * (somebody.body.middle + somebody.body.size * share), first);
        }
    return std::lerp(1.f, clearest, std::min(hidden / (much * columns * rows), 1.f));
}

}  // namespace

std::vector<WorldPart> partsOf(const Object& world, const std::function<bool(const Graphic&)>& wanted) {
    Collector collector{.wanted = wanted};
    collector.collect(world, {});
    // Stable, so parts of one figure with the same order stay as the tree has them.
    std::ranges::stable_sort(collector.parts, isBehind);
    return std::move(collector.parts);
}

void drawPart(DrawList& list, const WorldPart& part) {
    const auto depth = list.depth();
    if (part.graphic->frames()) drawTree(list, part.graphic->object());
    else draw(list, *part.graphic);
    list.popTo(depth);
}

void drawWorld(DrawList& list, const Object& world) {
    const std::vector<WorldPart> parts = partsOf(world);
    const SeenThrough* behind = nullptr;
    for (auto part = parts.begin(); part != parts.end();) {
        // A copy, since `part` moves on in the loop below.
        const WorldPart figure = *part;
        const int first = list.quads();
        for (; part != parts.end() && part->figure == figure.figure; ++part) drawPart(list, *part);
        // Comes before `behind` changes, so a figure doesn't fade for its own sake.
        if (behind && figure.level == SortLevel::Standing) list.fade(first, opacityBefore(*behind, list, first));
        if (figure.seenThrough && figure.seenThrough->wanted()) behind = figure.seenThrough;
    }
}

void drawTree(DrawList& list, const Object& root) {
    if (!root.shown()) return;
    const auto depth = list.depth();
    for (auto& component : root.components())
        if (auto* graphic = dynamic_cast<Graphic*>(component.get())) draw(list, *graphic);
    for (auto& child : root.children()) drawTree(list, *child);
    for (auto& component : root.components())
        if (auto* graphic = dynamic_cast<Graphic*>(component.get())) graphic->drawOver(list, root.toWorld());
    // Not before drawOver(), so that what draw() pushed holds for it and the children as well.
    list.popTo(depth);
}
