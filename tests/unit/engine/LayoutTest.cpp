/*
 * Checks where boxes and texts end up on the screen. Each test builds a screen from XML with show,
 * changes objects or the window's size, and has the layout run through layOut or a tick before it
 * reads sizes and positions. Places are compared in canvas units, which are 270 by 480 on the
 * usual screen and change with its shape.
 */
#include <fmt/format.h>

#include "InterfaceTest.h"
#include "engine/ui/Text.h"

namespace {

struct LayoutTest : InterfaceTest {
    // Left, top, width and height on the screen
    static std::string place(Object& screen, std::string_view name) {
        // The interface has its origin in the middle and y upwards, so 135 and 240, half the
        // canvas, turn that into left and top. A box of 10 by 4 with its middle at (-125, 230)
        // gives -125 - 5 + 135 = 5 and 240 - 230 - 2 = 8. This holds for the usual screen size
        // alone.
        layOut();
        Object& object = *screen.find(name);
        const Vec2 size = object.get<Box>().size();
        const Vec2 middle = scene().root().find("interface")->toWorld().undo(object.worldPosition());
        return fmt::format("{:.4g} {:.4g} {:.4g} {:.4g}", middle.x - size.x / 2 + 135, 240 - middle.y - size.y / 2,
                           size.x, size.y);
    }
};

TEST_F(LayoutTest, BoxesFindTheirPlaces) {
    // Row: 100 less padding, two gaps and the fixed 10 leaves 60, shared 1 to 2 as 20 and 40.
    // Column: 60 less 10, 8 and two gaps of 2 leaves 38 for the list, though it holds 90. Grid: 64
    // less two gaps makes three columns of 20, and b takes the height 7 of its neighbour c.
    const struct {
        const char *what, *xml, *places;
    } cases[]{
        {"those that grow share what is left",
         R"(<hbox w="100" h="20" at="top left" pad="5" gap="10">
                <vbox id="a" w="10" h="4"/><vbox id="b" grow="1" h="10"/><vbox id="c" grow="2" self="stretch"/></hbox>)",
         "5 8 10 4, 25 5 20 10, 55 5 40 10"},
        {"a column is as high as its boxes, and its list gives way when it is too high",
         R"(<layer><vbox at="top left" w="50" max-h="60" gap="2"><vbox id="a" h="10"/><vbox id="b" grow="" scroll=""><vbox h="90"/></vbox>
                <vbox id="c" h="8" w="20" self="end"/></vbox></layer>)",
         "0 0 50 10, 0 12 50 38, 30 52 20 8"},
        {"the rows of a grid are as high as their highest cell",
         R"(<grid at="top left" w="64" cols="3" gap="2"><vbox id="a" h="10"/><vbox/><vbox/><vbox id="b"/><vbox id="c" h="7"/></grid>)",
         "0 0 20 10, 0 12 20 7, 22 12 20 7"},
        {"boxes keep to edges, inwards and outwards, or are stretched between them",
         R"(<vbox at="top left" w="100" h="50"><vbox id="a" at="top right" x="-2" y="3" w="9" h="9"/>
                <vbox id="b" at="left right bottom" x="5 10" h="20"/><vbox id="c" at="centre middle" x="-4" y="6" w="10" h="10"/></vbox>)",
         "93 3 9 9, 5 30 85 20, 41 26 10 10"},
        {"margins overlap what is above, and what is spread stands apart",
         R"(<vbox at="top left" w="100"><vbox h="30"/><hbox spread=""><vbox id="a" w="10" h="10" margin="-6 0 0 0"/><vbox id="b" w="10"/>
                <vbox id="c" w="10" h="4"/></hbox></vbox>)",
         "0 24 10 10, 45 32 10 0, 90 30 10 4"},
    };
    // In the fourth case x -2 pushes a beyond the right edge: 100 - 9 + 2 = 93, while b keeps 5
    // and 10 free and is 85 wide. In the last, the margin lifts a from 30 to 24, and the 70 units
    // left by three boxes of 10 make two spaces of 35, so b is at 45.
    for (auto& [what, xml, places] : cases) {
        Object& screen = show(xml);
        EXPECT_EQ(place(screen, "a") + ", " + place(screen, "b") + ", " + place(screen, "c"), places) << what;
        screen.destroy();
    }
}

