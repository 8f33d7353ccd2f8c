#pragma once

#include <cstdint>
#include <random>
#include <utility>
#include <vector>

// Dice. The same seed gives the same numbers everywhere.
class Random {
   public:
    explicit Random(std::uint64_t seed);
    ~Random();

    int below(int top) { return between(0, top); }
    int between(int lowest, int top);  // never the top itself; the lowest when there is nothing between
    float real(float lowest, float highest);
    bool chance(float share) { return real(0, 1) < share; }

    template <class T>
    void shuffle(std::vector<T>& list) {
        for (int last = static_cast<int>(list.size()) - 1; last > 0; --last)
            std::swap(list[last], list[below(last + 1)]);
    }

   private:
    std::mt19937_64 source;
};

Random& dice();
