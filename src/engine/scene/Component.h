#pragma once

#include "engine/base/Ref.h"
#include "engine/scene/Routine.h"

class Binder;
class Collider;
class Element;

// What makes an object do something. The engine calls the hooks that a component overrides.
class Component : public Target {
   public:
    Object& object() const { return *host; }

    virtual void configure(const Element&) {}  // as the template says, before anything else

    // Its members find their objects here, once the whole template stands.
    virtual void bind(Binder&) {}

    virtual void created() {}     // bound, not shown yet
    virtual void shown() {}       // its object and all its parents are shown
    virtual void firstFrame() {}  // once, before its first tick
    virtual void tick() {}
    virtual void lateTick() {}
    virtual void hidden() {}
    virtual void destroyed() {}

    virtual void childrenChanged() {}  // one came, went, was shown or hidden, or took another place among them
    virtual void contactBegan(Collider&) {}
    virtual void contactEnded(Collider&) {}
    virtual void languageChanged() {}
    virtual void appPaused() {}
    virtual void appResumed() {}

   protected:
    Running start(Routine routine);  // on its own object

   private:
    friend class Object;
    friend class Scene;
    friend class Beat;

    // Only components that override tick, lateTick or firstFrame are called for them.
    struct Hooks {
        bool tick = false, lateTick = false, firstFrame = false;

        template <class T>
        static constexpr Hooks of() {
            return {!std::is_same_v<decltype(&T::tick), void (Component::*)()>,
                    !std::is_same_v<decltype(&T::lateTick), void (Component::*)()>,
                    !std::is_same_v<decltype(&T::firstFrame), void (Component::*)()>};
        }
    };

    Object* host = nullptr;
    Hooks hooks;
    int tickSlot = -1, lateTickSlot = -1;
    bool begun = false, showing = false;
};
