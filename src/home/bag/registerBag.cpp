/*
 * Connects the bag's windows to the rest of the game. registerBag makes the inventory and hands
 * the back key, the notices and the choosers their handlers, which reach the windows through the
 * hub when they run. The functions before it fill and answer the chooser for a creature's
 * accessory, working on whatever the inventory has selected at that moment.
 */
#include "home/bag/registerBag.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "economy/ItemEnhance.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "home/bag/BagPreview.h"
#include "home/bag/HairColor.h"
#include "home/bag/NewCosInven.h"
#include "home/bag/WindowEnhance.h"
#include "hub/ControllCenter.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// Null when nothing is chosen or when the chosen uid isn't among the items.
ItemData* chosenCreature() {
    const auto& chosen = hub().inventory->chosen();
    return chosen ? ItemList::ItemDataDic.find(chosen->uid) : nullptr;
}

Choices accessoriesForCreature(int) {
    const ItemData* creature = chosenCreature();
    Choices choices;
    for (int uid : costumes(CostumeKind::PetAccessory).owned()) {
        CellLook look = costumeCell(CostumeKind::PetAccessory, uid);
        look.mark = creature && creature->Acc == uid ? std::optional(Icon::Worn) : std::nullopt;
        choices.push_back({uid, look});
    }
    return choices;
}

// Choosing the one that it wears takes it off.
bool dressCreature(const Choices& picked) {
    ItemData* creature = chosenCreature();
    if (!creature) return true;
    // An Acc of 0 means none. With 7 on, picking 7 gives 0 and picking 9 gives 9.
    creature->Acc = creature->Acc == picked.front().id ? 0 : picked.front().id;
    save(ItemList::ItemDataDic);
    hub().inventory->refresh();
    return true;
}

}  // namespace

void registerBag(ControllCenter& hub) {
    // The components are registered before the inventory is created, since its template is built
    // from them.
    templates().component<NewCosInven, BagPreview, ItemEnhance, WindowEnhance>();
    hub.inventory = templates().create("home/inventory", layer("windows")).get<NewCosInven>();

    hub.backKey->states.add(BackKey::Inventory, [&hub] { hub.inventory->Panel_Exit(); });
    hub.notice->codes.add(Notice::ReleasePet, {.ok = [&hub] { hub.inventory->Btn_DeletePet_1(); }});
    hub.notice->codes.add(Notice::Discard, {.ok = [&hub] { hub.inventory->Btn_DeleteItem1(); }});
    hub.notice->codes.add(Notice::EnhanceCostume, {.ok = [&hub] { hub.itemEnhance->Btn_Ok2(); }});
    hub._getpanel->kinds.add(ChooserKind::CreatureAccessory,
                             {.title = 176, .list = accessoriesForCreature, .ok = dressCreature});
    // hub.itemEnhance is set by this callback, once it is given the panel. The EnhanceCostume
    // handler therefore reads it when pressed instead of capturing it now.
    hub._trsBG->panels.add(Popup::CostumeEnhancement,
                           {"economy/enhance", [&hub](Object& panel) { hub.itemEnhance = panel.get<ItemEnhance>(); }});
    addHairColour(hub);
}
