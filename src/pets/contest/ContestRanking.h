#pragma once

#include <optional>

#include "engine/scene/Object.h"
#include "online/ranking/RankingManager.h"

struct PetData;

// The contest's best twenty, and the way onto that board.
class ContestRanking : public Component {
   public:
    // One result goes up at a time, also when the panel is closed. Of those that come meanwhile, the best is next.
    void UploadPetRanking(int step, const PetData& pet);

    void bind(Binder& b) override;
    void shown() override { PetContestRankingSetting(); }

   private:
    void PetContestRankingSetting();
    Routine upload();

    std::optional<RankingScore> waiting;
    Running uploading;

    Ref<class RankingRows> rows;
};
