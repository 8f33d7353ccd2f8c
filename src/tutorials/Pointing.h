#pragma once

#include "engine/scene/Object.h"
#include "hub/Guide.h"
#include "ui/scenes/ScreenFade.h"

// As long as it lives this part of the interface takes taps, though a scene keeps them off the rest.
class Within {
   public:
    explicit Within(Object& part);
    ~Within();
    Within(const Within&) = delete;
    Within& operator=(const Within&) = delete;

   private:
    TapBlock rest;
    Ref<Object> lifted;
};

// What lies over everything else meanwhile. Inside a window there is no veil: the player wants to see the window.
enum class Veil { None, Pale, Dark };

// As long as it lives an arrow bobs at this control, and nothing else takes a tap, but for what others point at. The
// other buttons of its window look so.
class Pointing {
   public:
    explicit Pointing(Object& control, Veil veil = Veil::None);
    ~Pointing();

   private:
    void hushOthers(const Object& control, Object& window);
    void hush(const Object& control, Object& from);

    Within only;
    Ref<Object> pointedAt, arrow;
    Ref<List> list;  // that holds the control
    std::vector<Ref<Box>> hushed;
    bool veils;
};

// Points until the tap has led to this event.
Routine pointAt(Ref<Object> control, Event untilThis, Veil veil = Veil::None);

// Follows its control wherever the layout puts that, and comes from where it covers no words and pictures.
class ObjArrow : public Component {
   public:
    Ref<Object> target;

    void lateTick() override;

   private:
    // What its place depends on
    struct Surroundings {
        Vec2 window;
        Rect control;  // in the window
        long layouts = 0;
        bool operator==(const Surroundings&) const = default;
    };
    struct Place {
        Vec2 outwards;  // from the control
        float turned = 0;
        Vec2 middle{};
    };

    Surroundings lookAround() const;
    Place bestPlace() const;
    bool hasRoom(Vec2 middle) const;
    float covers(const Place& at) const;
    void swing();

    Surroundings around;
    Place place;
};

// The first shown thing of that name, for pointing at
Object& control(Object& window, std::string_view name);
