/*
 * Posts the player's scores and reads the boards through one cache. A post passes the sign-in
 * checks, then the comparison with the stored score in writeIfGoodEnough, and after a write the
 * board is dropped from the cache. A read answers from the cache or loads, sorts and stores the
 * top rows. The two meet in clearings, which keeps a load that was overtaken by a clearing out of
 * the cache.
 */
#include "online/ranking/RankingManager.h"

#include <nlohmann/json.hpp>

#include "data/save/DataManager.h"
#include "engine/base/Log.h"
#include "engine/platform/WallClock.h"
#include "hub/ControllCenter.h"
#include "online/account/CloudManager.h"
#include "online/ranking/RankingCleaner.h"

using nlohmann::json;

namespace {

constexpr std::size_t placesShown = 20;

std::string entryPath(const std::string& board, const std::string& user) { return "/rankings/" + board + "/" + user; }

// Null gives nothing, but a value of another type that isn't a number throws, which ends the post
// in the catch of TryUpdateRankingScoreAndClean.
std::optional<std::int64_t> wholeNumber(const json& value) {
    if (value.is_null()) return {};
    return value.get<std::int64_t>();
}

// An empty answer or a CloudError gives nothing, which the caller counts as 0.
RoutineOf<std::optional<std::int64_t>> GetScoreFromServer(std::string user, std::string board) {
    try {
        const std::string score = co_await askServer({"GET", entryPath(board, user) + "/score.json"});
        if (!score.empty()) co_return wholeNumber(json::parse(score));
    } catch (const CloudError& error) {
        logError(std::string("REST API 점수 조회 실패: ") + error.what());
    }
    co_return std::nullopt;
}

// In doubt there is.
RoutineOf<bool> hasRoomFor(std::string key, std::string board, int places) {
    try {
        // Greater sort keys are better, so the last ones in this order are the top places.
        const std::string path = fmt::format("/rankings/{}.json?orderBy=rankSort&last={}", board, places);
        const RankingList best = readBoard(board, co_await askServer({"GET", path}));
        // With 25 places, 24 rows mean that there is room; with 25 rows the new key has to be
        // greater than at least one of theirs.
        co_return std::ssize(best) != places ||
            std::ranges::any_of(best, [&](const RankingEntry& other) { return other.RankSort < key; });
    } catch (const std::exception& error) {
        logWarning(std::string("상위권 체크 실패. 저장은 계속 진행: ") + error.what());
        co_return true;
    }
}

json entryOf(const RankingScore& posted, std::int64_t timestamp) {
    const CharacterData& me = saved().Characterdata;
    // Without a creature, or on other boards, the look of the player's bird is sent under the same
    // name.
    const bool showsCreature = posted.creature >= 0 && (posted.board == Board::Creatures ||
                                                        posted.board == Board::Arena || posted.board == Board::Pets);
    json entry{{"score", posted.score},
               {"timestamp", timestamp},
               {"rankSort", CreateRankSort(posted.score, timestamp)},
               {"userName", me.Me_Name},
               {"bird", showsCreature ? posted.creature : me.Cos_isBird},
               {"hair", me.Cos_isMyHair},
               {"costume", me.Cos_isMyCostume},
               {"acc", me.Cos_isMyAcc}};
    if (const auto& pet = posted.pet)
        entry.update({{"petHead", pet->Head},
                      {"petCostume", pet->Costume},
                      {"petAcc", pet->Acc},
                      {"petLeg", pet->Leg},
                      {"petWing", pet->Wing}});
    return entry;
}

// An equal score keeps its time, and with it its place among equals.
RoutineOf<bool> writeIfGoodEnough(std::string user, RankingScore posted) {
    const std::string path = entryPath(posted.board, user) + ".json";
    const std::int64_t now = std::chrono::system_clock::to_time_t(wallClock().now());
    json old = json::parse(co_await askServer({"GET", path}));
    // Has to be noted before old["score"] below, because that access turns a null into an object.
    const bool newcomer = old.is_null();
    auto stored = wholeNumber(old["score"]);
    // A second, narrower request when the entry held no score.
    if (!stored) stored = co_await GetScoreFromServer(user, posted.board);
    // With 500 stored, 400 stops here, 500 goes on with its old time and 600 gets the present one.
    // No stored score counts as 0, so a negative one isn't posted by a newcomer.
    if (posted.score < stored.value_or(0)) {
        logInfo("기존 서버 점수가 더 높아서 업데이트 안함: " + posted.board);
        co_return false;
    }
    const std::int64_t timestamp =
        posted.score > stored.value_or(0) ? now : wholeNumber(old["timestamp"]).value_or(now);
    const std::string key = CreateRankSort(posted.score, timestamp);
    // Only newcomers are tested; whoever has an entry may replace it, even from below the counted
    // places.
    if (newcomer && !co_await hasRoomFor(key, posted.board, posted.maxRankCount)) {
        logInfo(fmt::format("랭킹 상위 {}위 안에 들지 못해 저장 안함: {}", posted.maxRankCount, posted.board));
        co_return false;
    }
    // Sent through the player's sign-in, unlike the reads. entryOf works out the same sort key
    // again from the same score and time.
    co_await hub().cloud->auth.ask({"PATCH", path, entryOf(posted, timestamp).dump()});
    logInfo(fmt::format("ranking updated: {} {}", posted.board, key));
    co_return true;
}

}  // namespace

