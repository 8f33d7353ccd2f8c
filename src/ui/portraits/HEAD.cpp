/*
 * Shows a face on the image it stands on, drawn from given features, from the player's worn look
 * or from a friend's.
 */
#include "ui/portraits/HEAD.h"

#include "engine/scene/Object.h"
#include "engine/ui/Image.h"
#include "figures/Feeling.h"
#include "figures/WornLook.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/floor/Things.h"
#include "npc/TownLooks.h"

void HEAD::HeadSetting(int kind, int hair, int accessory, int skin, int icon) {
    auto& image = object().get<Image>();
    // Kind 0 draws a head and ignores the icon. Other kinds ignore the features.
    if (kind == 0) image.show(headPicture({.hair = hair, .accessory = accessory, .skin = skin}));
    else image.show("HouseIconSprite", icon);
}

void HEAD::MyHead() { object().get<Image>().show(headPicture(wornLook())); }

void HEAD::NPCHead(int uid) {
    const Look look = friendLook(uid);
    // Uids up to ProfSaffron ask for the grown-up face, later ones for the plain one. The last 0
    // is the unused icon.
    HeadSetting(0, look.hair, look.accessory,
                faceFor(look.skin, uid <= Friend::ProfSaffron ? Face::GrownUp : Face::Plain), 0);
}
