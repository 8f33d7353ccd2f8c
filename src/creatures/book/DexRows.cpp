#include "creatures/book/DexRows.h"

#include "creatures/Rarity.h"
#include "creatures/book/DexOrder.h"
#include "data/records/ItemData.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/Recipes.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"

namespace {

Text& text(Object& row, const char* name) { return row.find(name)->get<Text>(); }
Image& image(Object& row, const char* name) { return row.find(name)->get<Image>(); }

void showValue(Object& cell, int uid, int sortMode) {
    constexpr int burst = 75;
    const std::string values[]{wholeNumber(attackOf(uid)), std::to_string(rarityOf(uid).tier),
                               "★" + wholeNumber(itemCount(uid))};
    text(cell, "text_Ex").set(values[sortMode]);
    Image& icon = image(cell, "Img_icon");
    icon.show("IconSprite", sortMode == DexOrder::ByAttack ? burst : Icon::Medal);
    icon.object().setShown(sortMode != DexOrder::ByCopies);
}

}  // namespace

void CreatrueFirstSetting(Object& cell, int uid, int sortMode) {
    constexpr Colour shadow{0, 0, 0, 90};
    const Rarity& rarity = rarityOf(uid);
    const bool found = ItemList::ItemDataDic.contains(uid);
    Image& picture = image(cell, "Img_creture");
    picture.show("ItemSprite", uid);
    picture.tint = found ? Colour{} : shadow;
    Text& title = text(cell, "text_title");
    title.set(found ? format("<size=7>[{1}]</size>\n{0}", TextSetting::Txt_Item_Lang.at(uid), T::W(rarity.word))
                    : "???");
    title.setColour(rarity.colour);
    showValue(cell, uid, sortMode);
}

void DexIngrFirstSetting(Object& row, int uid) {
    image(row, "Icon").show("ItemSprite", uid);
    text(row, "text_title").set(TextSetting::Txt_Item_Lang.at(uid));
    text(row, "text_ex").set(TextSetting::Txt_Item_EX2.at(uid));
}

void DexMakeObjFirstSetting(Object& row, int uid) {
    DexIngrFirstSetting(row, uid);
    const IngredientSet* needs = GetIngredientsByPotionUID(uid);
    if (!needs) return;
    Object& slots = *row.find("ObjIngrList");
    for (const auto& [item, count] : *needs) {
        Object& slot = templates().create("creatures/book-need", slots);
        image(slot, "Img").show("ItemSprite", item);
        text(slot, "Text").set(wholeNumber(count));
        slot.show();
    }
    slots.show();
}
