#pragma once

#include <atomic>
#include <semaphore>

namespace server {

// For work that takes long: so many threads do it at a time and so many wait, so that the server's others stay free.
// Whoever comes beyond that has no turn.
template <class Work, int atOnce, int waiting>
class Turn {
   public:
    Turn() {
        if (taken) turns.acquire();
    }
    ~Turn() {
        if (taken) turns.release();
        --asked;
    }
    Turn(const Turn&) = delete;
    Turn& operator=(const Turn&) = delete;

    explicit operator bool() const { return taken; }

   private:
    static inline std::counting_semaphore turns{atOnce};
    static inline std::atomic<int> asked = 0;

    const bool taken = ++asked <= atOnce + waiting;
};

}  // namespace server
