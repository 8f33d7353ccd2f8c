/*
 * Turns taps into walks and passes control of the player between walks, furniture, scenes and the
 * home life. A tap goes through tap, goTo and walkTo to the routine stroll, which walks by
 * MovePath, runs the errand and at last hands back to homeLife. Stops go through halt, which ends
 * the routines of this object, so whatever shall go on must be started after it. UseFur and the
 * player's mode decide whether a tap on the floor counts.
 */
#include "world/player/GameManager.h"

#include "creatures/monsters/Hittable.h"
#include "data/save/DataManager.h"
#include "engine/base/OnExit.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Tappable.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "life/Buffs.h"
#include "life/activities/SelectControll.h"
#include "npc/home/NPCWalk.h"
#include "pets/walking/Patrol2.h"
#include "phone/messages/Company.h"
#include "ui/scenes/CStringAni.h"
#include "world/player/Bullet.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/MapManager.h"

namespace {

RoomControll* room() { return hub().MM->NowRoom_.get(); }
bool isAtHome() { return room() && room()->object().shown(); }

float ownSpeed() {
    // Without the pet's buff the speed is 6, or 3 when Buff_SpeedOff is set.
    const float boost = saved().Settingdata.Buff_SpeedOff ? 0 : 3;
    return 3 + 3 * Buffs::Buff_Pet_Speed() + boost;
}
float guidedSpeed() { return CStringAni::NowTuto ? 5 : ownSpeed(); }

}  // namespace

GameManager* GameManager::GM_ = nullptr;

void GameManager::created() {
    GM_ = this;
    // These are static and would keep the values of an earlier GameManager.
    CameraStop = IsInterrupted = false;
    _MyUse = object().add<UseCheck>();
    NodePos = templates().create("world/target", layer("world"));
    canvas().touch.toWorld = [this](Vec2 place) { tap(place); };
}

void GameManager::destroyed() {
    // The handler holds this, so it must not outlast the component.
    canvas().touch.toWorld = nullptr;
    GM_ = nullptr;
}

// A tap on the player is for the floor under their feet. At home it is for the furniture in use.
void GameManager::tap(Vec2 place) {
    constexpr double cooldown = 0.1;
    const double now = scene().clock.game();
    if (!isAtHome() && isPlayerAt(place)) return goTo(player().walker->cell());
    const Tapped tapped(place);
    if (const Tappable* owner = tapped.answers())
        return Scene::guard(&owner->object(), std::function(owner->onTap));  // which may go with its owner
    // Holds back only walks and hunts: taps on the player outdoors and on things with an answer of
    // their own have returned by now. lastClickTime starts at -1, so that a first tap at time 0
    // counts.
    if (now - lastClickTime <= cooldown) return;
    lastClickTime = now;
    if (auto* monster = tapped.owner<Hittable>(); monster && player().MyMode == isPlayerState::Sword) hunt(*monster);
    else goTo(tapped.standpoint());
}

void GameManager::goTo(Cell goal) {
    // meetAgain is for a tap on the player's own cell while they are free. Any other goal is a
    // plain walk.
    if (!meetAgain || goal != player().walker->cell() || !isFree()) return walkTo(goal);
    const auto again = meetAgain;  // which may take its place
    again();
}

// Up to where the shots hit it
void GameManager::hunt(Ref<Hittable> monster) {
    // Without a cell to shoot from, the tap does nothing.
    if (const auto place = Bullet::placeToHit(Cell::at(monster->object().worldPosition())))
        walkTo(*place, [monster] {
            // The monster may be gone by the time the player arrives.
            if (monster) player().aimAt(monster->object().worldPosition());
        });
}

bool GameManager::isFree() const {
    const int mode = player().MyMode;
    return !UseFur && mode != isPlayerState::Locked && mode != isPlayerState::Busking;
}

