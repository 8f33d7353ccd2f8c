/*
 * Lines up the closing pages in a list and lets the player leaf through them: the ending first,
 * then the good friends, then the couple if there is one. FriendEnding() has to add all pages
 * before showPage(0), which takes the count and the last page from the list. The routine ends when
 * the exit button calls turn().
 */
#include "endings/graduation/FriendPages.h"

#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "endings/Memories.h"
#include "endings/graduation/Bonds.h"
#include "endings/graduation/ObjFriend.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"

void FriendPages::bind(Binder& b) {
    b("List_FriendEnding", List_FriendEnding);
    b("text_Frititle", text_Frititle);
    b("btn_FriNext", btn_FriNext, &FriendPages::Btn_FriendNext);
    b("btn_FriExit", btn_FriExit, [this] { turn(); });
    b("text_FriExit", text_FriExit);
}

ObjFriend& FriendPages::addPage() {
    return templates().create("endings/ObjFriendEnding", *List_FriendEnding).get<ObjFriend>();
}

Routine FriendPages::FriendEnding(int ending) {
    music(Music::Adventure);
    addPage().showEnding(ending);
    for (const int uid : goodFriends()) addPage().showFriend(uid);
    if (const auto lover = happyEndingWith()) {
        // Recorded while the pages are built, so skipping them doesn't lose it.
        change(NpcloveList::NpcloveDataDic)[*lover].Ending = true;
        addPage().showCouple(happyEndingOf(*lover));
    }
    showPage(0);
    co_await untilTurned();
}

void FriendPages::showPage(std::size_t page) {
    const auto& pages = List_FriendEnding->children();
    const bool last = page + 1 == pages.size();
    // Hiding comes first: on the opening call both are page 0, and the other way round it would
    // end up hidden.
    pages.at(std::exchange(FripageNum, page))->hide();
    pages.at(page)->show();
    text_Frititle->set(format("{0} ({1}/{2})", T::W(251), page + 1, pages.size()));  // “Ending”
    btn_FriNext->setShown(!last);
    btn_FriExit->wear("main", last);
    text_FriExit->set(T::W(last ? 61 : 2202));  // “Continue” “Skip All”
}

void FriendPages::Btn_FriendNext() {
    sfx(Sfx::Click);
    showPage(FripageNum + 1);
}
