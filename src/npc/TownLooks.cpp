#include "npc/TownLooks.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"

Look friendLook(int number) {
    const NPCInfoData& people = saved().NPCInfodata;
    return {people.Hair.at(number), people.Cos.at(number), people.NPCAccSet.at(number) ? 0 : people.Acc.at(number),
            TextSetting::NPCNameInfo.at(number).Skin};
}

Look shopkeeperLook(int number) {
    const auto& row = TextSetting::nomalNPCNameInfo.at(number);
    return {row.Hair, row.Cos, row.Acc, row.Skin};
}

Look neighbourLook(int number) {
    return {TextSetting::Txt_InstNPC_Hair.at(number), TextSetting::Txt_InstNPC_Cos.at(number),
            TextSetting::Txt_InstNPC_Acc.at(number), TextSetting::Txt_InstNPC_Skin.at(number)};
}
