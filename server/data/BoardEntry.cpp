#include "server/data/BoardEntry.h"

#include <nlohmann/json.hpp>
#include <utility>

namespace server {

namespace {

template <class Integer>
bool isWhole(const Json& value) {
    if (value.is_number_unsigned()) return std::in_range<Integer>(value.get<std::uint64_t>());
    return value.is_number_integer() && std::in_range<Integer>(value.get<std::int64_t>());
}

bool isName(const Json& value) { return value.is_string() && isPlainText(value.get<std::string>(), 64); }

// Twenty digits of the score, an underscore, ten digits of the time
bool isSortKey(const Json& value) {
    const std::string key = value.is_string() ? value.get<std::string>() : "";
    constexpr auto digits = "0123456789";
    return key.size() == 31 && key[20] == '_' && key.find_first_not_of(digits) == 20 &&
           key.find_last_not_of(digits) == 20;
}

const std::map<std::string, bool (*)(const Json&)> members{
    {"score", isWhole<std::int64_t>},
    {"timestamp", isWhole<std::int64_t>},
    {"rankSort", isSortKey},
    {"userName", isName},
    {"bird", isWhole<std::int32_t>},
    {"hair", isWhole<std::int32_t>},
    {"costume", isWhole<std::int32_t>},
    {"acc", isWhole<std::int32_t>},
    {"petHead", isWhole<std::int32_t>},
    {"petCostume", isWhole<std::int32_t>},
    {"petAcc", isWhole<std::int32_t>},
    {"petLeg", isWhole<std::int32_t>},
    {"petWing", isWhole<std::int32_t>},
};

}  // namespace

bool isBoardEntry(const Json& entry) {
    if (!entry.is_object()) return false;
    for (auto& member : entry.items()) {
        const auto known = members.find(member.key());
        if (known == members.end() || !known->second(member.value())) return false;
    }
    return true;
}

}  // namespace server
