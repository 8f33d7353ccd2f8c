// date go 7 2     sets out on that friend's date, as the button in the chat does
// date cleared    nothing and nobody of the date is left in its place
#include "npc/dates/Dates.h"

#include "Player.h"
#include "Step.h"
#include "hub/ControllCenter.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

void go(Player&, const Words& words) { goOnDate(whole(words[0]), whole(words[1])); }

void cleared(Player&, const Words&) {
    for (auto& child : hub().MM->NowPlace_->object().children())
        if (child->name == "EmtyNPC" || child->name == "prop" || child->name == "pet") fail(child->name + " is left");
}

const Step steps[]{{"date go", 2, go}, {"date cleared", 0, cleared}};

}  // namespace
