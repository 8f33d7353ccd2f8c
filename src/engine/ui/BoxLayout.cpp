// How large boxes are, and where they stand
#include <numeric>

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"

namespace {

// Below 0, a limit is the parent's length less so much.
float within(float length, float least, float most, float parent = Style::open) {
    // With a parent of 200, a most of -20 means 180. Where the two limits contradict each other,
    // least wins.
    return std::max(least, std::min(length, most < 0 ? parent + most : most));
}

// The lengths of boxes in a line. Those that grow share what the others leave; when that is too little, texts give way.
struct Part {
    float length, grow;
    bool yields;
};

// How long a text may be where all have so much room: the longest give way first, so that a number beside them stays
// whole.
float longestIn(float room, std::vector<float> texts) {
    // From the shortest up, each text that stays below an equal share leaves the rest to the
    // longer ones. Room 100 for 20, 50 and 60: 20 fits, 80 remain for two, so the answer is 40.
    std::ranges::sort(texts);
    for (std::size_t i = 0; i < texts.size(); ++i) {
        const float share = room / static_cast<float>(texts.size() - i);
        if (texts[i] > share) return std::max(0.f, share);
        room -= texts[i];
    }
    return Style::open;
}

void shareOut(std::vector<Part>& parts, float room) {
    float growing = 0, yielding = 0;
    std::vector<float> texts;
    for (Part& part : parts) {
        // What grows starts from nothing, so its final length depends on its weight and not on its
        // content.
        if (part.grow > 0) part.length = 0;
        room -= part.length;
        growing += part.grow;
        if (!part.yields) continue;
        yielding += part.length;
        texts.push_back(part.length);
    }
    // A negative room is what is missing. Adding the texts' own lengths gives what they may fill
    // together: in 100, beside a fixed 40, a text of 90 leaves -30 and gets 60. Parts that don't
    // yield keep their length, even if the line then runs over.
    const float longest = room < 0 ? longestIn(room + yielding, texts) : Style::open;
    for (Part& part : parts) {
        if (room > 0 && growing > 0) part.length += room * part.grow / growing;
        if (part.yields) part.length = std::min(part.length, longest);
    }
}

// The test for none matters: the count is unsigned, and 0 - 1 would wrap round to a huge number.
float gaps(std::size_t boxes, float gap) { return boxes ? gap * static_cast<float>(boxes - 1) : 0; }

float shift(Share share, float spare) {
    // What is too long begins at the start and runs over at the end, whatever its share.
    if (spare <= 0) return 0;
    return share == Share::Middle ? spare / 2 : share == Share::End ? spare : 0;
}

// Where boxes in a line stand when it has room to spare
struct Steps {
    float start, gap;
    Steps(Share along, float spare, std::size_t boxes, float gap) : start(shift(along, spare)), gap(gap) {
        // Three boxes with a gap of 5 and 30 to spare stand 20 apart. A single box has no gap to
        // widen and stays at the start.
        if (along == Share::Apart && spare > 0 && boxes > 1) this->gap += spare / static_cast<float>(boxes - 1);
    }
};

}  // namespace

float Box::naturalWidth() {
    if (style_.width) return *style_.width;
    if (!natural) {
        // A limit below 0 depends on the parent, whose length is not known here; widthIn() applies
        // it later.
        const float most = style_.maxWidth < 0 ? Style::open : style_.maxWidth;
        natural = within(contentWidth() + style_.pad.width(), style_.minWidth, most);
    }
    return *natural;
}

float Box::contentWidth() {
    // A picture or text counts only while no boxes are in the flow.
    if (inside.empty()) return content ? content->measure(Style::open).x : 0;
    float widest = 0, sum = gaps(inside.size(), style_.gap);
    for (Box* box : inside) {
        const float width = box->naturalWidth() + box->style_.margin.width();
        widest = std::max(widest, width);
        sum += width;
    }
    // All columns are as wide as the widest cell needs. This takes the styled number of columns,
    // since the real one depends on the width that is being sought.
    if (style_.flow == Flow::Grid)
        return widest * static_cast<float>(style_.columns) + gaps(style_.columns, style_.gap);
    return style_.flow == Flow::Row ? sum : widest;
}

float Box::heightAt(float width) {
    if (style_.height) return *style_.height;
    // One width is remembered, because measuring and arranging ask for the same one again and
    // again. prepare() forgets it.
    if (!known || known->x != width) {
        const float most = style_.maxHeight < 0 ? Style::open : style_.maxHeight;
        known = {width, within(contentHeight(width) + style_.pad.height(), style_.minHeight, most)};
    }
    return known->y;
}

float Box::contentHeight(float width) {
    if (inside.empty()) return content ? content->measure(width - style_.pad.width()).y : 0;
    // measured() also sets columns_, which rowHeights() reads, so it has to come first.
    const auto rows = rowHeights(measured(width));
    return std::accumulate(rows.begin(), rows.end(), gaps(rows.size(), rowGap()) + scroll_.above + scroll_.below);
}

