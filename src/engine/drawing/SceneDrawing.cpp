#include "engine/drawing/SceneDrawing.h"

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Graphic.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Object.h"
#include "engine/scene/Scene.h"

namespace {

struct Figure {
    bool inFront;
    SortLevel level;
    float feet;
    int number;
};

struct Part {
    Figure figure;
    Graphic* graphic;

    bool operator<(const Part& o) const {
        return std::tuple(figure.inFront, figure.level, -figure.feet, figure.number, graphic->order) <
               std::tuple(o.figure.inFront, o.figure.level, -o.figure.feet, o.figure.number, o.graphic->order);
    }
};

struct Collector {
    std::vector<Part> parts;
    int figures = 0;

    void collect(const Object& object, const Figure* figure, bool inFront) {
        if (!object.shown()) return;
        if (auto* backdrop = object.component<Backdrop>(); backdrop && backdrop->on) inFront = false;
        std::optional<Figure> own;
        auto begin = [&](SortLevel level, float feet) {
            const bool flat = level < SortLevel::Standing;
            figure = &own.emplace(inFront, level, flat ? 0 : object.worldPosition().y + feet, ++figures);
        };
        if (auto* group = object.component<SortGroup>()) begin(group->level, group->feet);
        for (auto& component : object.components()) {
            auto* graphic = dynamic_cast<Graphic*>(component.get());
            if (!graphic) continue;
            if (!figure) begin(SortLevel::Standing, 0);
            parts.push_back({*figure, graphic});
            if (graphic->frames()) return;
        }
        for (auto& child : object.children()) collect(*child, figure, inFront);
    }
};

void draw(DrawList& list, Graphic& graphic) {
    Scene::guard(&graphic.object(), [&] { graphic.draw(list, graphic.object().toWorld()); });
}

}  // namespace

void drawWorld(DrawList& list, const Object& world) {
    Collector collector;
    collector.collect(world, nullptr, true);
    std::ranges::stable_sort(collector.parts, std::less());
    const auto depth = list.depth();
    for (auto& part : collector.parts) {
        if (part.graphic->frames()) drawTree(list, part.graphic->object());
        else draw(list, *part.graphic);
        list.popTo(depth);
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
    list.popTo(depth);
}
