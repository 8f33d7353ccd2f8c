#include "npc/EmtyNPC.h"

#include <sstream>

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/GameTables.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "figures/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "life/Buffs.h"
#include "npc/EmotionColl.h"
#include "npc/TownLooks.h"

namespace {

constexpr float scenePace = 4.5f;

int anyOf(std::span<const int> numbers) { return numbers[dice().below(static_cast<int>(numbers.size()))]; }

}  // namespace

void EmtyNPC::configure(const Element& element) {
    static const std::map<const char*, void (EmtyNPC::*)(int)> kinds{{"friend", &EmtyNPC::CharacterSetting},
                                                                     {"neighbour", &EmtyNPC::CharacterSetting_Instant},
                                                                     {"shopkeeper", &EmtyNPC::CharacterSetting_nomal},
                                                                     {"parent", &EmtyNPC::ParentSetting},
                                                                     {"passer-by", &EmtyNPC::DummyFirstSetting}};
    QuestOnNPC = element.has("requests");
    int v = 0, motion = 0;
    std::istringstream(element.text("pose")) >> v >> motion;
    for (auto [kind, dress] : kinds)
        if (element.has(kind))
            first = [=, this, number = static_cast<int>(element.number(kind))] {
                (this->*dress)(number);
                AnimSetting(v, motion);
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
}

void EmtyNPC::CharacterSetting(int friendNumber) {
    myCollider->touchable = false;
    MaskOff();
    wear(friendLook(friendNumber));
}

void EmtyNPC::CharacterSetting_Gradu() {
    constexpr int gown = 137, cap = 83;
    myCollider->touchable = false;
    wear({worn().hair, gown, cap, worn().skin});
}

void EmtyNPC::CharacterSetting_Alba() {
    constexpr int rosa = 9, cool = 27;
    myCollider->touchable = false;
    Look look = friendLook(NPCNum);
    look.clothes = worn().clothes;
    if (NPCNum == rosa) look.skin = faceFor(look.skin, cool);
    wear(look);
}

// At some jobs people wear what they like.
void EmtyNPC::CostumeSetting_Alba(int job) {
    Look look = worn();
    if (const int clothes = Alba_CloNum.at(job); clothes != -1) look.clothes = clothes;
    if (const int accessory = Alba_AccNum.at(job); accessory != -1) look.accessory = accessory;
    wear(look);
}

void EmtyNPC::CharacterSetting_nomal(int shopkeeper) {
    myCollider->touchable = true;
    DummyNPCNum = shopkeeper;
    wear(shopkeeperLook(shopkeeper));
}

void EmtyNPC::CharacterSetting_Instant(int neighbour) {
    myCollider->touchable = true;
    InstNPCNum = neighbour;
    wear(neighbourLook(neighbour));
}

void EmtyNPC::CharacterSetting_Ranker(int hair, int costume, int accessory, std::string_view userName) {
    const bool named = userName.find_first_not_of(" \t\n") != userName.npos;
    RankerUserName = named ? userName : "Ranker";
    IsPetContestRanker = true;
    NPCNum = DummyNPCNum = InstNPCNum = -2;
    CollStop = false;
    myCollider->touchable = true;
    EmotionOff();
    MaskOff();
    HandItem->hide();
    stand();
    wear(people().known({hair, costume, accessory}));
}

void EmtyNPC::DummyFirstSetting(int item) {
    if (item == 0) HandItem->hide();
    else if (dice().chance(0.5f)) item == 1 ? HanditemSetting(2) : HandItem->show();
    const int skin = faceFor(dice().below(5) * 100, 5);
    if (dice().chance(0.5f)) wear({anyOf(DummyHair_M), anyOf(DummyCos_M), 0, skin});
    else wear({anyOf(DummyHair_F), anyOf(DummyCos_F), 0, skin});
}

void EmtyNPC::ParentSetting(int parent) {
    constexpr std::array<Look, 2> parents{{{46, 125, 0, 6}, {50, 132, 0, 6}}};
    wear(parents.at(parent == 0 ? 0 : 1));
    AnimSetting(1, -1);
}

void EmtyNPC::CameraManSetting() {
    wear({.hair = 45, .clothes = 0});
    carry("IconSprite", 65);
    AnimSetting(1, -1);
}

// Nobody of the town throws up the arms: they shout where they stand.
void EmtyNPC::AnimSetting(int v, int motion) {
    constexpr int shout = 6, talk = 1, shoutingFace = 15;
    const bool shouts = v == 0 && motion == shout;
    setFace(shouts ? shoutingFace : -1);
    anim->vAxisRaw = v;
    anim->DownSpeed = shouts ? talk : motion;
}

void EmtyNPC::ItemSetting(int kind, int number) {
    constexpr std::array families{"FoodSprite", "ItemSprite", "ItemSprite2", "HouseIconSprite"};
    if (kind >= 0 && kind < static_cast<int>(families.size())) carry(families[kind], number);
    else HandItem->show();
}

void EmtyNPC::EmotionSetting2(int icon) {
    if (emotionEnd) emotionEnd->cancel();
    EmotionSetting(icon);
    emotionEnd = object().after(3, [this] { EmotionOff(); });
}

void EmtyNPC::MoneyGetEmotionSetting() {
    constexpr int money = 18;
    EmotionSetting(money);
    auto* tip = Obj_Emotion->component<EmotionColl>();
    (tip ? *tip : Obj_Emotion->add<EmotionColl>()).offer();
}

// A reward that nobody fetched before the next request is gone, and so is its mark.
void EmtyNPC::InstNPCQuestCheck() {
    constexpr int present = 10;
    if (!QuestOnNPC) return;
    const int done = saved().Questdata.InstNPCQuest.at(InstNPCNum);
    if (done > 0 && done % 5 == 0) EmotionSetting(present);
    else EmotionOff();
}

RoutineOf<bool> EmtyNPC::walkTo(Cell target, WayRules rules, float speed) {
    stand();
    walker->speed = speed;
    const bool arrived = co_await walker->walk(findPath(walker->cell(), target, rules));
    if (arrived) stand();
    co_return arrived;
}

Routine EmtyNPC::MovePath(Cell target) { co_await walkTo(target, townspersonWays, scenePace); }

Routine EmtyNPC::MovePath2(Cell target) {
    WayRules rules = townspersonWays;
    rules.order = WayRules::Order::UpDownRightLeft;
    if (co_await walkTo(target, rules, scenePace)) object().destroy();
}

Routine EmtyNPC::MovePath_alba(Cell target, bool active) {
    MaskOff();
    const float speed = 3.53f + 3 * hub().buffs->Buff_Pet_albaSpeed;
    if (co_await walkTo(target, townspersonWays, speed)) object().setShown(active);
}
