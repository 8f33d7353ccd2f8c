#include "world/places/ForestPlaces.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "phone/Messages.h"
#include "ui/scenes/Stage.h"
#include "world/places/HuntDisplay.h"
#include "world/places/Road30004.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

template <Road30004::Area area>
void layOut() {
    hub().MM->_road30004->Road30004MapSetting(area);
}
template <Road30004::Area area>
void layOutCave() {
    constexpr int blaster = 32;
    hub().Player_isMe->WeaponSetting(blaster);
    layOut<area>();
}
void shoot() { hub().MM->ShootStart(); }
void huntAliens() {
    hub().MM->_road30004->MonsterStartFirstSetting();
    hub().hunt->object().show();
    shoot();
}
void inviteNora() {
    constexpr int nora = 6;
    hub().MM->invite(nora, {12.5f, -5.5f})->AnimSetting(0, 1);
    layOut<Road30004::NorasRequest>();
}

PlaceEntry glade(int id, void (*arrange)(), const HeadUp& headUp, isPlayerState::Mode mode, void (*begin)()) {
    return {.id = id,
            .file = "30004_Road",
            .start = "Start_Glade",
            .headUp = &headUp,
            .music = 0,
            .mode = mode,
            .arrange = arrange,
            .begin = begin};
}

// Nora knows which mushrooms are out, and what else comes with the weather.
void mushroomNews(const ZoneWords&) {
    constexpr int nora = 6;
    const auto& items = TextSetting::Txt_Item_Lang;
    const bool rested = Road30004::isRested();
    std::vector<std::string> lines{
        T::S(580),
        fill(T::S(581), {{"item", items.at(Road30004::energyMushroom())}, {"time", T::W(rested ? 430 : 431)}}),
        fill(T::S(582), {{"item", items.at(Road30004::seasonMushroom())},
                         {"month", TextSetting::monthInSentence(hub().calendar->isNowMonth)}})};
    const int weather = saved().Characterdata.isWeather;
    if (weather == 1) lines.push_back(T::S(584));
    if (weather == 2) lines.push_back(T::S(583));
    stage().talk(hub().messages->GetNPCName(nora), std::move(lines));
}

}  // namespace

void addForestPlaces(MapManager& places) {
    places.add({.id = 30004,
                .file = "30004_Road",
                .headUp = &HeadUp::road,
                .music = 0,
                .arrange = layOut<Road30004::FromTown>});
    places.add({.id = 30013,
                .file = "30004_Road",
                .start = "Start_Far",
                .headUp = &HeadUp::road,
                .music = 0,
                .arrange = layOut<Road30004::FromHometown>});
    places.add(glade(30005, layOutCave<Road30004::AlienHunt>, HeadUp::nothing, isPlayerState::Sword, huntAliens));
    places.add(glade(30006, layOut<Road30004::PetMeadow>, HeadUp::road, isPlayerState::Outdoors, nullptr));
    places.add(glade(30007, inviteNora, HeadUp::nothing, isPlayerState::Outdoors, nullptr));
    places.add(glade(30008, layOutCave<Road30004::FirstCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(glade(30009, layOutCave<Road30004::SecondCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(glade(30010, layOutCave<Road30004::ThirdCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.add(glade(30011, layOutCave<Road30004::LastCave>, HeadUp::cave, isPlayerState::Sword, shoot));
    places.zones.add("mushroom-news", mushroomNews);
}
