#include "engine/base/Workers.h"

#include <SDL_thread.h>

Workers::~Workers() {
    {
        std::lock_guard lock(mutex);
        closing = true;
    }
    added.notify_all();
    for (auto& thread : threads) thread.join();
}

// Another thread begins only when all have their hands full.
void Workers::add(Work work) {
    static const std::size_t most = std::clamp(std::thread::hardware_concurrency(), 2u, 5u) - 1;
    std::unique_lock lock(mutex);
    waiting.push(std::move(work));
    const bool shortOfHands = ++unfinished > threads.size();
    lock.unlock();
    if (shortOfHands && threads.size() < most) threads.emplace_back([this] { run(); });
    added.notify_one();
}

void Workers::run() {
    std::unique_lock lock(mutex);
    while (true) {
        added.wait(lock, [this] { return closing || !waiting.empty(); });
        if (closing) break;
        auto work = std::move(waiting.front());
        waiting.pop();
        lock.unlock();
        auto lastStep = work();
        lock.lock();
        done.push_back(std::move(lastStep));
        if (--unfinished == 0) allDone.notify_all();
    }
    SDL_TLSCleanup();  // the last error that SDL told this thread
}

// Even a wait of no length goes to the system, and most calls come once a tick.
bool Workers::finish(std::chrono::milliseconds patience) {
    std::vector<LastStep> ready;
    {
        std::unique_lock lock(mutex);
        if (patience.count() > 0) allDone.wait_for(lock, patience, [this] { return unfinished == 0; });
        ready.swap(done);
    }
    for (auto& lastStep : ready) lastStep();
    return !ready.empty();
}
