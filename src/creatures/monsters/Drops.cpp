/*
 * Settles what follows when a monster is beaten. leaveDrop first handles the side effects for
 * certain kinds and uses, then looks for a row in the table of drops and lets hand give out its
 * item. A monster without a fitting row leaves nothing from the table: a Jelly of use 0 counts for
 * the alien hunt instead.
 */
#include "creatures/monsters/Drops.h"

#include "creatures/monsters/AlienHunt.h"
#include "creatures/monsters/Monster.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "quests/FirstSteps.h"
#include "quests/GuideBubbles.h"
#include "world/places/GateVisitors.h"
#include "world/places/Road30004.h"
#include "world/travel/MapManager.h"

namespace {

using namespace MonsterKind;

enum Goes { ToTheFinds, IntoTheBag };
constexpr int anyUse = -1;

// A use of anyUse fits whatever the monster carries, and without told no bubble appears.
struct Drop {
    int monster, use;
    int item;
    Goes goes;
    std::optional<Bubble> told = {};
};

// The first row that fits
constexpr Drop drops[]{{Zombie, 2, Item::WarmHeart, IntoTheBag, Bubble::AtHome},
                       {Zombie, anyUse, Item::WarmHeart, ToTheFinds, Bubble::AtHome},
                       {Snowman, anyUse, Item::Snowball, ToTheFinds, Bubble::Outdoors},
                       {Jelly, 1, Item::Jelly, ToTheFinds, Bubble::Outdoors},
                       {Jelly, 2, Item::Jelly, IntoTheBag},
                       {FirstMushling, anyUse, Item::YellowMushroom, ToTheFinds},
                       {FirstMushling + 1, anyUse, Item::BlueMushroom, ToTheFinds},
                       {FirstMushling + 2, anyUse, Item::GreenMushroom, ToTheFinds},
                       {LastMushling, anyUse, Item::RedMushroom, ToTheFinds}};

// Finds are recorded only while _road30004 is set; the item flies and the bubble speaks either
// way.
void hand(const Drop& drop, Object& from) {
    if (drop.goes == IntoTheBag) addItem(drop.item);
    else if (hub().MM->_road30004) hub().MM->_road30004->found(drop.item);
    fly(Flight::Item, drop.item, from);
    if (drop.told) bubble(*drop.told, Icon::Question, T::S(546));  // “It giggled and dropped something!”
}

}  // namespace

void leaveDrop(const Monster& monster) {
    const int kind = monster.UID, use = monster._otherUse;
    if (kind == Zombie && use == 0)
        for (const Topic warning : {Topic::Zombie, Topic::Blaster}) hub().guides->hide(warning);
    if (kind == Zombie && use == 2) hub().visitors->finish(Visitor::Zombie);
    if (kind >= FirstMushling) countFirstStep(FirstSteps::Mushlings);
    if (kind == Jelly && use == 0) catchAlien(monster.object());

    // The order of the rows decides: a Zombie of use 2 fits the first two and takes the first, so
    // its WarmHeart goes into the bag, while with use 0 or 1 it ends among the finds.
    const auto fits = [&](const Drop& drop) { return drop.monster == kind && (drop.use == use || drop.use == anyUse); };
    if (const auto drop = std::ranges::find_if(drops, fits); drop != std::end(drops)) hand(*drop, monster.object());
}
