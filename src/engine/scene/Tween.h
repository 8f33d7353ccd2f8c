#pragma once

#include <vector>

#include "engine/scene/Ease.h"
#include "engine/scene/Object.h"

// Changes an object over time, from how it stands when its turn comes:
//     tween(card).scale(1.2f, 0.1).then().y(40, 0.3, Ease::outQuad).opacity(…)
// What stands before a then() goes together. `co_await` waits for the end and tells whether it was reached.
class Tween {
   public:
    Tween& position(Vec2 to, double seconds, Ease::Curve ease = Ease::linear);
    Tween& x(float to, double seconds, Ease::Curve ease = Ease::linear);
    Tween& y(float to, double seconds, Ease::Curve ease = Ease::linear);
    Tween& scale(float to, double seconds, Ease::Curve ease = Ease::linear) { return scale({to, to}, seconds, ease); }
    Tween& scale(Vec2 to, double seconds, Ease::Curve ease = Ease::linear);
    Tween& opacity(float to, double seconds, Ease::Curve ease = Ease::linear);  // of all that is in it
    Tween& number(float from, float to, double seconds, std::function<void(float)> set,
                  Ease::Curve ease = Ease::linear);
    Tween& colour(Colour from, Colour to, double seconds, std::function<void(Colour)> set,
                  Ease::Curve ease = Ease::linear);
    Tween& wait(double seconds) {
        return add(seconds, Ease::linear, [] { return [](float) {}; });
    }
    Tween& then();

    Tween& inRealTime();                          // goes on while game time stands still
    Tween& whenOver(std::function<void()> call);  // at its end, or when it is stopped before

    bool running() const;
    void stop();  // as things stand

    struct Awaiting;
    Awaiting operator co_await() const;

   private:
    friend class Tweens;
    friend Tween tween(Object& object);

    using Step = std::function<void(float)>;  // 0 at its begin, 1 at its end
    using Begin = std::function<Step()>;      // sees how things stand when it begins
    struct Run;

    explicit Tween(std::shared_ptr<Run> run) : run(std::move(run)) {}
    Tween& add(double seconds, Ease::Curve ease, Begin begin);

    std::shared_ptr<Run> run;
};

Tween tween(Object& object);
void stopTweens(Object& object);

// Moves all tweens, once a tick
class Tweens {
   public:
    Tweens();
    ~Tweens();
    Tweens(const Tweens&) = delete;
    Tweens& operator=(const Tweens&) = delete;

   private:
    friend Tween tween(Object& object);
    friend void stopTweens(Object& object);
    void update();

    std::vector<std::shared_ptr<Tween::Run>> runs;
};

struct Tween::Awaiting : Until {
    std::shared_ptr<Run> run;
    bool await_resume();
};
