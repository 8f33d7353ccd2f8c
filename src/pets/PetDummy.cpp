#include "pets/PetDummy.h"

#include "data/TextSetting.h"
#include "engine/Object.h"
#include "engine/Sprite.h"
#include "engine/Templates.h"
#include "world/PeoplePictures.h"

void PetDummy::configure(const Element& element) { kind = static_cast<int>(element.number("kind")); }

void PetDummy::created() {
    picture = object().add<Sprite>();
    picture->ground = 108;
    if (!TextSetting::QpetInfo.empty()) PetFirstSetting(kind);
}

void PetDummy::PetFirstSetting(int next) {
    const QpetTableData& pet = TextSetting::QpetInfo.at(next);
    picture->show(petPicture({pet.Head, pet.Body, pet.Leg, pet.Wing, pet.Tail}));
}
