#pragma once

// Small movements that things have as long as they are shown. A template sets their numbers by name:
//     <img component="ObjControll" its-jump="0 4" its-jumpDuration=".5"/>

#include "engine/scene/Object.h"

// Swells again and again, to be noticed.
class BounceEffect : public Component {
   public:
    float bounceHeight = 0.3f;
    double bounceTime = 0.25, bounceDelay = 0.5;

    void configure(const Element& element) override;
    void created() override { usual = object().scale(); }
    void shown() override { start(bounce()); }

   private:
    Routine bounce();
    Vec2 usual;
};

// Grows from nothing to its size when it is shown.
class ScalePopEffect : public Component {
   public:
    double duration = 0.3;

    void configure(const Element& element) override;
    void created() override { usual = object().scale(); }
    void shown() override;

   private:
    Vec2 usual;
};

// Swells once, when something went well.
class FireworkEffectImage2 : public Component {
   public:
    void CreateFireworkEffect();
};

// Turns, also while game time stands still.
class ObjRotation : public Component {
   public:
    float rotationSpeed = 30;  // degrees a second

    void configure(const Element& element) override;
    void tick() override;
};

// Rises from its start to a height.
class ObjUp : public Component {
   public:
    Vec2 StartPos;
    float height = 0, Speed = 1;

    void configure(const Element& element) override;
    void shown() override;
};

// Rises, fades and is gone.
class FireworkEffectImage : public Component {
   public:
    float moveDistance = 40;
    double duration = 3;

    void configure(const Element& element) override;
    void created() override { start = object().position(); }
    void shown() override;
    void hidden() override;

   private:
    Vec2 start;
};

// A text that goes from one colour to the other and back.
class TextColor : public Component {
   public:
    double duration = 1;  // of one way

    void configure(const Element& element) override;
    void shown() override { start(pulse()); }
    void hidden() override;

   private:
    Routine pulse();
};

// Bobs up and down, or walks to and fro.
class ObjControll : public Component {
   public:
    bool UpdownCheck = false, MoveCheck = false;
    Vec2 jump{0, 1};
    double jumpDuration = 1;
    float moveSpeed = 10, moveDistance = 50;

    void configure(const Element& element) override;
    void shown() override;
    void hidden() override;  // and it is back where it began

   private:
    Routine bob();
    Routine pace();

    Vec2 home, size;
};
