#include "quests/Collections.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "home/Costumes.h"

namespace {

int itemsWhere(bool (*counts)(int uid)) {
    int sum = 0;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (counts(uid)) sum += item.Num;
    return sum;
}

}  // namespace

int GetTotalCos() {
    int sum = 0;
    for (CostumeKind kind : costumeKinds)
        for (int uid : costumes(kind).owned()) sum += costumes(kind).rank(uid);
    return sum;
}

int GetTotalItem() {
    return itemsWhere(
        [](int uid) { return !contains(Potion_num, uid) && !contains(seed_num, uid) && !contains(Mushroom_num, uid); });
}

int GetTotalCretureEX() {
    return itemsWhere([](int uid) { return contains(NowUseCreatureList, uid); });
}
