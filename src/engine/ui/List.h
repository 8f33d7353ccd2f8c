#pragma once

#include <functional>
#include <map>
#include <optional>
#include <string>

#include "engine/scene/Component.h"

// A list or grid of any length that has cells only for the rows in view. A cell that leaves the view is hidden, filled
// with what comes into view, and shown again. Its object is named after its template and its index: FoodCell_12.
class List : public Component {
   public:
    using Fill = std::function<void(Object& cell, int index)>;

    explicit List(std::string cell) : cell(std::move(cell)) {}

    void show(int count, Fill fill);  // the position stays
    void refresh();                   // fills the cells in view anew
    Object* at(int index) const;      // nothing when it is out of view

    // The cell that holds this stays in view, whatever becomes of the window, until none is kept.
    void keepInView(const Object* part);

    void shown() override { update(); }
    void tick() override { update(); }

   private:
    struct Range {
        int from = 0, to = 0;
        bool operator==(const Range&) const = default;
    };

    void update();
    void regroup();
    void scrollToKept();
    void put(int index);
    void release(Range wanted);  // all but those
    void measure();
    Range inView() const;
    int rows(int cells) const;

    std::string cell;
    Fill fill;
    int count = 0, columns = 0;
    std::optional<int> kept;
    float row = 0;  // the height of a row with its gap, known from the first cell
    Range visible;
    std::map<int, Ref<Object>> cells;
    std::vector<Ref<Object>> spare;
};