Task<bool> RankingManager::SubmitScore(RankingScore score) {
    return TryUpdateRankingScoreAndClean(rankingUserId(), std::move(score));
}

RoutineOf<bool> RankingManager::TryUpdateRankingScoreAndClean(std::string user, RankingScore posted) {
    // Done first, since the path, the choice of creature and the cache all go by the normalized
    // name.
    posted.board = NormalizeGameMode(posted.board);
    if (!hub().cloud->EnsureCloudAuthenticated()) co_return false;
    if (user != hub().cloud->auth.user()) {
        logError("a score of somebody who isn't signed in");
        co_return false;
    }
    try {
        if (!co_await writeIfGoodEnough(user, posted)) co_return false;
    } catch (const std::exception& error) {
        logError(std::string("TryUpdateRankingScoreAndClean 예외 발생: ") + error.what());
        co_return false;
    }
    // The result is left aside: the score is already written, so a failed cleaning still ends in
    // true.
    if (posted.doClean) co_await RankingCleaner::RequestCleanRanking(posted.board, posted.maxRankCount);
    // Comes after the write; cleared earlier, the cache could be filled with the old rows again
    // while the write is under way.
    ClearRankingCache(posted.board);
    co_return true;
}

Task<std::optional<RankingList>> RankingManager::top20(const std::string& board) {
    // Hands over a string of its own, so the routine doesn't hold on to the caller's reference
    // while it waits.
    return LoadTop20Ranking(NormalizeGameMode(board));
}

RoutineOf<std::optional<RankingList>> RankingManager::LoadTop20Ranking(std::string board) {
    if (const RankingList* known = cached(board)) co_return *known;
    if (!hasServer()) co_return std::nullopt;
    try {
        // If a clearing raises this from 3 to 4 during the request, the caller still gets the rows
        // but they aren't cached, as they may be older than the write behind it. Clearing another
        // board has the same effect.
        const int clearingsBefore = clearings;
        RankingList rows = readBoard(board, co_await askServer({"GET", "/rankings/" + board + ".json"}));
        // Without the min, resize would fill a shorter board up to 20 with blank entries.
        rows.resize(std::min(rows.size(), placesShown));
        logInfo(fmt::format("랭킹 리스트 Count: {} / gameMode: {}", rows.size(), board));
        if (clearings == clearingsBefore) rankingCache[board] = rows;
        co_return rows;
    } catch (const std::exception& error) {
        logError(std::string("LoadTop20Ranking 예외 발생: ") + error.what());
        co_return std::nullopt;
    }
}

// The pointer leads into the cache and is good only until that board is cleared, so copy the list
// before waiting on anything.
const RankingList* RankingManager::cached(const std::string& board) const {
    const auto found = rankingCache.find(NormalizeGameMode(board));
    return found == rankingCache.end() ? nullptr : &found->second;
}

void RankingManager::ClearRankingCache() {
    rankingCache.clear();
    ++clearings;
}

void RankingManager::ClearRankingCache(const std::string& board) {
    rankingCache.erase(NormalizeGameMode(board));
    // Counted even if the board wasn't cached, because a load of it may be under way.
    ++clearings;
}
