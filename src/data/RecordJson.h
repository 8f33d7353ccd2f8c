/*
 * Converts values to ordered JSON and back, choosing the treatment at compile time by type and
 * descending into members and elements. Records go by the field names from MEMBERS, dictionaries
 * become a list of pairs under data. Writing insists on a complete member list, while reading
 * ignores the results of nested values, so one misfit does not stop the rest.
 */
#pragma once

// Records and dictionaries as JSON. For .cpp files only: the JSON library is slow to compile.

#include <charconv>
#include <cmath>
#include <concepts>
#include <limits>
#include <nlohmann/json.hpp>
#include <string>
#include <utility>

#include "data/Dictionary.h"
#include "data/Members.h"

using Json = nlohmann::ordered_json;

template <class Value>
concept IsRecord = requires { Value::memberNames; };

// Holds for std::array, whose length is fixed: fromJson fills it in place, where it would clear a
// vector.
template <class Value>
concept IsArray = requires { std::tuple_size<Value>::value; };

// The size that a record would have if it had just these members
template <class... Member>
consteval std::size_t sizeWith(std::tuple<Member&...>*) {
    std::size_t size = 0;
    std::size_t widest = 1;
    auto place = [&](std::size_t bytes, std::size_t alignment) {
        // Rounds up to the member's alignment, then adds its bytes: an int of 4 after a bool
        // starts at 4 and ends at 8.
        size = (size + alignment - 1) / alignment * alignment + bytes;
        widest = std::max(widest, alignment);
    };
    (place(sizeof(Member), alignof(Member)), ...);
    // Pads the end as the compiler does: 9 bytes with a widest alignment of 8 make 16.
    place(0, widest);
    return size;
}

template <class Content>
Json toJson(const NullWhenEmpty<Content>& content);

template <class Key, class Value>
Json toJson(const Dictionary<Key, Value>& dictionary);

// The double that is written with the same few digits as the number itself: 0.1, not 0.10000000149011612
inline double shortest(float number) {
    char digits[32];
    auto end = std::to_chars(digits, std::end(digits), number).ptr;
    double same = number;
    std::from_chars(digits, end, same);
    return same;
}

template <class Value>
Json toJson(const Value& value) {
    if constexpr (IsRecord<Value>) {
        using Members = decltype(value.members());
        // A forgotten field makes the record larger than its list and stops the build. The order
        // in the list counts too, since padding depends on it.
        static_assert(sizeWith(static_cast<Members*>(nullptr)) == sizeof(Value), "a field is missing in MEMBERS");
        Json object = Json::object();
        forEachMember(value, [&](std::string_view name, auto& member) { object.emplace(name, toJson(member)); });
        return object;
    } else if constexpr (std::same_as<Value, float>) {
        return shortest(value);
    } else if constexpr (std::is_arithmetic_v<Value> || std::same_as<Value, std::string>) {
        return value;
    } else {
        Json list = Json::array();
        for (const auto& element : value) list.push_back(toJson(element));
        return list;
    }
}

template <class Content>
Json toJson(const NullWhenEmpty<Content>& content) {
    // The cast picks the conversion for the plain content; without it this overload would call
    // itself forever.
    return content.empty() ? Json() : toJson(static_cast<const Content&>(content));
}

template <class Key, class Value>
Json toJson(const Dictionary<Key, Value>& dictionary) {
    Json entries = Json::array();
    for (auto& [key, value] : dictionary) entries.push_back({{"Key", key}, {"Value", toJson(value)}});
    return {{"data", std::move(entries)}};
}

template <std::integral Whole>
bool wholeFromJson(const Json& json, Whole& number) {
    auto take = [&](auto stored) {
        // Compares by true value, so -1 for an unsigned type or 300 for an 8-bit one is refused
        // and the number stays.
        bool fits = std::in_range<Whole>(stored);
        if (fits) number = static_cast<Whole>(stored);
        return fits;
    };
    // Asked first, because is_number_integer also holds for unsigned numbers, and the largest do
    // not fit into int64.
    if (json.is_number_unsigned()) return take(json.get<std::uint64_t>());
    if (json.is_number_integer()) return take(json.get<std::int64_t>());
    double stored = json.is_number() ? json.get<double>() : NAN;
    // Fractions are cut towards zero, 2.7 to 2. NAN, standing for anything but a number, fails the
    // comparison, and the bound keeps the cast within int64.
    return std::abs(stored) < 9e18 && take(static_cast<std::int64_t>(stored));
}

// Takes what fits. What is missing in the file, or of another kind there, stays as it was; false when that is all.
template <class Value>
bool fromJson(const Json& json, Value& value) {
    if constexpr (IsRecord<Value>) {
        forEachMember(value, [&](std::string_view name, auto& member) {
            auto stored = json.find(name);
            if (stored != json.end()) fromJson(*stored, member);
        });
        return json.is_object();
    } else if constexpr (std::same_as<Value, bool>) {
        // Must stand before the integral branch, as bool is an integral type too.
        if (json.is_boolean()) value = json.get<bool>();
        return json.is_boolean();
    } else if constexpr (std::integral<Value>) {
        return wholeFromJson(json, value);
    } else if constexpr (std::floating_point<Value>) {
        // Refuses what would overflow, such as 1e39 for a float.
        bool fits = json.is_number() && std::abs(json.get<double>()) <= std::numeric_limits<Value>::max();
        if (fits) value = json.get<Value>();
        return fits;
    } else if constexpr (std::derived_from<Value, std::string>) {
        // Covers NullWhenEmpty texts as well; a null in the file leaves them unchanged.
        if (json.is_string()) value = json.get<std::string>();
        return json.is_string();
    } else if constexpr (IsArray<Value>) {
        // A shorter list leaves the remaining elements alone, and surplus ones in the file are
        // ignored.
        for (std::size_t i = 0; json.is_array() && i < std::min(json.size(), value.size()); ++i)
            fromJson(json[i], value[i]);
        return json.is_array();
    } else {
        if (!json.is_array()) return false;
        value.clear();
        for (auto& stored : json) {
            typename Value::value_type element{};
            // An element that does not fit keeps its default and its place: 1, "x", 3 read as ints
            // gives 1, 0, 3.
            fromJson(stored, element);
            value.push_back(std::move(element));
        }
        return true;
    }
}

template <class Key, class Value>
bool fromJson(const Json& json, Dictionary<Key, Value>& dictionary) {
    // Cleared before data is looked for, so without it the dictionary ends up empty.
    dictionary.clear();
    auto entries = json.find("data");
    if (entries == json.end()) return false;
    for (auto& entry : *entries) {
        Key key{};
        // Skips an entry without a usable key. One without a Value still creates its key, with a
        // default value.
        if (entry.contains("Key") && fromJson(entry["Key"], key))
            fromJson(entry.value("Value", Json()), dictionary[key]);
    }
    return true;
}
