/*
 * Gives a roaming farm animal its looks, its movements and the icon over its head. Roamer's steps
 * and rests become two numbers for the animator, whose frames are drawn from the picture family in
 * looks.
 */
#include "farm/place/AutoAction.h"

#include "engine/scene/Animator.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "hub/floor/Things.h"

namespace {

// Of assets/animations/farm-animal.csv
constexpr int down = -1, up = 1;
constexpr int stands = 0, walks = 1, sings = 2;

}  // namespace

void AutoAction::configure(const Element& element) { looks = element.text("looks", "Animals/Hen"); }

void AutoAction::bind(Binder& b) {
    Roamer::bind(b);
    b("Obj_Emotion", Obj_Emotion);
    b("Img_Emotion", Img_Emotion);
    anim = object().add<Animator>();
    // Reads looks anew at each frame, so SetAnimalUID can change the animal without setting up the
    // animator again.
    anim->show = [this](int frame) { picture->show(looks, frame); };
    anim->play(AnimationSet::named("farm-animal"));
}

void AutoAction::SetAnimalUID(int uid) {
    UID = uid;
    looks = uid == Item::Cow ? "Animals/Cow" : "Animals/TrufflePig";
    picture->show(looks, 0);
}

void AutoAction::pose(int way, int motion) {
    anim->vAxisRaw = way;
    anim->DownSpeed = motion;
}

// Only a step that is more upward than sideways shows the back: (0.3, 0.8) faces up, while (0.8,
// 0.3) faces down.
void AutoAction::step(Vec2 way) { pose(way.y > std::abs(way.x) ? up : down, walks); }
void AutoAction::rest() { pose(down, stands); }

void AutoAction::Anim_Chicken_Sing() {
    stay();
    pose(down, sings);
}

void AutoAction::EmotionOn(int icon) {
    // Stops an earlier countdown, which would otherwise hide the new icon too soon.
    forgetting.stop();
    Img_Emotion->show("IconSprite", icon);
    Obj_Emotion->show();
}

void AutoAction::Invoke_Emotion(int icon) {
    EmotionOn(icon);
    forgetting = start(forget());
}

Routine AutoAction::forget() {
    co_await seconds(2);
    HideEmotion();
}
