#pragma once

#include "engine/scene/Object.h"
#include "online/ranking/RankingEntry.h"

struct RankingBoard;

// A row of a board: the place, the player, the score, and a bird, a creature or a pet.
//     cell.get<RankingObj>().RankingObjFirstSetting(rankingBoard(Board::Arena), index + 1, rows[index]);
class RankingObj : public Component {
   public:
    void RankingObjFirstSetting(const RankingBoard& board, int place, const RankingEntry& entry);

    void bind(Binder& b) override;
    void tick() override;

   private:
    void showBird();

    int bird = 0;  // its look
    int frame = 0;

    Ref<class Box> BG;
    Ref<class Text> text_index, text_name, text_score;
    Ref<class isMeState> Me;
    Ref<class Image> birdPicture, Creatrue, trsPetOb;
};
