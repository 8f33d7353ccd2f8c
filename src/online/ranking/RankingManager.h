#pragma once

#include <map>

#include "engine/scene/Component.h"
#include "online/ranking/RankingEntry.h"

// What goes on a board beside the player's name and look
struct RankingScore {
    std::string board;
    std::int64_t score = 0;
    int creature = -1;  // takes the bird's place on the boards of creatures, the arena and pets
    std::optional<RankingPetVisualData> pet = {};
    int maxRankCount = 25;  // a newcomer has to beat the last of so many
    bool doClean = false;   // has the server drop all below them, which only its operator may
};

// The boards, and the one cache that all their readers share. Nothing here throws or tells the player anything.
//     const bool written = co_await hub().ranking->SubmitScore({Board::Arena, damage, creature});
//     if (const auto rows = co_await hub().ranking->top20(Board::Arena)) show(*rows);
class RankingManager : public Component {
   public:
    // As the player's account, or else anonymously. False when nobody is signed in, the score is too low or the server
    // fails. A board that was written is read anew.
    Task<bool> SubmitScore(RankingScore score);
    RoutineOf<bool> TryUpdateRankingScoreAndClean(std::string user, RankingScore score);

    // From the cache, or else from the server; nothing when that fails
    Task<std::optional<RankingList>> top20(const std::string& board);
    const RankingList* cached(const std::string& board) const;
    void ClearRankingCache();
    void ClearRankingCache(const std::string& board);

   private:
    RoutineOf<std::optional<RankingList>> LoadTop20Ranking(std::string board);

    std::map<std::string, RankingList> rankingCache;
    int clearings = 0;  // what was asked for before one of them isn't cached
};
