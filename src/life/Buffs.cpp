#include "life/Buffs.h"

#include <cmath>
#include <set>

#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/platform/WallClock.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"

namespace {

float times(int rank, float value) { return value * static_cast<float>(rank); }
float doubling(int rank, float first) { return first * std::exp2(static_cast<float>(rank - 1)); }

int endings() { return static_cast<int>(saved().Albumdata.Ending.size()); }
bool bowlFilled() { return saved().PlayTimedata.Setpet_PetFood_ex >= 1; }

float ofWork(int work, std::initializer_list<int> numbers) {
    float sum = 0;
    if (work != Buffs::Class) sum += Buffs::sum(Buffs::Pets::Jobs, numbers);
    if (work != Buffs::Job) sum += Buffs::sum(Buffs::Pets::Classes, numbers);
    return sum;
}

// Fish that get on well with each other, and what their pond is good for
struct Pond {
    std::multiset<int> fish;
    int Buffs::* good;
    int by;
};
const Pond ponds[]{
    {{38, 40, 44, 59}, &Buffs::FishBuff_energy, 120}, {{10, 18, 38, 40}, &Buffs::FishBuff_energy, 90},
    {{0, 7, 9, 39}, &Buffs::FishBuff_energy, 60},     {{6, 8, 13, 36}, &Buffs::FishBuff_energy, 30},
    {{43, 44, 45, 59}, &Buffs::FishBuff_Farm, 12},    {{43, 44, 48, 54}, &Buffs::FishBuff_Farm, 9},
    {{19, 25, 41, 43}, &Buffs::FishBuff_Farm, 6},     {{2, 17, 41, 42}, &Buffs::FishBuff_Farm, 3},
    {{10, 38, 40, 59}, &Buffs::FishBuff_Atk, 12},     {{10, 33, 34, 40}, &Buffs::FishBuff_Atk, 9},
    {{9, 25, 28, 50}, &Buffs::FishBuff_Atk, 6},       {{3, 8, 13, 36}, &Buffs::FishBuff_Atk, 3},
};

}  // namespace

bool Buffs::weekend(int week) {
    using namespace std::chrono;
    const auto today = floor<days>(wallClock().local());
    return weekday(today).iso_encoding() >= 5 && Calendar::GetWeekOfMonth(year_month_day(today)) == week;
}

float Buffs::BuffNum(int pet, int rank) {
    switch (pet) {
        case 0:
        case 17:
        case 18:
        case 32:
            return times(rank, 5);
        case 5:
        case 37:
            return doubling(rank, 10);
        case 7:
        case 39:
            return doubling(rank, 30);
        case 8:
        case 9:
        case 40:
            return times(rank, 10);
        case 25:
            return std::clamp(times(rank, 5) + 25, 30.f, 50.f);
        case 26:
        case 27:
            return std::clamp(times(rank, 5) + 5, 10.f, 30.f);
        case 28:
        case 29:
        case 31:
            return times(rank, 2);
        case 30:
            return doubling(rank, 40);
        case 3:
        case 4:
        case 6:
        case 19:
        case 21:
        case 22:
        case 23:
        case 35:
        case 36:
        case 38:
            return times(rank, 1);
        case 20:
            return 0;
        default:
            return times(rank, 3);
    }
}

float Buffs::BuffNum_love(int npc, int love) {
    const int level = std::clamp(love / 200, 0, 4) + 1;
    const bool paysMore = npc == 7 || npc == 8 || npc == 11;
    return static_cast<float>(paysMore ? 3 * level : level);
}

float Buffs::sum(Pets where, std::initializer_list<int> numbers) {
    const auto& player = saved().Characterdata;
    const auto& taken = where == Pets::Home   ? player.PlayerPetInfo
                        : where == Pets::Jobs ? player.PlayerPetInfo_alba
                                              : player.PlayerPetInfo_uni;
    float total = 0;
    for (const std::string& code : taken)
        if (const PetData* pet = PetList::PetDataDic.find(code); pet && contains(numbers, pet->Num))
            total += BuffNum(pet->Num, pet->Rank);
    return total;
}

float Buffs::sum(std::initializer_list<std::pair<int, float>> potions) {
    float total = 0;
    for (auto [potion, plus] : potions)
        if (PotionList::PotionDataDic.contains(potion)) total += plus;
    return total;
}

