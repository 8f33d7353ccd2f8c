/*
 * Runs the ranking screen. A button stands for a board by its place in rankingBoards(), and
 * choosing one marks it, sets the title and hands the board to the rows. Each opening starts at
 * the first board.
 */
#include "online/ranking/RankingControll.h"

#include "engine/scene/Binder.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RankingRows.h"

void RankingControll::bind(Binder& b) {
    b("Img_Menu", Img_Menu);
    // The index is captured by value, so each button keeps its own.
    for (int index = 0; index < std::ssize(rankingBoards()); ++index)
        b("Img_Menu" + std::to_string(index), [this, index] { Btn_Ranking(index); });
    b("Trs_Menu", Trs_Menu);
    b("BoardTitle", title);
    b("Rows", rows);
}

void RankingControll::shown() {
    Trs_Menu->scrollTo(0);
    Btn_Ranking(0);
}

void RankingControll::Btn_Ranking(int index) {
    sfx(Sfx::Click);
    for (int other = 0; other < std::ssize(Img_Menu); ++other) Img_Menu[other]->wear("chosen", other == index);
    title->set(rankingBoards()[index].title());
    rows->show(rankingBoards()[index]);
}
