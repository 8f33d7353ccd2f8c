/*
 * Runs the request board with its two tabs, offers and accepted requests. The lists get functions
 * that build their cards, and each build also sets the two dots anew. A tap on a card changes the
 * requests through VillagerRequests, and a finished trade opens the board again.
 */
#include "quests/village/QuestBoard.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/ScrollView.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "phone/PhoneControll.h"
#include "phone/ShortcutApps.h"
#include "phone/messages/Messages.h"
#include "quests/VillagerRequests.h"
#include "quests/cards/QuestList.h"
#include "quests/village/RequestCards.h"

void QuestBoard::bind(Binder& b) {
    b("Trs_list", Trs_list);
    b("Btn_menu", Btn_menu);
    b("Btn_menu0", [this] { MenuSetting(Offered); });
    b("Btn_menu1", [this] { MenuSetting(Accepted); });
    b("Trs_dotObj", Trs_dotObj);
    b("Trs_dotObj2", Trs_dotObj2);
    b("Btn_Exit", &QuestBoard::Btn_Exit);
    b("Btn_Info", [] {
        tell(format("{0}\n\n{1}\n\n{2}", T::S(731),  // “Your neighbours leave their wishes here.”
                    T::S(732),                       // “Accept one, get it done, and hand it in on the second tab.”
                    T::S(733)));                     // “New neighbours turn up as the months go by.”
    });
    // Tab's values are the indices here, so both the lists and the menu buttons must be bound with
    // the offers first.
    Trs_list[Offered]->cards = [this] { return ObjSetting(); };
    Trs_list[Accepted]->cards = [this] { return ObjSetting2(); };
}

void QuestBoard::shown() {
    OpenWindow::hold(object(), BackKey::RequestBoard);
    open();
}

void QuestBoard::open() {
    // New requests must be posted before the next line asks whether there are any.
    postRequests();
    // Once there has been an offer, this stays true while the component lives, so the board then
    // opens on the offers even when none is left.
    everOffered |= HasAvailableInstNpcQuest();
    MenuSetting(everOffered ? Offered : Accepted);
}

void QuestBoard::MenuSetting(int tab) {
    sfx(Sfx::Click);
    for (int one : {Offered, Accepted}) {
        Btn_menu[one]->get<Box>().wear("chosen", one == tab);
        Trs_list[one]->object().setShown(one == tab);
    }
    // The list starts at its top again, even when its own tab is tapped a second time.
    Trs_list[tab]->object().get<ScrollView>().scrollTo(0);
}

QuestCards QuestBoard::ObjSetting() {
    DotSetting();
    QuestCards cards;
    for (int villager : offeredVillagers()) cards.push_back(offeredCard(villager));
    return cards;
}

// After a trade the board turns back to the offers, where the villager's next wish hangs.
QuestCards QuestBoard::ObjSetting2() {
    DotSetting();
    QuestCards cards;
    for (int villager : acceptedVillagers()) {
        // This replaces the claim that acceptedCard has set. If the request is still accepted
        // after the tap, the trade did not go through and the tab stays.
        cards.emplace_back(acceptedCard(villager)).claim = [this, villager](Object&) {
            handInRequest(villager);
            if (!acceptedRequest(villager)) open();
        };
    }
    return cards;
}

void QuestBoard::DotSetting() {
    // The first dot stands for requests that can be handed in, the second for offers.
    Trs_dotObj->setShown(HasClearedInstNpcQuest());
    Trs_dotObj2->setShown(HasAvailableInstNpcQuest());
}

void QuestBoard::Btn_Exit() {
    hub().messages->MessageCount();
    // The phone's shortcuts are brought up to date only if the phone is showing.
    if (hub().PC_->object().shown()) hub().shortcuts->BuffAppCheck();
    closePopup();
}
