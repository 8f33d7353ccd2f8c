/*
 * Advances the object tree one tick at a time: the clock, input, first frames, component ticks and
 * delayed calls, then the routines that are due, the late phases, and last the memory of destroyed
 * objects. Calls, waits and conditions are kept in lists that the running code may add to, so each
 * loop here takes its entries out or walks by index.
 */
#include "engine/scene/Scene.h"

#include <fmt/core.h>

#include "engine/base/Log.h"

namespace {
Scene* current = nullptr;
}

Scene& scene() { return *current; }

TimeHold::TimeHold() { ++scene().clock.holds; }
TimeHold::~TimeHold() { --scene().clock.holds; }

Scene::Scene() : top(std::make_unique<Object>("root")) {
    current = this;
    top->visible = true;
}

Scene::~Scene() {
    top->destroy();
    for (auto& run : std::exchange(unowned, {})) run->stop();
    top.reset();
    graves.clear();
    // Cleared last, since objects and routines that end above may still ask for scene().
    current = nullptr;
}

void Scene::tell(const Object* object, const std::exception_ptr& error) {
    std::string what = "unknown error";
    try {
        std::rethrow_exception(error);
    } catch (const std::exception& known) {
        what = known.what();
    } catch (...) {
    }
    logError(object ? fmt::format("{}: {}", object->path(), what) : what);
}

void Scene::tick() {
    ++clock.realTicks;
    if (!clock.held()) ++clock.gameTicks;

    run(Phase::Input);
    runFirstFrames();
    ticks.run();
    runCalls();
    run(Phase::Components);
    wake(gameWaits, clock.gameTicks);
    wake(realWaits, clock.realTicks);
    wakeConditions();
    run(Phase::Routines);
    lateTicks.run();
    run(Phase::Late);
    run(Phase::Camera);
    run(Phase::End);
    while (!graves.empty()) {
        // The dead objects live until the end of this pass, so endOrphans still finds their
        // memory. What is destroyed meanwhile fills the new list and gets another pass.
        const auto gone = std::exchange(graves, {});
        Run::endOrphans();
    }
}

void Scene::run(Phase phase) {
    for (auto& system : systems[static_cast<int>(phase)]) guard(nullptr, system);
}

void Scene::runFirstFrames() {
    for (auto& beginner : std::exchange(beginners, {})) {
        Component* component = beginner.get();
        // A hidden component leaves the list with begun still false, so that a later watch enters
        // it again.
        if (!component || component->begun || !component->object().shown()) continue;
        component->begun = true;
        guard(&component->object(), [&] { component->firstFrame(); });
    }
}

void Scene::runCalls() {
    if (clock.held()) return;
    for (std::size_t i = 0; i < calls.size(); ++i) {
        auto call = calls[i];
        if (!call->pending() || !call->object->shown()) continue;
        call->left -= Clock::tick;
        if (call->left > 1e-9) continue;
        // A single call gives its function away and is no longer pending; a repeating one is
        // copied, so that it may cancel itself while it runs.
        auto work = call->interval > 0 ? call->call : std::exchange(call->call, nullptr);
        // Added, not set, so that lateness doesn't pile up: with 0.01 overdue, an interval of 1
        // leaves 0.99.
        call->left += call->interval;
        guard(call->object.get(), work);
    }
    std::erase_if(calls, [](auto& call) { return !call->pending(); });
}

void Scene::wake(std::priority_queue<Due>& queue, long now) {
    while (!queue.empty() && queue.top().tick <= now) {
        const Waiting place = queue.top().place;
        // Popped before waking, as the routine may wait again in this queue. That wait is at least
        // a tick ahead, so the loop ends.
        queue.pop();
        place.wake();
    }
}

void Scene::wakeConditions() {
    for (auto& condition : std::exchange(conditions, {})) {
        if (condition.place.over()) continue;
        std::exception_ptr error;
        bool holds = false;
        try {
            holds = condition.place.orphaned() || condition.holds();
        } catch (...) {
            error = std::current_exception();
        }
        // Asked again, because the condition may have stopped its own routine, and the place for
        // the error went with it.
        if (condition.place.over()) continue;
        if (error) *condition.error = error;
        if (holds || error) condition.place.wake();
        else conditions.push_back(std::move(condition));
    }
}

void Scene::watch(Component& component) {
    if (component.hooks.firstFrame && !component.begun) beginners.emplace_back(component);
    if (component.hooks.tick) ticks.join(component);
    if (component.hooks.lateTick) lateTicks.join(component);
}

void Scene::unwatch(Component& component) {
    ticks.leave(component);
    lateTicks.leave(component);
}

void Scene::tellAll(void (Component::*hook)()) {
    // The objects are listed before any hook runs, parents before children, so hooks may change
    // the tree.
    std::vector<Object*> objects{top.get()};
    for (std::size_t i = 0; i < objects.size(); ++i)
        for (auto& child : objects[i]->children()) objects.push_back(child.get());
    for (Object* object : objects)
        for (std::size_t i = 0; i < object->parts.size() && !object->buried; ++i)
            guard(object, [&] { (object->parts[i].get()->*hook)(); });
}
