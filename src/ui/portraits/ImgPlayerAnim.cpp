/*
 * Animates a head and two hands from a table of motions. Showing the figure starts the motion of
 * its Kind, unless MeSelect leaves that to a caller of AnimSetting. A new motion stops the old
 * one, returns the parts to rest and then loops over its legs until it is stopped.
 */
#include "ui/portraits/ImgPlayerAnim.h"

#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "figures/drawings/PeoplePictures.h"

namespace {

constexpr Vec2 hand0Rest{-13, -21}, hand1Rest{13, -21}, headRest{0, -2.8f};

// Where the hands and the head go, away from their rest, and the face that they make there
struct Leg {
    Vec2 hand0, hand1;
    float head;
    double seconds;
    // With -1 the face stays as it is.
    int face = -1;
};
constexpr Leg both(float x, float y, float head, double seconds, int face = -1) {
    return {{x, y}, {x, y}, head, seconds, face};
}

// Indexed by Motion, so rows and enum must keep the same order. Offsets count from the rest, not
// from the leg before: Breathe takes the hands from -21 to -24 in a second and back in another.
// Rejoice and Droop move like Triumph and Despair but leave the face alone.
const std::vector<Leg> motions[]{
    {both(0, -3, -3, 1), both(0, 0, 0, 1)},
    {both(0, 35, 1, 0.3), both(0, 0, 0, 0.3)},
    {{{0, 7}, {0, -7}, 1, 0.3}, {{0, -7}, {0, 7}, -1, 0.3}},
    {both(5, 0, 1, 0.2), both(-5, 0, -1, 0.2), both(5, 0, 1, 0.2), both(-5, 0, -1, 0.2), both(-5, 10, 1, 0.2),
     both(5, 10, -1, 0.2), both(-5, 10, 1, 0.2), both(5, 10, -1, 0.2), both(-5, 10, 1, 0.2), both(-5, 0, -1, 0.2)},
    {{{0, 10}, {}, 1, 0.5}, {{}, {}, -1, 0.5}},
    {both(0, 20, 3, 0.3, 7), both(0, 0, 0, 0.3, 5)},
    {both(0, -8, -5, 1, 17), both(0, 0, 0, 1, 18)},
    {{{0, -3}, {0, 13}, 3, 0.1}, {{0, 13}, {0, -3}, 0, 0.1}},
    {both(0, 20, 3, 0.3), both(0, 0, 0, 0.3)},
    {both(0, -8, -5, 1), both(0, 0, 0, 1)}};

}  // namespace

void ImgPlayerAnim::bind(Binder& b) {
    b("hand0", hand0);
    b("hand1", hand1);
    b("head", head);
    // Gives the parts pictures from a default look until somebody calls wear.
    wear({});
}

void ImgPlayerAnim::wear(const Look& other) {
    look = other;
    head->get<Image>().show(headPicture(look));
    for (auto& hand : {hand0, hand1}) hand->get<Image>().show(handPicture(look.skin));
}

void ImgPlayerAnim::makeFace(int face) {
    look.face = face;
    wear(look);
}

void ImgPlayerAnim::shown() {
    // Indexed by Kind, which must lie from 0 to 5, as at throws beyond that.
    constexpr std::array faces{5, 7, 28, 28, 28, -1};
    rest();
    if (MeSelect) return;
    if (Auto) Kind = dice().below(5);
    // As a Motion, 5 would be Triumph, so it is turned into Breathe here. Its -1 keeps the face.
    AnimSetting(Kind == 5 ? Breathe : Kind, faces.at(Kind));
}

void ImgPlayerAnim::AnimSetting(int motion, int face) {
    // A motion asked for while the figure is hidden is dropped, not kept for later.
    if (!object().shown()) return;
    StopAnim();
    rest();
    if (face >= 0) makeFace(face);
    // A number outside the table leaves the figure at rest, with the new face if one was given.
    if (motion >= Breathe && motion <= Droop) moving = start(move(static_cast<Motion>(motion)));
}

void ImgPlayerAnim::StopAnim() {
    // The routine goes first, so that it can't start another leg. Its tweens run on the parts and
    // are stopped separately.
    moving.stop();
    for (auto& part : {hand0, hand1, head}) stopTweens(*part);
}

void ImgPlayerAnim::rest() {
    hand0->setPosition(hand0Rest);
    hand1->setPosition(hand1Rest);
    head->setPosition(headRest);
}

Routine ImgPlayerAnim::move(Motion motion) {
    for (;;) {
        for (const Leg& leg : motions[motion]) {
            tween(*hand0).position(hand0Rest + leg.hand0, leg.seconds, Ease::inOutSine);
            tween(*hand1).position(hand1Rest + leg.hand1, leg.seconds, Ease::inOutSine);
            // The hands' tweens aren't awaited, but they last as long as the head's, so the three
            // arrive together. The leg's face comes after that.
            co_await tween(*head).position(headRest + Vec2{0, leg.head}, leg.seconds, Ease::inOutSine);
            if (leg.face >= 0) makeFace(leg.face);
        }
    }
}
