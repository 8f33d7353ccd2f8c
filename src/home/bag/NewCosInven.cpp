/*
 * Shows what the player owns in one list, refilled for the open tab, beside a preview and the
 * buttons that suit the chosen thing. Opening, changing tab and sorting lead to refresh, which
 * reads the entries anew and passes a position to choose; a tap goes to choose as well. From there
 * the selection, the preview and the buttons are brought into step. The look being tried and the
 * pet being looked at are stored apart from the selection, so they outlast a change of tab.
 */
#include "home/bag/NewCosInven.h"

#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "figures/WornLook.h"
#include "home/bag/BagPreview.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "pets/PetGroups.h"
#include "ui/dialogs/GetPanel.h"

namespace {

// In the order of BagTab
constexpr struct Tab {
    BagTab tab;
    int panel;
    const char* button;
    int Look::* tried = nullptr;
} tabs[]{
    {BagTab::Hair, NewCosInven::CostumePanel, "Btn_GoMyHair", &Look::hair},
    {BagTab::Clothes, NewCosInven::CostumePanel, "Btn_GoMyCos", &Look::clothes},
    {BagTab::Accessories, NewCosInven::CostumePanel, "Btn_GoMyAcc", &Look::accessory},
    {BagTab::Pets, NewCosInven::PetPanel, "Btn_GoMyPet"},
    {BagTab::PetAccessories, NewCosInven::PetPanel, "Btn_GoPetCostume"},
    {BagTab::Livestock, NewCosInven::PetPanel, "Btn_Livestock"},
    {BagTab::Food, NewCosInven::ItemPanel, "Btn_FoodSetting"},
    {BagTab::Items, NewCosInven::ItemPanel, "Btn_ItemSetting"},
    {BagTab::Creatures, NewCosInven::ItemPanel, "Btn_CreatureSetting"},
    {BagTab::Fish, NewCosInven::ItemPanel, "Btn_FishSetting"},
};

// Indexes the table by the tab's number, so a new BagTab needs its row at the same place.
const Tab& about(BagTab tab) { return tabs[static_cast<int>(tab)]; }

std::optional<int> indexWhere(const std::vector<BagEntry>& entries, auto fits) {
    const auto found = std::ranges::find_if(entries, fits);
    if (found == entries.end()) return {};
    return static_cast<int>(found - entries.begin());
}

}  // namespace

void NewCosInven::bind(Binder& b) {
    b("Obj_Photo", Obj_Photo);
    b("TrsInvenList", TrsInvenList);
    b("Obj_Empty", Obj_Empty);
    b("Obj_Menu", Obj_Menu);
    b("Text_Count", Text_Count);
    b("text_Sort", text_Sort);
    b("text_Sort2", text_Sort2);
    b("Img_Sort", Img_Sort);
    b("text_Ok", text_Ok);
    b("text_Eat", text_Eat);
    b("text_TakeOff", text_TakeOff);
    b("Panel_Exit", &NewCosInven::Panel_Exit);
    b("Img_reset", Img_reset, &NewCosInven::Btn_Reset);
    b("Img_sp", Img_sp, &NewCosInven::Btn_PetSpacialSetting);
    b("Btn_CreatureAcc", Btn_CreatureAcc, [] { hub()._getpanel->GetPanelSetting(ChooserKind::CreatureAccessory); });
    b("Btn_SortSetting_Kind_Pet", [this] { sort(&BagSorting::byRank); });
    b("Btn_SortSetting_UpDown_Pet", [this] { sort(&BagSorting::descending); });
    for (const Tab& one : tabs)
        b(one.button, tabButtons.emplace_back(), [this, next = one.tab] {
            sfx(Sfx::Click);
            showTab(next);
        });
    // The number in a button's name, its place in btn_Select and its BagButton value are the same.
    // A BagButton above AllOff would get no button here.
    for (int slot = 0; slot <= static_cast<int>(BagButton::AllOff); ++slot)
        b("btn_Select" + std::to_string(slot), btn_Select.emplace_back(), [this, slot] { press(BagButton{slot}); });
    TrsInvenList->onTap = [this](int index) { tapped(index); };
}

