#include "figures/CreatureFigure.h"

#include "../GameTest.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "figures/ways/Walker.h"

using CreatureFigureTest = GameTest;

TEST_F(CreatureFigureTest, ItLooksWhereItWalksAndFacesUsAtRest) {
    Object& creature = templates().create("creatures/isCreature", layer("world"));
    creature.show();
    Object& body = *creature.find("Figure");
    auto& figure = body.get<CreatureFigure>();
    figure.walks = true;

    const std::tuple<Vec2, bool, float> steps[]{
        {{1, 0}, false, -1}, {{0, 1}, true, -1}, {{-1, 0}, false, 1}, {{0, -1}, false, 1}, {{0, 1}, true, 1}};
    for (const auto& [way, back, side] : steps) {
        creature.get<Walker>().onStep(way);
        run(0.1);
        EXPECT_EQ(figure.showsBack(), back) << way.x << " " << way.y;
        EXPECT_EQ(body.scale().x, side) << way.x << " " << way.y;
    }
    figure.walks = false;
    run(0.1);
    EXPECT_FALSE(figure.showsBack());
}
