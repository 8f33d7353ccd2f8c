/*
 * Sends upkeep requests for the boards under the operator's token. One routine asks the server to
 * clean a board and turns the outcome into true or false. The two others share mendAll, which
 * reads a whole board, lets a Mend function work out what each entry needs and sends all of it as
 * one patch.
 */
#include "online/ranking/RankingCleaner.h"

#include <nlohmann/json.hpp>

#include "engine/base/Log.h"
#include "online/ranking/RankingEntry.h"
#include "online/service/ServerCall.h"

using nlohmann::json;

namespace {

using Mend = json (*)(const json& entry);  // the members that an entry needs anew

// The strings are taken by value, since a routine that waits can outlive its caller's arguments.
Routine mendAll(std::string board, Mend mend) {
    const std::string path = "/rankings/" + NormalizeGameMode(board) + ".json";
    const json entries = json::parse(co_await askServer({"GET", path}));
    if (entries.is_null()) co_return logWarning("랭킹 데이터가 존재하지 않습니다: " + board);
    json batch;
    for (auto& entry : entries.items()) {
        // A null from mend means that the entry is fine: it has no items, so the inner loop adds
        // nothing.
        const json members = mend(entry.value());
        // Keys such as "u1/timestamp" name single members, so the batch doesn't have to carry
        // whole entries.
        for (auto& member : members.items()) batch[entry.key() + "/" + member.key()] = member.value();
    }
    // If nothing needed mending, batch is still null, which counts as empty, and no request is
    // sent.
    if (!batch.empty()) co_await askServer({"PATCH", path, batch.dump(), operatorToken()});
    logInfo(fmt::format("mended {} members of {}", batch.size(), board));
}

// The time is part of the sort key, so the server takes them together.
json stamped(const json& entry, std::int64_t timestamp) {
    return {{"timestamp", timestamp}, {"rankSort", CreateRankSort(entry.value("score", std::int64_t{0}), timestamp)}};
}

// Time 0 stands for an unknown time, which GetTimestampForSort puts behind every real one among
// equal scores.
json missingTimestamp(const json& entry) { return entry.contains("timestamp") ? json() : stamped(entry, 0); }

// Works the key out again and compares. An entry without a key yields null, which never equals the
// right one, so it is mended too; an entry without a score is left alone.
json wrongSortKey(const json& entry) {
    if (!entry.contains("score")) return {};
    const json right = stamped(entry, entry.value("timestamp", RankingEntry::NO_TIMESTAMP_SORT_VALUE));
    return entry.value("rankSort", json()) == right["rankSort"] ? json() : right;
}

}  // namespace

RoutineOf<bool> RankingCleaner::RequestCleanRanking(std::string gameMode, int maxRankCount) {
    const json wish{{"gameMode", gameMode}, {"maxRankCount", maxRankCount}};
    try {
        const std::string answer = co_await askServer({"POST", "/cleanRankings", wish.dump(), operatorToken()});
        logInfo("[RankingCleaner] 랭킹 정리 성공: " + answer);
        co_return true;
    } catch (const CloudError& error) {
        // Only a CloudError becomes false; other exceptions pass on to the caller.
        logError(std::string("[RankingCleaner] 랭킹 정리 실패: ") + error.what());
        co_return false;
    }
}

Routine RankingCleaner::AddTimestampToExistingData(std::string gameMode) { return mendAll(gameMode, missingTimestamp); }
Routine RankingCleaner::AddRankSortToExistingData(std::string gameMode) { return mendAll(gameMode, wrongSortKey); }
