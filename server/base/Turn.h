#pragma once

#include <atomic>
#include <semaphore>

namespace server {

// For work that takes long: so many threads do it at a time and so many wait, so that the server's others stay free.
class Turns {
   public:
    Turns(int atOnce, int waiting) : free(atOnce), most(atOnce + waiting) {}

   private:
    friend class Turn;

    std::counting_semaphore<> free;
    std::atomic<int> asked = 0;
    const int most;
};

// Whoever comes beyond that has no turn.
class Turn {
   public:
    explicit Turn(Turns& turns) : turns(turns), taken(++turns.asked <= turns.most) {
        if (taken) turns.free.acquire();
    }
    ~Turn() {
        if (taken) turns.free.release();
        --turns.asked;
    }
    Turn(const Turn&) = delete;
    Turn& operator=(const Turn&) = delete;

    explicit operator bool() const { return taken; }

   private:
    Turns& turns;
    const bool taken;
};

}  // namespace server
