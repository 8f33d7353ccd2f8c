#include "home/bag/NewCosInven.h"

#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/ItemEnhance.h"
#include "economy/Pantry.h"
#include "economy/cells/CellGrid.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "home/HomePets.h"
#include "home/bag/BagDeeds.h"
#include "home/bag/BagPreview.h"
#include "home/bag/HairColor.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "pets/OwnPets.h"
#include "pets/PetGroups.h"
#include "pets/raising/PetEnhance.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/InputControll.h"
#include "world/player/isPlayerState.h"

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

const Tab& about(BagTab tab) { return tabs[static_cast<int>(tab)]; }

Look wornLook() {
    const CharacterData& player = saved().Characterdata;
    return {player.Cos_isMyHair, player.Cos_isMyCostume, player.Cos_isMyAcc};
}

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
    object().show();
    guided = guide().on(Event::InventoryOpened, panel);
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
    TrsInvenList->show(0, [this](int index) { return bagCell(tab, entries.at(index)); });
    refresh();
    if (tab == BagTab::Hair) guide().on(Event::HairTabOpened);
}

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
    const auto kept = indexWhere(entries, [this](auto& entry) { return selection && entry.isSame(*selection); });
    choose(kept ? kept : usualChoice());
}

void NewCosInven::showSorting() {
    const auto [byRank, descending] = bagSorting(tab);
    text_Sort->set(T::W(byRank ? 196 : 195));
    text_Sort2->set(T::W(byRank ? (descending ? 197 : 198) : (descending ? 199 : 200)));
    Img_Sort->setRotation(descending ? 0 : 180);
}

void NewCosInven::sort(bool BagSorting::* choice) {
    sfxAlone(Sfx::Pop);
    BagSorting sorting = bagSorting(tab);
    sorting.*choice = !(sorting.*choice);
    setBagSorting(tab, sorting);
    refresh();
}

// What is tried on or worn; the pet of before, or one of those at home; else the first of the list
std::optional<int> NewCosInven::usualChoice() const {
    const auto withUid = [this](int uid) { return indexWhere(entries, [uid](auto& one) { return one.uid == uid; }); };
    if (tab == BagTab::PetAccessories) return pet() && pet()->Acc > 0 ? withUid(pet()->Acc) : std::nullopt;
    if (entries.empty()) return {};
    if (const auto piece = about(tab).tried)
        return withUid(tried.*piece).value_or(withUid(wornLook().*piece).value_or(0));
    if (tab != BagTab::Pets) return 0;
    if (pet()) return indexWhere(entries, [this](auto& one) { return one.pet == NowGetNum_pet; });
    return indexWhere(entries, [](auto& one) { return PetGroups::holds(PetGroup::Home, one.pet); }).value_or(0);
}

void NewCosInven::choose(std::optional<int> index) {
    selection = index ? std::optional(entries.at(*index)) : std::nullopt;
    if (index) TrsInvenList->pick(*index);
    else TrsInvenList->unpickAll();
    if (tab == BagTab::Pets) NowGetNum_pet = selection ? selection->pet : "";
    if (const auto piece = about(tab).tried) tried.*piece = selection ? selection->uid : wornLook().*piece;
    showPreview();
    showButtons();
}

void NewCosInven::tapped(int index) {
    choose(index);
    if (tab == BagTab::Hair && !costumes(CostumeKind::Hair).isWorn(selection->uid))
        guide().on(Event::HairChosen, selection->uid);
}

PetData* NewCosInven::pet() const { return PetList::PetDataDic.find(NowGetNum_pet); }

void NewCosInven::showPreview() {
    if (about(tab).tried) Obj_Photo->showPlayer(tried);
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

    const bool isItem = tab == BagTab::Items || tab == BagTab::Creatures;
    text_Ok->set(T::W(isItem ? 117 : 88));
    text_Eat->set(T::W(isItem ? 117 : 90));
    text_TakeOff->set(T::W(isItem ? 1304 : 94));
    btn_Select[static_cast<int>(BagButton::NameOrInfo)]->get<Box>().wear("rename", tab == BagTab::Pets);
    Btn_CreatureAcc->setShown(isItem && selection && contains(CreatureList, selection->uid));
    Img_reset->setShown(costumeKindOf(tab) || tab == BagTab::Livestock);
    Img_sp->setShown(tab == BagTab::Pets && pet());
    Img_sp->get<Box>().wear("favourite", pet() && pet()->SP);
}

