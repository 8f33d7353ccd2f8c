#include "engine/world/WorldTags.h"

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/drawing/SortGroup.h"
#include "engine/platform/App.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/world/Contacts.h"
#include "engine/world/TileMap.h"

namespace {

TEST(WorldTagsTest, APlaceIsReadFromItsFile) {
    App game(App::Fixed{});
    TestFolder folder;
    std::ofstream(folder.path / "Garden.xml") << R"(
        <place x="1">
            <map id="Ground" x="-2" y="3" legend="g GroundTile/2, p tile/path: ground sand">
                ggp.
                gppg
            </map>
            <sprite id="Rug" level="floor" src="furniture/rug-plain: cloth coral" x="4" y="-2" scale="2" flipped=""/>
        </place>)";
    Templates made({folder.path});
    registerWorldTags(made);
    Object& garden = made.create("Garden", scene().root());
    const Object& ground = *garden.find("Ground");
    const auto& map = ground.get<TileMap>();
    EXPECT_EQ(ground.worldPosition(), (Vec2{-1, 2}));  // of its lower left cell
    EXPECT_EQ(map.tile(0, 1) + "," + map.tile(3, 1) + "," + map.tile(3, 0), "GroundTile/2,,GroundTile/2");
    EXPECT_EQ(garden.find("Rug")->scale(), (Vec2{-2, 2}));
    EXPECT_EQ(garden.find("Rug")->get<SortGroup>().level, SortLevel::Floor);
}

TEST(WorldTagsTest, WallsAreDrawnAsAMap) {
    App game(App::Fixed{});
    TestFolder folder;
    std::ofstream(folder.path / "Yard.xml") << R"(
        <place>
            <walls x="10" y="5">
                ####D##
                ##..P..
                ##
            </walls>
            <sprite id="Table" x="20" src="furniture/bed-plain: cloth wood"><wall w="3" h="1"/></sprite>
            <zone id="Pool" tag="Water" x="1" w="4" h="2"/>
        </place>)";
    Templates made({folder.path});
    registerWorldTags(made);
    Object& yard = made.create("Yard", scene().root());
    yard.show();
    std::string map;
    for (float y : {5, 4, 3, 2})
        for (float x : {9, 10, 11, 12, 13, 14, 15, 16, 17})
            map += contacts().anyWithin({x, y}, 0.4f, Layer::Wall)      ? '#'
                   : contacts().anyWithin({x, y}, 0.4f, Layer::Door)    ? 'D'
                   : contacts().anyWithin({x, y}, 0.4f, Layer::Petline) ? 'P'
                                                                        : '.';
    EXPECT_EQ(map,
              ".####D##."
              ".##..P..."
              ".##......"
              ".........");
    EXPECT_EQ(yard.children()[0]->children().size(), 5u);

    EXPECT_TRUE(contacts().anyWithin({21, 0}, 0.4f, Layer::Wall));
    yard.find("Table")->hide();
    EXPECT_FALSE(contacts().anyWithin({21, 0}, 0.4f, Layer::Wall));
    EXPECT_TRUE(yard.find("Pool")->get<Collider>().trigger);
}

}  // namespace
