#pragma once

#include <cstdint>
#include <string>

// Five skills and five hobbies, by the numbers of the crazes
namespace Skill {
inline constexpr int Cooking = 0, Cleaning = 1, Talking = 2, Study = 3, Fitness = 4;
inline constexpr int Films = 5, Videos = 6, Photos = 7, Posts = 8, Games = 9;
inline constexpr int count = 10;
}  // namespace Skill

constexpr bool isHobby(int skill) { return skill >= Skill::Films; }

std::int64_t& skillPoints(int skill);
int skillIcon(int skill);
std::string skillName(int skill);

// A point, what the club adds, and one more for what the player is crazy about. Says how many.
int gainSkill(int skill);

void drawCraze();
std::string crazeNews();  // "Your new craze: Cooking!"
std::string crazeText();  // "Craze: Cooking"
void showCrazeIcon();     // on the head-up display
void showCraze();         // the same, with a word about it
