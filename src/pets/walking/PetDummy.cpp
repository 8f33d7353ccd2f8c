#include "pets/walking/PetDummy.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "engine/world/Contacts.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "figures/ways/Strolling.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/Popups.h"
#include "quests/Quests.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/Zones.h"

namespace {

constexpr int strollReach = 3;
constexpr float strayPace = 0.84f, puppetPace = 2.1f;

// A stray by its love, a row for every twenty
struct Trust {
    PetIdle pose;
    int sentence;
};
constexpr Trust trust[]{{PetIdle::Crouches, 617},
                        {PetIdle::Sits, 618},
                        {PetIdle::LiesOnItsBack, 619},
                        {PetIdle::Begs, 620},
                        {PetIdle::Plays, 621}};

void remark(std::string text) { hub().popups->remark(Icon::Paws, std::move(text)); }

// Where the player gets to: not inside a stall or the front of a shop
bool isInTheOpen(Cell cell) {
    const Cell player = hub().Player_isMe->walker->cell();
    return !contacts().anyWithin(cell.middle(), 0.4f, Layer::Door) && !findPath(player, cell, playerWays).empty();
}
bool isPlayer(const Collider& other) { return other.object().tag == "Player"; }

}  // namespace

void PetDummy::configure(const Element& element) {
    kind = static_cast<int>(element.number("kind"));
    idle = PetIdle{static_cast<int>(element.number("idle"))};
    role = element.has("stray") ? Role::Stray : element.has("strolls") ? Role::Strolls : Role::OnShow;
}

void PetDummy::created() {
    if (!TextSetting::QpetInfo.empty()) PetFirstSetting(kind);
    pose(idle);

    object().add<Tappable>().onTap = [this] { fetchPlayer(); };
    Collider& feet = addFeet();
    if (role != Role::Stray) return;
    walker->speed = strayPace;
    feet.trigger = true;
    feet.size = {2.2f, 2.2f};  // it stops for whoever comes to the next cell
}

// It waits for whoever comes, but not for ever. A stray greets as soon as somebody is near.
void PetDummy::fetchPlayer() {
    constexpr double patience = 8;
    if (!GameManager::GM_->isFree()) return;
    if (!isEat && hub().Player_isMe->ColObj.get() == &object()) return greet();
    if (!isEat && role != Role::OnShow) {
        StopMotion();
        walker->standOnCell();
        start(stroll(patience));
    }
    GameManager::GM_->walkTo(placeBeside(*walker), [pet = Ref(*this)] {
        if (pet && pet->role != Role::Stray) pet->enjoyCompany();
    });
}

void PetDummy::enjoyCompany() {
    constexpr double moment = 3;
    EmotionSetting(Feeling::Pleased);
    object().after(moment, [this] { EmotionOff(); });
}

void PetDummy::PetFirstSetting(int species) {
    const auto& strays = TextSetting::QpetInfo2;
    if (const auto row = std::ranges::find(strays, species, &Qpet2TableData::Realuid); row != strays.end())
        QpetUID = row->uid;
    EmotionOff();
    wearSpecies(species);
}

void PetDummy::shown() {
    isEat = false;
    if (role != Role::OnShow) FirstMovintSetting();
}

void PetDummy::hidden() { letPlayerGo(); }

void PetDummy::FirstMovintSetting() {
    if (!object().shown()) return;
    StopMotion();
    start(stroll(0.1));
}

void PetDummy::StopMotion() {
    object().stopRoutines();
    walker->stop();
    pose(PetIdle::Stands);
    EmotionOff();
    Img_item->object().hide();
}

Routine PetDummy::stroll(double rest) {
    for (;; rest = 0.1) {
        co_await seconds(rest);
        if (!haunt) haunt = walker->cell();
        const Path way = strollFrom(walker->cell(), *haunt, strollReach);
        if (way.empty() || isInRoom() || !isInTheOpen(way.back())) continue;
        co_await walker->walk(way);
        pose(PetIdle::Stands);
    }
}

void PetDummy::FirstOneMovintSetting(int x, int y) {
    if (!object().shown()) return;
    StopMotion();
    walker->standOnCell();
    start(MovePath_oneMove({x, y}));
}

Routine PetDummy::MovePath_oneMove(Cell target) {
    co_await seconds(0.1);
    walker->speed = puppetPace;
    if (co_await walker->walk(findPath(walker->cell(), target, animalWays))) pose(PetIdle::Stands);
}

void PetDummy::contactBegan(Collider& other) {
    if (!isPlayer(other) || isEat || isInRoom()) return;
    hub().Player_isMe->ColObj = object();
    greet();
}

void PetDummy::greet() {
    birdSays(T::S(622));  // “A stray! Give it a Pet Treat!”
    StopMotion();
    const Trust& shown = trust[std::clamp(saved().Questdata.QpetLove.at(QpetUID) / 20, 0, 4)];
    pose(shown.pose);
    remark(T::S(shown.sentence));
}

void PetDummy::contactEnded(Collider& other) {
    if (!isPlayer(other)) return;
    letPlayerGo();
    if (!isEat) FirstMovintSetting();
}

void PetDummy::letPlayerGo() {
    if (role == Role::Stray && hub().Player_isMe && hub().Player_isMe->ColObj == Ref(object()))
        hub().Player_isMe->ColObj = nullptr;
}

// The treat and the love are booked together: the player needn't stay to watch.
void PetDummy::GoEatMotion(int treat) {
    QuestData& strays = change(saved().Questdata);
    strays.QpetEat.at(QpetUID) = true;
    strays.QpetLove.at(QpetUID) += treat == Item::SpecialPetTreat ? 5 : 1;
    hub().quests->QuestCheck_Side();
    hub().popups->adviceTaken();
    StopMotion();
    isEat = true;
    start(EatMotion(treat));
}

Routine PetDummy::EatMotion(int treat) {
    const int fullBowl = treat == Item::SpecialPetTreat ? 45 : 16;
    remark(fill(T::S(623), {{"item", TextSetting::Txt_Item_Lang.at(treat)}}));  // “Munch munch... {item}!”
    anim->DownSpeed = -1;
    Img_item->object().show();
    for (int bites = 0; bites < 3; ++bites) {
        Img_item->show("ItemSprite2", fullBowl + bites);
        co_await seconds(1);
    }
    Img_item->object().hide();
    restInAnyPose();
    EmotionSetting(Feeling::Pleased);
    co_await seconds(4);
    sfx(Sfx::Pop);
    remark(T::S(624));  // “Yum! See you next week!”
    object().hide();
}
