/*
 * Moves a townsperson about the player's home with one routine that can be broken off and begun
 * anew. InviteStartCheck stops what is running, clears the seat and the look, and starts live,
 * which picks the guest's or the housemate's routine. These book or choose a seat, walk there with
 * MovePath and show an activity through takeUp or a Motion method, until ResetNPC clears it again.
 * bind has to come before NPCFirstSetting, which writes to _NPCUse.
 */
#include "npc/home/NPCWalk.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/TextSetting.h"
#include "figures/ways/Walker.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/floor/Telling.h"
#include "npc/home/NPC_Controll.h"

void NPCWalk::configure(const Element&) { _NPC = object().add<NPC_Controll>(); }

void NPCWalk::bind(Binder&) {
    _NPCUse = object().add<UseCheck>();
    _NPCUse->Kind = UseCheck::Guest;
    ownCorner = Cell::at(object().worldPosition());
}

void NPCWalk::NPCFirstSetting(int number) {
    // Compared before the figure takes the new number, because npc() reads it from there. The same
    // number again only renews the figure and leaves the routine running.
    const bool another = number != npc();
    _NPC->NPCFirstSetting(number);
    _NPCUse->MyUID = number;
    if (!another) return;
    // The same person on the same day starts from the same dice. If count were 10, person 4 on day
    // 3 would get the seed 34.
    whims.seed(saved().Characterdata.isDay * Friend::count + number);
    InviteStartCheck();
}

int NPCWalk::npc() const { return _NPC->NPCNum; }

RoomControll& NPCWalk::room() const { return object().parent()->get<RoomControll>(); }

void NPCWalk::InviteSetting() {
    InviteMode = true;
    arrived = false;
    InviteStartCheck();
}

void NPCWalk::FirstSetting() {
    InviteMode = false;
    InviteStartCheck();
}

void NPCWalk::InviteStartCheck() {
    // Nothing starts before there is a person and the object is shown; shown() calls this again
    // later.
    if (npc() < 0 || !object().shown()) return;
    StopNPC3();
    ResetNPC();
    start(live());
}

Routine NPCWalk::live() { return InviteMode ? visit() : RandomActionCheck(); }

void NPCWalk::ResetNPC() {
    room().RemoveObjectFromLists(*_NPCUse);
    _NPC->plainLook();
    State_Idle();
}

void NPCWalk::StopNPC2() {
    StopNPC3();
    _NPC->EmotionOff();
}

void NPCWalk::StopNPC3() {
    object().stopRoutines();
    _NPC->walker->stop();
    // A walk can be broken off between two cells, and the next path is sought from the walker's
    // cell.
    _NPC->walker->standOnCell();
    State_Idle();
}

void NPCWalk::State_Idle() { _NPC->stand(); }

RoutineOf<bool> NPCWalk::MovePath(Cell target) {
    constexpr float pace = 4;
    constexpr double wondering = 2;
    Path path = findPath(_NPC->walker->cell(), target, ways());
    if (path.empty()) {
        co_await seconds(wondering);
        co_return false;
    }
    // They stop one cell short of the player: a path of five cells becomes four, and the answer
    // can still be true. A path of one cell is kept, as it would end up empty.
    if (path.size() > 1 && RoomControll::isPlayerOn(target)) path.pop_back();
    _NPC->walker->speed = pace;
    const bool there = co_await _NPC->walker->walk(std::move(path));
    if (there) State_Idle();
    co_return there;
}

std::optional<Cell> NPCWalk::book(int furniture) {
    GridControll* piece = room().grid(furniture);
    const int place = room().Check_FurUse(piece, *_NPCUse);
    // A negative place means no seat, and Use keeps its former value.
    if (place < 0) return {};
    _NPCUse->Use = furniture;
    return piece->seat(place);
}

bool NPCWalk::talksAt(int furniture) const {
    GridControll* piece = room().grid(furniture);
    if (!piece || !piece->CanStartTalk()) return false;
    piece->FurTalkSetting();
    return true;
}

std::optional<int> NPCWalk::favouriteFood() {
    const std::vector<int>& foods = TextSetting::MessageInfo.at(npc()).LoveFood;
    if (foods.empty()) return {};
    // Each call rolls anew, so a caller that needs the same dish twice has to keep the answer.
    return whims.oneOf(foods);
}

void NPCWalk::startle() {
    _NPC->EmotionSetting(Feeling::Speechless);
    _NPC->MaskSkinSetting(NPC_Controll::Given, Face::Shouting);
    bubble(Bubble::AtHome, static_cast<int>(Feeling::Speechless), labelled(_NPC->name(), "!!!!"));
}

void NPCWalk::takeUp(int icon, Stance stance) {
    _NPC->AnimSetting(stance);
    _NPC->EmotionSetting(thinkingOf(icon));
}

void NPCWalk::Motion_Bed() {
    constexpr int sleepMask = 28;
    Look look = _NPC->worn();
    look.accessory = sleepMask;
    _NPC->wear(look);
    _NPC->EmotionSetting(Feeling::Sleepy);
}

void NPCWalk::Motion_Toilet() {
    constexpr int toiletRoll = 2;
    _NPC->setNude(true);
    takeUp(toiletRoll);
}

void NPCWalk::Motion_Meal(std::optional<int> food) {
    // Without a dish they still make the gestures of a meal.
    if (food) _NPC->FoodSetting(*food);
    takeUp(Icon::Yummy, Stance::Talks);
}

void NPCWalk::Motion_Phone() {
    _NPC->HanditemSetting(Item::Smartphone);
    _NPC->Emotion_SNS(whims);
}
