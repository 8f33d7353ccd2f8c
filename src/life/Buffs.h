#pragma once

#include <string>

// What one pet or one sweetheart is worth, and how that reads. Their sums are in hub/floor/Bonus.h.
namespace Buffs {

float BuffNum(int pet, int rank);
float BuffNum_love(int npc, int love);  // the love beyond 500

// What the pets that are taken along add to a speed
float Buff_Pet_Speed();     // walking
float Buff_Pet_UseSpeed();  // the action bar
float Buff_Pet_albaSpeed();
float Buff_Pet_classSpeed();
// Paces of what the player does alone at home, 0 without such a pet
float Buff_Pet_SkillSpeed();
float Buff_Pet_DophaminSpeed();

// What stands before the words
enum Style { Stars = 0, Rank = 1, Plain = 2, PaleStars = 3, RankWithoutSuper = 4, Resting = 5 };
std::string BuffText(int pet, int rank, int style);

constexpr int energyCost = 6;                       // the pet whose words also tell what else saves energy
std::string SettingBuffText(float value, int pet);  // a sum, under the name that this kind of pet has for it
std::string SettingBuffText_love(int npc, int love);

}  // namespace Buffs
