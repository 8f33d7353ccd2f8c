#include "creatures/book/PokeDexControll.h"

#include "creatures/book/DexRows.h"
#include "creatures/book/HelpPages.h"
#include "data/records/ItemData.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

namespace {

enum Tab { Creatures, Ingredients, Brews, Help };

Object& addRow(const char* kind, Object& page) {
    Object& row = templates().create(kind, page);
    row.show();
    return row;
}

// Their rows are as high as their texts, so each is made, and only when it is asked for.
void fillPage(int tab, Object& page) {
    page.destroyChildren();
    if (tab == Ingredients)
        for (const int uid : Ingredient_num) DexIngrFirstSetting(addRow("creatures/book-row", page), uid);
    if (tab == Brews)
        for (const auto list : {std::span<const int>(Potion_num), std::span<const int>(Mushroom_num)})
            for (const int uid : list) DexMakeObjFirstSetting(addRow("creatures/book-row", page), uid);
    if (tab == Help)
        for (const HelpPage& help : helpPages()) {
            Object& row = addRow("creatures/book-help", page);
            row.find("Icon")->get<Image>().show(help.picture);
            row.find("text_Guide_title")->get<Text>().setKey(format("W{0}", help.title));
            row.find("text_Guide_Ex")->get<Text>().set(help.text);
        }
}

std::string countLine(int tab) {
    const auto outOf = [](std::size_t some, std::size_t all) { return format("{0} / {1}", some, all); };
    const auto found = [](int uid) { return ItemList::ItemDataDic.contains(uid); };
    const std::size_t brews = Potion_num.size() + Mushroom_num.size();
    if (tab == Creatures) return outOf(std::ranges::count_if(NowUseCreatureList, found), NowUseCreatureList.size());
    if (tab == Ingredients) return outOf(Ingredient_num.size(), Ingredient_num.size());
    return outOf(brews, brews);
}

}  // namespace

void PokeDexControll::bind(Binder& b) {
    b("Img_Btn", Img_Btn);
    for (int tab = 0; tab < std::ssize(Img_Btn); ++tab)
        b("Img_Btn" + std::to_string(tab), [this, tab] { BtnSetting(tab); });
    b("scroller", scroller);
    b("Rows", rows);
    b("Sorting", sorting);
    b("text_getnum", text_getnum);
    b("Motto", motto);
    b("sortModeText", sortModeText);
    b("sortOrderText", sortOrderText);
    b("img_arrow", img_arrow);
    b("ToggleSortMode", &PokeDexControll::ToggleSortMode);
    b("ToggleSortOrder", &PokeDexControll::ToggleSortOrder);
    b("Btn_Info", [] { tell(aboutRarities()); });
}

void PokeDexControll::shown() {
    order = DexOrder::stored();
    BtnSetting(Creatures);
}

void PokeDexControll::BtnSetting(int tab) {
    sfx(Sfx::Click);
    for (int other = 0; other < std::ssize(Img_Btn); ++other) Img_Btn[other]->wear("chosen", other == tab);
    text_getnum->set(countLine(tab));
    text_getnum->object().setShown(tab != Help);
    motto->setShown(tab == Help);
    sorting->setShown(tab == Creatures);
    scroller->object().setShown(tab == Creatures);
    rows->object().setShown(tab != Creatures);
    if (tab == Creatures) return SortDex();
    fillPage(tab, rows->object());
    rows->scrollTo(0);
}

void PokeDexControll::ToggleSortMode() {
    order.sortMode = (order.sortMode + 1) % (DexOrder::ByCopies + 1);
    order.store();
    BtnSetting(Creatures);
}

void PokeDexControll::ToggleSortOrder() {
    order.isDescending = !order.isDescending;
    order.store();
    BtnSetting(Creatures);
}

void PokeDexControll::SortDex() {
    constexpr std::array modeNames{"W468", "W473", "W196"};  // “Attack” “Rarity” “By rank”
    sortModeText->setKey(modeNames.at(order.sortMode));
    sortOrderText->setKey(order.isDescending ? "W197" : "W198");  // “Highest first” “Lowest first”
    img_arrow->setRotation(order.isDescending ? 0 : 180);
    const std::vector<int> sorted = order.creatures();
    scroller->show(static_cast<int>(sorted.size()),
                   [this, sorted](Object& cell, int i) { CreatrueFirstSetting(cell, sorted[i], order.sortMode); });
    scroller->object().get<ScrollView>().scrollTo(0);
}
