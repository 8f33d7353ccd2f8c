/*
 * Loads the best players of a board and shows them as rows, or a message in their place. show
 * remembers the board, shown starts the loading, and the routine ends either in a filled list or
 * in say. The list and the message exclude each other: say empties the list, and the routine hides
 * the message before it fills the list.
 */
#include "online/ranking/RankingRows.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RankingManager.h"
#include "online/ranking/RankingObj.h"

void RankingRows::bind(Binder& b) {
    b("Trs_List", Trs_List);
    b("NoRows", noRows);
    b("NoRowsText", noRowsText);
    b("NoRowsPicture", noRowsPicture);
}

void RankingRows::show(const RankingBoard& next) {
    // Only the address is kept, so the board has to outlive this component. While hidden, nothing
    // is loaded; shown does it later.
    board = &next;
    if (object().shown()) shown();
}

void RankingRows::shown() {
    // Stopping first keeps a late answer for the previous board from filling the list of the new
    // one.
    loading.stop();
    if (board) loading = start(ShowRankingList());
}

Routine RankingRows::ShowRankingList() {
    say(T::S2(2401), "icons/stopwatch");  // “One moment…”
    const auto rows = co_await hub().ranking->top20(board->key);
    // No value means that the request failed, while an empty list is a valid answer.
    if (!rows) co_return say(T::S(274), "icons/thundercloud");      // “No internet right now.”
    if (rows->empty()) co_return say(T::S2(2406), "icons/trophy");  // “Nobody here yet. First place is going spare!”
    noRows->hide();
    // The list may ask for cells after this routine has ended, so the function holds its own
    // copies. Row 0 is place 1.
    Trs_List->show(static_cast<int>(rows->size()), [board = board, entries = *rows](Object& cell, int row) {
        cell.get<RankingObj>().RankingObjFirstSetting(*board, row + 1, entries[row]);
    });
    Trs_List->object().get<ScrollView>().scrollTo(0);
}

void RankingRows::say(std::string words, std::string_view picture) {
    Trs_List->show(0, nullptr);
    noRowsText->set(std::move(words));
    noRowsPicture->show(picture);
    noRows->show();
}
