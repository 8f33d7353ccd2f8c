/*
 * Shows a cat or a dog put together from the parts of its look. Steps and poses write the
 * animation numbers, the Animator turns them into a frame, and show() draws each frame once per
 * look and keeps it until wear() brings another.
 */
#include "figures/PetFigure.h"

#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "figures/drawings/PeoplePictures.h"

void PetFigure::bind(Binder& b) {
    // Has to come first, since the names bound below belong to the parts made here.
    templates().create("figures/pet", object()).show();
    b("picture", picture);
    b("Img_item", Img_item);
    b("Img_tube", Img_tube);
    b("Obj_Emotion", Obj_Emotion);
    b("Img_Emotion", Img_Emotion);
    walker = object().add<Walker>();
    walker->speed = 1.2f;
    walker->offset = {0, -0.01f};  // before a person on the same cell
    walker->onStep = [this](Vec2 way) {
        // Clears all the animation numbers, so the two lines after it must follow and not precede
        // it.
        pose(PetIdle::Stands);
        anim->vAxisRaw = way.y > std::abs(way.x) ? 1 : -1;
        anim->DownSpeed = 1;
    };
    anim = object().add<Animator>();
    anim->show = [this](int next) { show(next); };
    anim->play(AnimationSet::named("pet"));
}

Collider& PetFigure::addFeet() {
    auto& feet = object().add<Collider>();
    feet.shape = Collider::Shape::Circle;
    feet.carried = true;
    return feet;
}

void PetFigure::wear(const PetLook& other) {
    // Before the first call look is empty and equals nothing, so the first wear() is sure to draw.
    if (look == other) return;
    look = other;
    frames.clear();
    show(frame);
}

void PetFigure::wearSpecies(int row) {
    const QpetTableData& pet = TextSetting::QpetInfo.at(row);
    wear({pet.Head, pet.Body, pet.Leg, pet.Wing, pet.Tail});
}

void PetFigure::show(int next) {
    frame = next;
    // Without a look only the frame number is kept; wear() shows it later.
    if (!look) return;
    const auto [drawn, fresh] = frames.try_emplace(frame);
    if (fresh) drawn->second = petPicture(*look, frame);
    picture->show(drawn->second);
}

void PetFigure::pose(PetIdle idle) { static_cast<AnimationNumbers&>(*anim) = {.Idle = static_cast<int>(idle)}; }

// Picks evenly from 0 up to last. The default, Plays, gives 0 to 4 and so leaves out Crouches.
void PetFigure::restInAnyPose(PetIdle last) { pose(PetIdle{dice().below(static_cast<int>(last) + 1)}); }

void PetFigure::halt() {
    walker->stop();
    walker->standOnCell();
    pose(PetIdle::Stands);
    EmotionOff();
}

void PetFigure::EmotionSetting(Feeling feeling) {
    Img_Emotion->show("IconSprite", static_cast<int>(feeling));
    Obj_Emotion->show();
}
