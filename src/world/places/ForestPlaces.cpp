/*
 * Registers the forest's roads, glades and caves, which all share the scene file 30004_Road. What
 * sets them apart is mainly the arrange function, which tells Road30004 which area to lay out,
 * along with the start, the mode and, where there is shooting, a begin function. The mushroom news
 * is registered here too; it puts Nora's lines together from the player's energy, the month and
 * the weather when she is asked.
 */
#include "world/places/ForestPlaces.h"

#include "creatures/monsters/AlienHunt.h"
#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "phone/messages/Messages.h"
#include "ui/scenes/Stage.h"
#include "world/places/ForestMushrooms.h"
#include "world/places/NorasRequest.h"
#include "world/places/Road30004.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

// The area is a template argument so that each instance is a plain function without parameters,
// which fits the arrange pointer that glade takes.
template <Road30004::Area area>
void layOut() {
    hub().MM->_road30004->Road30004MapSetting(area);
}
template <Road30004::Area area>
void layOutCave() {
    hub().Player_isMe->WeaponSetting(Item::Blaster);
    layOut<area>();
}
void shoot() { hub().MM->ShootStart(); }
void huntAliens() {
    // The monsters are set up at the PortalPos spots, under the forest's wildlife, before the
    // shooting starts.
    Road30004& forest = *hub().MM->_road30004;
    MonsterStartFirstSetting(*forest.wildlife, forest.object().get<Place>().spots("PortalPos"));
    shoot();
}
void inviteNora() {
    // The area is laid out before the scene starts, because helpNora waits on the mushroom count
    // of this forest.
    layOut<Road30004::NorasRequest>();
    stage().play(helpNora(hub().MM->_road30004));
}

// Only the address of headUp is kept, so it has to be an object that outlives the entry, as the
// static ones passed below do. A null begin means that the place has nothing to start.
PlaceEntry glade(PlaceId id, void (*arrange)(), const HeadUp& headUp, isPlayerState::Mode mode, void (*begin)()) {
    return {.id = id,
            .file = "30004_Road",
            .start = "Start_Glade",
            .headUp = &headUp,
            .music = Music::Adventure,
            .mode = mode,
            .arrange = arrange,
            .begin = begin};
}

// Nora knows which mushrooms are out, and what else comes with the weather.
void mushroomNews(const ZoneWords&) {
    const auto& items = TextSetting::Txt_Item_Lang;
    // The same test picks the item and the time: with energy above 100 it is the green mushroom
    // and word 430, at 100 or below the red one and 431. Change one and the other has to follow.
    const bool rested = isRested();
    std::vector<std::string> lines{
        // “Looking for mushrooms? Listen!” “The {item} comes out {time}.” “by day” “by night”
        T::S(580), fill(T::S(581), {{"item", items.at(energyMushroom())}, {"time", T::W(rested ? 430 : 431)}}),
        fill(T::S(582),  // “In {month}, look for the {item}.”
             {{"item", items.at(seasonMushroom())}, {"month", monthInSentence(hub().calendar->isNowMonth)}})};
    // Both tests look at one value, so one line at most is added; in other weather the talk ends
    // after the first three.
    const Weather weather{saved().Characterdata.isWeather};
    if (weather == Weather::Snow) lines.push_back(T::S(584));  // “Snow brings out snowmen. Grumpy ones!”
    if (weather == Weather::Rain) lines.push_back(T::S(583));  // “Rain brings out the space jellies. Careful!”
    stage().talk(Messages::GetNPCName(Friend::Nora), std::move(lines));
}

}  // namespace

void addForestPlaces(MapManager& places) {
    places.add({.id = PlaceId::ForestRoad,
                .file = "30004_Road",
                .headUp = &HeadUp::road,
                .music = Music::Adventure,
                .arrange = layOut<Road30004::FromTown>});
    places.add({.id = PlaceId::ForestFromHometown,
                .file = "30004_Road",
                .start = "Start_Far",
                .headUp = &HeadUp::road,
                .music = Music::Adventure,
                .arrange = layOut<Road30004::FromHometown>});
    places.add(glade(PlaceId::JellyLanding, layOutCave<Road30004::AlienHunt>, HeadUp::nothing, isPlayerState::Sword,
                     huntAliens));
    places.add(glade(PlaceId::PetMeadow, layOut<Road30004::PetMeadow>, HeadUp::road, isPlayerState::Outdoors, nullptr));
    places.add(glade(PlaceId::MushroomGlade, inviteNora, HeadUp::nothing, isPlayerState::Outdoors, nullptr));
    places.add(
        glade(PlaceId::MushlingCave, layOutCave<Road30004::FirstCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(glade(PlaceId::JellyCave, layOutCave<Road30004::SecondCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(
        glade(PlaceId::SnowmanCave, layOutCave<Road30004::ThirdCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(glade(PlaceId::ZombieCave, layOutCave<Road30004::LastCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.zones.add("mushroom-news", {mushroomNews});
}
