/*
 * Turns the JSON of a board into a sorted list of entries. readBoard parses the text and gives
 * each object in it to readEntry, whose helpers put a fallback in place of a number that is
 * missing, of the wrong type or out of range. Names of boards are normalized here too, so that
 * paths and cache keys agree.
 */
#include "online/ranking/RankingEntry.h"

#include <unicode/unistr.h>

#include <nlohmann/json.hpp>

#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "data/texts/T.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/PlayerName.h"
#include "server/base/Input.h"

using nlohmann::json;

namespace {

// Zero and negative times count as unknown and become the largest value, which sorts last among
// equal scores.
std::int64_t GetTimestampForSort(std::int64_t timestamp) {
    return timestamp > 0 ? timestamp : RankingEntry::NO_TIMESTAMP_SORT_VALUE;
}

// Fractions go through the clamp and whole numbers don't: 12.9 becomes 12 and -3.5 becomes 0, but
// -3 stays -3.
std::int64_t numberIn(const json& entry, const char* name, std::int64_t otherwise) {
    const auto member = entry.find(name);
    if (member == entry.end() || !member->is_number()) return otherwise;
    return member->is_number_float() ? ConvertToLongWithClamp(member->get<double>()) : member->get<std::int64_t>();
}

// One of so many, or else the first
int lookIn(const json& entry, const char* name, int count) {
    // Compared at full width before the cast. With a count of 20, 19 is kept while 20 and -1
    // become 0.
    const std::int64_t look = numberIn(entry, name, 0);
    return look >= 0 && look < count ? static_cast<int>(look) : 0;
}

int creatureIn(const json& entry) {
    const auto known = std::ranges::find(CreatureList, numberIn(entry, "bird", 0));
    return known == CreatureList.end() ? 0 : *known;
}

// A missing part reads as -1, and the clamp makes the value fit an int before it is narrowed. The
// pet is taken whole or not at all: if pets() doesn't know the look, the entry has none.
std::optional<RankingPetVisualData> petIn(const json& entry) {
    const auto part = [&](const char* name) {
        return int(std::clamp<std::int64_t>(numberIn(entry, name, -1), -1, INT_MAX));
    };
    const RankingPetVisualData pet{part("petHead"), part("petCostume"), part("petAcc"), part("petLeg"),
                                   part("petWing")};
    if (!pets().knows(lookOf(pet))) return {};
    return pet;
}

// No longer than a player can type it
std::string nameIn(const json& entry) {
    constexpr int longest = 10;
    const PlayerName name(server::textIn(entry, "userName"));
    std::string cut;
    // The ten are UTF-16 units, not bytes, so ten Korean syllables fit. A shorter name comes
    // through whole.
    icu::UnicodeString::fromUTF8(name.text).tempSubString(0, longest).toUTF8String(cut);
    return cut.empty() ? T::S2(105) : cut;  // “unknown”
}

RankingEntry readEntry(const std::string& board, const std::string& user, const json& entry) {
    const bool showsCreature = board == Board::Creatures || board == Board::Arena;
    return {.UserId = user,
            .UserName = nameIn(entry),
            .Score = numberIn(entry, "score", 0),
            .Hair = lookIn(entry, "hair", HairCountMax),
            .Costume = lookIn(entry, "costume", CosCountMax),
            .Acc = lookIn(entry, "acc", AccCountMax),
            .Bird = showsCreature ? creatureIn(entry) : lookIn(entry, "bird", birds().looks()),
            .Pet = petIn(entry),
            .Timestamp = numberIn(entry, "timestamp", RankingEntry::NO_TIMESTAMP_SORT_VALUE),
            .RankSort = server::textIn(entry, "rankSort")};
}

}  // namespace

PetLook lookOf(const RankingPetVisualData& pet) {
    return {.head = pet.Head, .body = pet.Costume, .leg = pet.Leg, .wing = pet.Wing, .accessory = pet.Acc};
}

std::string NormalizeGameMode(const std::string& board) {
    if (board.empty()) return Board::Unnamed;
    return board == "PetContest" ? Board::Pets : board;
}

RankingList readBoard(const std::string& board, const std::string& text) {
    // Throws when the text isn't JSON. A null, as for a board with no entries, gives an empty
    // list.
    const json all = json::parse(text);
    RankingList rows;
    for (auto& member : all.items())
        if (all.is_object() && member.value().is_object())
            rows.push_back(readEntry(board, member.key(), member.value()));
    // Higher scores come first, and among equals the earlier time: 100 at time 5, 100 at 3 and 120
    // at 9 become 120, then 100 at 3, then 100 at 5.
    std::ranges::stable_sort(rows, [](const RankingEntry& one, const RankingEntry& other) {
        if (one.Score != other.Score) return one.Score > other.Score;
        return GetTimestampForSort(one.Timestamp) < GetTimestampForSort(other.Timestamp);
    });
    return rows;
}

std::int64_t ConvertToLongWithClamp(double value) {
    // 2 to the 63rd is the first double too large for the type, and casting it would be undefined.
    // NaN fails both comparisons and ends as 0, as negative values do.
    if (value >= 0x1p63) return std::numeric_limits<std::int64_t>::max();
    return value > 0 ? static_cast<std::int64_t>(value) : 0;
}
