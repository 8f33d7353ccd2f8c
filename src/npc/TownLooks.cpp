#include "npc/TownLooks.h"

#include "data/DataManager.h"
#include "data/TextSetting.h"

Look friendLook(int number) {
    const NPCInfoData& saved = DataManager::Instance().NPCInfodata;
    return {saved.Hair.at(number), saved.Cos.at(number), saved.NPCAccSet.at(number) ? 0 : saved.Acc.at(number),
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
