#include "home/bag/BagLists.h"

#include "data/records/FishData.h"
#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/HomePets.h"

namespace {

// Lists are gathered in the order in which things came.
struct Row {
    BagEntry entry;
    std::array<int, 3> worth;  // the rank, and what decides between equals
    int group = 0;             // lower ones stand first, in either direction
};
using Rows = std::vector<Row>;

Rows costumeRows(CostumeKind kind) {
    const Costumes& pieces = costumes(kind);
    Rows rows;
    for (int key : pieces.owned()) {
        const int uid = pieces.shownAs(key);
        rows.push_back({{uid, key}, {pieces.rank(key), uid}});
    }
    return rows;
}

// Those that are taken along come first, and favourites before others.
Rows petRows() {
    Rows rows;
    for (const auto& [code, pet] : PetList::PetDataDic)
        rows.push_back({{.pet = code}, {pet.Rank, pet.Num}, (HomePets::inUse(code) ? 0 : 2) + (pet.SP ? 0 : 1)});
    return rows;
}

// A dish is worth what it does for the last need that it serves.
std::array<int, 3> foodWorth(int food) {
    std::array worth{0, 0, food};
    for (int need = 0; float gain : TextSetting::FoodInfo.at(food).gains()) {
        if (gain > 0) worth = {static_cast<int>(gain), need, food};
        ++need;
    }
    return worth;
}

Rows foodRows() {
    Rows rows;
    for (int place = 0; int food : saved().Characterdata.FoodInfo) rows.push_back({{food, place++}, foodWorth(food)});
    return rows;
}

Rows countedRows(const auto& held, auto listed) {
    Rows rows;
    for (const auto& [uid, thing] : held)
        if (listed(uid, thing.Num)) rows.push_back({{uid, uid}, {thing.Num, uid}});
    return rows;
}

int shelfOf(int item) {
    static const std::span<const int> shelves[]{Potion_num,     Attack_num, Useitem_num, GetItme_num,
                                                Ingredient_num, seed_num,   Farm_num,    JustItme_num};
    const auto shelf = std::ranges::find_if(shelves, [item](auto list) { return contains(list, item); });
    return static_cast<int>(shelf - std::begin(shelves));
}

// By rank, things of a kind stand together, and potions in an order of their own.
Rows itemRows() {
    Rows rows = countedRows(ItemList::ItemDataDic, [](int uid, int) {
        return !contains(LivestackList, uid) && !contains(NowUseCreatureList, uid);
    });
    if (!bagSorting(BagTab::Items).byRank) return rows;
    for (Row& row : rows) {
        row.group = shelfOf(row.entry.uid);
        if (const auto potion = std::ranges::find(Potion_num, row.entry.uid); potion != Potion_num.end())
            row.worth = {static_cast<int>(potion - Potion_num.begin())};
    }
    return rows;
}

Rows rowsOf(BagTab tab) {
    if (const auto kind = costumeKindOf(tab)) return costumeRows(*kind);
    const auto& items = ItemList::ItemDataDic;
    switch (tab) {
        case BagTab::Pets:
            return petRows();
        case BagTab::Food:
            return foodRows();
        case BagTab::Fish:
            return countedRows(FishList::FishDataDic, [](int, int count) { return count > 0; });
        case BagTab::Creatures:
            return countedRows(items, [](int uid, int) { return contains(NowUseCreatureList, uid); });
        case BagTab::Livestock:
            return countedRows(items, [](int uid, int count) { return count > 0 && contains(LivestackList, uid); });
        default:
            return itemRows();
    }
}

std::pair<int SettingData::*, bool SettingData::*> sortFields(BagTab tab) {
    if (costumeKindOf(tab)) return {&SettingData::Sort_Kind_Cos, &SettingData::Sort_UpDown_Cos};
    if (tab == BagTab::Pets) return {&SettingData::Sort_Kind_Pet, &SettingData::Sort_UpDown_Pet};
    return {&SettingData::Sort_Kind_Item, &SettingData::Sort_UpDown_Item};
}

int roomIn(BagTab tab) {
    switch (tab) {
        case BagTab::Hair:
            return MyHairMax;
        case BagTab::Clothes:
            return MyCostumeMax;
        case BagTab::Accessories:
            return AccCountMax;
        case BagTab::PetAccessories:
            return PetAccCountMAX;
        case BagTab::Pets:
            return PetMax + saved().Characterdata.PetMax;
        case BagTab::Food:
            return FoodMax + saved().Characterdata.FoodMax;
        default:
            return ItemMax;
    }
}

}  // namespace

std::vector<BagEntry> bagEntries(BagTab tab) {
    const BagSorting sorting = bagSorting(tab);
    Rows rows = rowsOf(tab);
    if (sorting.byRank)
        std::ranges::stable_sort(rows, {}, [](auto& row) { return std::tie(row.worth, row.entry.pet); });
    if (sorting.descending) std::ranges::reverse(rows);
    std::ranges::stable_sort(rows, {}, &Row::group);

    std::vector<BagEntry> entries;
    for (Row& row : rows) entries.push_back(std::move(row.entry));
    return entries;
}

std::string bagCount(BagTab tab, std::size_t entries) {
    return tab == BagTab::Fish ? format("{0}", entries) : format("{0:n0}/{1}", entries, roomIn(tab));
}

CellLook bagCell(BagTab tab, const BagEntry& entry) {
    if (const auto kind = costumeKindOf(tab)) return costumeCell(*kind, entry.key);
    if (tab == BagTab::Food) return foodCell(entry.uid);
    if (tab == BagTab::Fish) return fishCell(entry.uid);
    if (tab != BagTab::Pets) return itemCell(entry.uid);
    const PetData* pet = PetList::PetDataDic.find(entry.pet);  // it may be fed to another while the list is covered
    return pet ? petCell(*pet) : CellLook{};
}

std::optional<CostumeKind> costumeKindOf(BagTab tab) {
    switch (tab) {
        case BagTab::Hair:
            return CostumeKind::Hair;
        case BagTab::Clothes:
            return CostumeKind::Clothes;
        case BagTab::Accessories:
            return CostumeKind::Accessory;
        case BagTab::PetAccessories:
            return CostumeKind::PetAccessory;
        default:
            return {};
    }
}

BagSorting bagSorting(BagTab tab) {
    const auto [kind, upDown] = sortFields(tab);
    return {saved().Settingdata.*kind == 1, saved().Settingdata.*upDown};
}

void setBagSorting(BagTab tab, BagSorting sorting) {
    const auto [kind, upDown] = sortFields(tab);
    SettingData& settings = change(saved().Settingdata);
    settings.*kind = sorting.byRank ? 1 : 0;
    settings.*upDown = sorting.descending;
}
