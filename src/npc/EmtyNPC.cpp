/*
 * Brings the people of the town to life: who they are, what they wear, how they answer the player,
 * and how they walk. configure reads the element and stores the dressing for created, while scenes
 * call the Setting methods directly. Each of these puts on a look, and several also set the name
 * and the contact. A tap sends the player over and ends in greet, while a touch goes straight to
 * meet. The walks share walkTo and differ in what happens at the end.
 */
#include "npc/EmtyNPC.h"

#include <sstream>

#include "data/tables/Collections.h"
#include "data/tables/GameTables.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/Buffs.h"
#include "npc/EmotionColl.h"
#include "npc/TownLooks.h"
#include "npc/TownTalks.h"
#include "phone/messages/Messages.h"
#include "world/player/GameManager.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/WayIn.h"

namespace {

constexpr float scenePace = 4.5f;

}  // namespace

void EmtyNPC::configure(const Element& element) {
    static const std::map<const char*, void (EmtyNPC::*)(int)> kinds{{"friend", &EmtyNPC::CharacterSetting},
                                                                     {"neighbour", &EmtyNPC::CharacterSetting_Instant},
                                                                     {"shopkeeper", &EmtyNPC::CharacterSetting_nomal},
                                                                     {"parent", &EmtyNPC::ParentSetting},
                                                                     {"passer-by", &EmtyNPC::DummyFirstSetting}};
    QuestOnNPC = element.has("requests");
    CollStop = element.has("mute");
    if (element.has("friend")) NPCNum = static_cast<int>(element.number("friend"));
    // Friends and passers-by just wave, unless the element gives them talks or makes them mute.
    const bool meets = element.has("neighbour") || element.has("shopkeeper") || element.has("parent") ||
                       element.has("talks") || CollStop;
    Vec2 front;
    std::istringstream(element.text("front")) >> front.x >> front.y;
    // Both stay 0 when no pose is given.
    int v = 0, motion = 0;
    std::istringstream(element.text("pose")) >> v >> motion;
    for (auto [kind, dress] : kinds)
        if (element.has(kind))
            first = [=, this, number = static_cast<int>(element.number(kind))] {
                (this->*dress)(number);
                // After the dressing, since a parent is given a pose of its own there.
                AnimSetting(stanceOf(v, motion));
                myCollider->offset = front;
                // Also after the dressing, which may have switched the contact on or off itself.
                if (meets) setContact(true);
                else waveWhenTapped();
            };
}

void EmtyNPC::created() {
    if (first) first();
}

void EmtyNPC::bind(Binder& b) {
    PersonFigure::bind(b);
    object().layer = Layer::NPC;
    myCollider = object().add<Collider>();
    myCollider->shape = Collider::Shape::Circle;
    myCollider->trigger = true;

    body = object().add<Tappable>();
    setContact(false);  // until it is somebody
}

// Switches touch and tap together. waveWhenTapped then gives the tap back alone.
void EmtyNPC::setContact(bool on) {
    myCollider->touchable = on;
    body->onTap = nullptr;
    if (on) body->onTap = [this] { fetchPlayer(); };
}

void EmtyNPC::waveWhenTapped() {
    setContact(false);
    // The collider stays untouchable, and by that greet knows that there is nothing to talk about.
    body->onTap = [this] { fetchPlayer(); };
}

// Whoever serves is met where they do that.
Cell EmtyNPC::meetingPoint() const {
    // The collider's offset marks the spot in front, such as the far side of a counter. If it lies
    // in the person's own cell, a place beside them is taken.
    const Cell own = Cell::at(object().worldPosition()), front = Cell::at(myCollider->area().middle);
    return front != own ? front : placeBeside(*walker);
}

void EmtyNPC::fetchPlayer() {
    // The player is led to the spot, and no greeting follows.
    if (CollStop) return WayIn::lead(meetingPoint().middle());
    // The person may be gone before the player arrives, as after MovePath2, so a Ref is held and
    // tested.
    GameManager::GM_->walkTo(meetingPoint(), [person = Ref<EmtyNPC>(*this)] {
        if (person) person->greet();
    });
}

// Whoever has no business with the player waves.
void EmtyNPC::greet() {
    // meet is tried for those with contact alone. If it finds something to do, there is no wave.
    if (myCollider->touchable && meet(*this)) return;
    EmotionSetting2(Feeling::Hello);
    if (NPCNum == Friend::Mum || NPCNum == Friend::Dad) welcomeHome(*this);
}

void EmtyNPC::contactBegan(Collider& other) {
    if (other.object().tag == "Pet") EmotionSetting2(Feeling::Pleased);
    if (other.object().tag == "Player") meet(*this);
}

void EmtyNPC::CharacterSetting(int friendNumber) {
    setContact(false);
    MaskOff();
    wear(friendLook(friendNumber));
    // Looked up at each call instead of stored, so that name() gives the current one.
    named = [=] { return Messages::GetNPCName(friendNumber); };
}

void EmtyNPC::CharacterSetting_Gradu() {
    setContact(false);
    // Changes what is worn, so the person must be dressed before.
    wear(inGown(worn()));
}

void EmtyNPC::CharacterSetting_Alba() {
    setContact(false);
    Look look = friendLook(NPCNum);
    // Keeps the clothes, so a uniform put on earlier survives. NPCNum must be set by then.
    look.clothes = worn().clothes;
    if (NPCNum == Friend::Rosa) look.face = Face::Cool;
    wear(look);
    named = [this] { return Messages::GetNPCName(NPCNum); };
}

