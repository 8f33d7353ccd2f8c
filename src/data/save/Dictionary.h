#pragma once

#include <cstddef>
#include <list>
#include <unordered_map>
#include <utility>

// Values by key, in the order in which the keys came. A value keeps its address until it is erased.
template <class Key, class Value>
class Dictionary {
    using Entries = std::list<std::pair<const Key, Value>>;

   public:
    Dictionary() = default;
    Dictionary(Dictionary&&) = default;
    Dictionary& operator=(Dictionary&&) = default;

    // Adds the key when it is new
    Value& operator[](const Key& key) {
        auto [place, added] = places_.try_emplace(key);
        if (added) place->second = entries_.emplace(entries_.end(), key, Value());
        return place->second->second;
    }

    // Empty when there is none
    Value* find(const Key& key) {
        auto place = places_.find(key);
        return place == places_.end() ? nullptr : &place->second->second;
    }

    bool contains(const Key& key) const { return places_.contains(key); }

    void erase(const Key& key) {
        auto place = places_.find(key);
        if (place == places_.end()) return;
        entries_.erase(place->second);
        places_.erase(place);
    }

    void clear() {
        entries_.clear();
        places_.clear();
    }

    std::size_t size() const { return entries_.size(); }
    bool empty() const { return entries_.empty(); }

    auto begin() { return entries_.begin(); }
    auto end() { return entries_.end(); }
    auto begin() const { return entries_.begin(); }
    auto end() const { return entries_.end(); }

   private:
    Entries entries_;
    std::unordered_map<Key, typename Entries::iterator> places_;
};
