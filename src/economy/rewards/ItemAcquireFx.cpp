#include "economy/rewards/ItemAcquireFx.h"

#include <numbers>

#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "hub/ControllCenter.h"

namespace {

enum class Goal { Bag, Pets, Closet, Info, Gems, Money, Stars, Phone, Middle };  // the first four as BottomButton
struct Kind {
    const char* pictures;
    float size;
    Goal goal;
};
constexpr float icon = 14, item = 40, costume = 50, largestInTheWorld = 22;

// In the order of Flight
constexpr std::array<Kind, 21> kinds{{
    {"IconSprite", icon, Goal::Gems},       {"IconSprite", icon, Goal::Money},
    {"FoodSprite", item, Goal::Bag},        {"Costume/Hair", costume, Goal::Closet},
    {"Costume/Cos", costume, Goal::Closet}, {"Costume/Acc", costume, Goal::Closet},
    {"Costume/PetAcc", item, Goal::Pets},   {"HouseIconSprite", item, Goal::Phone},
    {"BirdSprite", item, Goal::Info},       {"ItemSprite", item, Goal::Bag},
    {"IconSprite", icon, Goal::Bag},        {"IconSprite", icon, Goal::Stars},
    {"IconSprite", icon, Goal::Phone},      {"IconSprite", icon, Goal::Gems},
    {"IconSprite", icon, Goal::Middle},     {"Pet_HeadSprite", item, Goal::Pets},
    {"IconSprite", icon, Goal::Middle},     {"HouseIconSprite", costume, Goal::Bag},
    {"IconSprite", icon, Goal::Bag},        {"ItemSprite", item, Goal::Bag},
    {"HouseIconSprite", item, Goal::Bag},
}};

const Kind& kindOf(Flight flight) { return kinds.at(static_cast<int>(flight)); }

Vec2 somewhereNear(Vec2 place, float range) {
    const float angle = dice().real(0, 2 * std::numbers::pi_v<float>), far = range * std::sqrt(dice().real(0, 1));
    return place + Vec2{std::cos(angle), std::sin(angle)} * far;
}

// Of a counter or a button, only the icon swells when something arrives, so that nothing beside it is covered.
Object& iconOf(Object& goal) {
    for (auto& part : goal.children())
        if (part->component<Image>()) return *part;
    return goal;
}

Routine journey(Ref<Object> flying, Ref<Object> target, Vec2 to) {
    constexpr float burst = 10;
    const Vec2 aside = somewhereNear(flying->position(), burst);
    co_await tween(*flying).position(aside, 0.5, Ease::outCubic).then().position(to, 1, Ease::inCubic).inRealTime();
    if (target && target->shown()) co_await tween(*target).scale(1.3f, 0.2).then().scale(1, 0.2).inRealTime();
    flying->hide();
}

bool isOn(std::initializer_list<const char*> layers, Object& thing) {
    for (const Object* part = &thing; part; part = part->parent())
        if (std::ranges::any_of(layers, [part](auto name) { return part == &layer(name); })) return true;
    return false;
}

}  // namespace

void ItemAcquireFx::created() {
    overTheRoom = layer("hud").add("FlyingIcons");
    overWindows = layer("effects").add("FlyingIcons");
}

Object& ItemAcquireFx::freeIcon(Object& icons) const {
    for (auto& child : icons.children())
        if (!child->shownSelf()) return *child;
    Object& made = icons.add("FlyingIcon");
    made.hide();
    made.add<Box>("img").set("taps", "no");
    made.add<Image>();
    return made;
}

Object& ItemAcquireFx::goalOf(Flight flight) {
    switch (const Goal goal = kindOf(flight).goal) {
        case Goal::Gems:
            return *hub().PosGem;
        case Goal::Money:
            return *hub().PosGM;
        case Goal::Stars:
            return *hub().PosStar;
        case Goal::Phone:
        case Goal::Middle:
            return *hub().UI_Bot_Phone;
        default:
            return *hub().UI_Bot_iconObj.at(static_cast<int>(goal));
    }
}

// What flies in the room passes below the windows that are open meanwhile, and is too small to cover the player.
void ItemAcquireFx::SpawnItems(int count, Flight flight, int uid, Object& from, Object& to) {
    const auto& [pictures, fullSize, goal] = kindOf(flight);
    const float size = isOn({"world"}, from) ? std::min(fullSize, largestInTheWorld) : fullSize;
    Object& icons = isOn({"windows", "phone", "popups", "dialogs"}, from) ? *overWindows : *overTheRoom;
    icons.toFront();
    Object& target = iconOf(to);
    const Vec2 end = goal == Goal::Middle ? Vec2{} : icons.toWorld().undo(target.worldPosition());
    for (; count > 0; --count) {
        Object& flying = freeIcon(icons);
        flying.get<Box>().setSize({size, size});
        flying.get<Image>().show(pictures, uid);
        flying.setWorldPosition(from.worldPosition());
        flying.show();
        flying.start(journey(flying, target, end));
    }
}
