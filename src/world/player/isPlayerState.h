#pragma once

#include "figures/PersonFigure.h"

// The player in the world.
class isPlayerState : public PersonFigure {
   public:
    enum Mode { Locked = -1, Home, Job, Lecture, Outdoors, Sword, Arena, Busking, Instrument };
    int MyMode = Home;

    // -1 is what the player owns and wears.
    void CostumeSetting(int costume);
    void AccSetting(int accessory);

    void ToolSetting(int item) { carry("ItemSprite", item); }
    void itemSetting(int thing) { carry("ItemSprite2", thing); }
    void UseItemSetting(int item);  // the fishing rod or the guitar
    void SkinSetting(int number) { setFace(number); }

    // The toy blaster, with which the player tickles monsters
    void WeaponSetting(int item);
    void WeaponModeFalse();
    int WeaponAtk = 1;  // hearts that a hit takes
    enum Direction { Down, Up, Left, Right };
    int shootDirection = Down;
    void aimAt(Vec2 spot);

    void PoolSetting(bool swims);
    bool IsWater() const { return WaterColliderCount > 0; }  // near enough to fish

    void plainLook();  // as a stop leaves the player
    void endWalk();

    Ref<Object> HandItem2, Img_Sword, Img_tube;  // guitar, blaster or fishing rod, swim ring or guitar case
    Ref<Object> ColObj;                          // a stray, plot or monster that the player touched last

    void bind(Binder& b) override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    bool isUpAndAbout() const;
    void turnTo(Vec2 way) override;
    void aim(Direction direction);
    void grip(int item, Direction direction);

    Ref<Sprite> sword;
    int WaterColliderCount = 0;
};

isPlayerState& player();
