#pragma once

#include <array>
#include <queue>
#include <vector>

#include "engine/scene/Beat.h"
#include "engine/scene/Clock.h"
#include "engine/scene/Object.h"

// The steps of a tick, in their order.
enum class Phase { Input, Components, Routines, Late, Camera, End };

// The tree of all objects and the beat that moves it. There is one at a time: scene().
class Scene {
   public:
    Scene();
    ~Scene();
    Scene(const Scene&) = delete;
    Scene& operator=(const Scene&) = delete;

    Object& root() { return *top; }
    Clock clock;

    void tick();

    // A part of the engine that works once a tick, after the scene's own share of that phase.
    void each(Phase phase, std::function<void()> work) { systems[static_cast<int>(phase)].push_back(std::move(work)); }

    void tellAll(void (Component::*hook)());  // shown or not: a new language, the app paused or resumed

    // Runs a piece of the game's own code. An error is logged with the object's path, and the game goes on.
    template <class Work>
    static void guard(const Object* object, Work&& work) {
        try {
            work();
        } catch (...) {
            tell(object, std::current_exception());
        }
    }
    static void tell(const Object* object, const std::exception_ptr& error);

   private:
    friend class Object;
    friend struct Wait;
    friend struct Until;
    friend Running startUnowned(Routine);

    struct Due {
        long tick;
        long number;  // who began to wait first goes on first
        Waiting place;
        bool operator<(const Due& o) const { return tick != o.tick ? tick > o.tick : number > o.number; }
    };
    struct Condition {
        Waiting place;
        std::function<bool()> holds;
        std::exception_ptr* error;
    };

    void run(Phase phase);
    void runFirstFrames();
    void runCalls();
    void wake(std::priority_queue<Due>& queue, long now);
    void wakeConditions();
    void watch(Component& component);
    void unwatch(Component& component);

    std::unique_ptr<Object> top;
    std::vector<std::unique_ptr<Object>> graves;
    std::array<std::vector<std::function<void()>>, 6> systems;
    Beat ticks{&Component::tick, &Component::tickSlot}, lateTicks{&Component::lateTick, &Component::lateTickSlot};
    std::vector<Ref<Component>> beginners;
    std::vector<std::shared_ptr<Object::Call>> calls;
    std::priority_queue<Due> gameWaits, realWaits;
    std::vector<Condition> conditions;
    std::vector<std::shared_ptr<Run>> unowned;
    long waitNumber = 0;
};

Scene& scene();
