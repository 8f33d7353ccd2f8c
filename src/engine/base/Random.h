#pragma once

#include <cstdint>
#include <random>
#include <ranges>
#include <utility>
#include <vector>

// Dice. The same seed gives the same numbers everywhere.
class Random {
   public:
    explicit Random(std::uint64_t seed);
    ~Random();

    void seed(std::uint64_t seed) { source.seed(seed); }

    int below(int top) { return between(0, top); }
    int between(int lowest, int top);  // never the top itself; the lowest when there is nothing between
    float real(float lowest, float highest);
    bool chance(float likely) { return real(0, 1) < likely; }

    // Any entry of a list that isn't empty
    template <std::ranges::random_access_range List>
    auto oneOf(const List& list) {
        return std::ranges::begin(list)[below(static_cast<int>(std::ranges::size(list)))];
    }
    template <class T>
    T oneOf(std::initializer_list<T> list) {
        return list.begin()[below(static_cast<int>(list.size()))];
    }

    // The position of one of the weights, each as likely as it is heavy
    template <std::ranges::range Weights = std::initializer_list<double>>
    int weighted(const Weights& weights) {
        double left = 0;
        for (double weight : weights) left += weight;
        left *= share();
        int position = 0;
        for (double weight : weights) {
            if ((left -= weight) < 0) return position;
            ++position;
        }
        return position - 1;
    }

    template <class T>
    void shuffle(std::vector<T>& list) {
        for (int last = static_cast<int>(list.size()) - 1; last > 0; --last)
            std::swap(list[last], list[below(last + 1)]);
    }

   private:
    double share() { return static_cast<double>(source() >> 11) * 0x1p-53; }  // below 1

    std::mt19937_64 source;
};

Random& dice();
