/*
 * Fells a tree while the player stands at it. Contact starts the routine, and leaving during the
 * shaking puts everything back; once the tree falls, it pays out whatever the player does. A tree
 * with a number gives wood and stays away while its flag in the save is set, one without a number
 * gives a present and stands again whenever it is shown.
 */
#include "creatures/TreeControll.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "economy/ItemAcquireFx.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"
#include "world/places/Road30016.h"
#include "world/player/isPlayerState.h"

namespace {

constexpr int shaking = 11;  // a pose

void putAxeAway() {
    hub().Player_isMe->HandItem->hide();
    hub().Player_isMe->anim->DownSpeed = 0;
}
void creak() { hub()._audio->effectSetting(1); }

// What hangs in the trees of the road, every second time nothing. It is paid out at home.
struct Present {
    // Refers to the road's own counter, so that givePresent() can add to it through the table.
    int& found;
    int amount, pieces, kind, picture;
};
const Present presents[]{{Road30016::EX_Star, 100, 3, 11, 54},
                         {Road30016::EX_GM, 100'000, 3, 0, 18},
                         {Road30016::EX_hairTicket, 1, 1, 7, 44},
                         {Road30016::EX_petAccTicket, 1, 1, 7, 45},
                         {Road30016::EX_petTicket, 1, 1, 7, 46}};

}  // namespace

void TreeControll::configure(const Element& element) {
    if (element.has("number")) number = static_cast<int>(element.number("number"));
}

void TreeControll::bind(Binder& b) { b("ImgTree", ImgTree); }

void TreeControll::shown() { stand(); }

// Only for trees with a number, which callers check first. The reference can be written to, and
// giveWood() sets the flag through it.
bool& TreeControll::felledThisWeek() const { return saved().FurData.TreeReset.at(*number); }

void TreeControll::stand() {
    // The routine and its tweens must end before the picture is put back, or they would go on
    // moving it.
    felling.stop();
    stopTweens(*ImgTree);
    falls = false;
    ImgTree->setPosition({});
    ImgTree->setRotation(0);
    ImgTree->get<Sprite>().tint.a = 255;
    ImgTree->setShown(!number || !felledThisWeek());
}

void TreeControll::contactBegan(Collider& other) {
    // A tree already felled is hidden, and a second contact must not start the routine twice.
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
        hub().Player_isMe->anim->DownSpeed = shaking;
        // The time t runs from 0 to 0.35 seconds, so the sine gets up to 8.4, about one and a
        // third swings of 7 degrees. It ends near 6 degrees, which is why the rotation is set to 0
        // afterwards.
        const auto swing = [this](float t) { ImgTree->setRotation(7 * std::sin(24 * t)); };
        co_await tween(*ImgTree).number(0, length, length, swing);
        creak();
        ImgTree->setRotation(0);
        co_await seconds(i < times ? pause : 0.6 * pause);
    }
}

Routine TreeControll::fell() {
    co_await shake();
    // From here on contactEnded() no longer calls the felling off.
    falls = true;
    creak();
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
    constexpr int wood = 130, finished = 2, mostOfOneThing = 9999;
    // Marked and saved before the payout, so that the tree can't be felled again for more.
    felledThisWeek() = true;
    save(saved().FurData);
    if (saved().FurData.chickhomeStep >= finished) {
        hub().MoneyCont->GetStar(1);
        return hub().flyingIcons->SpawnItems(1, 11, 54, object(), *hub().PosStar);
    }
    int& owned = ItemList::ItemDataDic[wood].Num;
    owned = std::min(owned + 1, mostOfOneThing);
    save(ItemList::ItemDataDic);
    hub().flyingIcons->SpawnItems(1, 9, wood, object(), *hub().UI_Bot_iconObj.at(3));
}

void TreeControll::givePresent() {
    // Five presents make ten lots: 0 to 4 give the present of that index, 5 to 9 nothing.
    const int drawn = dice().below(2 * static_cast<int>(std::size(presents)));
    if (drawn >= static_cast<int>(std::size(presents))) return;
    const Present& present = presents[drawn];
    present.found += present.amount;
    // Presents of several pieces fly to the icon below, single tickets to the phone.
    Object& goal = present.pieces > 1 ? *hub().UI_Bot_iconObj.at(3) : *hub().UI_Bot_PhonePivot;
    hub().flyingIcons->SpawnItems(present.pieces, present.kind, present.picture, object(), goal);
}