// Its boxes with the room that they take, margins included, when it is this wide
std::vector<Box::Item> Box::measured(float width) {
    std::vector<Item> items;
    for (Box* box : inside) items.push_back({box, {}});
    const float room = width - style_.pad.width();
    // Kept in the box, as rowHeights() and arrangeGrid() must count with the same columns as this.
    columns_ = columnsIn(room);
    if (style_.flow == Flow::Row) {
        std::vector<Part> parts;
        for (Box* box : inside)
            parts.push_back({box->naturalWidth() + box->style_.margin.width(), box->style_.grow,
                             box->content && box->content->yields()});
        shareOut(parts, room - gaps(inside.size(), style_.gap));
        for (std::size_t i = 0; i < items.size(); ++i) items[i].size.x = parts[i].length;
    } else {
        // Three columns with gaps of 10 in a room of 320 are 100 wide each. Outside a grid there
        // is one column, the whole room.
        const float column = (room - gaps(columns(), style_.gap)) / static_cast<float>(columns());
        for (auto& [box, size] : items)
            size.x = box->widthIn(column, style_.flow == Flow::Grid || across(*box) == Share::Stretch);
    }
    // Heights come after all widths are settled, since a text gets taller as it gets narrower.
    for (auto& [box, size] : items) {
        const Sides& margin = box->style_.margin;
        size.y = box->heightAt(size.x - margin.width()) + margin.height();
    }
    return items;
}

int Box::columnsIn(float room) const {
    if (style_.flow != Flow::Grid) return 1;
    if (style_.columnWidth == 0) return style_.columns;
    // The added gap makes up for the last column, which has none after it: (320 + 10) / (100 + 10)
    // gives 3. The styled number is the least.
    return std::max(style_.columns, static_cast<int>((room + style_.gap) / (style_.columnWidth + style_.gap)));
}

// Margins included
float Box::widthIn(float room, bool stretched) {
    const float margin = style_.margin.width();
    if (style_.width) return within(*style_.width, 0, style_.maxWidth, room) + margin;
    float width = stretched ? room - margin : std::min(naturalWidth(), room - margin);
    width = within(width, style_.minWidth, style_.maxWidth, room);
    // When the content fits unbroken, or the box has to fill its room, there is nothing to take
    // away.
    if (stretched || contentWidth() + style_.pad.width() <= width) return width + margin;
    constexpr int closer = 2;  // in a narrower box, words may break into shorter lines again
    // Where a text may be 100 wide but its longest line takes 80, the box shrinks to 80. The
    // second pass measures at that new width.
    for (int i = 0; i < closer; ++i) width = std::max(width - looseAt(width), style_.minWidth);
    return width + margin;
}

// How much room the words in it leave beside them when they break into lines
float Box::looseAt(float width) {
    const float room = width - style_.pad.width();
    if (inside.empty()) return content && !style_.width ? std::max(0.f, room - content->measure(room).x) : 0;
    if (style_.flow == Flow::Grid) return 0;
    float loose = style_.flow == Flow::Row ? 0 : room;
    for (auto& [box, size] : measured(width)) {
        const float beside = box->looseAt(size.x - box->style_.margin.width());
        // In a row the loose parts add up; in a column the fullest box decides. In a room of 100,
        // a box of 90 with 20 loose could give 30, one of 80 with none 20, so the column gives 20.
        loose = style_.flow == Flow::Row ? loose + beside : std::min(loose, room - size.x + beside);
    }
    return loose;
}

// One of a row, each box of a column, and those of a grid
std::vector<float> Box::rowHeights(const std::vector<Item>& items) const {
    const std::size_t length = style_.flow == Flow::Row ? items.size() : columns();
    std::vector<float> rows;
    for (std::size_t i = 0; i < items.size(); ++i) {
        // Without items this is not reached, so a length of 0 does no harm.
        if (i % length == 0) rows.push_back(0);
        rows.back() = std::max(rows.back(), items[i].size.y);
    }
    return rows;
}

void Box::place(Vec2 middle, Vec2 size) {
    // Moves by the difference between the old and the new place, which keeps what code has added:
    // at 7 with its home at 10, a new home at 30 brings it to 27.
    object().setPosition(object().position() + middle - std::exchange(home, middle));
    // Its children's positions are relative to it, so a mere move needs no new arrangement.
    if (!stale && size == size_) return;
    size_ = size;
    stale = false;
    if (!inside.empty()) arrange();
    for (Box* box : anchored) anchor(*box);
}

// Puts a box into its room, which begins so far right and down from the upper left corner.
void Box::put(const Item& item, Vec2 corner) {
    const Sides& margin = item.box->style_.margin;
    const Vec2 size{item.size.x - margin.width(), item.size.y - margin.height()};
    corner += {margin.left, margin.top};
    // From a corner counted downwards to a middle counted upwards: in a box of 100 by 60, a child
    // of 20 by 10 at corner 0, 0 gets its middle at -40, 25.
    item.box->place({corner.x + (size.x - size_.x) / 2, (size_.y - size.y) / 2 - corner.y}, size);
}

