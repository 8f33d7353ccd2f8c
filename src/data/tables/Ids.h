#pragma once

#include <algorithm>
#include <array>
#include <initializer_list>
#include <span>

struct IdRange {
    int first, last;
    constexpr IdRange(int id) : first(id), last(id) {}
    constexpr IdRange(int first, int last) : first(first), last(last) {}
};

// A fixed list of numbers: ids<5>({7, {11, 14}}). Does not compile when there are more or fewer than stated.
template <std::size_t Count>
consteval std::array<int, Count> ids(std::initializer_list<IdRange> ranges) {
    std::array<int, Count> list{};
    std::size_t size = 0;
    for (IdRange range : ranges)
        for (int id = range.first; id <= range.last; ++id) list.at(size++) = id;
    if (size != Count) throw "fewer numbers than stated";
    return list;
}

constexpr bool contains(std::span<const int> list, int id) { return std::ranges::find(list, id) != list.end(); }
