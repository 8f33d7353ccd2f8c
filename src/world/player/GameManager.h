#pragma once

#include <functional>
#include <optional>

#include "figures/ways/PathFinder.h"

class Hittable;

// Moves the player. A tap on the floor becomes a walk; a feature that stages the player takes it over with StopCor and
// hands it back with Statu_MovingSetting.
//
// The way of a tap: Touch hands on what no window takes, and Tapped tells what the finger sees there. What answers taps
// itself does so: the picture of a shop is a WayIn, which sends the player into the zone that belongs to it. For
// everything else Tapped knows the cell from which one looks at it. Whoever steps on a zone starts its Trigger, and
// that looks up in MapManager::zones what its word does: "shop" opens a counter.
class GameManager : public Component {
   public:
    static GameManager* GM_;
    static inline bool CameraStop = false;     // the camera doesn't follow the player
    static inline bool IsInterrupted = false;  // by a stop: whoever talked with the player sees it here

    // What the player does when nobody else cares. Runs until the next stop.
    std::function<Routine()> homeLife;

    // Whatever the player does ends. It looks as always and stands on a whole cell.
    void StopCor();
    // A second later the home life goes on.
    void Statu_MovingSetting();
    void MovingSetting();  // at once

    void StopCor3();  // only the walk, the pose and what the player feels end

    // As a tap there does. What the player goes there for is done on arrival, unless something comes in between.
    void walkTo(Cell target, std::function<void()> arrived = nullptr);
    struct Errand {
        Cell target;
        std::function<void()> arrived;
    };
    std::optional<Errand> errand() const;  // of that walk
    bool isFree() const;                   // to walk where somebody taps

    // What took the player over does so again when they tap themselves, until they go on.
    std::function<void()> meetAgain;

    // For scenes, which go on from here also when the player is stopped on the way.
    Routine MoveTargetPos(Cell cell);
    // To a piece of furniture, and then the choice of what to do there
    Routine MoveTargetPos_Room(Cell seat);
    RoutineOf<bool> wander(Path path);  // unhurried, as the home life does; tells whether the player arrived

    void MotionReset();
    void FurUseResetting();  // the player leaves all furniture
    void UseReset();

    bool UseFur = true;  // the player is busy: taps on the floor do nothing
    Ref<class UseCheck> _MyUse;
    Ref<class isPlayerPet> _NowGetPet;  // with which the player plays

    void created() override;
    void destroyed() override;

   private:
    void tap(Vec2 place);
    void goTo(Cell goal);
    void hunt(Ref<Hittable> monster);
    Routine stroll(Path path);
    RoutineOf<bool> MovePath(Path path, float speed);
    void arriveAtFurniture();

    void StopCor2();
    void halt();
    void PlayWithPetFalse();
    Routine handBack();
    void leaveBath();
    bool isTub(Cell cell) const;

    Ref<Object> NodePos;  // marks the cell that was tapped
    std::function<void()> onArrival;
    Running living;
    double lastClickTime = -1;
};
