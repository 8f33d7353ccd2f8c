#include "university/ClickControll.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Clock.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "hub/hud/ResultPanel.h"
#include "life/Skills.h"
#include "npc/EmtyNPC.h"
#include "quests/FirstSteps.h"
#include "university/Subjects.h"
#include "university/TapIcons.h"
#include "world/places/Road10000.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

struct Training {
    int skill, icon;
    int firstEmblem;  // of the plain catch; the golden one and the three bad ones follow
    int rule;         // S2: what to tap
    const char* colour;
    Ref<Object> Road10000::* room;
    Cell place;
    Stance othersDo;
    FirstStep quest;
};

namespace {

constexpr Training study{.skill = Skill::Study,
                         .icon = Icon::Study,
                         .firstEmblem = 162,
                         .rule = 1801,
                         .colour = "fullness",
                         .room = &Road10000::Inside_studycafe,
                         .place = {11, -12},
                         .othersDo = Stance::Busy,
                         .quest = FirstSteps::StudyPoints};
constexpr Training gym{.skill = Skill::Fitness,
                       .icon = Icon::Fitness,
                       .firstEmblem = 157,
                       .rule = 1800,
                       .colour = "dandelion-edge",
                       .room = &Road10000::Inside_Gym,
                       .place = {11, -11},
                       .othersDo = Stance::Claps,
                       .quest = FirstSteps::GymPoints};

enum Catch { Plain, Golden };
enum RosasRequest { Seconds, PlainCatches, GoldenCatches };

Road10000& street() { return *hub().MM->_road10000; }

void poseAllIn(Object& room, Stance stance) {
    for (auto& thing : room.children())
        if (auto* person = thing->component<EmtyNPC>()) person->AnimSetting(stance);
}

Routine RiseAnimation(Ref<Object> icon, float height) {
    constexpr double duration = 5, fadeDuration = 0.3;
    const Vec2 from = icon->position();
    for (double time = 0; time < duration; time += Clock::tick) {
        icon->setPosition(from + Vec2{0, height * static_cast<float>(time / duration)});
        icon->get<Box>().opacity = static_cast<float>(std::min((duration - time) / fadeDuration, 1.));
        co_await seconds(0);
    }
    icon->hide();
}

}  // namespace

void ClickControll::bind(Binder& b) {
    b("TrsList", TrsList);
    b("InterestObj", InterestObj);
    b("spawnArea", spawnArea);
    b("bar_sec", bar_sec);
    b("bar_point", bar_point);
    b("icon", icon);
    b("text_rule", text_rule);
    b("text_sec", text_sec);
    b("text_potion", text_potion);
}

const Training& ClickControll::training() const { return inGym ? gym : study; }

void ClickControll::ClickerFirstSetting(int item, int length, Price price) {
    inGym = item == Item::GymTime;
    Sec = MaxSec = length;
    fee = price;
    tenths = 0;
    forRosa = {length, 0, 0};
    icon->show("IconSprite", training().icon);
    text_rule->set(T::S2(training().rule));
    bar_point->object().get<Box>().set("bar", training().colour);
    InterestObj->setShown(saved().Characterdata.Me_Myboom == training().skill);
    TrsList->hide();
    object().show();
    start(StartMotion());
}

// The counter closes first, and lets go of the player.
Routine ClickControll::StartMotion() {
    co_await nextTick();
    hub().Player_isMe->MyMode = isPlayerState::Outdoors;
    GameManager::GM_->StopCor();
    GameManager::GM_->UseFur = true;
    music(Music::Adventure);
    hub().UI_Bot_All->hide();
    co_await GameManager::GM_->MoveTargetPos(training().place);
    takeUpWork();
    showProgress();
    TrsList->show();
    TrsList->start(AutoSpawnEffect());
    while (Sec > 0) {
        co_await seconds(1);
        --Sec;
        ++tenths;
        showProgress();
    }
    TrsList->hide();
    FarmPanelOn();
}

