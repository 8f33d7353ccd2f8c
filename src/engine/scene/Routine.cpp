/*
 * Carries a started coroutine from wait to wait. waitAt notes the innermost place and hands out a
 * numbered ticket; a queue of the scene keeps it until wake leads back to resume, which runs the
 * code to its next wait or its end. Runs that have not ended stand in one shared list, where those
 * of vanished components are found.
 */
#include "engine/scene/Routine.h"

#include "engine/scene/Scene.h"

namespace {
std::vector<Run*> unended;
}

bool Waiting::over() const {
    auto living = run.lock();
    return !living || living->ended() || living->waits != wait;
}

bool Waiting::orphaned() const { return !over() && run.lock()->orphan(); }

void Waiting::wake() const {
    if (auto living = run.lock(); living && living->waits == wait && living->state == Run::State::Waiting)
        living->resume();
}

Run::Run(Object* host, Routine routine) : host(host), root(std::exchange(routine.handle, nullptr)), place(root) {
    root.promise().run = this;
    unended.push_back(this);
}

RoutinePromise* Run::orphan() const {
    RoutinePromise* routine = &root.promise();
    while (routine && !routine->orphaned()) routine = routine->awaits;
    return routine;
}

void Run::endOrphans() {
    // The tickets are collected first, because waking a run can take it and others out of the
    // list.
    std::vector<Waiting> orphans;
    for (Run* run : unended)
        if (run->orphan()) orphans.push_back({run->weak_from_this(), run->waits});
    for (const Waiting& place : orphans) place.wake();
}

Waiting Run::waitAt(std::coroutine_handle<> where) {
    place = where;
    return {weak_from_this(), ++waits};
}

void Run::resume() {
    auto alive = shared_from_this();
    if (const RoutinePromise* gone = orphan()) {
        // The waiter goes on in place of the routine that is gone. A root has no waiter, so its
        // whole run ends.
        if (!gone->waiter) return end();
        place = gone->waiter;
    }
    state = State::Running;
    place.resume();
    if (root.done()) {
        failure = root.promise().error;
        finished = !failure;
        end();
        if (failure && !awaited) Scene::tell(host, failure);
    } else if (stopping) {
        end();
    } else {
        state = State::Waiting;
    }
}

void Run::stop() {
    // A coroutine can't be destroyed while it executes, so resume ends it once it has suspended.
    if (state == State::Running) stopping = true;
    else end();
}

void Run::end() {
    if (state == State::Ended) return;
    // Set before the frame is destroyed, whose destructors may come back here.
    state = State::Ended;
    std::erase(unended, this);
    root.destroy();
}

void Wait::schedule(Waiting waiting) const {
    Scene& now = scene();
    // Rounded up, but for a tiny excess: 2.1 ticks take 3, 2.0000001 take 2, and a length of zero
    // takes 1.
    const long ticks = std::max(1L, static_cast<long>(std::ceil(length / Clock::tick - 1e-6)));
    const bool game = kind == Kind::Game;
    auto& queue = game ? now.gameWaits : now.realWaits;
    queue.push({(game ? now.clock.gameTicks : now.clock.realTicks) + ticks, now.waitNumber++, std::move(waiting)});
}

void Until::schedule(Waiting waiting) {
    scene().conditions.push_back({std::move(waiting), std::move(condition), &error});
}

Running startUnowned(Routine routine) {
    auto run = std::make_shared<Run>(nullptr, std::move(routine));
    std::erase_if(scene().unowned, [](auto& old) { return old->ended(); });
    scene().unowned.push_back(run);
    run->resume();
    return Running(run);
}
