#include "pets/walking/BirdDummy.h"

#include "engine/base/Random.h"
#include "engine/base/Split.h"
#include "engine/scene/Templates.h"

void BirdDummy::configure(const Element& element) {
    look = static_cast<int>(element.number("look"));
    for (const std::string& perch : split(element.text("perches"), ",")) {
        const auto numbers = split(perch);
        TargetPos.push_back({std::stoi(numbers.at(0)), std::stoi(numbers.at(1))});
    }
}

void BirdDummy::created() {
    walker->offset = {0, 2};
    walker->speed = 3;
    wear(look);
}

// Where no way leads to the perch it thought of, it sits a while longer.
Routine BirdDummy::flyAbout() {
    constexpr int sits = 2;
    while (!TargetPos.empty()) {
        anim->vAxisRaw = -1;
        anim->DownSpeed = sits;
        co_await seconds(5);
        co_await walker->walk(findPath(walker->cell(), dice().oneOf(TargetPos), birdWays));
    }
}
