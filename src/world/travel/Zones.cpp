#include "world/travel/Zones.h"

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "hub/hud/Popups.h"
#include "ui/dialogs/SimpleNotice.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/AudioControll.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

void stepSound() { hub()._audio->effectSetting(18); }
void toast(std::string text) {
    hub().ObjSimpleNotice->SimpleNoticeSetting(std::move(text), SimpleNotice::information, true);
}

void go(const ZoneWords& words) {
    GameManager::GM_->StopCor();
    hub().MM->VillageCheck(words.number());
}

// A door that leads somewhere else marks where.
void bringTo(Object& room, std::string_view spot) {
    const Object* there = room.find(spot);
    if (!there) return;
    GameManager::GM_->StopCor();
    hub().Player_isMe->object().setWorldPosition(there->worldPosition());
    hub().Player_Bird->joinPlayer();
}

// Rooms lie over one another. Whoever is in one does not get into the next.
void enter(const ZoneWords& words) {
    Object& place = hub().MM->NowPlace_->object();
    const auto isOpen = [](auto& child) { return child->name.starts_with("Inside_") && child->shown(); };
    if (std::ranges::find_if(place.children(), isOpen) != place.children().end()) return;
    Object& room = *place.find(words.all.at(0));
    room.show();
    bringTo(room, "Start_Inside");
    stepSound();
}
void leave(const ZoneWords& words) {
    Object& room = *hub().MM->NowPlace_->object().find(words.all.at(0));
    if (!room.shown()) return;
    room.hide();
    bringTo(room, "Start_Outside");
    stepSound();
}

void panel(const ZoneWords& words) {
    GameManager::GM_->StopCor();
    hub()._trsBG->TrsBGFirstSetting(words.number());
}

void sentence(const ZoneWords& words) { toast(T::S(words.number())); }
void word(const ZoneWords& words) { toast(T::W(words.number())); }
void chick(const ZoneWords& words) {
    constexpr int picture = 140;
    for (const std::string& line : words.all) hub().popups->SpawnObject(3, picture, T::S(std::stoi(line)));
}
void notice(const ZoneWords& words) { hub().popups->SpawnObject(2, SimpleNotice::information, T::S2(words.number())); }

}  // namespace

void addZones(MapManager& places) {
    places.zones.add("go", go);              // to the place of this number
    places.zones.add("enter", enter);        // a room of this place: Inside_CVS
    places.zones.add("leave", leave);        // and out again
    places.zones.add("panel", panel);        // the pop-up of this number
    places.zones.add("sentence", sentence);  // in a toast
    places.zones.add("word", word);
    places.zones.add("chick", chick);  // says these sentences
    places.zones.add("notice", notice);
}
