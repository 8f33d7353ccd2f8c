/*
 * Writes a small place file, builds it through the world tags and checks where its map, tiles and
 * sprite end up.
 */
#include "engine/WorldTags.h"

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/App.h"
#include "engine/Scene.h"
#include "engine/SortGroup.h"
#include "engine/Templates.h"
#include "engine/TileMap.h"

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
    // The place adds 1 to the map's x of -2. The map's y of 3 belongs to its upper row, so with
    // two rows the lower one lies at 2.
    EXPECT_EQ(ground.worldPosition(), (Vec2{-1, 2}));  // of its lower left cell
    // Rows count from below: y 1 is "ggp." and y 0 is "gppg". A dot leaves the cell empty.
    EXPECT_EQ(map.tile(0, 1) + "," + map.tile(3, 1) + "," + map.tile(3, 0), "GroundTile/2,,GroundTile/2");
    EXPECT_EQ(garden.find("Rug")->scale(), (Vec2{-2, 2}));
    EXPECT_EQ(garden.find("Rug")->get<SortGroup>().level, Level::Floor);
}

}  // namespace