void Box::arrange() {
    const Vec2 room{size_.x - style_.pad.width(), size_.y - style_.pad.height()};
    const Vec2 corner{style_.pad.left, style_.pad.top + scroll_.above};
    if (style_.flow == Flow::Row) arrangeRow(corner, room);
    else if (style_.flow == Flow::Grid) arrangeGrid(corner, room);
    else arrangeColumn(corner, room);
}

void Box::arrangeRow(Vec2 corner, Vec2 room) {
    auto items = measured(size_.x);
    float spare = room.x - gaps(items.size(), style_.gap);
    for (const Item& item : items) spare -= item.size.x;
    // Boxes that grow have already used up the spare room, so the steps then add nothing.
    const Steps steps(style_.along, spare, items.size(), style_.gap);
    corner.x += steps.start;
    for (Item& item : items) {
        const Share share = across(*item.box);
        if (share == Share::Stretch && !item.box->style_.height) item.size.y = room.y;
        put(item, corner + Vec2{0, shift(share, room.y - item.size.y)});
        corner.x += item.size.x + steps.gap;
    }
}

void Box::arrangeColumn(Vec2 corner, Vec2 room) {
    auto items = measured(size_.x);
    std::vector<Part> parts;
    // In a scrolling list boxes keep their heights. No part yields here, as texts give way in
    // width alone.
    for (const Item& item : items) parts.push_back({item.size.y, style_.scrolls ? 0 : item.box->style_.grow, false});
    float spare = room.y - gaps(items.size(), style_.gap);
    shareOut(parts, spare);
    for (const Part& part : parts) spare -= part.length;
    // The room kept for absent cells counts too: boxes 50 too long, with 20 above and 30 below,
    // overflow by 100. This must precede scrolled(), which is limited by it.
    overflow_ = std::max(0.f, scroll_.above + scroll_.below - spare);
    const Steps steps(style_.along, spare, items.size(), style_.gap);
    corner.y += steps.start - scrolled();
    for (std::size_t i = 0; i < items.size(); ++i) {
        items[i].size.y = parts[i].length;
        put(items[i], corner + Vec2{shift(across(*items[i].box), room.x - items[i].size.x), 0});
        corner.y += items[i].size.y + steps.gap;
    }
}

void Box::arrangeGrid(Vec2 corner, Vec2 room) {
    auto items = measured(size_.x);
    const auto rows = rowHeights(items);
    const float left = corner.x;
    // contentHeight() already includes the room above and below, unlike the sum in
    // arrangeColumn().
    const float spare = room.y - contentHeight(size_.x);
    overflow_ = std::max(0.f, -spare);
    corner.y -= scrolled();
    for (std::size_t i = 0; i < items.size(); ++i) {
        const float row = rows[i / columns()];
        if (!items[i].box->style_.height) items[i].size.y = row;
        put(items[i], corner);
        corner.x += items[i].size.x + style_.gap;
        // With three columns, the cells 0 and 1 go on to the right, and after cell 2 the corner
        // returns to the left, one row lower.
        if ((i + 1) % columns() > 0 && i + 1 < items.size()) continue;
        corner = {left, corner.y + row + rowGap()};
    }
}

// Edges that it keeps to; between two opposite ones it is stretched, and without any it stands in the middle.
void Box::anchor(Box& box) {
    const Style& style = box.style_;
    // A box of a layer without anchors keeps the place it had and takes its natural size.
    if (!style.at) {
        const float width = box.naturalWidth();
        return box.place(box.home, {width, box.heightAt(width)});
    }
    const Anchors at = *style.at;
    const Sides& inset = style.inset;
    const Vec2 room{size_.x - (at.left ? inset.left : 0) - (at.right ? inset.right : 0),
                    size_.y - (at.top ? inset.top : 0) - (at.bottom ? inset.bottom : 0)};
    Vec2 size;
    size.x = box.widthIn(room.x, at.left && at.right);
    const Sides& margin = style.margin;
    // A fixed height wins over two opposite edges; the box then hangs from the upper one.
    const bool stretched = at.top && at.bottom && !style.height;
    size.y = stretched ? room.y - margin.height() : box.heightAt(size.x - margin.width());
    size.y = within(size.y, style.minHeight, style.maxHeight, size_.y) + margin.height();
    // For a direction without an edge: the middle, moved right or down by the inset.
    Vec2 corner{(size_.x - size.x) / 2 + inset.left, (size_.y - size.y) / 2 + inset.top};
    if (at.left) corner.x = inset.left;
    else if (at.right) corner.x = size_.x - size.x - inset.right;
    if (at.top) corner.y = inset.top;
    else if (at.bottom) corner.y = size_.y - size.y - inset.bottom;
    put({&box, size}, corner);
}
