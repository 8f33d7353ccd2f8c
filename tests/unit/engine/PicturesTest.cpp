/*
 * Checks how Pictures makes pictures from catalogue recipes, shares them between holders, frees
 * their room in the atlas and reports what can't be made. The fixture writes drawings, a catalogue
 * and one broken PNG into a folder, then builds a Painter and a Catalogue on it. A handle can be
 * had before its picture is made; finish completes what is waiting. ShownPicture sits on top and
 * decides which of two pictures to show meanwhile.
 */
#include "engine/pictures/Pictures.h"

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/base/Log.h"
#include "engine/drawing/DrawList.h"
#include "engine/pictures/Catalogue.h"
#include "engine/world/TileMap.h"

namespace {

struct PicturesTest : testing::Test {
    TestFolder folder;
    std::unique_ptr<Painter> painter;
    std::unique_ptr<Catalogue> catalogue;
    Atlas atlas;
    int warnings = 0;
    // Counts messages of every level. It is the last member, so it is released before the counter
    // that it writes to.
    std::shared_ptr<void> hook = hearLog([this](LogLevel, std::string_view) { ++warnings; });

    PicturesTest() {
        write("colours.json", R"({"cloth": {"cream": ["#ff0", "#f00", "#0f0"]}})");
        write("dot.svg",
              R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 10"><path d="M0 0H20V10H0Z"/></svg>)");
        write("catalogue/a.csv", "family,index,recipe\nThing,0-3,dot\nFur/Table,0-3,dot\nEnding,0-3,dot\n");
        write("png/Thing/2.png", "not a picture");
        painter = std::make_unique<Painter>(folder.path);
        catalogue = std::make_unique<Catalogue>(*painter, folder.path);
    }
    void write(const std::filesystem::path& name, const char* text) {
        std::filesystem::create_directories((folder.path / name).parent_path());
        std::ofstream(folder.path / name) << text;
    }
};

TEST_F(PicturesTest, AreMadeOnceAndGoWithTheirLastHolder) {
    Pictures made(*catalogue, Pictures::Make::Ahead);
    made.setScale(2);
    PictureHandle one = made.at("Fur/Table/3.png"), other = made.get("Fur/Table", 3);
    EXPECT_EQ(one, other);
    EXPECT_EQ(made.at("Ending/EndingSprite_3"), made.get("Ending", 3));
    EXPECT_FALSE(one->settled());
    EXPECT_TRUE(made.finish());
    ASSERT_TRUE(one->ready());
    EXPECT_EQ(one->size(), (Vec2{20, 10}));
    DrawList list;
    list.begin({20, 10});
    one->draw(list, {}, {{10, 5}, {20, 10}});
    // Texture coordinates are shares of the page's side. At scale 2 the drawing of 20 units takes
    // 40 pixels, while its size still reads 20 by 10.
    EXPECT_FLOAT_EQ((list.vertices().at(1).texture.x - list.vertices().at(0).texture.x) * Atlas::side, 40);

    // These are the last holders; the handles to the Ending picture were temporaries and are gone
    // already.
    one = other = nullptr;
    EXPECT_FALSE(atlas.pages().at(0));
    made.at("dot");  // dropped before it was made
    made.finish();
    EXPECT_FALSE(atlas.pages().at(0));
}

TEST_F(PicturesTest, OnlyWhatIsDrawnTakesRoom) {
    write("speck.svg",
          R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20"><path d="M30 0H38V10H30Z"/></svg>)");
    Pictures made(*catalogue, Pictures::Make::Ahead);
    const PictureHandle speck = made.drawing("speck");
    made.finish();
    // The shape covers x 30 to 38 and y 0 to 10 of 40 by 20. With the clear pixel it is 29 to 39
    // and 0 to 11, as there is no room above. As shares from the middle, y upwards, that is (34 -
    // 20) / 40 = 0.35 and (10 - 5.5) / 20 = 0.225.
    const Rect ink{{0.35f, 0.225f}, {0.25f, 0.55f}};  // with one clear pixel around it
    EXPECT_FLOAT_EQ(speck->ink().middle.x, ink.middle.x);
    EXPECT_FLOAT_EQ(speck->ink().middle.y, ink.middle.y);
    EXPECT_FLOAT_EQ(speck->ink().size.x, ink.size.x);
    EXPECT_FLOAT_EQ(speck->ink().size.y, ink.size.y);
    DrawList list;
    list.begin({40, 20});
    speck->draw(list, {}, {{20, 10}, {40, 20}});
    EXPECT_FLOAT_EQ(list.vertices().at(0).at.x, 29);
    EXPECT_FLOAT_EQ(list.vertices().at(1).at.x, 39);
}

TEST_F(PicturesTest, MissingOnesAndBrokenOnesAreToldApart) {
    for (auto when : {Pictures::Make::Ahead, Pictures::Make::WhenDrawn}) {
        Pictures made(*catalogue, when);
        warnings = 0;
        // Indexes outside 0-3 and an empty address give no handle and no warning. The three
        // further down do give handles, which tell after finish what went wrong, with one warning
        // each.
        EXPECT_FALSE(made.get("Thing", 4));
        EXPECT_FALSE(made.get("Thing", -1));
        EXPECT_FALSE(made.at(""));
        EXPECT_FALSE(made.at("Thing/-1.png"));
        EXPECT_EQ(warnings, 0);
        const auto unknown = made.at("Thing/None.png"), nowhere = made.drawing("nowhere"), broken = made.at("Thing/2");
        made.finish();
        EXPECT_TRUE(unknown->missing() && nowhere->missing() && broken->failed());
        EXPECT_EQ(warnings, 3);
    }
}

TEST_F(PicturesTest, WhatIsShownStaysUntilTheNextOneIsReady) {
    Pictures made(*catalogue, Pictures::Make::Ahead);
    ShownPicture shown;
    const auto first = made.at("Thing/0"), second = made.at("Thing/1");
    made.finish();
    shown.set(first);
    EXPECT_EQ(shown.get(), first.get());
    shown.set(made.at("Thing/3"));
    EXPECT_EQ(shown.get(), first.get());
    shown.forget();
    EXPECT_FALSE(shown.get());
    shown.set(second);  // overtakes the one that is still being made
    // This may finish Thing/3, which was asked for earlier, but it must not take the place of the
    // second.
    made.finish();
    EXPECT_EQ(shown.get(), second.get());
    shown.set(made.at("Thing/99"));
    made.finish();
    EXPECT_FALSE(shown.get());
}

TEST_F(PicturesTest, WhatIsShownStaysUntilTheNextOneIsAsSharp) {
    Pictures made(*catalogue, Pictures::Make::Ahead);
    ShownPicture shown;
    const auto large = made.at("Thing/0"), next = made.at("Thing/1");
    made.finish();
    DrawList list;
    list.begin({80, 40});
    // Drawing at four times its size asks for a sharper version, which the next finish makes. The
    // other picture has just its small version so far, so it has to wait for one more finish
    // before it replaces this one.
    large->draw(list, {}, {{40, 20}, {80, 40}});
    made.finish();
    shown.set(large);
    EXPECT_EQ(shown.get(), large.get());
    shown.set(next);
    EXPECT_EQ(shown.get(), large.get());
    made.finish();
    EXPECT_EQ(shown.get(), next.get());
}

TEST_F(PicturesTest, TilesChangeByFamily) {
    Pictures made(*catalogue, Pictures::Make::WhenDrawn);
    TileMap map;
    map.read({"ab", "c  a"}, {{'a', "Thing/0"}, {'b', "Thing/1"}, {'c', "dot"}});
    // The rows are given from the top, so "ab" is y 1 and "c  a" is y 0.
    EXPECT_EQ(map.tile(0, 1) + map.tile(1, 1) + map.tile(3, 0), "Thing/0Thing/1Thing/0");
    map.renumber("Thing/", 3);
    EXPECT_EQ(map.tile(0, 1) + map.tile(1, 1) + map.tile(0, 0), "Thing/3Thing/3dot");
    // A blank in a row and a place outside the map both read as empty.
    EXPECT_EQ(map.tile(1, 0) + map.tile(9, 9), "");
}

}  // namespace
