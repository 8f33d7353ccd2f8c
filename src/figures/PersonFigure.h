#pragma once

#include <map>

#include "engine/pictures/Pictures.h"
#include "engine/scene/Animator.h"
#include "figures/Feeling.h"
#include "figures/Stance.h"
#include "figures/drawings/PersonDrawing.h"
#include "figures/ways/Walker.h"

class Sprite;

// A person in the world: dressed and posed, with a thing in the hand and a feeling over the head. The player and
// everybody in town are such figures. Their parts stand in templates/figures/person.xml.
class PersonFigure : public Component {
   public:
    void wear(const Look& look);
    const Look& worn() const { return look; }

    void setFace(int face);  // over the own one, until MaskOff()
    void MaskOff() { setFace(-1); }
    void setNude(bool bathes);  // in nothing but a towel

    void carry(std::string_view family, int number);  // "ItemSprite", 2
    void FoodSetting(int food) { carry("FoodSprite", food); }

    void EmotionSetting(Feeling feeling);
    void EmotionOff() { Obj_Emotion->hide(); }

    virtual void AnimSetting(Stance stance);
    void stand();

    Ref<Animator> anim;
    Ref<Walker> walker;
    Ref<Object> HandItem, Obj_Emotion;

    void bind(Binder& b) override;

   protected:
    // Where a thing in the hands lies: behind the person, between the trunk and the arms, or before all
    static constexpr int hiddenByBody = -1, beforeBody = 2, beforeFace = 5;

    virtual void turnTo(Vec2 way);  // on its walk

   private:
    // What lies below the things that it holds, and what above
    struct Halves {
        PictureHandle below, above;
    };
    Halves picture(int frame) const;
    void show(int frame);
    void dress();

    Look look;
    int face = -1;
    bool nude = false;

    std::map<int, Halves> frames;  // that this look has shown
    int frame = 0;
    Ref<Sprite> below, above;
};
