/*
 * Fills a scrolling list with cells and keeps what is picked as indices. show stores the source of
 * the looks, and fill asks it for each cell; a tap goes through mayPick, then pick, then onTap.
 * Since the source is kept, whatever it refers to must live as long as cells may be filled.
 */
#include "economy/cells/CellGrid.h"

#include "data/tables/Ids.h"
#include "economy/cells/ItemControll.h"
#include "engine/scene/Object.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "hub/floor/Sounds.h"

void CellGrid::show(std::ptrdiff_t number, Looks source) {
    looks = std::move(source);
    chosen.clear();
    toTop();
    update(number);
}

void CellGrid::toTop() { object().get<ScrollView>().scrollTo(0); }

void CellGrid::show(std::vector<CellLook> all) {
    // Counted first, because the move into the lambda empties the vector.
    const auto number = std::ssize(all);
    show(number, [all = std::move(all)](int index) { return all.at(index); });
}

void CellGrid::update(std::ptrdiff_t number) {
    count = static_cast<int>(number);
    // Picks are positions, not things: with 5 cells left, picks 4, 1, 6 become 4, 1.
    std::erase_if(chosen, [this](int index) { return index >= count; });
    object().get<List>().show(count, [this](Object& one, int index) { fill(one, index); });
}

void CellGrid::fill(Object& one, int index) {
    one.name = "Cell_" + std::to_string(index);
    auto& goods = one.get<ItemControll>();
    goods.ItemSetting(looks(index));
    // Must follow ItemSetting, which ends by taking the mark off.
    goods.setChosen(contains(chosen, index));
    goods.onTap([this, index] { tapped(index); });
}

void CellGrid::tapped(int index) {
    sfx(Sfx::Click);
    if (mayPick && !mayPick(index)) return;
    pick(index);
    if (onTap) onTap(index);
}

void CellGrid::pick(int index) {
    if (picks == Picks::One) chosen = {index};
    // erase returns how many it removed; 0 means the cell wasn't picked yet, so it is added at the
    // end.
    if (picks == Picks::Many && std::erase(chosen, index) == 0) chosen.push_back(index);
    showPicks();
}

void CellGrid::unpickAll() {
    chosen.clear();
    showPicks();
}

void CellGrid::showPicks() {
    for (int index = 0; index < count; ++index)
        if (Object* one = cell(index)) one->get<ItemControll>().setChosen(contains(chosen, index));
}

Object* CellGrid::cell(int index) const { return object().get<List>().at(index); }
