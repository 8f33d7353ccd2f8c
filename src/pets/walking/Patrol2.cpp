#include "pets/walking/Patrol2.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr int hungryBelow = 30, full = 100, hungerOfACell = 5, bite = 10;
constexpr double restSeconds = 10;
constexpr int bowlIcon = 27;

}  // namespace

Patrol2::Patrol2(isPlayerPet& pet) : _mypet(pet) {
    pet.walker->onCell = [this](int) {
        if (!_mypet->NoEat && _nowPlay != Play::Paired) _myHungry = std::max(0, _myHungry - hungerOfACell);
    };
}

void Patrol2::FirstMovintSetting() {
    if (!object().shown()) return;
    StopMotion();
    living = start(MainLoop());
}

void Patrol2::StopMotion() {
    living.stop();
    leavePlaymate();
    settle();
}

void Patrol2::settle() {
    _mypet->halt();
    _nowPlay = Play::None;
    _nowEat = false;
}

void Patrol2::leavePlaymate() {
    if (std::ranges::count(hub().PlayPet, Ref(*this)) == 0) return;
    for (const Ref<Patrol2>& one : std::exchange(hub().PlayPet, {}))
        if (one && one.get() != this) one->FirstMovintSetting();
}

void Patrol2::waitForPlayer() {
    StopMotion();
    _nowPlay = Play::WithPlayer;
}

void Patrol2::MotionChange(PetIdle idle, bool paws) {
    _mypet->pose(idle);
    _mypet->anim->DownSpeed = paws;
}

Routine Patrol2::MainLoop() {
    co_await seconds(0.1);
    for (;;) {
        Path way = pickWay();
        if (way.empty()) {
            co_await seconds(1);
            continue;
        }
        co_await _mypet->walker->walk(std::move(way));
        if (_nowEat) co_await EatMotion();
        else co_await rest();
    }
}

// It goes to the bowl whether there is something in it or not.
Path Patrol2::pickWay() {
    const Cell here = _mypet->walker->cell();
    _nowEat = _myHungry < hungryBelow && !_mypet->NoEat;
    if (_nowEat) return findPath(here, hub().MM->home->cell("PetFoodPos"), animalWays);
    return findPath(here, dice().oneOf(WaysFrom(here, animalWays).cells()), animalWays);
}

Routine Patrol2::EatMotion() {
    const auto food = [] { return saved().PlayTimedata.Setpet_PetFood_ex; };
    _mypet->pose(PetIdle::Stands);
    _mypet->anim->isUse = true;
    const Object& bowl = *hub().MM->home->object().find("Img_PetFood");
    _mypet->anim->vAxisRaw = bowl.worldPosition().y > object().worldPosition().y;  // by the wall
    _mypet->EmotionSetting(food() < 1 ? Feeling::Sigh : thinkingOf(bowlIcon));
    while (_myHungry < full) {
        if (food() > 0) --change(saved().PlayTimedata).Setpet_PetFood_ex;
        _myHungry += bite;
        co_await seconds(1);
    }
    hub().MM->NowRoom_->PetFoodCheck();
    settle();
}

// Whoever has rested once may be fetched to play, also on its next walks.
Routine Patrol2::rest() {
    _nowPlay = Play::Available;
    if (const Ref<Patrol2> playmate = findPlaymate()) {
        co_await PlayOtherPet(playmate);
        leavePlaymate();
        settle();
        co_await seconds(0.1);
        co_return;
    }
    _mypet->restInAnyPose();
    co_await seconds(restSeconds);
}

Ref<Patrol2> Patrol2::findPlaymate() const {
    if (!hub().InviteNum.empty() || !hub().PlayPet.empty()) return {};
    for (const Ref<isPlayerPet>& other : hub().Player_isPet)
        if (other && other != _mypet && other->_patrol && other->_patrol->_nowPlay == Play::Available)
            return other->_patrol;
    return {};
}

Routine Patrol2::PlayOtherPet(Ref<Patrol2> playmate) {
    playmate->StopMotion();
    hub().PlayPet = {*this, playmate};
    _nowPlay = playmate->_nowPlay = Play::Paired;
    Path way = findPath(_mypet->walker->cell(), playmate->_mypet->walker->cell(), animalWays);
    if (way.empty()) co_return;
    if (way.size() > 1) way.pop_back();  // beside it, so that both are seen

    for (const Ref<Patrol2>& one : hub().PlayPet) one->_mypet->EmotionSetting(Feeling::Pleased);
    co_await _mypet->walker->walk(std::move(way));
    _mypet->pose(PetIdle::Plays);
    co_await seconds(1);
    playmate->_mypet->pose(PetIdle::Plays);
    co_await seconds(restSeconds);
}