void GameManager::walkTo(Cell target, std::function<void()> arrived) {
    // Both checks come before anything is stopped, so a tap that can't be followed leaves the
    // player's present occupation alone.
    if (!isFree()) return;
    Path path = findPath(player().walker->cell(), target, playerWays);
    if (path.empty()) return;

    StopCor2();
    if (room()) room()->clearTable();
    if (player().MyMode <= isPlayerState::Lecture) FurUseResetting();
    // The mark is set after StopCor2, which hides it.
    NodePos->setPosition(target.middle());
    NodePos->toFront();  // over rugs and mosaics
    NodePos->show();
    // Must be set before the start, since stroll looks at it to tell a bare tap from an errand.
    onArrival = std::move(arrived);
    start(stroll(std::move(path)));
}

std::optional<GameManager::Errand> GameManager::errand() const {
    // The mark stands for the walk: once it is hidden, a leftover onArrival no longer counts.
    if (!NodePos->shown()) return {};
    return Errand{Cell::at(NodePos->worldPosition()), onArrival};
}

// Whoever is as near as can be sees the mark for a moment: the tap has been heard.
Routine GameManager::stroll(Path path) {
    constexpr double moment = 0.3;
    // Read before the path is moved away, after which its size would tell nothing.
    const bool staysThere = path.size() == 1 && !onArrival;
    const bool isThere = co_await MovePath(std::move(path), guidedSpeed());
    if (staysThere) co_await seconds(moment);
    NodePos->hide();
    // Taken out before it is called, so that a walk begun by the errand can set its own onArrival
    // without losing it here.
    if (const auto arrived = isThere ? std::exchange(onArrival, nullptr) : nullptr) arrived();
    if (isThere && player().MyMode <= isPlayerState::Lecture && !CStringAni::NowTuto) co_await handBack();
}

// On the way the player passes townspeople without a word. The bird follows from the third cell on, or after a step.
RoutineOf<bool> GameManager::MovePath(Path path, float speed) {
    Walker& walker = *player().walker;
    const int last = static_cast<int>(path.size()) - 1;
    meetAgain = nullptr;
    const auto meetTownspeople = [](bool on) { contacts().setBetween(Layer::Player, Layer::NPC, on); };
    if (last > 0) meetTownspeople(false);
    MotionReset();
    walker.speed = speed;
    // The clothes come off one cell before the tub. The test of last > 0 also keeps back() from an
    // empty path, where last is -1.
    const auto undress = [last, bathes = last > 0 && isTub(path.back())](int reached) {
        if (bathes && reached == last - 1) player().setNude(true);
    };
    // The start counts too: on a path of two cells last is 1, and the cell before the tub is
    // number 0.
    undress(0);
    walker.onCell = [=](int reached) {
        // With five cells the bird sets out at number 2, with two cells at number 1.
        if (reached == std::min(2, last)) hub().Player_Bird->StartPetMove(path);
        if (reached == last) meetTownspeople(true);
        undress(reached);
    };
    const bool arrived = co_await walker.walk(path);
    if (arrived) player().endWalk();
    co_return arrived;
}

Routine GameManager::MoveTargetPos(Cell cell) {
    co_await MovePath(player().walker->wayTo(cell, playerWays), guidedSpeed());
}

// Two thirds of the own speed: 4 instead of 6.
RoutineOf<bool> GameManager::wander(Path path) { return MovePath(std::move(path), ownSpeed() * 2 / 3); }

Routine GameManager::MoveTargetPos_Room(Cell seat) {
    MotionReset();
    co_await seconds(0.05);
    if (room()) room()->DeskitemCheck();
    player().HandItem->hide();
    Path path = findPath(player().walker->cell(), seat, playerWays);
    // Without a way to the seat the player is handed back, or they would stay busy.
    if (path.empty()) {
        Statu_MovingSetting();
        co_return;
    }
    {
        // Brings the buttons back on arrival as well as on the early return. The block ends before
        // arriveAtFurniture, so they are there when the choice opens.
        const OnExit buttonsComeBack([] { hub().UI_Bot_All->show(); });
        hub().UI_Bot_All->hide();
        if (!co_await MovePath(std::move(path), ownSpeed())) co_return;
    }
    arriveAtFurniture();
}

