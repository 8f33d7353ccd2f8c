#pragma once

#include "endings/graduation/Bonds.h"
#include "engine/base/Vec.h"
#include "engine/scene/Routine.h"

class EmtyNPC;

// The graduation, in front of the faculty in which the player did best. It plays on the stage.
class Ceremony {
   public:
    const Guests guests = graduationGuests();

    Ceremony();              // everybody stands there
    Routine poseForPhoto();  // until the flash

    // After the photo of the very first run
    Routine parentsStepAside();
    Routine regret();
    Routine birdGrantsAWish();

   private:
    Ref<EmtyNPC> enter(Vec2 fromPlayer);
    void bringGuests();
    Routine FriendMove();
    Routine callParents();
    void lookBelow() const;

    struct Parent {
        Ref<EmtyNPC> figure;
        float side;  // of the player
    };
    Vec2 MyPos;
    Ref<EmtyNPC> _ObjCameraman;
    std::vector<Parent> parents;
    std::vector<Ref<EmtyNPC>> _ObjFriend;
};
