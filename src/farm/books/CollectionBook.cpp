/*
 * Shows a collection page by page and pays gems for new finds. The derived book supplies the
 * order, the saved states and each entry's contents; the paging and claiming here are the same for
 * each book. A thing that is New becomes Claimed in GetGem, which saves that before it gives the
 * gems.
 */
#include "farm/books/CollectionBook.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "phone/messages/Messages.h"

namespace {

// Running tweens are stopped first, or a quick turn of the page would leave two of them scaling
// the same picture.
void popIn(Object& picture) {
    stopTweens(picture);
    picture.setScale(0.5f);
    tween(picture).inRealTime().scale(1.15f, 0.3).then().scale(1, 0.3);
}

}  // namespace

void CollectionBook::bind(Binder& b) {
    b("Entry", cells);
    b("text_GetNum", text_GetNum);
    b("text_page", text_page);
    b("Btn_PreviousPage", Btn_Back, [this] { turnTo(currentPage - 1); });
    b("Btn_NextPage", Btn_Front, [this] { turnTo(currentPage + 1); });
}

void CollectionBook::shown() {
    const auto known = std::ssize(states()) - std::ranges::count(states(), Unknown);
    text_GetNum->set(format("{0} / {1}", known, states().size()));
    turnTo(0);
}

// Pages count from 0, and the range isn't checked here; hiding the buttons at both ends keeps it.
// With 8 cells, page 2 starts at 16 and has a next page only if there are more than 24 things.
void CollectionBook::turnTo(int page) {
    const std::vector<int> all = order();
    const std::size_t first = page * cells.size();
    sfx(Sfx::Click);
    currentPage = page;
    text_page->set(format(T::W(2011), page + 1));  // “p. {0}”
    Btn_Back->object().setShown(page > 0);
    Btn_Front->object().setShown(first + cells.size() < all.size());
    for (std::size_t place = first; const auto& cell : cells) {
        // On a last page that isn't full, the cells left over are hidden.
        cell->setShown(place < all.size());
        if (place < all.size()) LockCheck(*cell, all[place++]);
    }
}

// The cells are used again for each page, so everything is set anew, hidden or not. The tap
// handler too must be replaced, as it carries the uid.
void CollectionBook::LockCheck(Object& cell, int uid) {
    const auto [family, remark, name, gems] = entry(uid);
    const int state = states().at(uid);
    cell.get<Box>().wear("unknown", state == Unknown);
    cell.find("Picture")->get<Image>().show(family, uid);
    cell.find("Remark")->get<Text>().set(remark);
    cell.find("Name")->get<Text>().set(state == Unknown ? "???" : name);
    cell.find("text_gem")->get<Text>().set(std::to_string(gems));
    cell.find("BtnLock")->setShown(state == New);
    cell.find("BtnLock")->get<Button>().onTap = [this, &cell, uid] { GetGem(cell, uid); };
    popIn(*cell.find("Picture"));
}

void CollectionBook::GetGem(Object& cell, int uid) {
    // Once the state is Claimed, another tap ends here and pays nothing.
    if (states().at(uid) != New) return;
    states()[uid] = Claimed;
    save(saved().Recipedata);
    giveGems(entry(uid).gems, cell);
    cell.find("BtnLock")->hide();
    // The messages count again, now that one reward fewer is waiting.
    hub().messages->MessageCount();
}
