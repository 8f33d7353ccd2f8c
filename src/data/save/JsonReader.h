/*
 * Fills records, lists and dictionaries from parsed JSON, choosing by the type of the target at
 * compile time. Records go member by member and call fromJson again for each. A value that doesn't
 * fit is passed over rather than thrown, so older files still load and new members keep their
 * defaults.
 */
#pragma once

// Records and dictionaries from JSON. For .cpp files only: the JSON library is slow to compile.

#include <cmath>
#include <concepts>
#include <limits>
#include <nlohmann/json.hpp>
#include <string>
#include <utility>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

using Json = nlohmann::ordered_json;

template <std::integral Whole>
bool wholeFromJson(const Json& json, Whole& number) {
    auto take = [&](auto stored) {
        bool fits = std::in_range<Whole>(stored);
        if (fits) number = static_cast<Whole>(stored);
        return fits;
    };
    // Asked first, since is_number_integer is true for unsigned numbers as well, and those above
    // the signed range would be misread.
    if (json.is_number_unsigned()) return take(json.get<std::uint64_t>());
    if (json.is_number_integer()) return take(json.get<std::int64_t>());
    double stored = json.is_number() ? json.get<double>() : NAN;
    // Fractions are cut off: 3.7 gives 3. The bound lies just below the 64-bit limit, beyond which
    // the cast is undefined, and NAN fails it, which refuses all that is no number.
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
        if (json.is_boolean()) value = json.get<bool>();
        return json.is_boolean();
    } else if constexpr (std::integral<Value>) {
        return wholeFromJson(json, value);
    } else if constexpr (std::floating_point<Value>) {
        // Refuses what the type can't hold, such as 1e39 for a float.
        bool fits = json.is_number() && std::abs(json.get<double>()) <= std::numeric_limits<Value>::max();
        if (fits) value = json.get<Value>();
        return fits;
    } else if constexpr (std::derived_from<Value, std::string>) {
        if (json.is_string()) value = json.get<std::string>();
        return json.is_string();
    } else if constexpr (IsArray<Value>) {
        // A shorter list sets only the first elements, and surplus ones are ignored, so an array
        // may change its length between saves.
        for (std::size_t i = 0; json.is_array() && i < std::min(json.size(), value.size()); ++i)
            fromJson(json[i], value[i]);
        return json.is_array();
    } else {
        if (!json.is_array()) return false;
        value.clear();
        for (auto& stored : json) {
            typename Value::value_type element{};
            // An element that doesn't fit still takes its place, so that the others keep their
            // index: [1, "x", 3] gives 1, 0, 3 for whole numbers.
            fromJson(stored, element);
            value.push_back(std::move(element));
        }
        return true;
    }
}

template <class Key, class Value>
bool fromJson(const Json& json, Dictionary<Key, Value>& dictionary) {
    // Cleared even when "data" is missing, so "{}" empties a dictionary.
    dictionary.clear();
    auto entries = json.find("data");
    if (entries == json.end()) return false;
    for (auto& entry : *entries) {
        Key key{};
        // Entries without a usable key are skipped. When a key comes twice, the later value
        // replaces the earlier one entirely but keeps its place in the order.
        if (entry.contains("Key") && fromJson(entry["Key"], key))
            fromJson(entry.value("Value", Json()), dictionary[key] = Value());
    }
    return true;
}