void GameManager::arriveAtFurniture() {
    guide().on(Event::ReachedFurniture, _MyUse->Use);
    // Coming for anything from Toilet to Bath startles the first guest whose own use is Toilet.
    if (_MyUse->Use >= Furniture::Toilet && _MyUse->Use <= Furniture::Bath) {
        const auto& guests = hub().MM->InviteNPC;
        const auto guest =
            std::ranges::find_if(guests, [](auto& one) { return one->_NPCUse->Use == Furniture::Toilet; });
        if (guest != guests.end()) (*guest)->startle();
    }
    hub().SC_->Btn_Select(_MyUse->Use);
}

// The bird still gets where the player is now, and doesn't stay before whoever it was passing.
void GameManager::StopCor() {
    isBird_Action& bird = *hub().Player_Bird;
    // Must be asked before StopCor2, which stops the bird as well.
    const bool isOnTheWay = bird.flies();
    StopCor2();
    player().walker->standOnCell();
    if (isOnTheWay) bird.StartPetMove({player().walker->cell()});
}

// Leaves the player between two cells, from where the next walk begins.
void GameManager::StopCor2() {
    IsInterrupted = true;
    halt();
    PlayWithPetFalse();
    UseFur = false;
    NodePos->hide();
    player().plainLook();
    if (!room()) return;
    room()->DeskitemCheck();
    if (!roommate()) room()->clearTable();
}

// Unlike StopCor, this leaves IsInterrupted, UseFur and the furniture as they are.
void GameManager::StopCor3() {
    halt();
    player().walker->standOnCell();
    player().EmotionOff();
}

void GameManager::halt() {
    player().walker->stop();
    hub().Player_Bird->StopPetMove();
    // Ends a stroll or a pending handBack too, so that neither gives the player back in the middle
    // of what comes next.
    object().stopRoutines();
    MotionReset();
}

void GameManager::PlayWithPetFalse() {
    if (!_NowGetPet) return;
    _NowGetPet->_patrol->StopMotion();
    _NowGetPet->_patrol->FirstMovintSetting();
    _NowGetPet = nullptr;
}

void GameManager::Statu_MovingSetting() {
    UseFur = false;
    player().Img_Sword->hide();
    // While NowTuto is set, nothing is stopped and the home life doesn't return.
    if (CStringAni::NowTuto) return;
    StopCor();
    // After StopCor, which would otherwise stop this routine too.
    start(handBack());
}

Routine GameManager::handBack() {
    leaveBath();
    co_await seconds(1);
    MovingSetting();
}

// Nobody sits in the tub with their clothes on, not even for a moment.
void GameManager::leaveBath() {
    const Cell tub = player().walker->cell();
    if (!isTub(tub)) return;
    // Tries below, left and right of the tub. A path of two cells, the tub and the mat, means that
    // the mat is one step away; for a tub at (4, 3) the first try is (4, 2). If none can be
    // reached, the player stays.
    for (const Vec2 side : {Vec2{0, -1}, {-1, 0}, {1, 0}})
        if (const Vec2 mat = tub.middle() + side; findPath(tub, Cell::at(mat), playerWays).size() == 2)
            return player().object().setWorldPosition(mat);
}

bool GameManager::isTub(Cell cell) const {
    const GridControll* bath = isAtHome() ? room()->grid(Furniture::Bath) : nullptr;
    return bath && bath->isSeat(cell);
}

void GameManager::MovingSetting() {
    FurUseResetting();
    player().EmotionOff();
    NodePos->hide();
    // The old run ends first, so that two home lives never move the player at once.
    living.stop();
    if (homeLife) living = start(homeLife());
}

void GameManager::MotionReset() { player().stand(); }

void GameManager::FurUseResetting() {
    if (room()) _MyUse->FurUseResetting();
    UseFur = false;
}

void GameManager::UseReset() {
    MotionReset();
    FurUseResetting();
}
