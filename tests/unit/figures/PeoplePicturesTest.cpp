/*
 * Holds the pictures of people, pets and birds against the recipes and tables that refer to them
 * by number or word. The tests read the real assets, by paths relative to the working directory.
 * Where drawings are looked up by family and number, a Painter is made first, then a Catalogue on
 * top of it, and registerPeoplePictures fills that before anything is looked up. The other tests
 * ask the recipes, portraits or pose lists directly.
 */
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

// Comparing with an empty list, instead of asking whether it is empty, makes a failure print the
// unknown words themselves.
TEST(LookRecipes, EveryWordNamesADrawing) {
    EXPECT_EQ(LookRecipes(art / "catalogue/people").unknown(Painter(art)), std::vector<std::string>());
}

// A number for which nothing is drawn comes out as an empty group, and that is what each picture
// is compared with. The families that start at 1 leave out their number 0.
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
    // Measures how much of a 40 by 40 picture is covered: it counts the pixels whose top byte is
    // above 100, so faint edges do not add to it.
    const auto inked = [&](const CellLook::Frame& frame) {
        const Bitmap picture = drawn(catalogue.find(frame.family, frame.number)->drawing, 40, 40);
        return std::ranges::count_if(picture.pixels, [](std::uint32_t pixel) { return pixel >> 24 > 100; });
    };
    for (const CostumeKind kind : costumeKinds)
        for (int piece = 1; piece < costumes(kind).count; ++piece) {
            // The last frame needs more than half the ink of the first: with 600 pixels at first,
            // 301 pass and 300 fail. A piece with no ink in either frame fails as well, since 0 is
            // not greater than 0.
            const auto frames = costumeOnShow(kind, piece, 0).frames;
            EXPECT_GT(2 * inked(frames.back()), inked(frames.front())) << costumes(kind).front << " " << piece;
        }
}

TEST(Animations, CountFramesThatThereAre) {
    Painter painter(art);
    Catalogue catalogue(painter, art);
    // The key is also the name of the table that is read. Dogs share the poses of the pets, and
    // the hen's pictures set the limit for farm animals.
    const std::map<std::string, size_t> figures{{"person", people().poses().size()},
                                                {"pet", pets().poses().size()},
                                                {"dog", pets().poses().size()},
                                                {"bird", BirdDrawing::frames},
                                                {"farm-animal", catalogue.count("Animals/Hen")}};
    for (auto& [figure, count] : figures)
        for (auto& row : csvRows("assets/animations/" + figure + ".csv")) {
            // The fourth column holds frame numbers parted by blanks. They count from 0, so with 8
            // poses the highest that passes is 7.
            std::istringstream frames(row[3]);
            for (size_t frame; frames >> frame;) EXPECT_LT(frame, count) << figure << ": " << row[1];
        }
}

// Skin 101 gets face 105 % 100 = 5. If the moustache went with the old face, the picture would
// equal that of skin 105. The second check makes sure that another face changes the picture at
// all.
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
        // at throws for a number without a recipe, so a table row that points nowhere fails here
        // too. Cut, fringe and length have to agree; the rest of a recipe may differ.
        auto& base = recipes.hair.at(row["UID"]);
        for (int number : row["Kind"]) {
            auto& hair = recipes.hair.at(number);
            EXPECT_EQ(std::tie(hair.cut, hair.fringe, hair.length), std::tie(base.cut, base.fringe, base.length))
                << number;
        }
    }
}

}  // namespace