void ClickControll::takeUpWork() {
    isPlayerState& player = *hub().Player_isMe;
    poseAllIn(*(street().*training().room), training().othersDo);
    player.AnimSetting(Stance::Busy);
    if (inGym) {
        player.setFace(Face::Beaming);
        flush = templates().create("university/flush", player.object());
        flush->show();
    } else {
        street().MeToolSetting(*street().Img_book);
        street().Img_drink->show("FoodSprite", dice().oneOf({13, 73, 74, 75, 85, 86, 87, 88, 89}));
        street().Img_drink->object().show();
    }
}

void ClickControll::putWorkAway() {
    poseAllIn(*(street().*training().room), Stance::Stands);
    street().Img_book->object().hide();
    street().Img_drink->object().hide();
    if (flush) flush->destroy();
}

Routine ClickControll::AutoSpawnEffect() {
    for (;;) {
        const int kind = dice().weighted({90, 1, 4.5, 1.5, 3});
        const auto tapped = [this, kind](Object& picture) { caught(kind, picture); };
        if (Object* rising = spawnArea->put(training().firstEmblem + kind, {dice().real(-1, 1), -1}, tapped))
            rising->start(RiseAnimation(*rising, 2 * spawnArea->reach().y));
        co_await seconds(0.2);
    }
}

void ClickControll::caught(int kind, Object& picture) {
    const int worth = InterestObj->shownSelf() ? 2 : 1;
    if (kind == Plain) {
        sfx(Sfx::Pop);
        tenths += worth;
        ++forRosa[PlainCatches];
    } else if (kind == Golden) {
        sfx(Sfx::Fanfare);
        tenths += 10 * worth;
        ++forRosa[GoldenCatches];
    } else {
        sfx(Sfx::Knock);
        tenths -= 5;
        start(CameraShake());
    }
    fly(Flight::Catch, training().firstEmblem + kind, picture, icon->object());
    showProgress();
}

Routine ClickControll::CameraShake() {
    constexpr double length = 0.1;
    camera().shake(length, 0.1f);
    object().get<Box>().wear("ouch");
    co_await seconds(length);
    object().get<Box>().wear("ouch", false);
}

void ClickControll::countForRosa() {
    QuestData& quests = saved().Questdata;
    const int request = quests.NPCQuest.at(Friend::Rosa);
    if (inGym && request >= Seconds) change(quests).NPCQ_9.at(request) += forRosa[request];
}

// In the gym the face reddens as the time runs out.
void ClickControll::showProgress() {
    const float left = static_cast<float>(Sec) / static_cast<float>(MaxSec);
    bar_sec->part = left;
    text_sec->set(format("{0}{1}", Sec, T::W(329)));  // “s”
    bar_point->part = std::clamp(static_cast<float>(tenths) / static_cast<float>(MaxSec), 0.f, 1.f);
    text_potion->set(format("{0:0.0}{1}", tenths / 10., T::W(255)));  // “pts”
    if (flush) flush->get<Sprite>().tint.a = static_cast<std::uint8_t>(255 * (1 - left));
}

void ClickControll::FarmPanelOn() {
    std::int64_t& skill = skillPoints(training().skill);
    const int gain = skillGain(tenths, skill);
    skill += gain;
    save(saved().Skilldata);
    countFirstStep(training().quest, gain);
    countForRosa();
    CharacterData& player = change(saved().Characterdata);
    (inGym ? player.GymEx : player.StudyEx) += MaxSec;
    hub().MoneyCont->spend(fee);

    const double points = std::nearbyint(tenths / 10.) + 0.;  // never "-0"
    hub().Panel_Result->open({.kind = ResultKind::TapGame, .gain = {{training().icon, points, pointsText}}});
}

int ClickControll::skillGain(int tenths, std::int64_t skill) {
    const int begun = tenths > 0 ? (tenths + 9) / 10 : tenths / 10;
    return static_cast<int>(std::max<std::int64_t>(begun, -skill));
}

void ClickControll::ClickerFinish() {
    music(Music::Stroll);
    sfx(Sfx::Fanfare);
    object().hide();
    putWorkAway();
    HeadUp::town.show();
    GameManager::GM_->StopCor();
}
