/*
 * Accepts a score for a named board, but goes straight to NOT_BUILT without using it.
 */
#pragma once

#include <cstdint>
#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The boards.
class RankingManager : public Component {
   public:
    void TryUpdateRankingScoreAndClean(std::string user, std::int64_t score, std::string board, int places) {
        NOT_BUILT();
    }
};