void EmtyNPC::CostumeSetting_Alba(int job) { wear(inUniform(worn(), job)); }

void EmtyNPC::CharacterSetting_nomal(int shopkeeper) {
    setContact(true);
    DummyNPCNum = shopkeeper;
    wear(shopkeeperLook(shopkeeper));
    named = [=] { return shopkeeperName(shopkeeper); };
}

void EmtyNPC::CharacterSetting_Instant(int neighbour) {
    setContact(true);
    InstNPCNum = neighbour;
    wear(neighbourLook(neighbour));
    named = [=] { return TextSetting::Txt_InstNPC_Name.at(neighbour); };
}

void EmtyNPC::CharacterSetting_Ranker(int hair, int costume, int accessory, std::string_view userName) {
    // A name of nothing but blanks counts as none.
    const bool given = userName.find_first_not_of(" \t\n") != userName.npos;
    RankerUserName = given ? userName : "Ranker";
    IsPetContestRanker = true;
    // Overwrites whoever the figure was before, so that greet, for one, no longer takes it for a
    // parent.
    NPCNum = DummyNPCNum = InstNPCNum = -2;
    CollStop = false;
    setContact(true);
    EmotionOff();
    MaskOff();
    HandItem->hide();
    stand();
    wear(people().known({hair, costume, accessory}));
}

void EmtyNPC::DummyFirstSetting(int item) {
    if (item == 0) HandItem->hide();
    else if (dice().chance(0.5f)) item == 1 ? HanditemSetting(Item::Smartphone) : HandItem->show();
    wear(passerByLook());
}

void EmtyNPC::ParentSetting(int parent) {
    // Any number but Mum's makes Dad.
    NPCNum = parent == Friend::Mum ? Friend::Mum : Friend::Dad;
    wear(parentLook(NPCNum));
    named = [this] { return Messages::GetNPCName(NPCNum); };
    AnimSetting(Stance::TurnedAway);
}

void EmtyNPC::CameraManSetting() {
    wear({.hair = 45, .clothes = 0});
    carry("IconSprite", Icon::Photos);
    AnimSetting(Stance::TurnedAway);
}

// Nobody of the town throws up the arms: they shout where they stand.
void EmtyNPC::AnimSetting(Stance stance) {
    const bool shouts = stance == Stance::Shouts;
    // Other poses pass -1, so that the shouting face doesn't stay on.
    setFace(shouts ? Face::Shouting : -1);
    PersonFigure::AnimSetting(shouts ? Stance::Talks : stance);
}

// Empty for somebody who was given no name.
std::string EmtyNPC::name() const { return named ? named() : std::string(); }

void EmtyNPC::ItemSetting(int kind, int number) {
    constexpr std::array families{"FoodSprite", "ItemSprite", "ItemSprite2", "HouseIconSprite"};
    // Kind 2 takes the picture from ItemSprite2. A kind outside 0 to 3 shows what is already in
    // the hand.
    if (kind >= 0 && kind < static_cast<int>(families.size())) carry(families[kind], number);
    else HandItem->show();
}

void EmtyNPC::EmotionSetting2(Feeling feeling) {
    // Without this the old timer would cut the new feeling short: one that begins 2 seconds after
    // another would last 1 second instead of 3.
    if (emotionEnd) emotionEnd->cancel();
    EmotionSetting(feeling);
    emotionEnd = object().after(3, [this] { EmotionOff(); });
}

void EmtyNPC::MoneyGetEmotionSetting() {
    EmotionSetting(Feeling::Tip);
    // The bubble is used again and again, so the component is added the first time and found after
    // that.
    auto* tip = Obj_Emotion->component<EmotionColl>();
    (tip ? *tip : Obj_Emotion->add<EmotionColl>()).offer();
}

// A reward that nobody fetched before the next request is gone, and so is its mark.
void EmtyNPC::InstNPCQuestCheck() {
    if (!QuestOnNPC) return;
    if (hasReward(*this)) EmotionSetting(Feeling::Pleased);
    else EmotionOff();
}

// Tells whether the target was reached. After a walk that failed the person isn't made to stand,
// so callers that care must look at the answer.
RoutineOf<bool> EmtyNPC::walkTo(Cell target, WayRules rules, float speed) {
    stand();
    walker->speed = speed;
    const bool arrived = co_await walker->walk(walker->wayTo(target, rules));
    if (arrived) stand();
    co_return arrived;
}

Routine EmtyNPC::MovePath(Cell target) { co_await walkTo(target, townspersonWays, scenePace); }

Routine EmtyNPC::MovePath2(Cell target) {
    WayRules rules = townspersonWays;
    // Another order of directions can lead to another way between the same two cells.
    rules.order = WayRules::Order::UpDownRightLeft;
    co_await walkTo(target, rules, scenePace);
    // Happens whether or not the target was reached, so nobody may use the person after this walk.
    object().destroy();
}

Routine EmtyNPC::MovePath_alba(Cell target, bool active) {
    MaskOff();
    const float speed = 3.53f + 3 * Buffs::Buff_Pet_albaSpeed();
    // Shown or hidden on arrival alone. Whoever doesn't get there stays as they are.
    if (co_await walkTo(target, townspersonWays, speed)) object().setShown(active);
}
