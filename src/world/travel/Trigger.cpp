#include "world/travel/Trigger.h"

#include <fmt/format.h>

#include "creatures/CretureMotion.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/SanginControll.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/Split.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Collider.h"
#include "farm/FarmCombiner.h"
#include "hub/ControllCenter.h"
#include "hub/hud/Popups.h"
#include "life/Calendar.h"
#include "phone/Messages.h"
#include "ui/dialogs/SimpleNotice.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/Stage.h"
#include "world/places/Road30004.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

using Words = std::vector<std::string>;

constexpr int shopWindow = 4, kitchenWindow = 3;  // panels

int number(const Words& words) { return std::stoi(words.at(1)); }
void stepSound() { hub()._audio->effectSetting(18); }
void toast(std::string text) {
    hub().ObjSimpleNotice->SimpleNoticeSetting(std::move(text), SimpleNotice::information, true);
}

void go(const Words& words) {
    GameManager::GM_->StopCor();
    hub().MM->VillageCheck(number(words));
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
void enter(const Words& words) {
    Object& place = hub().MM->NowPlace_->object();
    const auto isOpen = [](auto& child) { return child->name.starts_with("Inside_") && child->shown(); };
    if (std::ranges::find_if(place.children(), isOpen) != place.children().end()) return;
    Object& room = *place.find(words.at(1));
    room.show();
    bringTo(room, "Start_Inside");
    stepSound();
}
void leave(const Words& words) {
    Object& room = *hub().MM->NowPlace_->object().find(words.at(1));
    if (!room.shown()) return;
    room.hide();
    bringTo(room, "Start_Outside");
    stepSound();
}

void counter(const Words& words) {
    GameManager::GM_->StopCor();
    hub()._trsBG->TrsBGFirstSetting(shopWindow);
    hub()._sangin->SanginWindowFirstSetting(number(words));
}
void shop(const Words& words) {
    counter(words);
    stepSound();
}
void kitchen(const Words& words) {
    hub()._trsBG->TrsBGFirstSetting(kitchenWindow);
    hub()._farmCom->FarmCombiFirstSetting(number(words) == 1);
}
void panel(const Words& words) {
    GameManager::GM_->StopCor();
    hub()._trsBG->TrsBGFirstSetting(number(words));
}

void sentence(const Words& words) { toast(T::S(number(words))); }
void word(const Words& words) { toast(T::W(number(words))); }
void chick(const Words& words) {
    constexpr int picture = 140;
    for (std::size_t i = 1; i < words.size(); ++i) hub().popups->SpawnObject(3, picture, T::S(std::stoi(words[i])));
}
void notice(const Words& words) { hub().popups->SpawnObject(2, SimpleNotice::information, T::S2(number(words))); }

Routine askWhetherHome() {
    if (co_await stage().ask({T::W(550), T::W(493)}) == 0) hub().MM->VillageCheck(30012);
}
void askHome(const Words&) {
    GameManager::GM_->StopCor();
    stage().play(askWhetherHome());
}

// Nora knows which mushrooms are out, and what else comes with the weather.
void mushroomNews(const Words&) {
    constexpr int nora = 6;
    const auto& items = TextSetting::Txt_Item_Lang;
    const bool rested = Road30004::isRested();
    Words lines{T::S(580),
                fill(T::S(581), {{"item", items.at(Road30004::energyMushroom())}, {"time", T::W(rested ? 430 : 431)}}),
                fill(T::S(582), {{"item", items.at(Road30004::seasonMushroom())},
                                 {"month", TextSetting::monthInSentence(hub().calendar->isNowMonth)}})};
    const int weather = saved().Characterdata.isWeather;
    if (weather == 1) lines.push_back(T::S(584));
    if (weather == 2) lines.push_back(T::S(583));
    stage().talk(hub().messages->GetNPCName(nora), std::move(lines));
}

const std::map<std::string, void (*)(const Words&)> actions{
    {"go", go},              // to the place of this number
    {"enter", enter},        // a room of this place: Inside_CVS
    {"leave", leave},        // and out again
    {"shop", shop},          // the window of a shop
    {"counter", counter},    // the same without the sound of steps
    {"kitchen", kitchen},    // 0 or 1
    {"panel", panel},        // 0 potions, 10 requests
    {"sentence", sentence},  // in a toast
    {"word", word},
    {"chick", chick},  // says these sentences
    {"notice", notice},
    {"ask-home", askHome},  // whether the player would like to see the parents
    {"mushroom-news", mushroomNews},
};

// Some ways open after the first day, and nobody leaves for town before an exam.
bool holds(std::string_view condition) {
    if (condition == "started") return saved().Tutodata.StartDone;
    if (condition != "studied") return true;
    const Object* exam = canvas().frame().object().find("UI_Bot_iconExam");
    const bool waits = exam && exam->shown();
    if (waits) toast(T::S(257));
    return !waits;
}

bool isHere(const Object& zone) {
    const Object* place = &zone;
    while (place && !place->component<Place>()) place = place->parent();
    return place && hub().MM->NowPlace_ == place->component<Place>();
}

// Water is for everybody.
void swim(Object& who, bool on) {
    if (who.tag == "Player") {
        who.get<isPlayerState>().PoolSetting(on);
        stepSound();
    }
    if (who.tag == "Pet") who.get<isPlayerPet>().PoolSetting(on);
    if (who.tag == "Creature") who.get<CretureMotion>().PoolSetting(on);
}

}  // namespace

void Trigger::configure(const Element& element) {
    setAction(element.text("does"));
    when = element.text("when");
}

void Trigger::setAction(const std::string& action) {
    does = split(action);
    if (does.empty() || !(actions.contains(does[0]) || does[0] == "swim"))
        logError(fmt::format("{}: nobody knows how to {}", object().path(), action));
}

void Trigger::contactBegan(Collider& other) {
    if (does[0] == "swim") return swim(other.object(), true);
    if (other.object().tag == "Player" && isHere(object()) && holds(when)) actions.at(does[0])(does);
}

void Trigger::contactEnded(Collider& other) {
    if (does[0] == "swim") swim(other.object(), false);
}
