/*
 * Moves values over time. The chained calls add parts to the last stage of a shared run, and
 * Tweens::update advances the runs once a tick, stage after stage. A part reads its starting value
 * only when its stage begins, so it goes on from wherever the earlier stages led. Every ending, by
 * time, stop, error or loss of the object, goes through finish; the run leaves the list at the end
 * of an update.
 */
#include "engine/scene/Tween.h"

#include <deque>

#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/world/Sprite.h"

namespace {

Tweens* current = nullptr;

void findSprites(const Object& object, std::vector<Ref<Sprite>>& found) {
    if (auto* sprite = object.component<Sprite>()) found.emplace_back(sprite);
    for (auto& child : object.children()) findSprites(*child, found);
}

}  // namespace

struct Tween::Run {
    struct Part {
        double seconds;
        Ease::Curve ease;
        Begin begin;
        Step step;
    };
    using Stage = std::vector<Part>;  // what goes together

    Ref<Object> object;
    // Starts with one empty stage, so that add has a last one to put its part into.
    std::deque<Stage> stages{{}};
    double elapsed = 0;
    // over says that it ended in whatever way, reachedEnd that all stages were played; the latter
    // is what an awaiting routine gets as its answer.
    bool realTime = false, over = false, reachedEnd = false;
    std::function<void()> whenOver;

    void advance(double time);
    bool advanceStage();
    void finish();
};

void Tween::Run::finish() {
    // Marked before the call is made, so that a stop from inside whenOver does nothing and the
    // call comes once.
    if (std::exchange(over, true)) return;
    if (whenOver) Scene::guard(object.get(), std::exchange(whenOver, nullptr));
}

// Time that is left at the end of a stage goes to the next one.
void Tween::Run::advance(double time) {
    // With stages of 0.25 and 0.5 seconds, an elapsed time of 0.3 finishes the first and plays the
    // second at 0.05, a tenth of its length.
    elapsed += time;
    while (!over && !stages.empty() && advanceStage()) stages.pop_front();
    reachedEnd = !over && stages.empty();
    if (reachedEnd) finish();
}

bool Tween::Run::advanceStage() {
    double length = 0;
    // A step may stop its own tween, and then the parts after it are left alone.
    for (std::size_t i = 0; i < stages.front().size() && !over; ++i) {
        Part& part = stages.front()[i];
        if (!part.step) part.step = part.begin();
        // A part of zero seconds is done at once and never reaches the division.
        const bool done = elapsed > part.seconds - 1e-9;
        // The end is exactly 1, past the curve, so the target is met. A part shorter than its
        // stage gets 1 again each tick until the longest is done.
        part.step(done ? 1 : part.ease(static_cast<float>(elapsed / part.seconds)));
        length = std::max(length, part.seconds);
    }
    // An empty stage has length 0 and is passed at once. A stopped tween answers false, so its
    // stage isn't counted as played.
    if (over || elapsed <= length - 1e-9) return false;
    elapsed -= length;
    return true;
}

Tween& Tween::add(double seconds, Ease::Curve ease, Begin begin) {
    run->stages.back().push_back({seconds, ease, std::move(begin), {}});
    return *this;
}

Tween& Tween::position(Vec2 to, double seconds, Ease::Curve ease) {
    return x(to.x, seconds, ease).y(to.y, seconds, ease);
}

Tween& Tween::x(float to, double seconds, Ease::Curve ease) {
    return add(seconds, ease, [object = run->object, to] {
        return [object, from = object->position().x, to](float t) {
            // The other coordinate is read anew at each step, so that x and y can be moved side by
            // side without undoing each other.
            object->setPosition({std::lerp(from, to, t), object->position().y});
        };
    });
}

Tween& Tween::y(float to, double seconds, Ease::Curve ease) {
    return add(seconds, ease, [object = run->object, to] {
        return [object, from = object->position().y, to](float t) {
            object->setPosition({object->position().x, std::lerp(from, to, t)});
        };
    });
}

Tween& Tween::scale(Vec2 to, double seconds, Ease::Curve ease) {
    return add(seconds, ease, [object = run->object, to] {
        return [object, from = object->scale(), to](float t) { object->setScale(from + (to - from) * t); };
    });
}

