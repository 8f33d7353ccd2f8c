#include "figures/ways/PathFinder.h"

#include "engine/world/Contacts.h"

namespace {

constexpr int width = lastCell.x - firstCell.x + 1, height = lastCell.y - firstCell.y + 1;
constexpr float reach = 0.4f;  // how near to its middle a cell must be free
constexpr int unreached = -2;

bool inside(Cell cell) {
    return cell.x >= firstCell.x && cell.x <= lastCell.x && cell.y >= firstCell.y && cell.y <= lastCell.y;
}
bool onBorder(Cell cell) {
    return cell.x == firstCell.x || cell.x == lastCell.x || cell.y == firstCell.y || cell.y == lastCell.y;
}
int indexOf(Cell cell) { return (cell.y - firstCell.y) * width + cell.x - firstCell.x; }
Cell cellOf(int index) { return {index % width + firstCell.x, index / width + firstCell.y}; }

// What stands on each cell of the place
class Ground {
   public:
    bool free(Cell cell, const WayRules& rules) const {
        return inside(cell) && !(rules.closedBorder && onBorder(cell)) && !cells[indexOf(cell)].has(rules.blocking);
    }
    bool leadsOn(Cell cell, const WayRules& rules) const { return !ends[indexOf(cell)].has(rules.blocking); }
    bool isOpenBetween(Cell from, Cell to, const WayRules& rules) const;  // with no thin wall there
    void update();

   private:
    struct Block {
        Layer layer;
        Area area;
        bool zone;
        bool operator==(const Block&) const = default;
    };
    void add(const Block& block);
    void add(const Block& block, Cell cell);

    std::vector<Block> blocks, seen;
    std::array<Layers, width * height> cells, ends;   // whoever steps on an end doesn't get further
    std::array<Layers, width * height> right, above;  // what is so thin that it stands between a cell and the next one
};

bool Ground::isOpenBetween(Cell from, Cell to, const WayRules& rules) const {
    if (from.x != to.x && from.y != to.y) return true;
    const Cell first{std::min(from.x, to.x), std::min(from.y, to.y)};
    return !(from.y == to.y ? right : above)[indexOf(first)].has(rules.blocking);
}

void Ground::update() {
    seen.clear();
    for (const Collider* one : contacts().shown())
        if (Layers{Layer::Wall, Layer::Door, Layer::Petline}.has(one->object().layer))
            seen.push_back({one->object().layer, one->area(), one->trigger});
    if (seen == blocks) return;
    blocks = seen;
    for (auto* layers : {&cells, &ends, &right, &above}) layers->fill({});
    for (const Block& block : blocks) add(block);
}

void Ground::add(const Block& block) {
    const Area& area = block.area;
    const Vec2 margin = area.half + Vec2{1, 1} * (area.radius + reach);
    const Cell low = Cell::at(area.middle - margin), high = Cell::at(area.middle + margin);
    for (int y = std::max(low.y, firstCell.y); y <= std::min(high.y, lastCell.y); ++y)
        for (int x = std::max(low.x, firstCell.x); x <= std::min(high.x, lastCell.x); ++x) add(block, {x, y});
}

void Ground::add(const Block& block, Cell cell) {
    const auto mark = [&](auto& layers) { layers[indexOf(cell)] = {layers[indexOf(cell)], block.layer}; };
    const auto covers = [&](Cell one) { return block.area.overlaps({one.middle(), {}, reach}); };
    if (covers(cell)) return mark(block.zone ? ends : cells);
    if (block.zone) return;
    if (block.area.crosses(cell.middle(), {1, 0}) && !covers({cell.x + 1, cell.y})) mark(right);
    if (block.area.crosses(cell.middle(), {0, 1}) && !covers({cell.x, cell.y + 1})) mark(above);
}

class Search {
   public:
    Search(const Ground& ground, Cell to, const WayRules& rules) : ground(ground), target(to), rules(rules) {}
    Path from(Cell start);
    std::vector<int> everywhereFrom(Cell start);  // the cell before each, -1 before the first, unreached for the others

   private:
    struct Node {
        int cost = 0, parent = -1;
        enum { New, Open, Closed } state = New;
    };
    struct Candidate {
        int total, estimate, cell;
    };

    void reach(Cell cell, int cost, int parent);
    int takeBest();
    void goOnFrom(int index);
    bool passes(Cell cell, Cell step) const;
    Path pathTo(int index) const;

