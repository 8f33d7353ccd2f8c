/*
 * Lays out one shared forest map for the area asked for, and counts what the player picks up
 * there. Road30004MapSetting drops the old wildlife, adds an empty holder, switches the scenery
 * and then fills the holder with mushrooms and monsters. The holder must exist before bringToLife,
 * which dereferences it. The counts in finds outlast a change of area and are emptied only by
 * takeFinds.
 */
#include "world/places/Road30004.h"

#include "creatures/monsters/Dens.h"
#include "creatures/monsters/Monster.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/scene/Binder.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"
#include "life/sky/SkyControll.h"
#include "pets/walking/PetDummy.h"
#include "world/places/ForestMushrooms.h"
#include "world/travel/Place.h"

namespace {

bool isCave(Road30004::Area area) { return area >= Road30004::FirstCave && area <= Road30004::LastCave; }

}  // namespace

void Road30004::bind(Binder& b) {
    b("Forest", Forest);
    b("Cave", Cave);
    b("Cave", caves);
    b("Borderline0", openRoad);
    b("Borderline1", closedRoad);
    b("ClosedHut", closedHut);
    b("Gate", portals);
    b("_petdummy", _petdummy);
    b("DummyEventMon", DummyEventMon);
}

// Nothing of the area before is left, but for what was found there.
void Road30004::Road30004MapSetting(Area area) {
    if (wildlife) wildlife->destroy();
    wildlife = object().add("Wildlife");
    showScenery(area);
    bringToLife(area);
}

void Road30004::showScenery(Area area) {
    const bool open = area == FromTown || area == FromHometown;
    openRoad->setShown(open);
    closedRoad->setShown(!open);
    closedHut->setShown(!open);
    Forest->setShown(!isCave(area));
    Cave->setShown(isCave(area));
    // SecondCave is 5, so 5 - FirstCave (4) shows caves[1]. An area before the caves gives a
    // negative number, which matches none.
    for (int i = 0; i < std::ssize(caves); ++i) caves[i]->setShown(i == area - FirstCave);
    portals->setShown(area == AlienHunt);
    _petdummy->object().setShown(area == PetMeadow);
    DummyEventMon->object().hide();
}

void Road30004::bringToLife(Area area) {
    constexpr int meadowsStray = 19;
    const auto spots = object().get<Place>().spots("MushroomPos");
    if (isCave(area)) populate(caveDens[area - FirstCave], *wildlife, spots);
    if (area == NorasRequest) SpawnMushrooms(Harvest::OnEverySpot, *wildlife, spots);
    // The flag is touched only for FromTown, so no other area uses it up: the first visit sets it
    // and gets mushrooms, later ones get none. PetMeadow gets them at every layout.
    if (area == PetMeadow || (area == FromTown && !std::exchange(FirstRaod30004, true)))
        SpawnMushrooms(Harvest::Usual, *wildlife, spots);
    if (area != PetMeadow) return;

    _petdummy->PetFirstSetting(meadowsStray);
    const Weather weather{saved().Characterdata.isWeather};
    if (weather == Weather::Snow) populate(snowmenInSnow, *wildlife, spots);
    if (weather == Weather::Rain) populate(jelliesInRain, *wildlife, spots);
}

void Road30004::found(int item) {
    addItem(item);
    ++finds[item];
}

int Road30004::mushroomsFound() const {
    int count = 0;
    // Adds up pieces, not kinds, and leaves the counts as they are.
    for (const auto& [item, pieces] : finds)
        if (contains(Mushroom_num, item)) count += pieces;
    return count;
}

// Sets each count to zero as it reads it, so a second call returns nothing until more is found.
// Three yellow mushrooms and one jelly make two rewards. The items themselves were already handed
// over in found.
Rewards Road30004::takeFinds() {
    Rewards rewards;
    for (const int item : {Item::YellowMushroom, Item::BlueMushroom, Item::GreenMushroom, Item::RedMushroom,
                           Item::Jelly, Item::Snowball, Item::WarmHeart})
        if (const int pieces = std::exchange(finds[item], 0); pieces > 0) rewards.push_back(Reward::item(item, pieces));
    return rewards;
}
