#include "world/travel/Zones.h"

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "hub/floor/Windows.h"
#include "hub/hud/Popups.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/ShopRoom.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Travel.h"

namespace {

void go(const ZoneWords& words) { travelTo(PlaceId{words.number()}); }

void goHome(const ZoneWords&) {
    sfx(Sfx::Door);
    hub().travel->Btn_Tohome();
}

// The walls are others now, so that the way on which the player came is over, and the bird comes along at once. A door
// that leads somewhere else marks where.
void goThrough(Object& room, std::string_view spot) {
    GameManager::GM_->StopCor();
    if (const Object* there = room.find(spot)) hub().Player_isMe->object().setWorldPosition(there->worldPosition());
    hub().Player_Bird->joinPlayer();
}

// Rooms lie over one another. Whoever is in one does not get into the next. The bird looks for a place where it hides
// nobody.
void enterRoom(const ZoneWords& words) {
    if (isInRoom()) return;
    Object& room = *hub().MM->NowPlace_->object().find(words.all.at(0));
    room.show();
    goThrough(room, "Start_Inside");
    hub().Player_Bird->StartPetMove({hub().Player_isMe->walker->cell()});
    sfx(Sfx::Door);
}

// Whoever only wanted to get out stays there. Everybody else walks on, by the ways of the street.
void leave(const ZoneWords& words) {
    Object& room = *hub().MM->NowPlace_->object().find(words.all.at(0));
    if (!room.shown()) return;
    const Vec2 here = hub().Player_isMe->object().worldPosition();
    const auto errand = GameManager::GM_->errand();
    room.hide();
    if (room.find("Start_Outside")) goThrough(room, "Start_Outside");
    if (errand && std::hypot(errand->target.x - here.x, errand->target.y - here.y) > 1)
        GameManager::GM_->walkTo(errand->target, errand->arrived);
    sfx(Sfx::Door);
}

// The player comes to stand where it opens, and not a step before.
void panel(const ZoneWords& words) {
    const auto errand = GameManager::GM_->errand();
    GameManager::GM_->StopCor();
    if (errand) hub().Player_isMe->object().setWorldPosition(errand->target.middle());
    openPopup(Popup{words.number()});
}

void sentence(const ZoneWords& words) { refuse(T::S(words.number())); }
void closed(const ZoneWords& words) { refuse(T::S2(words.number())); }
void chick(const ZoneWords& words) {
    for (const std::string& line : words.all) birdSays(T::S(std::stoi(line)));
}
void news(const ZoneWords& words) { hub().popups->remark(Icon::Wave, T::S2(words.number())); }

}  // namespace

bool isInRoom() {
    return std::ranges::any_of(hub().MM->NowPlace_->object().children(),
                               [](auto& child) { return child->template component<ShopRoom>() && child->shown(); });
}

void addZones(MapManager& places) {
    constexpr bool inPassing = true;
    places.zones.add("go", {go});                         // to the place of this number
    places.zones.add("home", {goHome});                   // as the button does
    places.zones.add("enter", {enterRoom, inPassing});    // a room of this place: Inside_CVS
    places.zones.add("leave", {leave, inPassing});        // and out again
    places.zones.add("panel", {panel});                   // the pop-up of this number
    places.zones.add("sentence", {sentence, inPassing});  // why one gets no farther
    places.zones.add("closed", {closed});                 // no way through, and why
    places.zones.add("chick", {chick, inPassing});        // says these sentences
    places.zones.add("notice", {news, inPassing});
}