// Hungry pets don't help.
void Buffs::PetBuffSetting() {
    const auto ofPets = [](Pets where, std::initializer_list<int> numbers) {
        return bowlFilled() ? sum(where, numbers) : 0;
    };
    Buff_Pet_UseSpeedEX = ofPets(Pets::Home, {10});
    Buff_Pet_moveSpeedEX = ofPets(Pets::Home, {8, 40});
    Buff_Pet_albaSpeedEX = ofPets(Pets::Jobs, {11, 13});
    Buff_Pet_classSpeedEX = ofPets(Pets::Classes, {12, 13});
    Buff_Pet_SkillSpeedEX = ofPets(Pets::Home, {15, 16});
    Buff_Pet_DophaminSpeedEX = ofPets(Pets::Home, {14, 16});
    Buff_Pet_FarmEX = ofPets(Pets::Home, {23, 24});
    isEnergyPlus2 = ofPets(Pets::Home, {5, 30, 37}) + static_cast<float>(FishBuff_energy);

    Buff_Pet_UseSpeed = 0.1f * Buff_Pet_UseSpeedEX;
    Buff_Pet_Speed = 0.01f * Buff_Pet_moveSpeedEX;
    Buff_Pet_albaSpeed = 0.05f * Buff_Pet_albaSpeedEX;
    Buff_Pet_classSpeed = 0.05f * Buff_Pet_classSpeedEX;
    Buff_Pet_SkillSpeed = Buff_Pet_SkillSpeedEX > 0 ? 1 + 0.01f * Buff_Pet_SkillSpeedEX : 0;
    Buff_Pet_DophaminSpeed = Buff_Pet_DophaminSpeedEX > 0 ? 2 - 0.01f * Buff_Pet_DophaminSpeedEX : 0;
}

void Buffs::FishBuffCheck() {
    FishBuff_energy = FishBuff_Farm = FishBuff_Atk = 0;
    const auto& swimming = saved().Characterdata.Fish_pond;
    const std::multiset<int> fish(swimming.begin(), swimming.end());
    for (auto& pond : ponds)
        if (pond.fish == fish) this->*pond.good = pond.by;
    PetBuffSetting();
}

void Buffs::IncomeBuff() {
    constexpr int timo = 7, always = 30;
    Buff_IncomeEX = always + sum(Pets::Jobs, {0, 32}) + sum({{28, 50}, {33, 100}, {39, 150}});
    if (weekend(3)) Buff_IncomeEX += 30;
    if (hub().calendar->vacation()) Buff_IncomeEX += 100;
    if (saved().Settingdata.AdBuff_Income > 0) Buff_IncomeEX += 30;
    const MessageData* thread = MessageList::MessageDataDic.find(timo);
    if (thread && saved().NPCInfodata.NPCLove.size() > timo && saved().NPCInfodata.NPCLove[timo])
        Buff_IncomeEX += BuffNum_love(timo, thread->Love - 500);
}

void Buffs::EnergyBuff(int work) { Buff_EnergyEX = ofWork(work, {6, 31, 38}) + (weekend(2) ? 5 : 0); }

void Buffs::StarBuff(int work) {
    const float pets = bowlFilled() ? ofWork(work, {17, 18}) : 0;
    const float potions = sum({{41, 50}, {42, 100}, {43, 150}});
    Buff_StarEX = static_cast<int>(pets + potions) + (weekend(1) ? 50 : 0) + endings();
}

std::string Buffs::SettingBuffText(float value, int pet) {
    if (value == 0) return "-";
    const std::string& name = TextSetting::Txt_Buff_Lang.at(pet);
    if (contains(ids<13>({{3, 5}, {21, 24}, {28, 30}, {35, 37}}), pet)) return format("{0} +{1}", name, value);
    if (pet == 6 || pet == 31 || pet == 38) return format("{0} -{1}", name, value);
    if (pet == 7 || pet == 9 || pet == 39) return fill(name, {{"num", MoneyControll::isMoneyControll_f2(value)}});
    return format("{0} {1}%", name, value);
}

std::string Buffs::SettingBuffText_love(int npc, int love) {
    const bool score = npc == 6 || npc == 9 || npc == 10 || npc == 12;
    return score ? format("{0} +{1}", T::W(527), BuffNum_love(npc, love))
                 : format("{0} +{1}%", T::W(292), BuffNum_love(npc, love));
}
