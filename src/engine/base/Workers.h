#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <mutex>
#include <queue>
#include <thread>
#include <vector>

// Other threads that work for the main one. What a piece of work returns is its last step: it runs on the main thread,
// at the next finish().
class Workers {
   public:
    using LastStep = std::function<void()>;
    using Work = std::function<LastStep()>;

    Workers() = default;
    ~Workers();

    void add(Work work);
    bool finish(std::chrono::milliseconds patience);  // waits until all is done; false when there was nothing

   private:
    void run();

    std::mutex mutex;
    std::condition_variable added, allDone;
    std::queue<Work> waiting;
    std::vector<LastStep> done;
    std::size_t unfinished = 0;  // those that wait, and those that are being worked at
    bool closing = false;
    std::vector<std::thread> threads;
};
