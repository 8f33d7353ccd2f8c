/*
 * Turns the steps of a Walker into animation numbers, and the frames of the Animator into pictures
 * of the look last worn.
 */
#include "figures/BirdFigure.h"

#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"

void BirdFigure::bind(Binder& b) {
    b("picture", picture);
    walker = object().add<Walker>();
    walker->onStep = [this](Vec2 way) {
        // Only a step straight up shows the flight up the screen; sideways and slanting steps
        // count as -1.
        anim->vAxisRaw = way.x == 0 && way.y > 0 ? 1 : -1;
        anim->DownSpeed = 0;
        if (way.x != 0) object().setScale({way.x > 0 ? -1.f : 1.f, 1});
    };
    anim = object().add<Animator>();
    anim->show = [this](int next) { show(next); };
    anim->play(AnimationSet::named("bird"));
}

void BirdFigure::wear(int look) {
    // The looks lie one after another: look 2 begins at 2 * BirdDrawing::frames.
    for (int i = 0; i < BirdDrawing::frames; ++i)
        frames[i] = pictures().get("Animations/Bird", look * BirdDrawing::frames + i);
    show(frame);
}

void BirdFigure::show(int next) {
    frame = next;
    picture->show(frames[frame]);
}
