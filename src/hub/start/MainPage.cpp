#include "hub/start/MainPage.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/pictures/Catalogue.h"
#include "engine/platform/App.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Text.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/start/TapToStart.h"
#include "npc/EmtyNPC.h"
#include "ui/effects/SlideFrom.h"
#include "ui/scenes/CStringAni.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"

void MainPage::bind(Binder& b) {
    b("Obj_NPC", npc);
    b("Obj_Player", player);
    b("Obj_Car", Obj_Car);
}

void MainPage::CorStart() {
    music(Music::Adventure);
    background = std::exchange(camera().background, {80, 111, 244});
    npc->CharacterSetting_nomal(0);
    player->wear(hub().Player_isMe->worn());
    start(open());
}

void MainPage::destroyed() { camera().background = background; }

Routine MainPage::open() {
    GameManager::CameraStop = true;
    hub().Camera_->CameraPosSetting(4);
    hub().title->words->hide();
    co_await nextTick();  // the interface has followed the camera
    start(talk());
    start(drive());
    const Colour from = CStringAni::NowTuto ? Colour{0, 0, 0} : Colour{255, 255, 255};
    co_await hub().Panel_Black->fade(from, {255, 255, 255, 0}, 0.5);
    co_await slideIn();
}

// The first word comes from the left to those that stand already.
Routine MainPage::slideIn() {
    constexpr float way = 291;
    Object& word = *hub().title->Obj_TitleWord1;
    word.get<Box>().opacity = 0;
    hub().title->words->show();
    co_await slideFrom(-way, word, 1).opacity(1, 1);
}

void MainPage::say(const Object& speaker, std::string words) {
    constexpr Vec2 overHead{0, 3.4f};
    hub().title->Text_MainTalk->set(std::move(words));
    hub().title->Obj_TalkBox->setWorldPosition(speaker.worldPosition() + overHead);
}

Routine MainPage::talk() {
    constexpr double turn = 5;
    const std::string name = asName(saved().Characterdata.Me_Name);
    for (;;) {
        say(npc->object(), fill(T::S(99), {{"name", name}}));  // “Lovely day, {name}! Where are you off to?”
        npc->AnimSetting(Stance::Talks);
        co_await seconds(turn);
        say(player->object(), T::S(100));  // “Nowhere special. Best kind of day!”
        npc->AnimSetting(Stance::Stands);
        co_await seconds(turn);
    }
}

Routine MainPage::drive() {
    constexpr float way = 50, speed = 5;
    constexpr int first = 2;  // the others belong to people of the town
    const Vec2 start = Obj_Car->position();
    for (;;) {
        Obj_Car->get<Sprite>().show("CarSprite", dice().between(first, app().catalogue().count("CarSprite")));
        co_await tween(*Obj_Car).x(start.x + way, way / speed);
        Obj_Car->setPosition(start);
        co_await seconds(1);
    }
}
