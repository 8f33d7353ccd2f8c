/*
 * Reports small talk as waiting while WeekSTalk is unset and a listed talk is below step 5.
 */
#include "university/SmallTalkManager.h"

#include "data/save/DataManager.h"

bool SmallTalkManager::waits() {
    constexpr int finished = 5;
    const ClubData& board = saved().ClubData;
    return !board.WeekSTalk &&
           std::ranges::any_of(NowUseIndex, [&](int talk) { return board.STalk_step.at(talk) < finished; });
}
