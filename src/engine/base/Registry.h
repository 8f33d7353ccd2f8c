#pragma once

#include <fmt/format.h>

#include <map>
#include <stdexcept>

#include "engine/base/Log.h"

// Numbers or names, each with what it leads to. The feature that owns a number adds it; a number has one owner.
template <class Key, class Entry>
class Registry {
   public:
    explicit Registry(const char* name) : name(name) {}

    void add(Key key, Entry entry) {
        if (!entries.try_emplace(key, std::move(entry)).second) logError(describe(key) + " is taken");
    }
    const Entry* find(const Key& key) const {
        auto place = entries.find(key);
        return place == entries.end() ? nullptr : &place->second;
    }
    const Entry& at(const Key& key) const {
        if (const Entry* entry = find(key)) return *entry;
        throw std::out_of_range("nobody has registered " + describe(key));
    }
    const std::map<Key, Entry>& all() const { return entries; }

    // For the log: "notice 12"
    std::string describe(const Key& key) const {
        if constexpr (std::is_enum_v<Key>) return fmt::format("{} {}", name, static_cast<int>(key));
        else return fmt::format("{} {}", name, key);
    }

   private:
    const char* name;
    std::map<Key, Entry> entries;
};