void NewCosInven::press(BagButton button) {
    if (!selection) return;
    const BagEntry entry = *selection;
    switch (button) {
        case BagButton::Ok:
            return Btn_OK();
        case BagButton::TakeOff:
            return Bnt_TakeOffCos();
        case BagButton::Eat:
            return Btn_Eat();
        case BagButton::Presets:
            return Btn_Preset();
        case BagButton::NameOrInfo:
            return Btn_EditName();
        case BagButton::LetGo:
            return Btn_DeletePet_0();
        case BagButton::Enhance:
            return bnt_PetEnhanceOpen();
        case BagButton::ResetRank:
            return ItemEnhance::openReset({costumeKindOf(tab).value(), entry.uid, entry.key});
        case BagButton::HairColour:
            return HairColor::open(entry.key);
        case BagButton::Discard:
            return notice(Notice::Discard, T::S(292));
        case BagButton::OpenBox:
            openSurpriseBoxes();
            break;
        case BagButton::PutUp:
            putUp(entry.uid);
            break;
        case BagButton::PutAway:
            putAway(entry.uid);
            break;
        case BagButton::Place:
            if (refused(whyNotPlace(entry.uid))) return;
            sfx(Sfx::Click);
            placeCreature(entry.uid);
            break;
        case BagButton::AllOff:
            takeOffAllPetAccessories();
            toast(T::S(9));
            selection.reset();
            break;
    }
    refresh();
}

void NewCosInven::Btn_Reset() {
    sfx(Sfx::Click);
    tried = wornLook();
    showTab(tab);
}

void NewCosInven::Btn_OK() {
    const int uid = selection->uid;
    if (tab == BagTab::Pets) return Btn_Preset();
    if (tab == BagTab::PetAccessories) return dressPet();
    if (tab == BagTab::Items) {
        Panel_Exit();
        return takeInHand(uid);
    }
    sfx(Sfx::Click);
    if (!about(tab).tried) return;
    wearCostume(*costumeKindOf(tab), uid);
    refresh();
    if (guide().on(Event::ClothesPutOn, uid)) Panel_Exit();
}

void NewCosInven::dressPet() {
    if (!pet()) return refuse(T::S(223));
    const int accessory = selection->uid;
    sfx(Sfx::Click);
    EquipPetAccessory(NowGetNum_pet, accessory);
    refresh();
    guide().on(Event::PetAccessoryPutOn, accessory);
}

void NewCosInven::Bnt_TakeOffCos() {
    const int uid = selection->uid;
    if (tab == BagTab::Pets) return sendPetHome();
    if (tab == BagTab::PetAccessories && (!pet() || pet()->Acc != uid)) return tell(T::S(6));
    sfx(Sfx::Click);
    if (costumeKindOf(tab)) selection.reset();
    if (const auto piece = about(tab).tried) wearCostume(*costumeKindOf(tab), tried.*piece = 0);
    else if (tab == BagTab::PetAccessories) takeOffPetAccessory(uid);
    else if (contains(Attack_num, uid)) hub().Player_isMe->WeaponModeFalse();
    else takeBackCreature(uid);
    refresh();
}

void NewCosInven::sendPetHome() {
    if (const Refusal why = PetGroups::whyNotLeaveHome(NowGetNum_pet)) return tell(*why);
    PetGroups::removeEverywhere(NowGetNum_pet);
    hub().pets->PlayerPetSetting();
    refresh();
}

void NewCosInven::Btn_Eat() {
    const int uid = selection->uid;
    if (guide().on(Event::Eats, uid)) return;
    if (tab == BagTab::Food) {
        eatFood(uid);
        selection->key = 0;  // the oldest dish is next
    } else {
        hub().pantry->UsePotionItem(uid);
    }
    refresh();
}

void NewCosInven::Btn_Preset() {
    if (isAtPetCentre(NowGetNum_pet)) return toast(T::S(1147));
    openPopup(Popup::PetPresets);
}

void NewCosInven::Btn_EditName() {
    sfx(Sfx::Click);
    if (tab == BagTab::Pets) hub().InputCont->InputSetting(InputControll::PetsName, T::S(109));
    else if (tab == BagTab::Livestock) inform(TextSetting::Txt_Item_EX.at(selection->uid));
    else inform(surpriseBoxContents());
}

void NewCosInven::Btn_PetSpacialSetting() {
    sfx(Sfx::Click);
    pet()->SP = !pet()->SP;
    save(PetList::PetDataDic);
    refresh();
}

void NewCosInven::bnt_PetEnhanceOpen() {
    if (const auto kind = costumeKindOf(tab)) return ItemEnhance::open({*kind, selection->uid, selection->key});
    if (pet()->Rank >= mostStars) return refuse(T::S(3));
    sfx(Sfx::Click);
    openPopup(Popup::PetEnhancement);
    hub().petEnhance->Enhance_FirstSetting();
}

void NewCosInven::Btn_DeletePet_0() {
    const Refusal why = whyNotRelease(NowGetNum_pet);
    if (!why) notice(Notice::ReleasePet, asName(pet()->Name) + "\n" + T::S(292));
    else if (isAtPetCentre(NowGetNum_pet)) toast(*why);
    else tell(*why);
}

void NewCosInven::Btn_DeletePet_1() {
    if (!pet() || whyNotRelease(NowGetNum_pet)) return;
    releasePet(NowGetNum_pet);
    refresh();
}

void NewCosInven::Btn_DeleteItem1() {
    if (!selection) return;
    if (const Refusal why = whyNotDiscard(tab)) return tell(*why);
    discard(tab, *selection);
    Btn_Reset();
}
