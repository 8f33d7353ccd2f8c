/*
 * Gives pictures of people, pets and birds to the rest of the program, either by look or by the
 * family name and number of the catalogue. The three drawing objects share one painter and are
 * made when first asked for. A picture by look is requested under a name built from numbers,
 * together with a function that draws it. The families are tied to the same drawing objects by
 * registerPeoplePictures().
 */
#include "figures/drawings/PeoplePictures.h"

#include <fmt/format.h>

#include "engine/pictures/Catalogue.h"
#include "figures/drawings/PosedFigures.h"

namespace {

const std::filesystem::path art = "assets/art";

const Painter& painter() {
    static const Painter painter(art);
    return painter;
}

}  // namespace

const PersonDrawing& people() {
    // painter() is complete before this object is, so it is also destroyed later. That matters
    // because PersonDrawing keeps a reference to it.
    static const PersonDrawing people(painter(), art);
    return people;
}

const PetDrawing& pets() {
    static const PetDrawing pets(painter(), art);
    return pets;
}

const BirdDrawing& birds() {
    static const BirdDrawing birds(painter(), art);
    return birds;
}

// The name has to hold every number that the drawing depends on, or two looks would get the same
// name. A new field in Look that changes the drawing belongs in it too.
PictureHandle personPicture(const Look& look, int frame) {
    return pictures().drawn(
        fmt::format("person {} {} {} {} {} {}", look.hair, look.clothes, look.accessory, look.skin, look.face, frame),
        [look, frame] { return people().person(look, people().poses().at(frame)); });
}

PictureHandle petPicture(const PetLook& look, int frame) {
    return pictures().drawn(fmt::format("pet {} {} {} {} {} {} {}", look.head, look.body, look.leg, look.wing,
                                        look.tail, look.accessory, frame),
                            [look, frame] { return pets().pet(look, pets().poses().at(frame)); });
}

PictureHandle headPicture(const Look& look) {
    // Clothes are missing from the name because portrait() uses none of the layers that they
    // change.
    return pictures().drawn(fmt::format("head {} {} {} {}", look.hair, look.accessory, look.skin, look.face),
                            [look] { return people().portrait(look); });
}

PictureHandle handPicture(int skin) {
    // A hand depends on the tone alone, so skins 305 and 312 are both "hand 3".
    return pictures().drawn(fmt::format("hand {}", skin / 100), [skin] { return people().hand(skin); });
}

void registerPeoplePictures(Catalogue& catalogue) {
    catalogue.figure("person", posedPerson);
    catalogue.figure("pet", posedPet);
    // Front and back take the same number. draw is copied into both functions, since the parameter
    // is gone after the call.
    auto bothSides = [&](std::string front, std::string back, auto draw) {
        catalogue.family(std::move(front), [draw](int number) { return draw(number, View::Front); });
        catalogue.family(std::move(back), [draw](int number) { return draw(number, View::Back); });
    };
    bothSides("Costume/Hair", "Costume/HairBack", [](int n, View view) { return people().hairAlone(n, view); });
    bothSides("Costume/Cos", "Costume/CosBack", [](int n, View view) { return people().clothesAlone(n, view); });
    bothSides("Costume/Acc", "Costume/AccBack", [](int n, View view) { return people().accessoryAlone(n, view); });
    bothSides("Costume/PetAcc", "Costume/PetAccBack", [](int n, View view) { return pets().accessoryAlone(n, view); });
    bothSides("Pet_HeadSprite", "Pet_HeadBackSprite", [](int n, View view) { return pets().head(n, view); });
    bothSides("Pet_BodySprite", "Pet_BodyBackSprite", [](int n, View view) { return pets().body(n, view); });
    bothSides("Pet_TailSprite", "Pet_TailBackSprite", [](int n, View view) { return pets().tail(n, view); });
    bothSides("Pet_WingSprite", "Pet_WingBackSprite", [](int n, View view) { return pets().wing(n, view); });
    catalogue.family("Pet_LegSprite", [](int n) { return pets().leg(n); });
    catalogue.family("SkinSprite", [](int n) { return people().headAlone(n); });
    catalogue.family("BirdSprite", [](int n) { return birds().portrait(n); });
    // Picture 0 of these families is frame 1 of the look, so frame 0 doesn't appear in them.
    auto flying = [](int look) { return [look](int n) { return birds().frame(look, n + 1); }; };
    catalogue.family("AnimImgList", flying(0));
    catalogue.family("Sp_Ani_sparrow", flying(0));
    catalogue.family("Sp_Ani", flying(13));
    // Here the number holds look and frame together. With 11 frames to a look, 25 is frame 3 of
    // look 2.
    catalogue.family("Animations/Bird",
                     [](int n) { return birds().frame(n / BirdDrawing::frames, n % BirdDrawing::frames); });
}
