/*
 * Keeps a page as stacked rows, each with a sorted list of its gaps, beginning with one unused
 * row. Placing cuts an unused row to the height needed and takes the first gap that is wide
 * enough; freeing joins gaps, and then unused rows, back together.
 */
#include "engine/pictures/Shelves.h"

Shelves::Shelves(int width, int height) : width(width), rows{{0, height, {{0, width}}}} {}

// The lowest row that is high enough; one that is not in use yet only if the others would waste much of their height.
std::vector<Shelves::Row>::iterator Shelves::bestRow(int wide, int high) {
    auto best = rows.end();
    int least = 0;
    for (auto row = rows.begin(); row != rows.end(); ++row) {
        if (row->height < high || std::ranges::none_of(row->gaps, [&](Gap gap) { return gap.to - gap.from >= wide; }))
            continue;
        // For a height of 20, an unused row counts as a waste of 9: a row in use that is 28 high
        // wins against it, one of 30 loses.
        const int waste = row->unused(width) ? high / 4 + 4 : row->height - high;
        if (best == rows.end() || waste < least) best = row, least = waste;
    }
    return best;
}

std::optional<Shelves::Spot> Shelves::place(int wide, int high) {
    auto row = bestRow(wide, high);
    if (row == rows.end()) return {};
    if (row->unused(width) && row->height > high) {
        const Row rest{row->top + high, row->height - high, row->gaps};
        row->height = high;
        // The insertion makes old iterators invalid, so the row is found again from the new one.
        row = rows.insert(row + 1, rest) - 1;
    }
    auto gap = std::ranges::find_if(row->gaps, [&](Gap one) { return one.to - one.from >= wide; });
    const Spot spot{gap->from, row->top};
    gap->from += wide;
    if (gap->from == gap->to) row->gaps.erase(gap);
    return spot;
}

// Needs a spot from place and the same width. Its row is still found by its top, since rows in use
// are neither split nor joined.
void Shelves::free(Spot spot, int wide) {
    auto row = std::ranges::find(rows, spot.y, &Row::top);
    auto next = std::ranges::find_if(row->gaps, [&](Gap gap) { return gap.from > spot.x; });
    auto gap = row->gaps.insert(next, {spot.x, spot.x + wide});
    if (gap + 1 != row->gaps.end() && gap[1].from == gap->to) {
        gap->to = gap[1].to;
        row->gaps.erase(gap + 1);
    }
    if (gap != row->gaps.begin() && gap[-1].to == gap->from) {
        gap[-1].to = gap->to;
        row->gaps.erase(gap);
    }
    // Works because touching gaps were joined: a row without rectangles has one gap of the full
    // width.
    if (!row->unused(width)) return;

    if (row + 1 != rows.end() && row[1].unused(width)) {
        row->height += row[1].height;
        rows.erase(row + 1);
    }
    if (row != rows.begin() && row[-1].unused(width)) {
        row[-1].height += row->height;
        rows.erase(row);
    }
}
