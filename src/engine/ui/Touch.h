#pragma once

#include <functional>

#include "engine/platform/Input.h"
#include "engine/scene/Object.h"

class Button;
class Draggable;
class TextField;

// Leads fingers and keys to what they are meant for: buttons, things that can be dragged, the open text field. What
// the interface doesn't take goes on to whoever registered for it.
class Touch {
   public:
    explicit Touch(Object& interface) : interface(interface) {}

    std::function<void(Vec2 place)> toWorld;
    std::function<void(Key)> toGame;

    // What a finger reaches at this pixel of the window: a button, or something else that takes taps
    Object* at(Vec2 pixels) const;

    // A second tap at once means what the first one met. It doesn't count when a window has opened over that, or when
    // that has gone and something else lies there; nor does one that answers a question which has just come up.
    bool isTooSoon(Vec2 pixels) const { return isTooSoon(pixels, at(pixels)); }
    bool hurries() const;  // the next tap may come before anybody has looked

    void type(TextField* field);  // into this one from now on, or into none
    void update();

   private:
    void take(const PointerEvent& event);
    void take(const WheelEvent& event);
    void take(const KeyEvent& event);
    void take(const TextEvent& event);
    bool isTooSoon(Vec2 pixels, Object* object) const;
    TextField* uncoveredField() const;
    double rest(Object* object) const;  // for how long the last tap makes its spot deaf
    bool isThereAgain(Vec2 pixels) const;
    Vec2 toCanvas(Vec2 pixels) const;
    void down(Object& object);
    void move(Vec2 by);
    void up();

    Object& interface;
    Vec2 finger, pressed;    // in pixels: where it is, and where it came down
    Vec2 tappedAt;           // where it last came down and counted
    Vec2 viewed;             // where the camera was a tick ago
    Ref<Object> lastTapped;  // or the interface, for a tap on the world
    double lastMeant = -1;   // when a tap last counted
    double lastDone = -1;    // the same, but later for a slow finger, unless it tapped the world
    double lastTap = -1;     // when any ended
    Ref<Button> button;
    Ref<Draggable> draggable;
    Ref<TextField> field;
    bool dragging = false;
    bool met = false;          // the finger counts, and has not tapped the world
    bool tapsOn = false;       // the last tap that counted was one of several there
    bool onlyStopped = false;  // it came down on a rolling list
};
