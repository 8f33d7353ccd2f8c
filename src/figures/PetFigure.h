#pragma once

#include <map>

#include "engine/pictures/Pictures.h"
#include "engine/scene/Animator.h"
#include "figures/Feeling.h"
#include "figures/drawings/PetDrawing.h"
#include "figures/ways/Walker.h"

class Sprite;

// What a pet does where it stands. The numbers are "Idle" of assets/animations/pet.csv.
enum class PetIdle { Stands, Sits, LiesOnItsBack, Begs, Plays, Crouches };

// A cat or a dog in the world, with a feeling over its head. It brings its own parts, from templates/figures/pet.xml.
class PetFigure : public Component {
   public:
    void wear(const PetLook& look);
    void wearSpecies(int row);  // of the pet table

    void pose(PetIdle idle);                            // ends whatever else it showed
    void restInAnyPose(PetIdle last = PetIdle::Plays);  // up to that one
    void halt();                                        // on the nearest cell, with nothing over its head

    void EmotionSetting(Feeling feeling);
    void EmotionOff() { Obj_Emotion->hide(); }
    void PoolSetting(bool swims) { Img_tube->setShown(swims); }

    Ref<Animator> anim;
    Ref<Walker> walker;

    void bind(Binder& b) override;

   protected:
    Collider& addFeet();

    Ref<Sprite> Img_item;  // what it is fed

   private:
    void show(int frame);

    std::optional<PetLook> look;
    std::map<int, PictureHandle> frames;  // that this look has shown
    int frame = 0;
    Ref<Sprite> picture, Img_Emotion;
    Ref<Object> Obj_Emotion, Img_tube;
};
