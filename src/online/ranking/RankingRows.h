#pragma once

#include "engine/scene/Object.h"

struct RankingBoard;

// The best twenty of a board, or a few words on why there are none:
//     <vbox id="Rows" use="online/ranking-rows" grow=""/>        rows->show(rankingBoard(Board::Pets));
class RankingRows : public Component {
   public:
    // Now, and whenever the rows are shown again.
    // A board that is still on its way is no longer waited for: it goes to the cache only.
    void show(const RankingBoard& board);

    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine ShowRankingList();
    void say(std::string words, std::string_view picture);

    const RankingBoard* board = nullptr;
    Running loading;
    Ref<class List> Trs_List;
    Ref<Object> noRows;
    Ref<class Text> noRowsText;
    Ref<class Image> noRowsPicture;
};
