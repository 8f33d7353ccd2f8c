#include "creatures/critters/TreeControll.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "farm/Livestock.h"
#include "farm/pickups/Finds.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "world/places/Road30016.h"
#include "world/player/isPlayerState.h"

namespace {

void putAxeAway() {
    hub().Player_isMe->HandItem->hide();
    hub().Player_isMe->AnimSetting(Stance::Stands);
}

}  // namespace

void TreeControll::configure(const Element& element) {
    if (element.has("number")) number = static_cast<int>(element.number("number"));
}

void TreeControll::bind(Binder& b) { b("ImgTree", ImgTree); }

void TreeControll::shown() { stand(); }

void TreeControll::stand() {
    felling.stop();
    stopTweens(*ImgTree);
    falls = false;
    ImgTree->setPosition({});
    ImgTree->setRotation(0);
    ImgTree->get<Sprite>().tint.a = 255;
    ImgTree->setShown(!number || !saved().FurData.TreeReset.at(*number));
}

void TreeControll::contactBegan(Collider& other) {
    if (other.object().tag == "Player" && ImgTree->shown() && !felling.running()) felling = start(fell());
}

void TreeControll::contactEnded(Collider& other) {
    if (other.object().tag != "Player" || falls || !felling.running()) return;
    stand();
    putAxeAway();
}

Routine TreeControll::shake() {
    constexpr int times = 3, axe = 48;
    constexpr double length = 0.35, pause = 0.18;
    for (int i = 1; i <= times; ++i) {
        hub().Player_isMe->itemSetting(axe);
        hub().Player_isMe->AnimSetting(Stance::Wields);
        const auto swing = [this](float t) { ImgTree->setRotation(7 * std::sin(24 * t)); };
        co_await tween(*ImgTree).number(0, length, length, swing);
        sfx(Sfx::Click);
        ImgTree->setRotation(0);
        co_await seconds(i < times ? pause : 0.6 * pause);
    }
}

Routine TreeControll::fell() {
    co_await shake();
    falls = true;
    sfx(Sfx::Click);
    putAxeAway();
    const auto turn = [this](float degrees) { ImgTree->setRotation(degrees); };
    co_await tween(*ImgTree).number(0, -90, 0.6, turn, Ease::smoothStep).y(-0.1f, 0.6, Ease::smoothStep);
    co_await seconds(0.2);
    number ? giveWood() : givePresent();
    co_await tween(*ImgTree).opacity(0, 0.7);
    ImgTree->hide();
}

// Once the chicks' tree house is finished, nobody needs more wood.
void TreeControll::giveWood() {
    constexpr int youngTree = 68;
    change(saved().FurData).TreeReset.at(*number) = true;
    if (chickHomeFinished()) {
        bubble(Bubble::Outdoors, Icon::Star, T::W(316) + " +1");  // “Stars”
        return giveStars(1, object(), 1);
    }
    addItem(Item::Wood);
    tellOfFind(Item::Wood, youngTree, object());
}

// Every second tree of the road holds one.
void TreeControll::givePresent() {
    constexpr int lots = 10;
    // “No luck!”
    if (!Road30016::winsPresent(dice().below(lots), object())) bubble(Bubble::Outdoors, Icon::Clover, T::W(293));
}
