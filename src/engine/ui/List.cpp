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

void List::update() {
    if (!object().shown()) return;
    if (count > 0 && row == 0) measure();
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

int List::rows(int number) const {
    const int columns = object().get<Box>().columns();
    return (number + columns - 1) / columns;
}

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
    return {from * box.columns(), std::min(to * box.columns(), count)};
}

void List::release(Range kept) {
    std::erase_if(cells, [&](auto& entry) {
        if (entry.first >= kept.from && entry.first < kept.to) return false;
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
