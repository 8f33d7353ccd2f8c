#include "ui/HEAD.h"

#include "data/DataManager.h"
#include "engine/Object.h"
#include "engine/ui/Image.h"
#include "npc/TownLooks.h"
#include "world/PeoplePictures.h"

void HEAD::HeadSetting(int kind, int hair, int accessory, int skin, int icon) {
    auto& image = object().get<Image>();
    if (kind == 0) image.show(headPicture({.hair = hair, .accessory = accessory, .skin = skin}));
    else image.show("HouseIconSprite", icon);
}

void HEAD::MyHead() {
    const auto& saved = DataManager::Instance().Characterdata;
    HeadSetting(0, saved.Cos_isMyHair, saved.Cos_isMyAcc, 5, 0);
}

void HEAD::NPCHead(int uid) {
    constexpr int lastGrownUp = 5, grownUp = 6, friendly = 5;
    const Look look = friendLook(uid);
    HeadSetting(0, look.hair, look.accessory, faceFor(look.skin, uid <= lastGrownUp ? grownUp : friendly), 0);
}
