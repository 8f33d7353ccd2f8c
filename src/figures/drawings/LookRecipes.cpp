/*
 * Loads the tables that say how people look and compares the layers they name with what the
 * painter has. Tables with numbered rows pass through fill() into lists, and tables with a name in
 * the first cell go into maps. Cells are taken by their place, so the columns of a table and the
 * fields of its struct must keep the same order. unknown() needs the filled tables and a painter,
 * and changes neither.
 */
#include "figures/drawings/LookRecipes.h"

#include <algorithm>
#include <stdexcept>

#include "data/texts/Csv.h"
#include "engine/drawing/Painter.h"

namespace {

using Cells = std::vector<std::string>;

// Rows are numbered without a gap, so that a number is a place in the list.
template <class Row, class Make>
void fill(std::vector<Row>& list, const std::filesystem::path& file, Make make) {
    for (auto& cells : csvRows(file)) {
        // The second row finds one entry in the list, so it must be number 1. A gap, a repeated
        // number or a changed order throws here instead of giving people the look of another row.
        if (cells[0] != std::to_string(list.size())) throw std::runtime_error(file.string() + ": number " + cells[0]);
        list.push_back(make(cells));
    }
}

}  // namespace

LookRecipes::LookRecipes(const std::filesystem::path& folder) {
    // An empty length becomes 1, which leaves the hair as it is drawn.
    fill(hair, folder / "hair.csv",
         [](Cells& c) { return Hair{c[1], c[2], c[3], c[4], c[5], c[6], c[7].empty() ? 1 : std::stof(c[7])}; });
    fill(clothes, folder / "clothes.csv",
         [](Cells& c) { return Clothes{c[1], c[2], c[3], c[4], c[5], c[6], c[7], c[8], c[9], c[10], c[11]}; });
    fill(accessories, folder / "accessories.csv", [](Cells& c) { return Accessory{c[1], c[2], c[3], c[4]}; });
    fill(faces, folder / "faces.csv", [](Cells& c) { return Face{c[1], c[2]}; });
    // Rows with names may stand in any order. If a name comes twice, the last row wins.
    for (auto& c : csvRows(folder / "garments.csv")) {
        garments[c[0]] = {c[1], c[2], c[3], c[4], c[5], c[6] == "shirt", c[6] == "body"};
    }
    // The three numbers have no default: std::stof throws on an empty cell.
    for (auto& c : csvRows(folder / "shapes.csv"))
        shapes[c[0]] = {c[1], std::stof(c[2]), std::stof(c[3]), std::stof(c[4])};
    for (auto& c : csvRows(folder / "under-hats.csv")) underHats[c[0]] = c[1];
}

std::vector<std::string> LookRecipes::unknown(const Painter& painter) const {
    std::vector<std::string> unknown;
    // One of these places has it.
    const auto drawn = [&](const std::string& word, std::initializer_list<std::string> paths) {
        const auto isThere = [&](const std::string& path) { return !painter.layer(path).empty(); };
        // The paths are alternatives. If none is drawn, the first stands for them all in the
        // result. An empty cell and "none" ask for no drawing.
        if (!word.empty() && word != "none" && std::ranges::none_of(paths, isThere)) unknown.push_back(*paths.begin());
    };
    const auto worn = [&](const auto& row) {
        drawn(row.collar, {"clothes/collar/" + row.collar + ".front"});
        drawn(row.sleeves, {"clothes/sleeve/" + row.sleeves});
        drawn(row.cover, {"clothes/leg/" + row.cover, "clothes/skirt/" + row.cover});
        drawn(row.shoes, {"clothes/leg/" + row.shoes});
    };
    for (const Hair& row : hair) {
        drawn(row.cut, {"hair/" + row.cut + ".back", "hair/" + row.cut + ".behind"});
        drawn(row.fringe, {"hair/fringe/" + row.fringe});
        drawn(row.ornament, {"hair/ornament/" + row.ornament + ".front", "hair/ornament/" + row.ornament + ".back"});
    }
    for (const Clothes& row : clothes) {
        drawn(row.detail, {"clothes/detail/" + row.detail + ".front"});
        worn(row);
    }
    for (const auto& [name, usual] : garments) {
        // A garment needs both sides, hence two calls: a single one with both paths would be
        // content with either.
        drawn(name, {"clothes/" + name + ".front"});
        drawn(name, {"clothes/" + name + ".back"});
        worn(usual);
    }
    for (const Accessory& row : accessories) {
        drawn(row.shape, {"accessory/" + row.shape + ".front", "accessory/" + row.shape + ".behind"});
        drawn(row.mark, {"accessory/mark/" + row.mark});
    }
    // The new name is a path below "hair/", so that of a fringe includes its folder, "fringe/".
    for (const auto& [from, to] : underHats)
        drawn(to, {"hair/" + to, "hair/" + to + ".back", "hair/" + to + ".behind"});
    for (const Face& face : faces) {
        drawn(face.expression, {"face/" + face.expression});
        drawn(face.trait, {"face/trait/" + face.trait, "face/trait/" + face.trait + ".over"});
    }
    return unknown;
}
