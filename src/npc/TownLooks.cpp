/*
 * Puts together what people wear, as hair, clothes, accessory and skin in that order. Friends come
 * from the saved game, parents from constants, the rest from tables or dice; uniform and gown are
 * laid over a finished Look and leave its hair and skin alone.
 */
#include "npc/TownLooks.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/GameTables.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "figures/Feeling.h"

std::string shopkeeperName(int number) { return TextSetting::nomalNPCNameInfo.at(number).Name[TextSetting::Langint]; }

bool hasHands(int shopkeeper) { return shopkeeper != Shopkeeper::Snowman && shopkeeper != Shopkeeper::Stranger; }

Look friendLook(int number) {
    const NPCInfoData& people = saved().NPCInfodata;
    // A set NPCAccSet flag yields accessory 0, while the number saved in Acc stays untouched.
    return {people.Hair.at(number), people.Cos.at(number), people.NPCAccSet.at(number) ? 0 : people.Acc.at(number),
            TextSetting::NPCNameInfo.at(number).Skin};
}

Look parentLook(int parent) { return std::array<Look, 2>{{{46, 125, 0, 6}, {50, 132, 0, 6}}}.at(parent); }

Look shopkeeperLook(int number) {
    const auto& row = TextSetting::nomalNPCNameInfo.at(number);
    return {row.Hair, row.Cos, row.Acc, row.Skin};
}

Look neighbourLook(int number) {
    return {TextSetting::Txt_InstNPC_Hair.at(number), TextSetting::Txt_InstNPC_Cos.at(number),
            TextSetting::Txt_InstNPC_Acc.at(number), TextSetting::Txt_InstNPC_Skin.at(number)};
}

Look passerByLook() {
    const int skin = faceFor(dice().below(5) * 100, Face::Plain);
    // One toss picks the pair of lists, so hair and clothes come from the same set.
    if (dice().chance(0.5f)) return {dice().oneOf(DummyHair_M), dice().oneOf(DummyCos_M), 0, skin};
    return {dice().oneOf(DummyHair_F), dice().oneOf(DummyCos_F), 0, skin};
}

// At some jobs people wear what they like.
Look inUniform(Look look, int job) {
    // -1 keeps the person's own. Clothes and accessory are tested separately, so a job can
    // prescribe just one of them.
    if (const int clothes = Alba_CloNum.at(job); clothes != -1) look.clothes = clothes;
    if (const int accessory = Alba_AccNum.at(job); accessory != -1) look.accessory = accessory;
    return look;
}

Look inGown(Look look) {
    constexpr int gown = 137, cap = 83;
    return {look.hair, gown, cap, look.skin};
}
