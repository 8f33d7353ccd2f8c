/*
 * Moves a pet's head by tweens and its tail by mirroring it, both in real time. Without a head
 * neither moves.
 */
#include "ui/portraits/ImgPetAnim.h"

#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"

void ImgPetAnim::created() {
    head = object().find("head");
    tail = object().find("tail");
}

void ImgPetAnim::shown() {
    if (!head) return;
    // The layout must be done before the rest position is read.
    layOut();
    rest = head->position();
    start(nod());
    if (tail) start(wag());
}

void ImgPetAnim::hidden() {
    if (!head) return;
    stopTweens(*head);
    // Otherwise the next showing would take a place in mid-nod for the rest.
    head->setPosition(rest);
}

Routine ImgPetAnim::nod() {
    constexpr float far = 3;
    for (;;)
        co_await tween(*head)
            .y(rest.y - far, 1, Ease::inOutSine)
            .then()
            .y(rest.y + far, 1, Ease::inOutSine)
            .inRealTime();
}

Routine ImgPetAnim::wag() {
    // Flips the tail to its other side every half second.
    for (float side = -1;; side = -side) {
        tail->setScale({side, 1});
        co_await realSeconds(0.5);
    }
}
