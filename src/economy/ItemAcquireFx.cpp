/*
 * Sends item icons flying from one object to another. SpawnItems takes one icon per item from a
 * pool of hidden children, gives it a picture and starts fly on it, which scatters it, carries it
 * to the goal and hides it again. Being hidden is what marks an icon as free, so showing or hiding
 * one also decides over its reuse.
 */
#include "economy/ItemAcquireFx.h"

#include <fmt/format.h>

#include <numbers>

#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"

namespace {

enum class Goal { AsTold, Middle };
struct Kind {
    const char* pictures;
    float size;
    Goal goal = Goal::AsTold;
};
constexpr float icon = 14, item = 40, costume = 50;
// Indexed by the kind given to SpawnItems, so the order is fixed, and a kind outside 0 to 20
// throws.
constexpr std::array<Kind, 21> kinds{{{"IconSprite", icon},  // gems
                                      {"IconSprite", icon},  // money
                                      {"FoodSprite", item},
                                      {"Costume/Hair", costume},
                                      {"Costume/Cos", costume},
                                      {"Costume/Acc", costume},
                                      {"Costume/PetAcc", item},
                                      {"HouseIconSprite", item},  // tickets
                                      {"BirdSprite", item},
                                      {"ItemSprite", item},
                                      {"IconSprite", icon},
                                      {"IconSprite", icon},  // stars
                                      {"IconSprite", icon},
                                      {"IconSprite", icon},
                                      {"IconSprite", icon, Goal::Middle},  // the first wage
                                      {"Pet_HeadSprite", item},
                                      {"IconSprite", icon, Goal::Middle},  // a bill that is paid
                                      {"HouseIconSprite", costume},
                                      {"IconSprite", icon},  // eggs
                                      {"ItemSprite", item},  // from monsters
                                      {"HouseIconSprite", item}}};

Vec2 somewhereNear(Vec2 place, float range) {
    // The root spreads the points evenly over the disc: a draw of 0.25 lands at half the range, so
    // the inner half gets only its quarter of them.
    const float angle = dice().real(0, 2 * std::numbers::pi_v<float>), far = range * std::sqrt(dice().real(0, 1));
    return place + Vec2{std::cos(angle), std::sin(angle)} * far;
}

Routine fly(Ref<Object> flying, Ref<Object> target, Vec2 to) {
    constexpr float burst = 10;
    const Vec2 aside = somewhereNear(flying->position(), burst);
    co_await tween(*flying).position(aside, 0.5, Ease::outCubic).then().position(to, 1, Ease::inCubic).inRealTime();
    // The target may have gone during the flight, hence the check.
    if (target) co_await tween(*target).scale(1.3f, 0.2).then().scale(1, 0.2).inRealTime();
    flying->hide();
}

}  // namespace

void ItemAcquireFx::created() { icons = layer("effects").add("FlyingIcons"); }

Object& ItemAcquireFx::freeIcon() {
    for (auto& child : icons->children())
        if (!child->shownSelf()) return *child;
    Object& made = icons->add("FlyingIcon");
    made.hide();
    made.add<Box>("img");
    made.add<Image>();
    return made;
}

void ItemAcquireFx::SpawnItems(int count, int kind, int uid, Object& from, Object& to) {
    const auto& [pictures, size, goal] = kinds.at(kind);
    // Flights move in the space of the icon layer, so the goal is converted once, here; a target
    // that moves later is not followed.
    const Vec2 end = goal == Goal::Middle ? Vec2{} : icons->toWorld().undo(to.worldPosition());
    for (; count > 0; --count) {
        Object& flying = freeIcon();
        flying.get<Box>().setSize({size, size});
        flying.get<Image>().show(pictures, uid);
        // Placed before the start, because fly scatters around the position it finds.
        flying.setWorldPosition(from.worldPosition());
        // Shown at once, or the next round would be given the same icon.
        flying.show();
        flying.start(fly(flying, to, end));
    }
}