TEST_F(LayoutTest, OthersMoveUpWhenABoxIsHiddenMovedOrDestroyed) {
    Object& screen =
        show(R"(<vbox at="top left" w="10"><vbox id="a" h="5"/><vbox id="b" h="6"/><vbox id="c" h="7"/></vbox>)");
    screen.find("a")->hide();
    EXPECT_EQ(place(screen, "b"), "0 0 10 6");
    // At the back c comes first in the column, so b starts below its 7 units.
    screen.find("c")->toBack();
    EXPECT_EQ(place(screen, "b"), "0 7 10 6");
    screen.hide();
    screen.find("a")->show();
    screen.find("c")->destroy();
    // Changes made while the screen was hidden count once it is shown: a is back with its 5 units
    // and c is gone.
    screen.show();
    EXPECT_EQ(place(screen, "b"), "0 5 10 6");
}

TEST_F(LayoutTest, ABoxThatClosesGoesWithTheLastThatIsShownInIt) {
    Object& screen = show(
        R"(<hbox at="top left" gap="3"><vbox id="a" closes="" pad="2" plate="cream"><vbox id="in" w="6" h="6"/></vbox>
            <vbox id="b" w="6" h="10"/></hbox>)");
    EXPECT_EQ(place(screen, "b"), "13 0 6 10");
    screen.find("in")->hide();
    // The gap goes along with the closed box; otherwise b would be at 3.
    EXPECT_EQ(place(screen, "b"), "0 0 6 10");
    screen.find("in")->show();
    EXPECT_EQ(place(screen, "a") + ", " + place(screen, "b"), "0 0 10 10, 13 0 6 10");
}

TEST_F(LayoutTest, WhatCodeMovesStaysAwayFromItsPlace) {
    Object& screen = show(R"(<vbox at="top left" w="10"><vbox id="a" h="5"/><vbox id="b" h="6"/></vbox>)");
    Object& box = *screen.find("b");
    // y points upwards, so this lifts the box by 3, from top 5 to 2. The shift is kept when the
    // layout moves the box to 0, which gives -3.
    box.setPosition(box.position() + Vec2{0, 3});
    EXPECT_EQ(place(screen, "b"), "0 2 10 6");
    screen.find("a")->hide();
    EXPECT_EQ(place(screen, "b"), "0 -3 10 6");
}

TEST_F(LayoutTest, TextsWrapWhereTheRowIsTooShort) {
    Object& screen =
        show(R"(<hbox at="top left" w="60"><vbox w="20" h="5"/><text id="text">three short words</text></hbox>)");
    EXPECT_EQ(screen.find("text")->get<Box>().size().x, 40);
    const float height = screen.get<Box>().size().y;
    screen.find("text")->get<Text>().set("one");
    layOut();
    EXPECT_LT(screen.get<Box>().size().y, height);
    EXPECT_TRUE(screen.find("text")->get<Text>().fits());

    Object& bubble =
        show(R"(<bubble at="top left" max-w="90"><vbox w="10"/><text>one two three four five</text></bubble>)");
    EXPECT_LT(bubble.get<Box>().size().x, 90) << "it closes around its lines";
    EXPECT_TRUE(bubble.find("text")->get<Text>().fits());

    Object& alone = show(R"(<text at="top left">+1</text>)");
    Object& counted =
        show(R"(<hbox at="top left" w="60"><text>three short words</text><text id="last">+1</text></hbox>)");
    layOut();
    // The row is too short for both texts. The long one wraps, and the short one stays as wide as
    // it is alone.
    EXPECT_EQ(counted.find("last")->get<Box>().size().x, alone.get<Box>().size().x) << "the longest gives way first";
}