// A Box on the object is faded by its own opacity. Without one, the sprites of the object and all
// below it are faded together, as they are found when the part begins; they all start from the
// alpha of the first.
Tween& Tween::opacity(float to, double seconds, Ease::Curve ease) {
    return add(seconds, ease, [object = run->object, to]() -> Step {
        if (auto* box = object->component<Box>())
            return [box = Ref(box), from = box->opacity, to](float t) { box->opacity = std::lerp(from, to, t); };

        std::vector<Ref<Sprite>> sprites;
        findSprites(*object, sprites);
        const float from = sprites.empty() ? 1 : sprites.front()->tint.a / 255.f;
        return [sprites, from, to](float t) {
            // t is held between 0 and 1, as a curve that overshoots would leave the range of a
            // byte. Halfway from 1 to 0 gives 127.5, rounded to 128.
            const auto alpha =
                static_cast<std::uint8_t>(std::lround(std::lerp(from, to, std::clamp(t, 0.f, 1.f)) * 255));
            for (auto& sprite : sprites)
                if (sprite) sprite->tint.a = alpha;
        };
    });
}

Tween& Tween::number(float from, float to, double seconds, std::function<void(float)> set, Ease::Curve ease) {
    return add(seconds, ease,
               [from, to, set = std::move(set)] { return [from, to, set](float t) { set(std::lerp(from, to, t)); }; });
}

Tween& Tween::colour(Colour from, Colour to, double seconds, std::function<void(Colour)> set, Ease::Curve ease) {
    return add(seconds, ease, [from, to, set = std::move(set)] {
        return [from, to, set](float t) {
            // Here the result is clamped, not t, so an overshoot shows as far as a channel allows:
            // 100 to 200 at 1.1 gives 210, 200 to 250 at 1.2 gives 255.
            auto mix = [t](float a, float b) {
                return static_cast<std::uint8_t>(std::clamp(std::lround(std::lerp(a, b, t)), 0L, 255L));
            };
            set({mix(from.r, to.r), mix(from.g, to.g), mix(from.b, to.b), mix(from.a, to.a)});
        };
    });
}

Tween& Tween::then() {
    run->stages.emplace_back();
    return *this;
}

Tween& Tween::inRealTime() {
    run->realTime = true;
    return *this;
}

// Called after a stop or an error too, not just at the end. A second call replaces the first.
Tween& Tween::whenOver(std::function<void()> call) {
    run->whenOver = std::move(call);
    return *this;
}

bool Tween::running() const { return !run->over; }
void Tween::stop() { run->finish(); }

// Tweens advance before conditions are asked, so a routine goes on in the same tick in which its
// tween ends in update.
Tween::Awaiting Tween::operator co_await() const {
    return {until([run = run] { return run->over; }), run};
}
bool Tween::Awaiting::await_resume() {
    Until::await_resume();
    return run->reachedEnd;
}

Tween tween(Object& object) {
    auto run = std::make_shared<Tween::Run>();
    run->object = object;
    return Tween(current->runs.emplace_back(std::move(run)));
}

void stopTweens(Object& object) {
    // Goes through a copy, since whenOver may start new tweens and so change the list.
    for (auto& run : std::vector(current->runs))
        if (run->object == &object) run->finish();
}

Tweens::Tweens() {
    current = this;
    scene().each(Phase::Components, [this] { update(); });
}

Tweens::~Tweens() { current = nullptr; }

// A tween ends with its object, and with an error.
void Tweens::update() {
    const double gameTime = scene().clock.delta();
    // By index and with a pointer of its own, because a step may start tweens; those join the end
    // and are advanced in this same pass.
    for (std::size_t i = 0; i < runs.size(); ++i) {
        auto run = runs[i];
        if (!run->object) run->finish();
        if (run->over) continue;
        bool fine = false;
        Scene::guard(run->object.get(), [&] {
            // When no game time has passed, the tween rests but stays alive; one in real time
            // moves on by a full tick.
            if (const double time = run->realTime ? Clock::tick : gameTime; time > 0) run->advance(time);
            fine = true;
        });
        // Still false when advance threw, which guard has caught and logged.
        if (!fine) run->finish();
    }
    std::erase_if(runs, [](auto& run) { return run->over; });
}
