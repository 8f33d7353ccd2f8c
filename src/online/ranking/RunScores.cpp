/*
 * Gathers the player's scores at the end of a run and posts them to their boards. runScores reads
 * the saved game into a list, and postAll sends that list entry by entry, then clears the ranking
 * cache. proudestCreature finds the creature that can be handed in with them.
 */
#include "online/ranking/RunScores.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "quests/Collections.h"

namespace {

// The list is taken by value, since the routine goes on after the caller's temporary is gone.
Routine postAll(std::vector<RankingScore> scores) {
    for (const RankingScore& score : scores) co_await hub().ranking->SubmitScore(score);
    // Only after the last score, or a list fetched in between could stay in the cache without it.
    hub().ranking->ClearRankingCache();
}

}  // namespace

// The first tier with a match decides, so one epic creature goes before fifty rare ones.
int proudestCreature() {
    const std::span<const int> tiers[]{CreatureRank_epic, CreatureRank_super, CreatureRank_rare, CreatureRank_nomal};
    for (const auto tier : tiers) {
        std::optional<std::pair<int, int>> best;  // how many, and which
        // An empty optional is less than any filled one, so the first match is always taken. Pairs
        // compare the count first and then the id: of (3, 12) and (3, 15), the second wins.
        for (const int uid : tier)
            if (contains(NowUseCreatureList, uid) && ItemList::ItemDataDic.contains(uid))
                best = std::max(best, std::optional(std::pair(itemCount(uid), uid)));
        if (best) return best->second;
    }
    return -1;
}

std::vector<RankingScore> runScores(std::int64_t playScore, int creature) {
    const SkillData& skills = saved().Skilldata;
    std::vector<RankingScore> scores{
        {Board::PlayScore, playScore},
        {Board::Money, ConvertToLongWithClamp(saved().Goodsdata.Me_isMoney)},
        {Board::Regression, saved().Characterdata.Me_Reg + 1},
        {Board::CostumeScore, GetTotalCos()},
        {Board::ItemScore, GetTotalItem()},
        {Board::Films, ConvertToLongWithClamp(skills.D_Netple)},
        {Board::Videos, ConvertToLongWithClamp(skills.D_Youtube)},
        {Board::Photos, ConvertToLongWithClamp(skills.D_Instar)},
        {Board::Posts, ConvertToLongWithClamp(skills.D_Twitter)},
        {Board::Games, ConvertToLongWithClamp(skills.D_Game)},
        {Board::House, saved().FurData.HouseLV + 1},
    };
    std::int64_t creatures = 0;
    // The score counts the creatures of all kinds, not just the one shown: 4, 0 and 3 make 7.
    for (const int uid : CreatureList) creatures += itemCount(uid);
    if (creature >= 0) scores.push_back({Board::Creatures, creatures, creature});
    return scores;
}

// The scores are read at the moment of this call, so later changes to the save don't alter what is
// posted.
Task<> postRunScores(std::int64_t playScore, int creature) { return postAll(runScores(playScore, creature)); }
