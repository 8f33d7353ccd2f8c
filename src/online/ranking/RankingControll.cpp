#include "online/ranking/RankingControll.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RankingManager.h"
#include "online/ranking/RankingObj.h"

void RankingControll::bind(Binder& b) {
    b("Img_Menu", Img_Menu);
    for (int index = 0; index < std::ssize(rankingBoards()); ++index)
        b("Img_Menu" + std::to_string(index), [this, index] { Btn_Ranking(index); });
    b("Trs_Menu", Trs_Menu);
    b("Trs_List", Trs_List);
    b("BoardTitle", title);
    b("NoRows", noRows);
    b("NoRowsText", noRowsText);
    b("NoRowsPicture", noRowsPicture);
}

void RankingControll::shown() {
    Trs_Menu->scrollTo(0);
    Btn_Ranking(0);
}

// A board that is still on its way is no longer waited for: it goes to the cache only.
void RankingControll::Btn_Ranking(int index) {
    sfx(Sfx::Click);
    for (int other = 0; other < std::ssize(Img_Menu); ++other) Img_Menu[other]->wear("chosen", other == index);
    title->set(rankingBoards()[index].title());
    loading.stop();
    loading = start(ShowRankingList(index));
}

Routine RankingControll::ShowRankingList(int index) {
    say(T::S2(2401), "icons/stopwatch");
    const auto rows = co_await hub().ranking->top20(rankingBoards()[index].key);
    if (!rows) co_return say(T::S(274), "icons/thundercloud");
    if (rows->empty()) co_return say(T::S2(2406), "icons/trophy");
    noRows->hide();
    Trs_List->show(static_cast<int>(rows->size()), [index, entries = *rows](Object& cell, int row) {
        cell.get<RankingObj>().RankingObjFirstSetting(rankingBoards()[index], row + 1, entries[row]);
    });
    Trs_List->object().get<ScrollView>().scrollTo(0);
}

void RankingControll::say(std::string words, std::string_view picture) {
    Trs_List->show(0, nullptr);
    noRowsText->set(std::move(words));
    noRowsPicture->show(picture);
    noRows->show();
}
