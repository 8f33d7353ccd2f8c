/*
 * Draws a whole person on one image and keeps the look, so that one feature can be changed at a
 * time. The setters build a new look and pass it to wear, which stores and draws it.
 */
#include "ui/portraits/isMeState.h"

#include "data/save/DataManager.h"
#include "engine/scene/Object.h"
#include "engine/ui/Image.h"
#include "figures/drawings/PeoplePictures.h"
#include "npc/TownLooks.h"

void isMeState::wear(const Look& other) {
    look = other;
    object().get<Image>().show(personPicture(look));
}

void isMeState::isMeFirstSetting(int hair, int costume, int accessory) {
    // Keeps the skin from the look before, but doesn't hand on its face.
    wear(people().known({hair, costume, accessory, look.skin}));
}

// The values go by position: hair, clothes, accessory, skin, face.
void isMeState::HairSetting(int hair) { wear({hair, look.clothes, look.accessory, look.skin, look.face}); }

void isMeState::CostumeSetting(int costume) {
    // A costume of -1 goes back to the saved one; AccSetting does the same for accessories.
    const int worn = saved().Characterdata.Cos_isMyCostume;
    wear({look.hair, costume == -1 ? worn : costume, look.accessory, look.skin, look.face});
}

void isMeState::AccSetting(int accessory) {
    const int worn = saved().Characterdata.Cos_isMyAcc;
    wear({look.hair, look.clothes, accessory == -1 ? worn : accessory, look.skin, look.face});
}

// Changes the face and leaves the skin as it was.
void isMeState::SkinSetting(int face) { wear({look.hair, look.clothes, look.accessory, look.skin, face}); }

void isMeState::ItemSetting(int item) {
    // Needs a child named Item, which is used without a test.
    Object& held = *object().find("Item");
    held.get<Image>().show("ItemSprite", item);
    held.show();
}

void isMeState::NPCSetting(int friendNumber) { wear(friendLook(friendNumber)); }
