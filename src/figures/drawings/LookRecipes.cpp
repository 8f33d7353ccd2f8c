#include "figures/drawings/LookRecipes.h"

#include <stdexcept>

#include "data/texts/Csv.h"

namespace {

using Cells = std::vector<std::string>;

// Rows are numbered without a gap, so that a number is a place in the list.
template <class Row, class Make>
void fill(std::vector<Row>& list, const std::filesystem::path& file, Make make) {
    for (auto& cells : csvRows(file)) {
        if (cells[0] != std::to_string(list.size())) throw std::runtime_error(file.string() + ": number " + cells[0]);
        list.push_back(make(cells));
    }
}

}  // namespace

LookRecipes::LookRecipes(const std::filesystem::path& folder) {
    fill(hair, folder / "hair.csv",
         [](Cells& c) { return Hair{c[1], c[2], c[3], c[4], c[5], c[6], c[7].empty() ? 1 : std::stof(c[7])}; });
    fill(clothes, folder / "clothes.csv",
         [](Cells& c) { return Clothes{c[1], c[2], c[3], c[4], c[5], c[6], c[7], c[8], c[9], c[10], c[11]}; });
    fill(accessories, folder / "accessories.csv", [](Cells& c) { return Accessory{c[1], c[2], c[3], c[4]}; });
    fill(faces, folder / "faces.csv", [](Cells& c) { return Face{c[1], c[2]}; });
    for (auto& c : csvRows(folder / "garments.csv")) {
        garments[c[0]] = {c[1], c[2], c[3], c[4], c[5], c[6] == "shirt", c[6] == "body"};
    }
    for (auto& c : csvRows(folder / "shapes.csv"))
        shapes[c[0]] = {c[1], std::stof(c[2]), std::stof(c[3]), std::stof(c[4])};
    for (auto& c : csvRows(folder / "under-hats.csv")) underHats[c[0]] = c[1];
}
