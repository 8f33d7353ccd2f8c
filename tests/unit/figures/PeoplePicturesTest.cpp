#include "figures/drawings/PeoplePictures.h"

#include <gtest/gtest.h>

#include <fstream>
#include <nlohmann/json.hpp>
#include <sstream>

#include "data/texts/Csv.h"
#include "economy/cells/Cells.h"
#include "engine/pictures/BitmapFiles.h"
#include "engine/pictures/Catalogue.h"
#include "home/Costumes.h"

namespace {

const std::filesystem::path art = "assets/art";

// A word in a table that names no drawing would leave somebody without a sleeve and nobody would notice.
TEST(LookRecipes, EveryWordNamesADrawing) {
    Painter painter(art);
    LookRecipes recipes(art / "catalogue/people");
    auto drawn = [&](const std::string& word, std::initializer_list<std::string> paths) {
        if (word.empty() || word == "none") return;
        EXPECT_TRUE(std::any_of(paths.begin(), paths.end(), [&](auto& path) { return !painter.layer(path).empty(); }))
            << *paths.begin();
    };
    auto worn = [&](const std::string& collar, const std::string& sleeves, const std::string& cover,
                    const std::string& shoes) {
        drawn(collar, {"clothes/collar/" + collar + ".front"});
        drawn(sleeves, {"clothes/sleeve/" + sleeves});
        drawn(cover, {"clothes/leg/" + cover, "clothes/skirt/" + cover});
        drawn(shoes, {"clothes/leg/" + shoes});
    };
    for (auto& row : recipes.hair) {
        drawn(row.cut, {"hair/" + row.cut + ".back", "hair/" + row.cut + ".behind"});
        drawn(row.fringe, {"hair/fringe/" + row.fringe});
        drawn(row.ornament, {"hair/ornament/" + row.ornament + ".front", "hair/ornament/" + row.ornament + ".back"});
    }
    for (auto& row : recipes.clothes) {
        drawn(row.detail, {"clothes/detail/" + row.detail + ".front"});
        worn(row.collar, row.sleeves, row.cover, row.shoes);
    }
    for (auto& [name, usual] : recipes.garments) {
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
    for (auto& face : recipes.faces) {
        drawn(face.expression, {"face/" + face.expression});
        drawn(face.trait, {"face/trait/" + face.trait, "face/trait/" + face.trait + ".over"});
    }
}

TEST(PeoplePictures, EveryNumberIsDrawn) {
    Painter painter(art);
    Catalogue catalogue(painter, art);
    registerPeoplePictures(catalogue);
    struct Family {
        const char* name;
        int first = 0;  // what comes before is nothing to wear, or no tail
    };
    for (auto [name, first] :
         {Family{"Costume/Hair"}, Family{"Costume/HairBack"}, Family{"Costume/Cos"}, Family{"Costume/CosBack"},
          Family{"Costume/Acc", 1}, Family{"Costume/PetAcc", 1}, Family{"SkinSprite"}, Family{"Pet_HeadSprite"},
          Family{"Pet_HeadBackSprite"}, Family{"Pet_BodySprite"}, Family{"Pet_BodyBackSprite"}, Family{"Pet_LegSprite"},
          Family{"Pet_TailSprite", 1}, Family{"Pet_TailBackSprite", 1}, Family{"Pet_WingSprite", 1},
          Family{"Pet_WingBackSprite", 1}, Family{"BirdSprite"}, Family{"Animations/Bird"}})
        for (int number = first; number < catalogue.count(name); ++number)
            EXPECT_NE(catalogue.find(name, number)->drawing.svg, "<g/>") << name << " " << number;
}

// A cell whose piece turns is never empty.
TEST(CostumesOnShow, StayInSight) {
    Painter painter(art);
    Catalogue catalogue(painter, art);
    registerPeoplePictures(catalogue);
    const auto inked = [&](const CellLook::Frame& frame) {
        const Bitmap picture = drawn(catalogue.find(frame.family, frame.number)->drawing, 40, 40);
        return std::ranges::count_if(picture.pixels, [](std::uint32_t pixel) { return pixel >> 24 > 100; });
    };
    for (const CostumeKind kind : costumeKinds)
        for (int piece = 1; piece < costumes(kind).count; ++piece) {
            const auto frames = costumeOnShow(kind, piece, 0).frames;
            EXPECT_GT(2 * inked(frames.back()), inked(frames.front())) << costumes(kind).front << " " << piece;
        }
}

TEST(Animations, CountFramesThatThereAre) {
    Painter painter(art);
    Catalogue catalogue(painter, art);
    const std::map<std::string, size_t> figures{{"person", people().poses().size()},
                                                {"pet", pets().poses().size()},
                                                {"dog", pets().poses().size()},
                                                {"bird", BirdDrawing::frames},
                                                {"farm-animal", catalogue.count("Animals/Hen")}};
    for (auto& [figure, count] : figures)
        for (auto& row : csvRows("assets/animations/" + figure + ".csv")) {
            std::istringstream frames(row[3]);
            for (size_t frame; frames >> frame;) EXPECT_LT(frame, count) << figure << ": " << row[1];
        }
}

TEST(PeoplePictures, WhoeverMakesAnotherFaceKeepsTheirMoustache) {
    constexpr int moustache = 101, plain = 105, laughing = 28;
    EXPECT_NE(people().portrait({.skin = moustache, .face = plain % 100}).svg, people().portrait({.skin = plain}).svg);
    EXPECT_NE(people().portrait({.skin = moustache, .face = laughing}).svg, people().portrait({.skin = moustache}).svg);
}

// The hair colour dialog shows these side by side: they must be one style.
TEST(ColorTable, ColoursOfOneHairAreOneStyle) {
    const LookRecipes recipes(art / "catalogue/people");
    std::ifstream file("assets/tables/txt_ColorTable.json");
    const auto table = nlohmann::json::parse(file);
    for (auto& row : table["ColorInfo"]) {
        auto& base = recipes.hair.at(row["UID"]);
        for (int number : row["Kind"]) {
            auto& hair = recipes.hair.at(number);
            EXPECT_EQ(std::tie(hair.cut, hair.fringe, hair.length), std::tie(base.cut, base.fringe, base.length))
                << number;
        }
    }
}

}  // namespace
