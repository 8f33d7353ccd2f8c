// NewCosInven, as far as it is about what its buttons do with the thing that is chosen
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/ItemEnhance.h"
#include "economy/Potions.h"
#include "economy/cells/CellGrid.h"
#include "home/HomePets.h"
#include "home/bag/BagDeeds.h"
#include "home/bag/HairColor.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Sounds.h"
#include "pets/OwnPets.h"
#include "pets/PetGroups.h"
#include "pets/raising/PetEnhance.h"
#include "ui/dialogs/InputControll.h"
#include "world/player/isPlayerState.h"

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
            return notice(Notice::Discard, discardQuestion(tab, entry));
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
            toast(T::S(9));  // “Off it goes!”
            selection.reset();
            break;
    }
    refresh();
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
    if (!triedPiece()) return;
    wearCostume(*costumeKindOf(tab), uid);
    refresh();
    if (guide().on(Event::ClothesPutOn, uid)) Panel_Exit();
}

void NewCosInven::dressPet() {
    if (!pet()) return refuse(T::S(223));  // “Please choose first.”
    const int accessory = selection->uid;
    sfx(Sfx::Click);
    EquipPetAccessory(NowGetNum_pet, accessory);
    refresh();
    guide().on(Event::PetAccessoryPutOn, accessory);
}

void NewCosInven::Bnt_TakeOffCos() {
    const int uid = selection->uid;
    if (tab == BagTab::Pets) return sendPetHome();
    // “It's in use right now.”
    if (tab == BagTab::PetAccessories && (!pet() || pet()->Acc != uid)) return tell(T::S(6));
    sfx(Sfx::Click);
    if (costumeKindOf(tab)) selection.reset();
    if (const auto piece = triedPiece()) {
        const CostumeKind kind = *costumeKindOf(tab);
        wearCostume(kind, tried.*piece = costumes(kind).underneath());
    } else if (tab == BagTab::PetAccessories) takeOffPetAccessory(uid);
    else if (contains(Attack_num, uid)) hub().Player_isMe->WeaponModeFalse();
    else takeBackCreature(uid);
    refresh();
}

void NewCosInven::sendPetHome() {
    if (told(PetGroups::whyNotLeaveHome(NowGetNum_pet))) return;
    PetGroups::removeEverywhere(NowGetNum_pet);
    hub().pets->PlayerPetSetting();
    refresh();
}

void NewCosInven::Btn_Eat() {
    const int uid = selection->uid;
    if (guide().on(Event::Eats, uid)) return;
    if (tab == BagTab::Food) {
        eatFood(uid);
        selection.reset();  // the first dish of the list is next
        TrsInvenList->toTop();
    } else {
        UsePotionItem(uid);
    }
    refresh();
}

void NewCosInven::Btn_Preset() {
    if (isAtPetCentre(NowGetNum_pet)) return refuse(T::S(1147));  // “This pet is at the pet centre right now.”
    openPopup(Popup::PetPresets);
}

void NewCosInven::Btn_EditName() {
    sfx(Sfx::Click);
    // “What's the name going to be?”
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
    if (pet()->Rank >= mostStars) return refuse(T::S(3));  // “That's the limit!”
    sfx(Sfx::Click);
    openPopup(Popup::PetEnhancement);
    hub().petEnhance->Enhance_FirstSetting();
}

void NewCosInven::Btn_DeletePet_0() {
    const Refusal why = whyNotRelease(NowGetNum_pet);
    if (!why) notice(Notice::ReleasePet, asName(pet()->Name) + "\n" + T::S(292));  // “Say goodbye for good?”
    else if (isAtPetCentre(NowGetNum_pet)) refuse(*why);
    else tell(*why);
}

void NewCosInven::Btn_DeletePet_1() {
    if (!pet() || whyNotRelease(NowGetNum_pet)) return;
    releasePet(NowGetNum_pet);
    refresh();
}

void NewCosInven::Btn_DeleteItem1() {
    if (!selection) return;
    if (told(whyNotDiscard(tab))) return;
    discard(tab, *selection);
    Btn_Reset();
}
