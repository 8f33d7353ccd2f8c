#include "engine/base/Workers.h"

#include <SDL_thread.h>

Workers::~Workers() {
    {
        std::lock_guard lock(mutex);
        closing = true;
    }
    changed.notify_all();
    for (auto& thread : threads) thread.join();
}

void Workers::add(Work work) {
    if (threads.empty()) {
        const int count = std::clamp(static_cast<int>(std::thread::hardware_concurrency()) - 1, 1, 4);
        for (int i = 0; i < count; ++i) threads.emplace_back([this] { run(); });
    }
    {
        std::lock_guard lock(mutex);
        waiting.push(std::move(work));
    }
    changed.notify_all();
}

void Workers::run() {
    std::unique_lock lock(mutex);
    while (true) {
        changed.wait(lock, [this] { return closing || !waiting.empty(); });
        if (closing) break;
        auto work = std::move(waiting.front());
        waiting.pop();
        ++working;
        lock.unlock();
        auto lastStep = work();
        lock.lock();
        done.push_back(std::move(lastStep));
        --working;
        changed.notify_all();
    }
    SDL_TLSCleanup();  // the last error that SDL told this thread
}

bool Workers::finish(std::chrono::milliseconds patience) {
    std::vector<LastStep> ready;
    {
        std::unique_lock lock(mutex);
        changed.wait_for(lock, patience, [this] { return waiting.empty() && working == 0; });
        ready.swap(done);
    }
    for (auto& lastStep : ready) lastStep();
    return !ready.empty();
}
