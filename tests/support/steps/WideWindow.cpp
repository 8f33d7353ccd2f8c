// suits wide      every grid has as many whole cells on a wide screen as on a phone, and no button needs scrolling
#include <fmt/format.h>

#include "Player.h"
#include "Screen.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"

namespace {

// No list around it cuts anything off it.
bool isWhole(const Object& object) {
    // Half a unit may be missing. In a list 400 high, a cell 100 high is whole at 150 from the
    // middle (150 + 49.5 is within 200), but not at 151. Only the height is looked at, and the
    // object must have a Box.
    const float half = object.component<Box>()->size().y / 2 - 0.5f;
    for (const Object* list = object.parent(); list; list = list->parent()) {
        const auto* box = list->component<Box>();
        if (!box || !box->style().scrolls) continue;
        if (std::abs(list->toWorld().undo(object.worldPosition()).y) + half > box->size().y / 2) return false;
    }
    return true;
}

// Rows are numbered, and scroll with their buttons. Some are buttons themselves: Obj_Talk_4.
bool isInRow(const Object* button) {
    const std::string& name = button->name;
    if (const auto line = name.rfind('_');
        line != name.npos && name.find_first_not_of("0123456789", line + 1) == name.npos)
        return true;
    for (const Object* object = button->parent(); object; object = object->parent()) {
        // The search ends at the list, so a number in the name of the list itself or of anything
        // around it does not make a row.
        if (const auto* box = object->component<Box>(); box && box->style().scrolls) return false;
        if (!object->name.empty() && std::isdigit(object->name.back())) return true;
    }
    return false;
}

// Both are kept by path, which lets the two window sizes be compared.
struct InView {
    std::map<std::string, int> cells;  // of each grid
    std::set<std::string> buttons;
};

InView lookAt(Player& player, Vec2 window) {
    app().resize(window);
    player.run(0.1);
    InView seen;
    for (Object* object : allShown(scene().root())) {
        const auto* box = object->component<Box>();
        if (!box) continue;
        // With a single column it is no grid. A grid whose cells are all cut off still gets its
        // entry, with 0.
        if (box->columns() > 1)
            for (auto& cell : object->children()) seen.cells[object->path()] += cell->shown() && isWhole(*cell);
        if (object->component<Button>() && !isInRow(object) && isWhole(*object)) seen.buttons.insert(object->path());
    }
    return seen;
}

void suitsWide(Player& player, const Words&) {
    // Not const, because asking for a grid that is missing here adds it with 0 cells. More cells
    // than on the phone are fine; only fewer are a fault. The phone comes second, so the window
    // keeps that size afterwards.
    InView wide = lookAt(player, {1920, 1080});
    const InView narrow = lookAt(player, {1080, 1920});
    std::string faults;
    for (auto& [grid, cells] : narrow.cells)
        if (wide.cells[grid] < cells)
            faults += fmt::format("\n    {} has {} whole cells, and {} of them here", grid, wide.cells[grid], cells);
    for (auto& button : narrow.buttons)
        if (!wide.buttons.contains(button)) faults += fmt::format("\n    {} is out of sight", button);
    if (!faults.empty()) fail("it shows less on a wide screen:" + faults);
}

const Step step{"suits wide", 0, suitsWide};

}  // namespace
