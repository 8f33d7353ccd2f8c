#include "hub/hud/BuffOverview.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "life/Buffs.h"

namespace {

enum Column { Everyday, Jobs, Classes, Bills, Other };
constexpr std::array columnNames{"text_NowGetBuff_Free", "text_NowGetBuff_Alba", "text_NowGetBuff_Class",
                                 "text_NowGetBuff_Pay", "text_NowGetBuff_etc"};

constexpr float always = 50;  // everybody is that much faster

float workSpeed() {
    const bool boost = saved().Settingdata.AdBuff_Speed >= 1;
    return always + (boost ? 50 : 0) + Buffs::sum({{29, 50}, {34, 100}, {40, 150}});
}
float ofPets(std::initializer_list<int> numbers) { return Buffs::sum(Buffs::Pets::Home, numbers); }
const Buffs& buffs() { return *hub().buffs; }

// What a line is about, by its number among the names of bonuses, and how much that is
const struct {
    Column column;
    int name;
    float (*value)();
} lines[]{
    {Everyday, 8, [] { return always + buffs().Buff_Pet_moveSpeedEX; }},
    {Everyday, 15, [] { return always + buffs().Buff_Pet_SkillSpeedEX; }},
    {Everyday, 14, [] { return always + buffs().Buff_Pet_DophaminSpeedEX; }},
    {Everyday, 10, [] { return always + buffs().Buff_Pet_UseSpeedEX; }},
    {Jobs, 11, [] { return workSpeed() + buffs().Buff_Pet_albaSpeedEX; }},
    {Jobs, 0, [] { return buffs().Buff_IncomeEX; }},
    {Jobs, 6, [] { return buffs().Buff_EnergyEX; }},
    {Jobs, 17, [] { return static_cast<float>(buffs().Buff_StarEX); }},
    {Classes, 12, [] { return workSpeed() + buffs().Buff_Pet_classSpeedEX; }},
    {Classes, 3, [] { return 5 + Buffs::sum({{35, 5}, {36, 10}}); }},
    {Classes, 6, [] { return buffs().Buff_EnergyEX; }},
    {Classes, 17, [] { return static_cast<float>(buffs().Buff_StarEX); }},
    {Bills, 1, [] { return ofPets({1, 26, 33}); }},
    {Bills, 2, [] { return ofPets({2, 27, 34}); }},
    {Other, 4, [] { return ofPets({4, 29, 36}); }},
    {Other, 5, [] { return ofPets({5, 30, 37}); }},
    {Other, 4, [] { return Buffs::sum({{47, 5}, {48, 10}, {49, 15}}); }},
    {Other, 23, [] { return ofPets({23, 24}); }},
};

}  // namespace

void BuffOverview::bind(Binder& b) {
    for (int column = Everyday; column <= Other; ++column) b(columnNames[column], columns[column]);
}

void BuffOverview::NowGetBuff() {
    hub().buffs->PetBuffSetting();
    hub().buffs->IncomeBuff();
    hub().buffs->EnergyBuff(Buffs::Both);
    hub().buffs->StarBuff(Buffs::Both);

    std::array<std::string, 5> texts;
    const auto add = [&](Column column, const std::string& line) {
        texts[column] += (texts[column].empty() ? "" : "<br/>") + line;
    };
    for (auto& [column, name, value] : lines)
        if (const float amount = value(); amount != 0) add(column, Buffs::SettingBuffText(amount, name));
    add(Everyday, T::W(227));
    for (int column = Everyday; column <= Other; ++column)
        columns[column]->set(texts[column].empty() ? "-" : texts[column]);
}
