/*
 * Takes the player from place to place. VillageCheck looks up the entry and hands enter to change,
 * which runs one routine at a time; enter gets the place from obtain and swaps it in with show
 * while the screen is black. Places are kept by file name, so entries with the same file share
 * one. The home has a way of its own, RoomCheck and then showHome, while workplaces and graduation
 * classrooms appear without show.
 */
#include "world/travel/MapManager.h"

#include <fmt/format.h>

#include "creatures/critters/Cockroach.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "home/HomePets.h"
#include "home/RoomControll.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "jobs/workplace/StoreControll.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "npc/EmtyNPC.h"
#include "npc/dates/LoveDateManager.h"
#include "npc/home/NPCWalk.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "university/classes/Class_L.h"
#include "world/places/GateVisitors.h"
#include "world/player/Bullet.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MovingHouse.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

std::string houseFile(int house) { return fmt::format("Room/Room{}", house); }

// Without a sky. Not so caves, and what the camera stands still for
bool isOutdoors(const PlaceEntry& entry) {
    // Three things have to hold: a number from MainStreet on, the outdoor mode, and a camera that
    // follows. A cave fails by its mode, the arena by its view as well.
    return entry.id >= PlaceId::MainStreet && entry.mode == isPlayerState::Outdoors &&
           entry.view == PlaceEntry::following;
}

// Some may be gone already, with the place they stood in. Emptying the list lets the next call
// start from nothing.
template <class T>
void destroyAll(std::vector<Ref<T>>& some) {
    for (auto& one : some)
        if (one) one->object().destroy();
    some.clear();
}

}  // namespace

// The header only declares PlaceEntry, and a shared pointer can hold it there without its
// definition.
void MapManager::add(PlaceEntry entry) { entries.add(entry.id, std::make_shared<PlaceEntry>(entry)); }

Ref<Place> MapManager::obtain(const std::string& file) {
    // A new file gets an empty Ref here. clear leaves the Refs of destroyed places in the map, so
    // this relies on their testing false: then the place is built again.
    Ref<Place>& place = built[file];
    if (place) return place;
    Object& root = templates().create(file, layer("world"));
    place = root.add<Place>();
    // Behaviours are added only while a place is being made. One that is registered later has no
    // effect on a place that stands.
    for (auto& add : behaviours[file]) add(root);
    hub().sky->dress(root);
    return place;
}

// Windows end with their place.
void MapManager::show(Place& place, Vec2 start) {
    hub()._trsBG->object().hide();
    GameManager::GM_->StopCor();
    GameManager::GM_->FurUseResetting();
    GameManager::GM_->meetAgain = nullptr;
    shooting.stop();
    // The old place is hidden before the new one is shown. If both are the same, it is hidden and
    // shown again; at the very first there is none.
    if (NowPlace_) NowPlace_->object().hide();
    NowPlace_ = place;
    hub().sky->dress(place.object());
    place.object().show();
    hub().Player_isMe->object().setWorldPosition(start);
    // The bird joins when the player has been set down at the new start, not before.
    hub().Player_Bird->joinPlayer();
}

// A number without an entry changes nothing. enter takes its entry by value, since it goes on
// using it after its waits.
void MapManager::VillageCheck(PlaceId id, std::optional<Vec2> start) {
    if (const auto* entry = entries.find(id)) change(enter(**entry, start));
}

void MapManager::change(Routine routine) {
    // Stands before stage().end(), so that a change that is ignored doesn't end a scene that is
    // being played.
    if (changing.running()) return;
    stage().end();
    changing = Component::start(hub().Panel_Black->guard(std::move(routine)));
}

// The place stands before the screen turns black: when it can't, the player stays here.
Routine MapManager::enter(PlaceEntry entry, std::optional<Vec2> start) {
    const Ref<Place> place = obtain(entry.file);
    // spot throws when the file lacks the start that the entry names, so it too is asked before
    // toBlack.
    const Vec2 arrival = start ? *start : place->spot(entry.start);
    co_await toBlack();
    show(*place, arrival);
    // Written on each arrival, because numbers can share a place: the farm is 30000, 30014 or
    // 30017 in turn.
    place->Num_Room = entry.id;
    hub().Player_isMe->MyMode = entry.mode;
    hub()._cockroach->StopSetting();
    hub().sky->hang(entry.sky, isOutdoors(entry));
    if (entry.music) music(*entry.music);
    GameManager::CameraStop = entry.view != PlaceEntry::following;
    // A date takes over here. The entry's view, display, arrange, greeting and begin are all
    // skipped, and this routine ends without calling fromBlack.
    if (LoveDateManager::underWay()) {
        HeadUp::nothing.show();
        hub()._lovedate->DateFirstSetting();
        co_return;
    }
    if (GameManager::CameraStop) hub().Camera_->CameraPosSetting(entry.view);
    // Without a headUp the display stays as it was. It is set before arrange and begin, so that
    // these can still change it.
    if (entry.headUp) entry.headUp->show();
    if (entry.arrange) Scene::guard(&place->object(), entry.arrange);  // an error leaves nobody in the dark
    co_await seconds(1);
    co_await fromBlack();
    // The guide is asked first, and the greeting appears only if it returns false. A greeting of 0
    // shows nothing.
    if (!guide().on(Event::PlaceEntered, static_cast<int>(entry.id)) && entry.greeting) toast(T::W(entry.greeting));
    if (entry.begin) entry.begin();
}

