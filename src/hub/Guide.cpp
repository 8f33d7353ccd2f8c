#include "hub/Guide.h"

#include "hub/ControllCenter.h"

Guide& guide() { return *hub().guide; }

void Guide::listen(Component& owner, std::function<bool(Event, int)> hear) {
    std::erase_if(listeners, [](const Listener& old) { return !old.owner; });
    listeners.push_back({owner, std::move(hear)});
}

bool Guide::on(Event event, int number) {
    bool taken = false;
    for (const Listener& listener : std::vector(listeners))  // whoever hears may add another one
        if (listener.owner) taken |= listener.hear(event, number);
    for (auto& one : std::exchange(waiters, {})) {
        const auto waiter = one.lock();
        if (!waiter) continue;
        if (waiter->event != event) {
            waiters.push_back(one);
            continue;
        }
        waiter->number = number;
        taken |= waiter->then == Then::Scene;
    }
    return taken;
}

RoutineOf<int> Guide::next(Event event, Then then) {
    const auto waiter = std::make_shared<Waiter>(event, then);
    waiters.push_back(waiter);
    co_await until([waiter] { return waiter->number.has_value(); });
    co_return *waiter->number;
}
