/*
 * Holds the tables of looks against the drawings in assets/art. The first test walks through the
 * rows of the recipes, turns their words into layer paths and asks the painter for them. The
 * second goes from the bare numbers of hair, clothes and accessories to a finished picture. The
 * art folder is a relative path, so both depend on the working directory.
 */
#include "world/LookRecipes.h"

#include <gtest/gtest.h>

#include "engine/Painter.h"
#include "world/PersonDrawing.h"

namespace {

const std::filesystem::path art = "assets/art";

// A word in a table that names no drawing would leave somebody without a sleeve and nobody would notice.
TEST(LookRecipes, EveryWordNamesADrawing) {
    Painter painter(art);
    LookRecipes recipes(art / "catalogue/people");
    // One of the paths is enough, and a failure shows the first of them. An empty word and "none"
    // stand for nothing to draw.
    auto drawn = [&](const std::string& word, std::initializer_list<std::string> paths) {
        if (word.empty() || word == "none") return;
        EXPECT_TRUE(std::any_of(paths.begin(), paths.end(), [&](auto& path) { return !painter.layer(path).empty(); }))
            << *paths.begin();
    };
    auto worn = [&](const std::string& collar, const std::string& sleeves, const std::string& cover,
                    const std::string& shoes) {
        drawn(collar, {"clothes/collar/" + collar + ".front"});
        drawn(sleeves, {"clothes/sleeve/" + sleeves});
        // A cover is drawn either on the legs or as a skirt, so one of the two folders will do.
        drawn(cover, {"clothes/leg/" + cover, "clothes/skirt/" + cover});
        drawn(shoes, {"clothes/leg/" + shoes});
    };
    for (auto& row : recipes.hair) {
        drawn(row.cut, {"hair/" + row.cut + ".back", "hair/" + row.cut + ".behind"});
        drawn(row.fringe, {"hair/fringe/" + row.fringe});
        drawn(row.ornament, {"hair/ornament/" + row.ornament + ".front"});
    }
    for (auto& row : recipes.clothes) {
        drawn(row.detail, {"clothes/detail/" + row.detail + ".front"});
        worn(row.collar, row.sleeves, row.cover, row.shoes);
    }
    for (auto& [name, usual] : recipes.garments) {
        // Two calls, because a garment needs both its front and its back; two paths in one call
        // would pass with either.
        drawn(name, {"clothes/" + name + ".front"});
        drawn(name, {"clothes/" + name + ".back"});
        worn(usual.collar, usual.sleeves, usual.cover, usual.shoes);
    }
    for (auto& row : recipes.accessories) {
        drawn(row.shape, {"accessory/" + row.shape + ".front", "accessory/" + row.shape + ".behind"});
        drawn(row.mark, {"accessory/mark/" + row.mark});
    }
    for (auto& [from, to] : recipes.underHats)
        drawn(to, {"hair/" + to, "hair/" + to + ".back", "hair/" + to + ".behind"});
    for (auto& face : recipes.faces) drawn(face, {"face/" + face});
}

TEST(PersonDrawing, EveryNumberHasAPicture) {
    Painter painter(art);
    PersonDrawing people(painter, art);
    for (auto view : {View::Front, View::Back}) {
        // RangesTest keeps a stored hair 292 and resets 293, so the bound here has to move
        // together with the one there.
        for (int number = 0; number < 293; ++number) EXPECT_FALSE(people.hairAlone(number, view).empty()) << number;
        for (int number = 0; number < 270; ++number) EXPECT_FALSE(people.clothesAlone(number, view).empty()) << number;
    }
    // Counting starts at 1, since number 0 must draw nothing.
    for (int number = 1; number < 213; ++number)
        EXPECT_FALSE(people.accessoryAlone(number, View::Front).empty()) << number;
    EXPECT_TRUE(people.accessoryAlone(0, View::Front).empty());
}

}  // namespace
