// A small scene with a question, for trying out scenes
#include "Step.h"
#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "phone/messages/Messages.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"

namespace {

// Plays a short talk with one visitor, in three routines linked by codes. startPicnic plays meet,
// whose lines carry the code question; ask is registered after that code and ends with goodbye,
// which leads to leave. The figure that meet lets in is kept in friendly for the other two, so
// meet has to come first.
constexpr int question = 1001, goodbye = 1002;  // codes that no feature has
constexpr int timo = 7;
Ref<EmtyNPC> friendly;

void say(std::vector<std::string> lines, int next) {
    hub().CString_->CstringTextSetting_realE(std::move(lines), Messages::GetNPCName(timo), next);
}

Routine meet() {
    stage().takePlayer().object().setPosition({-1, -2});
    stage().hide(hub().Player_Bird->object());
    stage().look({0, 0});
    stage().prop("FoodSprite", 46, {0, -1.5f});
    friendly = stage().enter({1.5f, -1.5f});
    friendly->CharacterSetting(timo);
    co_await hub().Panel_Black->FadeOut();
    friendly->AnimSetting(Stance::Talks);
    say({T::S(334), T::S(985)}, question);
}

Routine ask() {
    friendly->AnimSetting(Stance::Stands);
    friendly->EmotionSetting(Feeling::Puzzled);
    const int answer = co_await stage().ask({T::S(195), T::S(196)});
    say({T::S(answer == 0 ? 1040 : 1163)}, goodbye);
}

Routine leave() {
    friendly->EmotionOff();
    co_await friendly->MovePath({0, -3});
}

void startPicnic(Player&, const Words&) {
    // Remembers the stage that was prepared last, so that a second picnic there doesn't register
    // the routines again, while a new stage still gets them.
    static Ref<Stage> known;
    if (known != hub().stage) {
        known = hub().stage;
        known->after(question, ask);
        known->after(goodbye, leave);
    }
    stage().play(meet());
}

const Step picnic{"picnic", 0, startPicnic};

}  // namespace
