/*
 * Switches the album between its pages and fills the grid that achievements and endings share. A
 * tab button leads through BtnSetting(), which updates the groups button and its dot, shows the
 * page and fills the grid if the tab needs it. The love page and the groups fill themselves when
 * they are shown.
 */
#include "endings/album/AlbumControll.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/TextSetting.h"
#include "endings/Achievements.h"
#include "endings/album/EndingGroups.h"
#include "endings/album/OTLObj.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Level.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"

namespace {

// Those that were missed go straight into the album.
void fileRunCards() {
    // Checked each time the card tab opens. The save is changed just for cards that are missing,
    // so repeated visits add no duplicates.
    for (const auto [runs, card] : runCards)
        if (saved().Characterdata.Me_Reg >= runs && !contains(saved().Albumdata.OTL, card))
            change(saved().Albumdata).OTL.push_back(card);
}

}  // namespace

void AlbumControll::bind(Binder& b) {
    b("BtnUI", BtnUI);
    for (const int tab : {Cards, Endings, Love}) b(format("BtnUI{0}", tab), [this, tab] { BtnSetting(tab); });
    b("Grid", Grid);
    b("Trs_OTL", Trs_OTL);
    b("text_getnum", text_getnum);
    b("Collected", Bar);
    b("LovePage", LovePage);
    b("Groups", Groups);
    b("GroupsDot", GroupsDot);
    b("Btn_Groups", Btn_Groups, [this] { turnTo(Endings, *Groups); });
    b("Btn_GroupsOff", [this] { BtnSetting(Endings); });
}

void AlbumControll::turnTo(int tab, const Object& page) {
    sfx(Sfx::Click);
    // Relies on the buttons being in the order of Tab, as the position is compared with the tab's
    // number.
    for (int i = 0; const auto& button : BtnUI) button->wear("chosen", i++ == tab);
    for (const auto& one : {Grid, LovePage, Groups}) one->setShown(one.get() == &page);
}

void AlbumControll::BtnSetting(int tab) {
    Btn_Groups->setShown(tab == Endings);
    // Worked out again on every change of tab, so the dot is up to date when the player comes back
    // from the groups after claiming.
    GroupsDot->setShown(std::ranges::any_of(endingGroups(), &EndingGroup::waits));
    turnTo(tab, tab == Love ? *LovePage : *Grid);
    if (tab == Cards) {
        // Before the size is read, or the count would lack the cards just filed.
        fileRunCards();
        fillGrid(saved().Albumdata.OTL.size(), TextSetting::Txt_OTL_Lang.size(), cardPhoto);
    } else if (tab == Endings) {
        fillGrid(saved().Albumdata.Ending.size(), TextSetting::Txt_Ending_Name.size(), endingPhoto);
    }
}

void AlbumControll::fillGrid(std::size_t collected, std::size_t all, AlbumPhoto (*photo)(int)) {
    text_getnum->set(format("{0} / {1}", collected, all));
    // 30 of 120 gives 0.25. The total must not be 0; it is the size of a text table.
    Bar->part = static_cast<float>(collected) / static_cast<float>(all);
    Trs_OTL->object().get<ScrollView>().scrollTo(0);
    Trs_OTL->show(static_cast<int>(all),
                  [photo](Object& cell, int number) { cell.get<OTLObj>().OTLFirstSetting(photo(number)); });
}