void NewCosInven::shown() { OpenWindow::hold(object(), BackKey::Inventory, OpenWindow::Player::Rests); }

void NewCosInven::open(int panel) {
    if (ItemList::ItemDataDic.empty()) addItem(Item::Smartphone);
    tried = wornLook();
    for (int row = 0; auto& menu : Obj_Menu) menu->setShown(row++ == panel);
    Obj_Photo->Tip_Setting(panel);
    object().toFront();
    // Must come before showTab, whose refresh returns at once while the object is hidden. guided
    // is set before it too, since showButtons reads it.
    object().show();
    guided = guide().on(Event::InventoryOpened, panel);
    // The first row with this panel wins, so PetPanel opens at Pets. A panel without a row would
    // leave nothing to dereference.
    showTab(std::ranges::find(tabs, panel, &Tab::panel)->tab);
}

Object* NewCosInven::cell(int index) const { return TrsInvenList->cell(index); }

void NewCosInven::Panel_Exit() {
    sfx(Sfx::Click);
    NowGetNum_pet.clear();
    selection.reset();
    object().hide();
}

void NewCosInven::showTab(BagTab next) {
    tab = next;
    selection.reset();
    for (const Tab& one : tabs) tabButtons[static_cast<int>(one.tab)]->get<Box>().wear("chosen", one.tab == tab);
    // The callback reads tab and entries when it is called, not now, so a later refresh only has
    // to give the list its new length.
    TrsInvenList->show(0, [this](int index) { return bagCell(tab, entries.at(index)); });
    refresh();
}

// tried is reset before showTab, because usualChoice looks there first and so comes upon the worn
// piece.
void NewCosInven::Btn_Reset() {
    sfx(Sfx::Click);
    tried = wornLook();
    showTab(tab);
}

// showTab clears the selection but not this code, by which usualChoice then finds the pet.
void NewCosInven::showPet(const std::string& code) {
    NowGetNum_pet = code;
    showTab(BagTab::Pets);
}

void NewCosInven::refresh() {
    if (!object().shown()) return;
    entries = bagEntries(tab);
    Text_Count->set(bagCount(tab, entries.size()));
    showSorting();
    Obj_Empty->setShown(entries.empty());
    TrsInvenList->object().setShown(!entries.empty());
    TrsInvenList->update(std::ssize(entries));
    // Looks for the chosen thing by identity, since its position may have changed. If it is gone,
    // usualChoice takes over; either way choose stores a fresh copy of the entry.
    const auto kept = indexWhere(entries, [this](auto& entry) { return selection && entry.isSame(*selection); });
    choose(kept ? kept : usualChoice());
}

void NewCosInven::showSorting() {
    const auto [byRank, descending] = bagSorting(tab);
    text_Sort->set(T::W(byRank ? 196 : 195));  // “By rank” “By date”
    // “Highest first” “Lowest first” “Newest first” “Oldest first”
    text_Sort2->set(T::W(byRank ? (descending ? 197 : 198) : (descending ? 199 : 200)));
    Img_Sort->setRotation(descending ? 0 : 180);
}

// The pointer to member lets one method flip either flag. The new sorting is stored before
// refresh, as showSorting reads it back, and the selection is kept, so the same thing stays chosen
// at its new place.
void NewCosInven::sort(bool BagSorting::* choice) {
    sfxAlone(Sfx::Pop);
    BagSorting sorting = bagSorting(tab);
    sorting.*choice = !(sorting.*choice);
    setBagSorting(tab, sorting);
    refresh();
}

