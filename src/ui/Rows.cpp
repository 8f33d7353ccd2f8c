#include "ui/Rows.h"

#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"

void showRows(Object& list, std::string_view row, std::size_t count,
              const std::function<void(Object&, int index)>& fill) {
    while (list.children().size() < count) templates().create(row, list);
    for (std::size_t index = 0; const auto& one : list.children()) {
        one->setShown(index < count);
        if (index < count) fill(*one, static_cast<int>(index));
        ++index;
    }
}
