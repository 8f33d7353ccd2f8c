/*
 * Turns what the player does into what is seen: clothes, things in the hand, the way the blaster
 * points. MyMode decides most of it. Each turn goes through turnTo(), which in the modes with a
 * blaster calls aim(), and that calls grip() to place the picture. The fishing rod goes through
 * grip() too, so both share Img_Sword.
 */
#include "world/player/isPlayerState.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "engine/drawing/SeenThrough.h"
#include "engine/scene/Binder.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Things.h"
#include "hub/hud/WeaponItemSetting.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/MapManager.h"

isPlayerState& player() { return *hub().Player_isMe; }

void isPlayerState::bind(Binder& b) {
    PersonFigure::bind(b);
    b("HandItem2", HandItem2);
    b("Img_Sword", Img_Sword);
    // The picture inside Img_Sword. It is placed and mirrored, while hiding and showing are done
    // on its holder.
    b("Img_Sword/thing", sword);
    b("Img_tube", Img_tube);

    object().layer = Layer::Player;
    auto& feet = object().add<Collider>();
    feet.shape = Collider::Shape::Circle;
    feet.size = {0.8f, 0.8f};
    feet.carried = true;
    // The rectangle reaches from 0.2 to 1.7 above the player's position (0.95 ± 0.75). The
    // condition is handed over as a function, since its answer changes as the player moves.
    object().add<SeenThrough>(Rect{{0, 0.95f}, {0.6f, 1.5f}}, [this] { return isUpAndAbout(); });
}

void isPlayerState::CostumeSetting(int costume) {
    // Starts from the whole look as worn, so that only one part of it changes.
    Look next = worn();
    next.clothes = costume == -1 ? saved().Characterdata.Cos_isMyCostume : costume;
    wear(next);
}

void isPlayerState::AccSetting(int accessory) {
    Look next = worn();
    next.accessory = accessory == -1 ? saved().Characterdata.Cos_isMyAcc : accessory;
    wear(next);
}

void isPlayerState::UseItemSetting(int item) {
    if (item == Item::Guitar) HandItem2->show();
    if (item != Item::FishingRod) return;
    grip(Item::FishingRod, Right);
}

void isPlayerState::WeaponSetting(int item) {
    const ItemData* owned = ItemList::ItemDataDic.find(item);
    // An unknown item, or one whose Num is 0, counts as 1. With Num 3 and a bonus of 2 a hit takes
    // 5. The bonus is read only here, so a new one needs another call.
    WeaponAtk = owned && owned->Num ? owned->Num : 1;
    WeaponAtk += bonus(BonusKind::Attack).whole();
    aim(Down);
}

void isPlayerState::WeaponModeFalse() {
    MyMode = Home;
    Img_Sword->hide();
    GameManager::GM_->Statu_MovingSetting();
}

// From the side, its picture points to the left.
void isPlayerState::aim(Direction direction) {
    shootDirection = direction;
    const bool sideways = direction == Left || direction == Right;
    grip(sideways ? Item::Blaster : Item::BlasterFront, direction);
    // Must follow grip(), which sets the scale back to 0.9. Otherwise a second aim to the right
    // would turn the picture back.
    if (direction == Right) sword->object().setScale(sword->object().scale() * Vec2{-1, 1});
}

// In the hand from which a shot comes, and away from the player's back
void isPlayerState::grip(int item, Direction direction) {
    // In the order of Direction: down, up, left, right.
    constexpr std::array<float, 4> hands{-0.35f, 0, -0.35f, 0.35f};
    constexpr float size = 0.9f, height = 0.4f;
    sword->show("ItemSprite", item);
    sword->order = direction == Up ? hiddenByBody : direction == Down ? beforeFace : beforeBody;
    sword->object().setPosition({hands.at(direction), height});
    sword->object().setScale(size);
    Img_Sword->show();
}

void isPlayerState::turnTo(Vec2 way) {
    PersonFigure::turnTo(way);
    // A tie counts as upright, so (1, 1) aims up. (3, -1) aims right with the blaster, but down in
    // the arena.
    const bool sideways = std::abs(way.x) > std::abs(way.y);
    if (MyMode == Sword && sideways) aim(way.x > 0 ? Right : Left);
    else if (MyMode == Sword || MyMode == Arena) aim(way.y > 0 ? Up : Down);
}

void isPlayerState::aimAt(Vec2 spot) {
    turnTo(spot - object().worldPosition());
    endWalk();
}

// Whoever holds the blaster goes on looking where it points; in the arena that is always down.
void isPlayerState::endWalk() {
    // Standing comes first, so that the stance turned away is the last one set.
    stand();
    if (MyMode == Arena) aim(Down);
    if (MyMode == Sword && shootDirection == Up) {
        AnimSetting(Stance::TurnedAway);
    }
}

// Whoever is where one lies in a bed or sits at a desk belongs behind it, and so does a scene as it is staged.
bool isPlayerState::isUpAndAbout() const {
    const RoomControll* home = hub().MM->NowRoom_.get();
    return !GameManager::CameraStop && !(home && home->object().shown() && home->isSeat(walker->cell()));
}

void isPlayerState::PoolSetting(bool swims) {
    // Img_tube can also show the guitar case, so the picture is chosen anew.
    Img_tube->get<Sprite>().show("MapSprite", 2);
    Img_tube->setShown(swims);
}

void isPlayerState::plainLook() {
    HandItem->hide();
    HandItem2->hide();
    setNude(false);
    MaskOff();
    EmotionOff();
    AccSetting(-1);

    // The blaster stays in the hand. In all other modes Img_Sword is hidden, and a busker asks for
    // the guitar again after both hands were emptied above.
    if (MyMode == Sword) return Img_Sword->show();
    Img_Sword->hide();
    if (MyMode == Instrument) MyMode = Home;
    if (MyMode == Busking) hub()._weaponList->BtnItem(Item::Guitar);
}

void isPlayerState::contactBegan(Collider& other) {
    // A count, not a flag: whoever touches two waters and leaves one is still at the water.
    if (other.object().tag == "Water") ++WaterColliderCount;
}

void isPlayerState::contactEnded(Collider& other) {
    if (other.object().tag == "Water") --WaterColliderCount;
}
