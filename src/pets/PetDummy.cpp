/*
 * Shows a pet's picture in the scene, without a pet of the player's behind it. The kind comes from
 * the element, created adds the sprite, and the setters then draw a table row or any given look.
 */
#include "pets/PetDummy.h"

#include "data/texts/TextSetting.h"
#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "figures/PeoplePictures.h"

void PetDummy::configure(const Element& element) { kind = static_cast<int>(element.number("kind")); }

void PetDummy::created() {
    picture = object().add<Sprite>();
    picture->ground = 108;
    // Without a table the lookup would throw, so the sprite stays without a picture until a setter
    // is called.
    if (!TextSetting::QpetInfo.empty()) PetFirstSetting(kind);
}

void PetDummy::PetFirstSetting(int next) {
    const QpetTableData& pet = TextSetting::QpetInfo.at(next);
    PetJustSetting({pet.Head, pet.Body, pet.Leg, pet.Wing, pet.Tail});
}

// Needs the sprite from created.
void PetDummy::PetJustSetting(const PetLook& look) { picture->show(petPicture(look)); }
