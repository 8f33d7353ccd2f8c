/*
 * Keeps the points of the ten skills and hobbies in the save, and looks up their icons and names.
 * gainSkill counts up a point through the reference from skillPoints and saves the record. The
 * rest draws a craze, stores it as a skill number and shows it as an icon, a line of text or a
 * bubble.
 */
#include "life/Skills.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "hub/floor/Telling.h"

std::int64_t& skillPoints(int skill) {
    using S = SkillData;
    // The order must follow the numbers in Skill, for the number is the index: 5 is D_Netple. A
    // number outside 0 to 9 makes at() throw.
    static constexpr std::array counters{&S::S_Cook,   &S::S_Clean,   &S::S_Talking, &S::S_Study,   &S::S_Power,
                                         &S::D_Netple, &S::D_Youtube, &S::D_Instar,  &S::D_Twitter, &S::D_Game};
    return saved().Skilldata.*counters.at(skill);
}

int skillIcon(int skill) { return num_myboom.at(skill); }

std::string skillName(int skill) {
    constexpr int firstSkill = 323, firstHobby = 365;
    // Skill 2 reads text 325, and hobby 7 reads 365 + 7 - 5 = 367.
    return T::W(isHobby(skill) ? firstHobby + skill - Skill::Films : firstSkill + skill);
}

int gainSkill(int skill) {
    const CharacterData& player = saved().Characterdata;
    // A hobby that is also the craze, with PlusDo at 2, gains 1 + 2 + 1 = 4.
    const int points = 1 + (isHobby(skill) ? player.PlusDo : player.PlusAb) + (player.Me_Myboom == skill ? 1 : 0);
    skillPoints(skill) += points;
    save(saved().Skilldata);
    return points;
}

// The present craze is not left out of the draw, so it can come again.
void drawCraze() { change(saved().Characterdata).Me_Myboom = dice().below(Skill::count); }

// “Your new craze: {skill}!”
std::string crazeNews() { return fill(T::S(336), {{"skill", skillName(saved().Characterdata.Me_Myboom)}}); }

std::string crazeText() { return labelled(T::W(364), skillName(saved().Characterdata.Me_Myboom)); }  // “Craze”

void showCrazeIcon() {
    layer("hud").find("Img_Interest")->get<Image>().show("IconSprite", skillIcon(saved().Characterdata.Me_Myboom));
}

void showCraze() {
    showCrazeIcon();
    bubble(Bubble::AtHome, skillIcon(saved().Characterdata.Me_Myboom), crazeNews());
}