// Of clothes what is tried on or worn, and none when that isn't in the list: the player then stands there as
// everywhere. The pet of before, or one of those at home; else the first of the list
std::optional<int> NewCosInven::usualChoice() const {
    const auto withUid = [this](int uid) { return indexWhere(entries, [uid](auto& one) { return one.uid == uid; }); };
    // An Acc of 0 means that the pet wears nothing; then nothing is chosen, rather than the first
    // accessory.
    if (tab == BagTab::PetAccessories) return pet() && pet()->Acc > 0 ? withUid(pet()->Acc) : std::nullopt;
    // The fallbacks to position 0 below rely on this check: in an empty list, choose would throw
    // at entries.at(0).
    if (entries.empty()) return {};
    if (const auto piece = triedPiece()) {
        const auto triedOn = withUid(tried.*piece);
        return triedOn ? triedOn : withUid(wornLook().*piece);
    }
    if (tab != BagTab::Pets) return 0;
    if (pet()) return indexWhere(entries, [this](auto& one) { return one.pet == NowGetNum_pet; });
    return indexWhere(entries, [](auto& one) { return PetGroups::holds(PetGroup::Home, one.pet); }).value_or(0);
}

void NewCosInven::choose(std::optional<int> index) {
    selection = index ? std::optional(entries.at(*index)) : std::nullopt;
    if (index) TrsInvenList->pick(*index);
    else TrsInvenList->unpickAll();
    // Other tabs leave the code alone, because PetAccessories needs it to know whose accessories
    // are meant.
    if (tab == BagTab::Pets) NowGetNum_pet = selection ? selection->pet : "";
    // Only this tab's piece changes. If hair 12 is chosen and the Clothes tab opened next,
    // tried.hair stays 12. With nothing chosen, the piece goes back to the worn one.
    if (const auto piece = triedPiece()) tried.*piece = selection ? selection->uid : wornLook().*piece;
    showPreview();
    showButtons();
}

void NewCosInven::tapped(int index) {
    choose(index);
    if (tab == BagTab::Hair && !costumes(CostumeKind::Hair).isWorn(selection->key))
        guide().on(Event::HairChosen, selection->uid);
}

int Look::* NewCosInven::triedPiece() const { return about(tab).tried; }

// Looked up anew at each call instead of being stored, so the result must be tested: the code may
// be empty or its pet gone.
PetData* NewCosInven::pet() const { return PetList::PetDataDic.find(NowGetNum_pet); }

// The order of the branches matters. A clothing tab shows the player even with nothing chosen, and
// an accessory is shown on the pet if there is one, by itself if not.
void NewCosInven::showPreview() {
    if (triedPiece()) Obj_Photo->showPlayer(tried);
    else if (tab == BagTab::Pets && pet()) Obj_Photo->showPet(*pet());
    else if (tab == BagTab::PetAccessories && pet())
        Obj_Photo->showPetWearing(*pet(), selection ? selection->uid : pet()->Acc);
    else if (selection) Obj_Photo->showThing(tab, *selection);
    else Obj_Photo->showNothing(about(tab).panel == PetPanel ? "icons/paw" : "icons/bag");
}

void NewCosInven::showButtons() {
    BagButtons offered = selection ? bagButtons(tab, *selection, pet()) : BagButtons{};
    if (guided) std::erase_if(offered, [](BagButton one) { return one != BagButton::Ok && one != BagButton::Eat; });
    for (int slot = 0; auto& button : btn_Select) button->setShown(std::ranges::count(offered, BagButton{slot++}) > 0);

    // Food and Fish don't count as items here, so text_Eat reads “Eat” for them.
    const bool isItem = tab == BagTab::Items || tab == BagTab::Creatures;
    text_Ok->set(T::W(isItem ? 117 : 88));        // “Use” “Wear”
    text_Eat->set(T::W(isItem ? 117 : 90));       // “Use” “Eat”
    text_TakeOff->set(T::W(isItem ? 1304 : 94));  // “Put Away” “Take Off”
    btn_Select[static_cast<int>(BagButton::NameOrInfo)]->get<Box>().wear("rename", tab == BagTab::Pets);
    Btn_CreatureAcc->setShown(isItem && selection && contains(CreatureList, selection->uid));
    Img_reset->setShown(costumeKindOf(tab) || tab == BagTab::Livestock);
    Img_sp->setShown(tab == BagTab::Pets && pet());
    Img_sp->get<Box>().wear("favourite", pet() && pet()->SP);
}
