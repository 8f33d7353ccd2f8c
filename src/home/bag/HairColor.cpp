#include "home/bag/HairColor.h"

#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/CellGrid.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "home/PlayerOutfit.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "hub/hud/NeedBars.h"
#include "ui/dialogs/TrsBG.h"

namespace {

constexpr Price dye = Price::gems(200);

Ref<HairColor> window;  // once it is made

int& colourOf(int hair) { return MyHairList::MyHairDataDic[hair].Color; }

CellLook colourCell(int hair, int colour) {
    CellLook look = costumeOnShow(CostumeKind::Hair, colour, costumes(CostumeKind::Hair).rank(hair));
    look.frames.resize(1);
    if (colour == colourOf(hair)) look.mark = Icon::Worn;
    return look;
}

// The order's group is the hair, its uid the colour.
bool HairColor_BuyDone(const Order& order) {
    colourOf(order.group) = order.uid;
    save(MyHairList::MyHairDataDic);
    hub().needs->isStateBarSetting();  // it may look like the worn one now, or no longer
    return true;
}

}  // namespace

void addHairColour(ControllCenter& hub) {
    templates().component<HairColor>();
    hub._trsBG->panels.add(Popup::HairColour,
                           {"home/hair-colour", [](Object& panel) { window = panel.get<HairColor>(); }});
    hub.purchase->kinds.add(PurchaseKind::HairColour, {.deed = HairColor_BuyDone});
}

void HairColor::open(int hair) {
    const auto& table = TextSetting::ColorInfo;
    const auto row = std::ranges::find(table, PlayerOutfit::HairOriginNumer(hair), &ColorTableData::UID);
    if (row == table.end()) return refuse(T::W(296));  // “Not available yet”
    sfx(Sfx::Click);
    openPopup(Popup::HairColour);
    window->HairColorFirstSetting(hair, row->Kind);
}

void HairColor::bind(Binder& b) {
    b("_List", list);
    b("Btn_Ok", &HairColor::Btn_Ok);
    b("Btn_Exit", closePopup);
}

void HairColor::shown() { OpenWindow::hold(object(), BackKey::Popup); }

void HairColor::HairColorFirstSetting(int owned, std::vector<int> all) {
    hair = owned;
    colours = std::move(all);
    list->show(std::ssize(colours), [this](int index) { return colourCell(hair, colours.at(index)); });
}

void HairColor::Btn_Ok() {
    if (list->picked().empty()) return refuse(T::S(263));  // “Nothing selected.”
    const int colour = colours.at(list->picked().front());
    if (colour == colourOf(hair)) return refuse(T::S(8));  // “You already have that colour.”
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::HairColour,
                                          .name = T::W(91),  // “Hair Colour”
                                          .uid = colour,
                                          .group = hair,
                                          .price = dye,
                                          .picture = colourCell(hair, colour),
                                          .after = [] {
                                              hub()._trsBG->object().hide();
                                              hub().inventory->refresh();
                                          }});
}