TEST_F(LayoutTest, TheCanvasFollowsTheScreen) {
    Object& screen = show(R"(<layer><vbox id="a" w="20" h="20" at="bottom right" x="6" y="99" wide-y="12"/></layer>)");
    const struct {
        Vec2 pixels, canvas, corner;  // of the box, from the lower right one of the screen in pixels
    } cases[]{
        {{1080, 1920}, {270, 480}, {24, 396}},
        {{1080, 2400}, {270, 600}, {24, 396}},
        {{1200, 1600}, {360, 480}, {20, 330}},
        {{1600, 1200}, {492.3f, 369.2f}, {19.5f, 39}},
    };
    // A canvas unit is 4 pixels in the first two cases, so x 6 and y 99 give 24 and 396. In the
    // third it is 1600 / 480, which gives 20 and 330. The last screen is wider than tall: its unit
    // is 1200 / 480 * 1.3 = 3.25 pixels and wide-y replaces y, so 12 gives 39.
    for (auto& [pixels, canvas, corner] : cases) {
        app.resize(pixels);
        app.tick();
        EXPECT_NEAR(screen.get<Box>().size().x, canvas.x, 0.1) << pixels.x;
        EXPECT_NEAR(screen.get<Box>().size().y, canvas.y, 0.1) << pixels.x;
        const Vec2 lowerRight = camera().toPixels(screen.find("a")->toWorld() * Vec2{10, -10});
        EXPECT_NEAR(pixels.x - lowerRight.x, corner.x, 0.1) << pixels.x;
        EXPECT_NEAR(pixels.y - lowerRight.y, corner.y, 0.1) << pixels.x;
    }
}

TEST_F(LayoutTest, AWideScreenLaysPartsSideBySideAndCellsInMoreColumns) {
    Object& screen = show(R"(<layer><vbox id="all" at="middle" w="90" wide-w="200" max-w="-10" wide-flow="row">
        <vbox id="a" wide-w="80" h="10"/><grid id="b" grow="" cols="2" col-w="35" gap="5"><vbox h="5"/></grid></vbox></layer>)");
    const auto beside = [&] {
        app.tick();
        return screen.find("b")->worldPosition().x > screen.find("a")->worldPosition().x;
    };
    const Box& grid = screen.find("b")->get<Box>();
    EXPECT_FALSE(beside());
    EXPECT_EQ(grid.columns(), 2);
    app.resize({1600, 900});
    EXPECT_TRUE(beside());
    EXPECT_EQ(grid.size().x, 120);
    // The row is 200 wide and a takes 80, which leaves 120. Three columns of 35 with two gaps of 5
    // need 115; a fourth would need 155.
    EXPECT_EQ(grid.columns(), 3);
    app.resize({1080, 1920});
    EXPECT_FALSE(beside());
}

TEST_F(LayoutTest, AScrollBarLiesBesideWhatIsInTheList) {
    Object& screen = show(R"(<layer><vbox id="bare" at="middle" w="60" h="50" scroll=""><vbox h="90"/></vbox>
        <vbox id="padded" at="middle" w="60" h="50" pad="6" scroll=""><vbox h="90"/></vbox></layer>)");
    EXPECT_GT(screen.find("bare")->get<Box>().scrollBar()->left(), 30);
    const Rect bar = screen.find("padded")->get<Box>().scrollBar().value();
    // Measured from the middle of the box, whose right edge is at 30: with a padding of 6 the bar
    // fits between 24 and 30, while the bare box has it outside.
    EXPECT_TRUE(bar.left() > 24 && bar.right() < 30);
}

TEST_F(LayoutTest, StatesAreSetByNamingAColour) {
    Object& screen = show(
        R"(<vbox><tab id="tab" class="chosen"/><tab id="option" class="option"/><btn id="btn" class="no"/></vbox>)");
    // The name picks a state and is not the colour that is painted. The same "Gray" means the
    // resting look for a tab and the chosen one for an option.
    const auto look = [&](const char* name, const char* colour) {
        Box& box = screen.find(name)->get<Box>();
        box.setColour(colour);
        layOut();
        return box.style().plate.fill;
    };
    const Colour chosen{0xFF, 0xC8, 0x3D}, rest{0xEF, 0xE6, 0xDA}, go{0x8F, 0xCB, 0x7D};
    EXPECT_EQ(look("tab", "Gray"), rest);
    EXPECT_EQ(look("tab", "OrangeYellow"), chosen);
    EXPECT_EQ(look("option", "Gray"), chosen);
    EXPECT_EQ(look("option", "LightGray"), rest);
    EXPECT_EQ(look("btn", "MessageGreen"), go);
}

}  // namespace
