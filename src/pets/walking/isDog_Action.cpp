#include "pets/walking/isDog_Action.h"

#include "data/texts/TextSetting.h"
#include "engine/scene/Templates.h"
#include "figures/ways/Strolling.h"

void isDog_Action::configure(const Element& element) { kind = static_cast<int>(element.number("kind")); }

void isDog_Action::created() {
    walker->speed = 1;
    if (!TextSetting::QpetInfo.empty()) wearSpecies(kind);
}

Routine isDog_Action::MainLoop() {
    constexpr int reach = 6;
    pose(PetIdle::Stands);
    for (;;) {
        co_await seconds(0.02);
        if (!haunt) haunt = walker->cell();
        const Path way = strollFrom(walker->cell(), *haunt, reach);
        if (way.empty() || !co_await walker->walk(way)) continue;
        restInAnyPose(PetIdle::Begs);
        co_await seconds(10);
    }
}
