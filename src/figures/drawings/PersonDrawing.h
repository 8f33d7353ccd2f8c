#pragma once

#include "engine/base/Vec.h"
#include "engine/drawing/Painter.h"
#include "figures/drawings/LookRecipes.h"
#include "figures/drawings/Pose.h"

// What somebody looks like: numbers of the lists of hair, clothes (-1: a towel), accessories (-1 and 0: none) and
// faces. Skin 305 is face 5 in tone 3. Whoever makes another face keeps their freckles or beard.
struct Look {
    int hair = 0, clothes = 0, accessory = -1, skin = 5, face = -1;

    bool operator==(const Look&) const = default;
};

// The same expression in somebody else's tone.
inline int faceFor(int skin, int face) { return skin / 100 * 100 + face % 100; }

// The layers that a pose moves, from back to front, all on the person's canvas of 160 × 200. Leg and arm are drawn for
// the left side and mirrored for the right. Collars, scarves and bags lie over the arms and stay with the trunk. The
// face comes between head and hair.
struct PersonParts {
    Drawing behind, leg, trunk, arm, over, head, hair;
};

// What lies below and above a thing in the hands
struct PersonHalves {
    Drawing below, above;
};

Vec2 handPlace(const Pose& pose);  // on the canvas: of the hand on the right, which holds things

// Puts people together from layers. Safe to use from several threads.
class PersonDrawing {
   public:
    PersonDrawing(const Painter& painter, const std::filesystem::path& artFolder);

    PersonParts parts(const Look& look, View view, bool whole = true) const;
    Drawing face(const Look& look, int posed = -1) const;  // eyes, brows and mouth, to lie over the head
    Drawing person(const Look& look, const Pose& pose = {}) const;
    Look known(Look look) const;  // number 0 for whatever there isn't
    PersonHalves halves(const Look& look, const Pose& pose) const;

    // The head alone, as panels show it beside a hand or two, which the game moves
    Drawing portrait(const Look& look) const;
    Drawing hand(int skin) const;

    // The frames that assets/animations/person.csv counts
    const std::vector<Pose>& poses() const { return frames; }

    // The pieces alone, as cells show them, on a square canvas
    Drawing hairAlone(int number, View view) const;
    Drawing clothesAlone(int number, View view) const;
    Drawing accessoryAlone(int number, View view) const;
    Drawing headAlone(int skin) const;

   private:
    struct HairLayers {
        Drawing behind, top;
    };
    Drawing trait(int skin, std::string_view layer) const;
    HairLayers hair(const LookRecipes::Hair& hair, View view, std::string_view worn) const;
    void dress(PersonParts& parts, const LookRecipes::Clothes& clothes, View view) const;
    void add(PersonParts& parts, const LookRecipes::Accessory& piece, View view) const;

    const Painter& painter;
    const LookRecipes recipes;
    std::vector<Pose> frames;
};