// The place that is shown goes too, unless it is the home.
void MapManager::clear() {
    sendAway();
    for (auto& [file, place] : built)
        if (place && place != home) place->object().destroy();
}

// Needs a shown place, as the figure is made inside it. The list it joins is the one that sendAway
// empties.
Ref<EmtyNPC> MapManager::invite(int friendNumber, Vec2 position) {
    Object& figure = templates().create("figures/EmtyNPC", NowPlace_->object());
    figure.setPosition(position);
    figure.show();
    auto& guest = figure.get<EmtyNPC>();
    guest.CharacterSetting(friendNumber);
    _EmtyObj.emplace_back(guest);
    return guest;
}

void MapManager::sendAway() { destroyAll(_EmtyObj); }

// A second call while shots are going on does nothing, so there is one stream of them. show stops
// it.
void MapManager::ShootStart() {
    if (!shooting.running()) shooting = start(Bullet::AutoShoot());
}

// Makes the house ready but doesn't show it; showHome does that. The guests come last, when home
// and NowRoom_ already point to the new house.
void MapManager::RoomCheck(int house) {
    home = obtain(houseFile(house));
    home->Num_Room = homeIn(house);
    NowRoom_ = home->object().get<RoomControll>();
    NowRoom_->RoomCheck();
    hub().guests->InviteNPCFigureGet();
    hub().guests->RoommateFigureGet();
    hub().guests->CreatureCheck();
}

// Needs a home from RoomCheck. The camera is freed first, since a lecture or a shift leaves it
// stopped.
void MapManager::showHome() {
    GameManager::CameraStop = false;
    show(*home, home->spot("Start_Room"));
    camera().position = CameraController::viewAtHome();
    hub().sky->hang(PlaceEntry::skyInTown);
    hub().sky->SkyCheck();
    hub().visitors->comeBack();
}

void MapManager::HouseFirstSetting() {
    RoomCheck(saved().FurData.HouseLV);
    showHome();
    hub().Player_Bird->BirdStop = false;
}

// Only starts the scene. moveHouse calls replaceHome itself once the screen is black.
void MapManager::MoveToMove(int house) {
    hub().needs->isStateBarSetting();
    stage().end();
    stage().play(moveHouse(house));
}

void MapManager::replaceHome(int house) {
    destroyAll(hub().Player_isPet);
    hub().guests->endVisits();
    // The old house has to go before RoomCheck, which would get the same one back from obtain if
    // the number were the same.
    home->object().destroy();
    RoomCheck(house);
    showHome();
}

// NowPlace_ is hidden but not replaced: it still names the place that the player came from, while
// the workplace is kept in _NowStore.
Routine MapManager::Cor_AlbaCheck(int job) {
    const Ref<Place> store = obtain(fmt::format("Job/Job{}", job));
    _NowStore = store->object().get<StoreControll>();
    co_await toBlack();
    hub().sky->hang(PlaceEntry::skyAtWork);
    NowPlace_->object().hide();
    store->object().show();
    GameManager::CameraStop = true;
    hub().Camera_->AlbaCameraSetting(job);

    isPlayerState& player = *hub().Player_isMe;
    player.object().setWorldPosition(store->spot("Pos_Work"));
    player.CostumeSetting(Alba_CloNum.at(job));
    player.AccSetting(Alba_AccNum.at(job));
    hub().Player_Bird->joinPlayer();
    hub().UI_Bot_AlbaBar->show();
    _NowStore->AlbaFirstSetting();
    co_await fromBlack();
}

void MapManager::EndingMapCheck(PlaceId classroom) {
    if (const auto* entry = entries.find(classroom)) {
        NowPlace_ = obtain((*entry)->file);
        _class_L = NowPlace_->object().get<Class_L>();
        NowPlace_->object().show();
    }
    // For a number without an entry this is the classroom that was made last, so there must be
    // one.
    _class_L->showRoof();
}

// Unlike other places these don't stay as they were left: the next obtain builds them afresh.
void MapManager::DeleteTemplateCopies() {
    if (_NowStore) _NowStore->object().destroy();
    if (_class_L) _class_L->object().destroy();
}
