#include "engine/ui/List.h"

#include <fmt/format.h>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"

void List::show(int number, Fill filler) {
    release({});
    count = number;
    fill = std::move(filler);
    visible = {-1, -1};
    update();
}

void List::refresh() {
    for (auto& [index, one] : cells) Scene::guard(one.get(), [&] { fill(*one, index); });
}

Object* List::at(int index) const {
    const auto place = cells.find(index);
    return place == cells.end() ? nullptr : place->second.get();
}

void List::keepInView(const Object* part) {
    kept.reset();
    for (auto& [index, one] : cells)
        for (const Object* inside = part; inside; inside = inside->parent())
            if (inside == one.get()) kept = index;
}

void List::update() {
    if (!object().shown()) return;
    if (count > 0 && row == 0) measure();
    if (columns != object().get<Box>().columns()) regroup();
    if (kept) scrollToKept();
    const Range wanted = inView();
    if (wanted == visible) return;
    visible = wanted;
    release(wanted);
    for (int i = wanted.from; i < wanted.to; ++i)
        if (!cells.contains(i)) put(i);
    for (auto& [index, one] : cells) one->toFront();

    Box& box = object().get<Box>();
    const auto above = static_cast<float>(wanted.from / box.columns());
    const auto below = static_cast<float>(rows(count) - rows(wanted.to));
    box.setScroll({box.scroll().position, above * row, below * row});
}

// A row holds more cells than before, or fewer: what stood at the top stays there.
void List::regroup() {
    Box& box = object().get<Box>();
    columns = box.columns();
    if (visible.from > 0) box.setScroll({static_cast<float>(visible.from / columns) * row});
    visible = {-1, -1};
}

void List::scrollToKept() {
    Box& box = object().get<Box>();
    Box::Scroll scroll = box.scroll();
    const float place = static_cast<float>(*kept / columns) * row, room = std::max(0.f, box.inner().size.y - row);
    const float position = std::clamp(scroll.position, std::max(0.f, place - room), place);
    if (position != std::exchange(scroll.position, position)) box.setScroll(scroll);
}

int List::rows(int number) const { return (number + columns - 1) / columns; }

void List::measure() {
    put(0);
    layOut();
    row = cells[0]->get<Box>().size().y + object().get<Box>().rowGap();
}

List::Range List::inView() const {
    if (count == 0) return {};
    const Box& box = object().get<Box>();
    const float height = box.inner().size.y, all = static_cast<float>(rows(count)) * row;
    const float top = std::clamp(box.scroll().position, 0.f, std::max(0.f, all - height));
    const int from = static_cast<int>(top / row), to = static_cast<int>(std::ceil((top + height) / row));
    return {from * columns, std::min(to * columns, count)};
}

void List::release(Range wanted) {
    std::erase_if(cells, [&](auto& entry) {
        if (entry.first >= wanted.from && entry.first < wanted.to) return false;
        entry.second->hide();
        spare.push_back(entry.second);
        return true;
    });
}

void List::put(int index) {
    if (spare.empty()) spare.emplace_back(templates().create(cell, object()));
    const Ref<Object> one = cells[index] = spare.back();
    spare.pop_back();
    one->name = fmt::format("{}_{}", cell.substr(cell.rfind('/') + 1), index);
    Scene::guard(one.get(), [&] { fill(*one, index); });
    one->show();
}
