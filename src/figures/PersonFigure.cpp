/*
 * Shows a person as two pictures, below and above, with the thing in the hand between or around
 * them. The Walker's steps set the animation numbers, the Animator answers with a frame, and
 * show() fetches the halves for it and places the hand item. The halves are kept per frame, so
 * each change of look, face or nudity has to go through dress(), which empties that store and
 * shows the current frame again.
 */
#include "figures/PersonFigure.h"

#include <fmt/format.h>

#include <future>

#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"
#include "figures/drawings/PeoplePictures.h"

namespace {

constexpr Vec2 feet{80, 188};  // on the canvas of a person

// The feet become the origin and y is turned to point upwards: {80, 188} gives {0, 0}, and a point
// higher on the canvas gives a positive y.
Vec2 toCells(Vec2 canvas) { return Vec2{canvas.x - feet.x, feet.y - canvas.y} / pixelsPerCell; }

}  // namespace

void PersonFigure::bind(Binder& b) {
    b("below", below);
    b("above", above);
    b("HandItem", HandItem);
    b("Obj_Emotion", Obj_Emotion);
    walker = object().add<Walker>();
    walker->onStep = [this](Vec2 way) { turnTo(way); };
    anim = object().add<Animator>();
    anim->show = [this](int next) { show(next); };
    anim->play(AnimationSet::named("person"));
}

// One motion serves for down and both sides.
void PersonFigure::turnTo(Vec2 way) {
    // Named with its class, so that a step does not run an override of AnimSetting() in a derived
    // figure.
    PersonFigure::AnimSetting(way.y > std::abs(way.x) ? Stance::WalksUp : Stance::WalksDown);
}

void PersonFigure::AnimSetting(Stance stance) {
    anim->vAxisRaw = wayOf(stance);
    anim->DownSpeed = motionOf(stance);
}

void PersonFigure::stand() { anim->vAxisRaw = anim->hAxisRaw = anim->DownSpeed = 0; }

void PersonFigure::wear(const Look& other) {
    if (look == other) return;
    look = other;
    dress();
}

void PersonFigure::setFace(int other) {
    if (face == other) return;
    face = other;
    dress();
}

void PersonFigure::setNude(bool bathes) {
    if (nude == bathes) return;
    nude = bathes;
    dress();
}

void PersonFigure::dress() {
    frames.clear();
    show(frame);
}

void PersonFigure::show(int next) {
    frame = next;
    const auto [halves, fresh] = frames.try_emplace(frame);
    if (fresh) halves->second = picture(frame);
    below->show(halves->second.below);
    above->show(halves->second.above);

    const Pose& pose = people().poses()[frame];
    const bool inBothHands = pose.arms[1].turn < -20;
    HandItem->setPosition(toCells(handPlace(pose)));
    // From behind the body hides the thing. With both hands it lies between trunk and arms, else
    // before everything.
    HandItem->get<Sprite>().order = pose.view == View::Back ? hiddenByBody : inBothHands ? beforeBody : beforeFace;
}

// The person is put together once, by whichever half is made first.
PersonFigure::Halves PersonFigure::picture(int number) const {
    Look shown = look;
    Pose pose = people().poses()[number];
    if (nude) shown.clothes = shown.accessory = -1;
    // A face set by setFace() wins over that of the pose, and the pose's over the person's own,
    // which serves only where the pose has -1.
    if (face >= 0) pose.face = face;
    else if (pose.face < 0) pose.face = shown.face;
    // Deferred and shared: the work runs at the first get(), and the second half takes the same
    // result. Everything is captured by value, as the drawing may be asked for after this function
    // has returned.
    const auto both = std::async(std::launch::deferred, [=] { return people().halves(shown, pose); }).share();
    const auto half = [&](const char* name, Drawing PersonHalves::* part) {
        // The name must hold whatever alters the drawing, or two different people would share a
        // picture. The face is the one settled above.
        return pictures().drawn(fmt::format("person {} {} {} {} {} {} {}", shown.hair, shown.clothes, shown.accessory,
                                            shown.skin, pose.face, number, name),
                                [=] { return both.get().*part; });
    };
    return {half("below", &PersonHalves::below), half("above", &PersonHalves::above)};
}

void PersonFigure::carry(std::string_view family, int number) {
    HandItem->get<Sprite>().show(family, number);
    HandItem->show();
}

void PersonFigure::EmotionSetting(Feeling feeling) {
    Obj_Emotion->find("Img_EmotionIcon")->get<Sprite>().show("IconSprite", static_cast<int>(feeling));
    Obj_Emotion->show();
}