    const Ground& ground;
    const Cell target;
    const WayRules& rules;
    std::array<Node, width * height> nodes;
    std::vector<Candidate> open;  // in the order in which they were reached
};

Path Search::from(Cell start) {
    open.reserve(256);
    reach(start, 0, -1);
    while (!open.empty()) {
        const int best = takeBest();
        if (cellOf(best) == target) return pathTo(best);
        goOnFrom(best);
    }
    return {};
}

std::vector<int> Search::everywhereFrom(Cell start) {
    reach(start, 0, -1);
    while (!open.empty()) goOnFrom(takeBest());
    std::vector<int> parents;
    for (const Node& node : nodes) parents.push_back(node.state == Node::New ? unreached : node.parent);
    return parents;
}

int Search::takeBest() {
    auto best = open.begin();
    for (auto one = open.begin() + 1; one != open.end(); ++one) {
        const bool nearer = one->estimate < best->estimate;
        if (rules.choice == WayRules::Choice::Nearest
                ? one->total <= best->total && nearer
                : one->total < best->total || (one->total == best->total && nearer))
            best = one;
    }
    const int cell = best->cell;
    open.erase(best);
    nodes[cell].state = Node::Closed;
    return cell;
}

void Search::goOnFrom(int index) {
    static constexpr Cell diagonals[]{{1, 1}, {-1, 1}, {-1, -1}, {1, -1}};
    static constexpr Cell up{0, 1}, right{1, 0}, down{0, -1}, left{-1, 0};
    static constexpr Cell straight[][4]{{up, right, down, left}, {right, left, up, down}, {up, down, right, left}};

    const Cell cell = cellOf(index);
    const int cost = nodes[index].cost;
    if (nodes[index].parent >= 0 && !ground.leadsOn(cell, rules)) return;
    if (rules.diagonals != WayRules::Diagonals::None)
        for (Cell step : diagonals)
            if (passes(cell, step)) reach({cell.x + step.x, cell.y + step.y}, cost + 14, index);
    for (Cell step : straight[static_cast<int>(rules.order)])
        reach({cell.x + step.x, cell.y + step.y}, cost + 10, index);
}

bool Search::passes(Cell cell, Cell step) const {
    const bool beside = ground.free({cell.x + step.x, cell.y}, rules),
               above = ground.free({cell.x, cell.y + step.y}, rules);
    return rules.diagonals == WayRules::Diagonals::InTheOpen ? beside && above : beside || above;
}

void Search::reach(Cell cell, int cost, int parent) {
    if (parent >= 0 && !(ground.free(cell, rules) && ground.isOpenBetween(cellOf(parent), cell, rules))) return;
    const int index = indexOf(cell), estimate = 10 * (std::abs(cell.x - target.x) + std::abs(cell.y - target.y));
    Node& node = nodes[index];
    if (node.state == Node::Closed || (node.state == Node::Open && cost >= node.cost)) return;
    if (node.state == Node::Open) std::ranges::find(open, index, &Candidate::cell)->total = cost + estimate;
    else open.push_back({cost + estimate, estimate, index});
    node = {cost, parent, Node::Open};
}

Path Search::pathTo(int index) const {
    Path path;
    for (; index >= 0; index = nodes[index].parent) path.push_back(cellOf(index));
    std::ranges::reverse(path);
    return path;
}

const Ground& groundNow() {
    static Ground ground;
    ground.update();
    return ground;
}

}  // namespace

Cell Cell::at(Vec2 place) {
    return {static_cast<int>(std::nearbyint(place.x)), static_cast<int>(std::nearbyint(place.y))};
}

bool isFree(Cell cell, const WayRules& rules) { return groundNow().free(cell, rules); }

Path findPath(Cell from, Cell to, const WayRules& rules) {
    const Ground& ground = groundNow();
    if (!inside(from) || (from != to && !ground.free(to, rules))) return {};
    return Search(ground, to, rules).from(from);
}

WaysFrom::WaysFrom(Cell start, const WayRules& rules)
    : parents(Search(groundNow(), start, rules).everywhereFrom(start)) {}

std::size_t WaysFrom::lengthTo(Cell cell) const {
    if (!inside(cell) || parents[indexOf(cell)] == unreached) return 0;
    std::size_t length = 0;
    for (int one = indexOf(cell); one >= 0; one = parents[one]) ++length;
    return length;
}

std::vector<Cell> WaysFrom::cells() const {
    std::vector<Cell> cells;
    for (int index = 0; index < width * height; ++index)
        if (parents[index] != unreached) cells.push_back(cellOf(index));
    return cells;
}
