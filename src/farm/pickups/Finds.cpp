/*
 * Creates the things that lie about in the places, and decides what each gives when the player
 * walks into it. Each function picks a picture and passes lay() a collector, which TriggerItem
 * calls on contact. A collector that returns true has the object destroyed; false leaves it lying
 * for another try. Values such as the kind or the slot are captured when the thing is laid, so the
 * collector needs nothing from its caller later.
 */
#include "farm/pickups/Finds.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/LuckyTicket.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "farm/Crops.h"
#include "farm/Livestock.h"
#include "farm/pickups/CropManager.h"
#include "farm/pickups/TriggerItem.h"
#include "farm/place/EggHarvest.h"
#include "farm/place/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "quests/VillagerRequests.h"
#include "world/places/Road30004.h"
#include "world/places/Road30016.h"
#include "world/travel/MapManager.h"

namespace {

struct Mushroom {
    int item, icon;
    const char* colour;
};
constexpr Mushroom mushrooms[]{{Item::YellowMushroom, 139, "dandelion"},
                               {Item::BlueMushroom, 140, "water"},
                               {Item::GreenMushroom, 145, "leaf"},
                               {Item::RedMushroom, 146, "coral"}};

// One egg in three on the road holds a present.
void crackOpen(Object& egg, bool golden) {
    constexpr int lots = 15, emptyShell = 89;
    // “No luck!”
    if (!Road30016::winsPresent(dice().below(lots), egg, golden)) bubble(Bubble::Outdoors, emptyShell, T::W(293));
}

bool pickUpLitter(Object& litter) {
    constexpr int tidyNeighbour = 4, withMoney = 10, money = 10'000;

    ++change(saved().Characterdata).TrashEx;
    countForRequest(tidyNeighbour);
    sfx(Sfx::Pop);
    bubble(Bubble::Outdoors, Icon::Can, fill(T::S(639), {{"item", T::W(452)}}));  // “Picked up: {item}” “litter”
    // One draw serves both prizes: the ticket is tried first, and money is given only if no ticket
    // was won. So a lot of 7 brings money unless it won a ticket, and a lot of 42 never does.
    if (const int lot = dice().below(100); !winsTicket(lot, litter) && lot < withMoney) giveMoney(money, litter);
    return true;
}

// Sets the name and the collector on a find that already stands in its place, and returns its
// object so that callers can keep hold of it.
Object& lay(std::string name, TriggerItem& find, std::function<bool(Object&)> collect) {
    find.collect = std::move(collect);
    find.object().name = std::move(name);
    return find.object();
}

}  // namespace

void tellOfFind(int item, int icon, Object& from) {
    // “In the bag: {name}!”
    bubble(Bubble::Outdoors, icon, fill(T::S(34), {{"name", TextSetting::Txt_Item_Lang.at(item)}}));
    fly(Flight::Item, item, from);
}

// The item must be one of the four in the table, since the search result is used directly. The
// mushroom is reported to the forest road here and isn't added to the bag by this collector.
void growMushroom(Object& forest, Vec2 where, int item) {
    const Mushroom kind = *std::ranges::find(mushrooms, item, &Mushroom::item);
    const std::string picture = format("nature/mushroom: cloth {0}", kind.colour);
    lay("Mushroom", TriggerItem::lay(forest, where, picture), [kind](Object& mushroom) {
        hub().MM->_road30004->found(kind.item);
        sfx(Sfx::Pop);
        tellOfFind(kind.item, kind.icon, mushroom);
        return true;
    });
}

void dropLitter(Object& street, Vec2 where) {
    lay("Litter", TriggerItem::lay(street, where, format("Litter/{0}", dice().below(3))), pickUpLitter);
}

void layEgg(Object& place, Vec2 where) {
    constexpr int eggsForAGoldenOne = 20, lifetime = 5;
    // A draw of 0 out of 20 makes the egg golden, and the collector remembers this for its count
    // or its present.
    const bool golden = dice().below(eggsForAGoldenOne) == 0;
    const std::string picture = format("IconSprite/{0}", golden ? Icon::GoldenEgg : Icon::WhiteEgg);
    TriggerItem& laid = TriggerItem::lay(place, where - Vec2{0, 0.05f}, picture, 0.8f);  // before its hen
    laid.fadeAfter(lifetime);
    lay("Egg", laid, [golden](Object& egg) {
        const auto& farm = hub().MM->_ChickenFarm;
        const bool atFarm = farm && farm->object().shown();
        // Outside the harvest round an egg at the farm stays where it is when touched, until its
        // lifetime ends.
        if (atFarm && !farm->eggs->_nowplay) return false;
        sfx(Sfx::Pop);
        // The same egg serves two games: it counts for the harvest when the farm is the place on
        // show, and is cracked for a present anywhere else.
        atFarm ? farm->eggs->count(egg, golden) : crackOpen(egg, golden);
        return true;
    });
}

Object& layProduce(Object& farm, Vec2 where, int slot) {
    const int produce = produceOf(saved().Characterdata.AnimalFarm.at(slot));
    return lay("Produce", TriggerItem::lay(farm, where, format("ItemSprite/{0}", produce)), [=](Object& find) {
        // When collectProduce refuses, the find stays on the ground, without sound or flight.
        if (!collectProduce(slot)) return false;
        sfx(Sfx::Pop);
        fly(Flight::Item, produce, find);
        return true;
    });
}

// Eggs, honey and the like don't grow, and lie there as they are.
Object& growInGarden(Object& garden, Vec2 where, int bed) {
    const int crop = CropManager::CropGet.at(bed);
    const std::string picture = isCrop(crop) ? cropPicture(crop, ripeCrop) : format("ItemSprite/{0}", crop);
    return lay("GardenCrop", TriggerItem::lay(garden, where, picture), [=](Object& find) {
        // Emptying the bed in the same step as filling the bag keeps CropManagerSetting from
        // laying this crop out a second time.
        addItem(std::exchange(CropManager::CropGet.at(bed), CropManager::empty));
        sfx(Sfx::Click);
        tellOfFind(crop, Icon::Carrot, find);
        return true;
    });
}
