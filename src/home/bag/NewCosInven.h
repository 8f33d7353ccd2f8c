#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/scene/Component.h"
#include "figures/drawings/PersonDrawing.h"
#include "home/bag/BagButtons.h"

// The inventory: clothes, pets and things. One list serves all its tabs; what they hold stands in BagLists, which
// buttons a thing has in BagButtons, and what those do in BagDeeds. Its cells are Cell_0, Cell_1 and so on, in
// TrsInvenList.
class NewCosInven : public Component {
   public:
    enum Panel { CostumePanel, PetPanel, ItemPanel };

    // At the panel's first tab. A scene that takes Event::InventoryOpened from here leaves a thing its main button
    // only.
    void open(int panel);
    void Panel_Exit();

    void refresh();                        // after others have changed what it shows
    void showPet(const std::string& pet);  // the same with this pet chosen, and the list at its top

    std::string NowGetNum_pet;  // the pet that is looked at
    const std::vector<BagEntry>& listed() const { return entries; }
    Object* cell(int index) const;  // none when it is out of view
    const std::optional<BagEntry>& chosen() const { return selection; }

    void press(BagButton button);  // for what is chosen

    // When the player has said yes
    void Btn_DeleteItem1();
    void Btn_DeletePet_1();

    void bind(Binder& b) override;
    void shown() override;

   private:
    void showTab(BagTab next);
    void showSorting();
    void sort(bool BagSorting::* choice);
    std::optional<int> usualChoice() const;
    void choose(std::optional<int> index);
    void tapped(int index);
    void showPreview();
    void showButtons();
    PetData* pet() const;
    int Look::* triedPiece() const;  // none in a tab of things that the player doesn't wear
    void Btn_Reset();

    // BagPresses.cpp
    void Btn_OK();
    void Bnt_TakeOffCos();
    void Btn_Eat();
    void Btn_Preset();
    void Btn_EditName();
    void Btn_DeletePet_0();
    void Btn_PetSpacialSetting();
    void bnt_PetEnhanceOpen();
    void dressPet();
    void sendPetHome();

    BagTab tab = BagTab::Hair;
    std::vector<BagEntry> entries;
    std::optional<BagEntry> selection;
    Look tried;  // stays on from tab to tab
    bool guided = false;

    Ref<class BagPreview> Obj_Photo;
    Ref<class CellGrid> TrsInvenList;
    std::vector<Ref<Object>> Obj_Menu, tabButtons, btn_Select;
    Ref<Object> Obj_Empty, Img_reset, Img_sp, Img_Sort, Btn_CreatureAcc;
    Ref<class Text> Text_Count, text_Sort, text_Sort2, text_Ok, text_Eat, text_TakeOff;
};
