#pragma once

#include <initializer_list>
#include <string>
#include <utility>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// What pets, fish, potions, a sweetheart and weekends add to the player's life.
class Buffs : public Component {
   public:
    // As of the last call of what works them out. Those that end in EX are percentages.
    float Buff_Pet_Speed = 0, Buff_Pet_UseSpeed = 0, Buff_Pet_albaSpeed = 0, Buff_Pet_classSpeed = 0;
    float Buff_Pet_SkillSpeed = 0, Buff_Pet_DophaminSpeed = 0;
    float Buff_Pet_moveSpeedEX = 0, Buff_Pet_UseSpeedEX = 0, Buff_Pet_albaSpeedEX = 0, Buff_Pet_classSpeedEX = 0;
    float Buff_Pet_SkillSpeedEX = 0, Buff_Pet_DophaminSpeedEX = 0, Buff_Pet_FarmEX = 0;
    float isEnergyPlus = 0, isEnergyPlus2 = 0;  // room for more energy: from what pets wear; from pets and the pond
    int FishBuff_energy = 0, FishBuff_Farm = 0, FishBuff_Atk = 0;
    float Buff_IncomeEX = 0, Buff_EnergyEX = 0;
    int Buff_StarEX = 0;

    void PetBuffSetting();
    void PetCosEnergySetting() { NOT_BUILT(); }
    void FishBuffCheck();
    void IncomeBuff();
    enum Work { Job, Class, Both };
    void EnergyBuff(int work);
    void StarBuff(int work);

    // The value of one pet by its number and rank, or of a sweetheart
    static float BuffNum(int pet, int rank);
    static float BuffNum_love(int npc, int love);

    // Of all pets with these numbers that are taken along, and of all potions in use
    enum class Pets { Home, Jobs, Classes };
    static float sum(Pets where, std::initializer_list<int> numbers);
    static float sum(std::initializer_list<std::pair<int, float>> potions);

    static bool weekend(int week);  // from Friday to Sunday of a week of the real month, when something is going on

    static std::string BuffText(int pet, int rank, int kind) {
        NOT_BUILT();
        return {};
    }
    static std::string SettingBuffText(float value, int pet);
    static std::string SettingBuffText_love(int npc, int love);
};
