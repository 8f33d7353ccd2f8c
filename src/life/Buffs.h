#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// What pets, fish, potions, sweethearts and weekends add to the player's life.
class Buffs : public Component {
   public:
    float Buff_Pet_Speed = 0, Buff_Pet_UseSpeed = 0, Buff_Pet_DophaminSpeed = 0, Buff_Pet_albaSpeed = 0;
    float Buff_IncomeEX = 0, Buff_EnergyEX = 0;
    float isEnergyPlus = 0, isEnergyPlus2 = 0;  // room for more energy: from what pets wear; from pets and the pond
    int Buff_StarEX = 0, FishBuff_energy = 0, FishBuff_Farm = 0, FishBuff_Atk = 0;

    void PetBuffSetting() { NOT_BUILT(); }
    void FishBuffCheck() { NOT_BUILT(); }
    void PetCosEnergySetting() { NOT_BUILT(); }
    void EnergyBuff(int kind) { NOT_BUILT(); }
    void IncomeBuff() { NOT_BUILT(); }
    void StarBuff(int kind) { NOT_BUILT(); }
    float BuffNum(int pet, int rank) {
        NOT_BUILT();
        return 0;
    }
    float BuffNum_love(int npc, int love) {
        NOT_BUILT();
        return 0;
    }
    std::string BuffText(int pet, int rank, int kind) {
        NOT_BUILT();
        return {};
    }
    std::string SettingBuffText(float value, int pet) {
        NOT_BUILT();
        return {};
    }
    std::string SettingBuffText_love(int npc, int love) {
        NOT_BUILT();
        return {};
    }
};
