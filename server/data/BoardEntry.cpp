#include "server/data/BoardEntry.h"

#include <fmt/format.h>

#include <algorithm>
#include <nlohmann/json.hpp>
#include <utility>

namespace server {

namespace {

template <class Integer>
bool isWhole(const Json& value) {
    if (value.is_number_unsigned()) return std::in_range<Integer>(value.get<std::uint64_t>());
    return value.is_number_integer() && std::in_range<Integer>(value.get<std::int64_t>());
}

bool isShortText(const Json& value) { return value.is_string() && isPlainText(value.get<std::string>(), 64); }

const std::map<std::string, bool (*)(const Json&)> members{
    {"score", isWhole<std::int64_t>},   {"timestamp", isWhole<std::int64_t>},
    {"rankSort", isShortText},          {"userName", isShortText},
    {"bird", isWhole<std::int32_t>},    {"hair", isWhole<std::int32_t>},
    {"costume", isWhole<std::int32_t>}, {"acc", isWhole<std::int32_t>},
    {"petHead", isWhole<std::int32_t>}, {"petCostume", isWhole<std::int32_t>},
    {"petAcc", isWhole<std::int32_t>},  {"petLeg", isWhole<std::int32_t>},
    {"petWing", isWhole<std::int32_t>},
};

}  // namespace

std::string CreateRankSort(std::int64_t score, std::int64_t timestamp) {
    constexpr std::int64_t latest = 9'999'999'999;
    return fmt::format("{:020}_{:010}", std::max<std::int64_t>(score, 0),
                       latest - std::clamp<std::int64_t>(timestamp, 0, latest));
}

std::string rankSortOf(const Json& entry) {
    return CreateRankSort(entry.value("score", std::int64_t{0}),
                          entry.value("timestamp", std::numeric_limits<std::int64_t>::max()));
}

bool isMemberOfEntry(const std::string& name, const Json& value) {
    const auto known = members.find(name);
    return known != members.end() && known->second(value);
}

bool isBoardEntry(const Json& entry) {
    if (!entry.is_object()) return false;
    for (auto& member : entry.items())
        if (!isMemberOfEntry(member.key(), member.value())) return false;
    return !entry.contains("rankSort") || entry["rankSort"] == rankSortOf(entry);
}

}  // namespace server
