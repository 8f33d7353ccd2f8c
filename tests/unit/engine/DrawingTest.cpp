/*
 * Checks the order in which a scene's graphics are drawn, the pixels that land in a picture, and
 * the camera's sums between cells and pixels. Tests of order use graphics that add a mark to one
 * shared string, which then spells the order of drawing. Tests of pixels fill a DrawList, turn it
 * into a Bitmap with snapshot and compare that. Where quads are recorded, begin comes first with
 * the size of the picture.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "engine/drawing/Backdrop.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Graphic.h"
#include "engine/drawing/SceneDrawing.h"
#include "engine/drawing/SeenThrough.h"
#include "engine/drawing/Snapshot.h"
#include "engine/drawing/SortGroup.h"
#include "engine/platform/App.h"
#include "engine/scene/Scene.h"

namespace {

// A global, so it outlives each test; the fixture's constructor empties it for the next one.
std::string story;

struct Letter : Graphic {
    char letter;
    explicit Letter(char letter, int place = 0) : letter(letter) { order = place; }
    void draw(DrawList&, const Transform&) override { story += letter; }
};

// Tells how many clips hold when it is drawn, and adds its own.
struct Frame : Graphic {
    void draw(DrawList& list, const Transform& place) override {
        story += std::to_string(list.depth().clips);
        list.pushClip(place, {{}, {9, 9}});
    }
    bool frames() const override { return true; }
};

struct DrawingTest : testing::Test {
    Scene made;
    DrawList list;
    DrawingTest() { story.clear(); }

    Object& at(Object& parent, float y, char letter, int order = 0) {
        Object& object = parent.add(std::string(1, letter));
        object.setPosition({0, y});
        object.add<Letter>(letter, order);
        return object;
    }
};

TEST_F(DrawingTest, TheWorldIsDrawnFromBackToFrontAndFiguresAsAWhole) {
    Object& root = made.root();
    at(root, 1, 'c');
    at(root, 3, 'b').hide();
    at(root, 9, 'z').add<SortGroup>(SortLevel::Overhead);
    at(root, -9, 'a').add<SortGroup>(SortLevel::Ground);

    Object& person = root.add("person");  // its feet are behind c, its hat would be behind e
    person.setPosition({0, 2});
    person.add<SortGroup>();
    at(person, 5, 'H', 2);
    at(person, 0, 'L', 1);
    at(person, 1, 'B', 1);
    at(root, 4, 'e');
    at(at(root, 0, 'd'), 8, 'f');
    at(root, 5, 'q').add<SortGroup>(SortLevel::Standing, -6.f);

    // Higher y is farther back: e at 4, the person at 2, c at 1, d at 0. Within the person, order
    // decides, then the tree, so L and B (order 1) precede H (order 2), which was added first. f
    // is at y 8 but goes with its parent d. q is at 5, yet its offset of -6 sorts it at -1, after
    // d.
    drawWorld(list, root);
    EXPECT_EQ(story, "aeLBHcdfqz");
}

TEST_F(DrawingTest, ABackdropLiesBehindTheRestInItsOwnOrder) {
    Object& root = made.root();
    at(root, 0, 'c').add<SortGroup>(SortLevel::Ground);
    Object& street = root.add("street");
    at(street, 9, 'b').add<SortGroup>(SortLevel::Overhead);
    at(street, -9, 'a');
    auto& backdrop = street.add<Backdrop>();
    // With the backdrop on, the street's a and even its overhead b come before c, which lies on
    // the ground outside it.
    backdrop.on = true;
    drawWorld(list, root);
    EXPECT_EQ(story, "abc");

    story.clear();
    backdrop.away = true;
    drawWorld(list, root);
    EXPECT_EQ(story, "c");
}

// A plain square around its object
struct Square : Graphic {
    void draw(DrawList& list, const Transform& place) override { list.fill(place, {{}, {2, 2}}, {}); }
};

TEST_F(DrawingTest, WhatHidesSomebodyIsSeenThrough) {
    list.begin({100, 100});
    const auto stand = [&](Vec2 place) -> Object& {
        Object& thing = made.root().add("thing");
        thing.setPosition(place);
        thing.add<SortGroup>();
        thing.add<Square>();
        return thing;
    };
    bool isWanted = true;
    stand({50, 51});
    stand({50, 50}).add<SeenThrough>(Rect{{}, {2, 2}}, [&] { return isWanted; });
    stand({50, 49}).add("upper half").add<Square>();  // is drawn with it
    stand({50.9f, 48});
    stand({53, 47});
    const auto opacities = [&] {
        list.begin({100, 100});
        drawWorld(list, made.root());
        std::vector<int> all;
        for (int quad = 0; quad < list.quads(); ++quad) all.push_back(list.vertices()[quad * 4].colour.a);
        return all;
    };
    const auto seen = opacities();
    // What fades is drawn after the wanted figure and overlaps its 2 by 2 area. The thing at y 51
    // overlaps but is behind; the one at 49 fades in both its quads; the one at 48 reaches up to
    // 49, where the area begins, and merely touches it; the last lies beside it.
    EXPECT_EQ(seen, (std::vector{255, 255, 115, 115, 255, 255}));
    isWanted = false;
    EXPECT_EQ(opacities(), std::vector(6, 255));
}

TEST_F(DrawingTest, BoxesAreDrawnInTheOrderOfTheirTreeAndCutOffWhatIsInThem) {
    list.begin({100, 100});
    Object& window = made.root().add("window");
    window.add<Frame>();
    at(window, 5, 'b', 7);
    window.add("inner").add<Frame>();
    at(window, 0, 'c').hide();
    at(window, 9, 'd');
    made.root().add("other").add<Frame>();
    drawTree(list, made.root());
    // One clip holds from the start, so window writes 1, inner 2, and other 1 again, since the
    // window's clip ended with its children. b stays before d despite its order of 7.
    EXPECT_EQ(story, "1b2d1");

    story.clear();
    drawWorld(list, made.root());  // such as a bubble over somebody's head
    EXPECT_EQ(story, "1b2d1");
}

// The picture as text: one letter a pixel, by its colour
std::string text(const Bitmap& bitmap) {
    std::string result;
    for (std::size_t i = 0; i < bitmap.pixels.size(); ++i) {
        // Red is in the lowest byte of a pixel, then green, then blue; opacity is left out.
        const Colour colour{std::uint8_t(bitmap.pixels[i]), std::uint8_t(bitmap.pixels[i] >> 8),
                            std::uint8_t(bitmap.pixels[i] >> 16)};
        result += colour == Colour{0, 0, 0}         ? '.'
                  : colour == Colour{255, 0, 0}     ? 'R'
                  : colour == Colour{0, 255, 0}     ? 'G'
                  : colour == Colour{128, 0, 0}     ? 'r'
                  : colour == Colour{255, 255, 255} ? 'W'
                                                    : '?';
        if ((i + 1) % bitmap.width == 0) result += '\n';
    }
    return result;
}

TEST(DrawListTest, PicturesAndColoursLandOnTheirPixels) {
    Atlas made;
    const Region picture =
        made.add({2, 2, {0xFF0000FF, 0xFF00FF00, 0xFFFFFFFF, 0x00FFFFFF}});  // red, green, white, none
    DrawList list;
    list.begin({8, 6});
    list.setView({1, 0, 0, -1, 0, 6});  // units are pixels, from the lower left
    list.quad(picture, {}, {{1, 5}, {2, 2}});
    list.quad(picture, Transform::of({4, 5}, {-1, 1}, 0), {{0, 0}, {2, 2}});  // mirrored
    list.quad(picture, Transform::of({7, 5}, {1, 1}, 90), {{0, 0}, {2, 2}});
    const auto plain = list.depth();
    list.pushClip({}, {{4, 1}, {4, 2}});
    list.fill({}, {{1, 1}, {4, 4}}, {255, 0, 0});
    list.pushOpacity(0.5f);
    list.fill({}, {{5, 1}, {2, 10}}, {255, 0, 0});
    list.popTo(plain);
    list.fill({}, {{100, 1}, {2, 2}}, {255, 0, 0});
    list.quad({}, {}, {{1, 1}, {2, 2}});
    // The view turns y over, so a picture at y 4 to 6 fills rows 0 and 1. The clip spans x 2 to 6
    // and leaves one column of the first fill; half opacity makes the second one 128. popTo ends
    // clip and opacity together. The fill at x 100 is off the picture, and a quad with an empty
    // region draws nothing.
    EXPECT_EQ(text(snapshot(list, {0, 0, 0})),
              "RG.GR.G.\n"
              "W...W.RW\n"
              "........\n"
              "........\n"
              "..R.rr..\n"
              "..R.rr..\n");
    EXPECT_EQ(list.batches().size(), 2u);  // all on one page, in two clips
}

// So that a veil in several parts is nowhere twice as dark.
TEST(DrawListTest, AreasSideBySideShareNoPixel) {
    DrawList list;
    list.begin({4, 1});
    list.setView({1, 0, 0, -1, 0, 1});
    // The halves meet at x 1.6, inside the second pixel. Filled twice, it would reach about 192
    // and print as a question mark; left out by both, it would print as a dot.
    for (const Rect& half : {Rect{{0.8f, 0.5f}, {1.6f, 1}}, Rect{{2.8f, 0.5f}, {2.4f, 1}}}) {
        list.pushClip({}, half);
        list.fill({}, {{2, 0.5f}, {4, 1}}, {255, 0, 0, 128});
        list.popClip();
    }
    EXPECT_EQ(text(snapshot(list, {0, 0, 0})), "rrrr\n");
}

TEST(DrawListTest, TilesLeaveNoGapsAtAnySize) {
    Atlas made;
    const Region red = made.add({3, 3, std::vector<std::uint32_t>(9, 0xFF0000FF)});
    for (float size : {3.f, 4.37f, 7.9f}) {
        DrawList list;
        list.begin({40, 40});
        list.setView(Transform::of({-1.3f, -2.6f}, {size, size}, 0));
        for (int x = 0; x < 16; ++x)
            for (int y = 0; y < 16; ++y)
                list.quad(red, {}, {Vec2(x, y) + Vec2{0.5f, 0.5f}, {1, 1}}, {255, 255, 255, 128});
        const Bitmap bitmap = snapshot(list, {0, 0, 0});
        // One layer of half red over black gives 128. A gap would leave 0 and an overlap about
        // 192, so one equal value shows that neighbours meet exactly.
        EXPECT_TRUE(std::ranges::all_of(bitmap.pixels, [](auto pixel) { return pixel == 0xFF000080; })) << size;
    }
}

TEST(CameraTest, ShowsTwentyFourCellsAndGlidesAfterWhomItFollows) {
    App made(App::Fixed{});
    // The screen starts at 1080 by 1920, so 24 cells of height make 80 pixels a cell, and half the
    // width is 540 / 80 = 6.75 cells.
    EXPECT_EQ(camera().toPixels({0, 12}), (Vec2{540, 0}));
    EXPECT_EQ(camera().toWorld({0, 1920}), (Vec2{-6.75f, -12}));
    made.resize({1300, 1000});  // wider than tall: all is 1.3 times as large
    EXPECT_NEAR(camera().toWorld({650, 0}).y, 12 / 1.3, 1e-4);
    EXPECT_NEAR(camera().toPixels({1, 0}).x, 650 + 1000 / 24. * 1.3, 1e-3);

    Object& figure = scene().root().add("figure");
    figure.setPosition({8, 0});
    camera().followed = figure;
    made.tick();
    EXPECT_FLOAT_EQ(camera().position.x, 2);  // a quarter of the way
    camera().position = {1, 1};
    figure.destroy();
    made.tick();
    EXPECT_EQ(camera().position, (Vec2{1, 1}));
}

}  // namespace
