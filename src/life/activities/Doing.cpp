/*
 * Shared steps for what the player does at home: taking a pose with an icon over the head, setting
 * out a dish, gaining points and refilling a need. Training and fun both gain through gainSkill,
 * but tell the guide of different events: SkillTrained with the skill's number, or HadFun without
 * one.
 */
#include "life/activities/Doing.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "engine/world/Sprite.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "life/Skills.h"
#include "world/player/isPlayerState.h"

namespace {

const TextSetting::Texts& thoughtsAbout(int hobby) {
    if (hobby == Skill::Films) return TextSetting::NetpleLang;
    if (hobby == Skill::Posts) return TextSetting::TwiterLang;
    if (hobby == Skill::Games) return TextSetting::GameLang;
    // Videos and Photos share these thoughts.
    return TextSetting::InstarLang;
}

void haveFun(int skill, std::string thought) {
    // Study and Talking come through here too. They gain with PlusAb as skills do, though the
    // guide hears of fun.
    gainSkill(skill);
    bubble(Bubble::AtHome, skillIcon(skill), std::move(thought));
    guide().on(Event::HadFun);
}

}  // namespace

void takeUp(int icon, Stance stance) {
    hub().Player_isMe->EmotionSetting(thinkingOf(icon));
    hub().Player_isMe->AnimSetting(stance);
}

void serve(Sprite& plate, int food) {
    plate.show("FoodSprite", food);
    plate.object().show();
}

void practise(int skill) {
    gainSkill(skill);
    guide().on(Event::SkillTrained, skill);
}

void practise(int skill, int sentence) {
    practise(skill);
    bubble(Bubble::AtHome, skillIcon(skill), T::S(sentence));
}

void enjoy(int hobby) { haveFun(hobby, dice().oneOf(thoughtsAbout(hobby))); }

void enjoyLearning(int sentence) { haveFun(Skill::Study, T::S(sentence)); }

void enjoyTalking() { haveFun(Skill::Talking, T::S(273)); }  // “What a nice chat! You're getting better at talking.”

void restore(int need, int furniture) {
    // The amount depends on the kind passed in, which need not be the piece in use.
    hub().needs->StatuPlusSetting(need, static_cast<float>(furnitureGain(furniture)));
}
