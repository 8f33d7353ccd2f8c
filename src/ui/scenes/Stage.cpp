#include "ui/scenes/Stage.h"

#include <fmt/format.h>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

Object& ground() { return hub().MM->NowPlace_->object(); }

}  // namespace

Stage& stage() { return *hub().stage; }

void Stage::play(Routine step) {
    playing = true;
    steps.push_back(start(hub().Panel_Black->guard(std::move(step))));
}

void Stage::end() {
    object().stopRoutines();
    hub().CString_->object().hide();
    clear();
}

void Stage::tick() {
    std::erase_if(steps, [](auto& step) { return !step.running(); });
    if (!steps.empty() || hub().CString_->talking()) return;
    playing = false;
    clear();
}

void Stage::atTheEnd(std::function<void()> takeBack) {
    if (!playing) logError("the stage was changed outside a scene: begin it with stage().play()");
    changes.push_back(std::move(takeBack));
}

// The latest change is taken back first.
void Stage::clear() {
    hub().CString_->sceneEnded();
    while (!changes.empty()) {
        const auto takeBack = std::move(changes.back());
        changes.pop_back();
        Scene::guard(&object(), takeBack);
    }
}

isPlayerState& Stage::takePlayer() {
    isPlayerState& player = *hub().Player_isMe;
    GameManager& game = *GameManager::GM_;
    game.StopCor();
    game.UseFur = true;
    if (player.MyMode == isPlayerState::Locked) return player;
    const int mode = std::exchange(player.MyMode, isPlayerState::Locked);
    atTheEnd([&, mode, block = std::make_shared<TapBlock>()] {
        player.MyMode = mode;
        if (mode == isPlayerState::Home) game.Statu_MovingSetting();
        else game.StopCor();
    });
    return player;
}

Ref<EmtyNPC> Stage::enter(Vec2 position) {
    auto& person = add(templates().create("figures/EmtyNPC", ground()), position).get<EmtyNPC>();
    person.CollStop = true;  // whoever it is dressed as, it says only what the scene wants
    return person;
}

Ref<Sprite> Stage::prop(std::string_view family, int number, Vec2 position) {
    Sprite& sprite = add("prop", position).add<Sprite>();
    sprite.show(family, number);
    return sprite;
}

Object& Stage::add(const char* name, Vec2 position) { return add(ground().add(name), position); }

Object& Stage::add(Object& thing, Vec2 position) {
    thing.setPosition(position);
    thing.show();
    atTheEnd([thing = Ref(thing)] {
        if (thing) thing->destroy();
    });
    return thing;
}

void Stage::look(Vec2 place) {
    holdCamera();
    hub().Camera_->CameraPosVec(place.x, place.y);
}

void Stage::look(int view) {
    holdCamera();
    hub().Camera_->CameraPosSetting(view);
}

void Stage::holdCamera() {
    GameManager::CameraStop = true;
    atTheEnd([] { GameManager::CameraStop = false; });
}

void Stage::turn(Object& object, bool shown) {
    if (object.shownSelf() == shown) return;
    object.setShown(shown);
    atTheEnd([object = Ref(object), shown] {
        if (object) object->setShown(!shown);
    });
}

Running Stage::talk(std::string speaker, std::vector<std::string> lines) {
    return hub().CString_->CstringTextSetting_realE(std::move(lines), std::move(speaker));
}

RoutineOf<int> Stage::ask(std::vector<std::string> answers) { return hub().RSelect->ask(std::move(answers)); }

void Stage::follow(int code) {
    if (code == CStringAni::nothing) return;
    if (const auto* next = continuations.find(code)) Scene::guard(&object(), *next);
    else logWarning(fmt::format("nothing follows a talk with code {}", code));
}
