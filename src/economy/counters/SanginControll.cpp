/*
 * Runs the service window. KIND says which counter is on show, and what appears is read from that
 * kind's entry in the registry. Opening a counter sets KIND, the heading and the clerk, then calls
 * refresh for all that may change: words, wares, page, tabs and button. A tab just opens another
 * kind in the same window, and Btn_Exit closes it and tells the rest of the game.
 */
#include "economy/counters/SanginControll.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/Purse.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "npc/TownLooks.h"
#include "phone/ShortcutApps.h"
#include "phone/messages/Messages.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/portraits/ImgPlayerAnim.h"
#include "world/player/GameManager.h"

namespace {

std::string titleOf(const Counter& counter) {
    // A title of its own goes before the clerk's name. A counter served by a Thing must have one,
    // because the last line expects a Keeper and throws otherwise.
    if (counter.title >= 0) return T::W(counter.title);
    if (const auto* neighbour = std::get_if<Counter::Neighbour>(&counter.clerk))
        return TextSetting::Txt_InstNPC_Name.at(neighbour->number);
    return shopkeeperName(std::get<Counter::Keeper>(counter.clerk).number);
}

}  // namespace

void openCounter(CounterKind kind) { hub()._sangin->SanginWindowFirstSetting(kind); }

void SanginControll::take(Object& made) {
    window = made;
    Binder b(*this, made);
    b("Panel", panel);
    b("text_Title", title);
    b("Me", Me);
    b("ObjItem", ObjItem);
    b("text_Ex", text_Ex);
    b("text_Place", text_Place);
    b("Tabs", tabBar);
    b("Tab", tabs);
    b("SellList", SellList);
    b("WindowObj", WindowObj);
    b("Purse", purse);
    b("text_BtnTxt", text_BtnTxt);
    b("Btn_Select", selectButton, &SanginControll::Btn_Select);
    b("Btn_Exit", &SanginControll::Btn_Exit);
    Me->object().setScale(1.15f);
    // Each button remembers its position only and looks up the kind when tapped, so the same
    // buttons serve every counter.
    for (int number = 0; auto& tab : tabs)
        tab->object().get<Button>().onTap = [this, chosen = number++] { openCounter(counter().tabs.at(chosen).kind); };
}

void SanginControll::SanginWindowFirstSetting(CounterKind kind) {
    sfx(Sfx::Click);
    // Must come before the rest, since counter() goes by it.
    KIND = kind;
    // The heading and the other parts are bound in take(), so they can be used only once the popup
    // has been made.
    openPopup(Popup::Shop);
    hub()._trsBG->object().toFront();
    OpenWindow::hold(*window, BackKey::Counter);
    title->set(titleOf(counter()));
    text_Place->object().setShown(counter().place >= 0);
    // “{0}, {1}”
    if (counter().place >= 0) text_Place->set(format(T::S(1177), titleOf(counter()), T::W(counter().place)));
    showClerk();
    SellList->get<ScrollView>().scrollTo(0);
    WindowObj->get<ScrollView>().scrollTo(0);
    refresh();
}

void SanginControll::refresh() {
    // Purchases may report back after the window has closed, or before it was ever made.
    if (!window || !window->shown()) return;
    text_Ex->set(counter().talk());
    // Calling an empty function would throw, so a counter without wares gets an empty list.
    const Wares wares = counter().wares ? counter().wares() : Wares();
    SellList->setShown(!wares.empty());
    showWares(*SellList, wares);
    showPage();
    showTabs();
    showButton();
    makeRoom(wares.size());
}

// Who has much to offer gets a broad window, if the screen has room for one.
void SanginControll::makeRoom(std::size_t wares) {
    constexpr std::size_t few = 3;
    // Relies on showPage having made the page, which is why refresh calls makeRoom last. Three
    // wares still fit the narrow window; a fourth makes it broad.
    const bool longPage = !counter().page.empty() && pages.at(counter().page)->get<Box>().wears("pairs");
    panel->wear("broad", longPage || wares > few);
}

void SanginControll::showClerk() {
    const auto* thing = std::get_if<Counter::Thing>(&counter().clerk);
    const auto* keeper = std::get_if<Counter::Keeper>(&counter().clerk);
    ObjItem->object().setShown(thing);
    Me->object().setShown(!thing);
    if (thing) return ObjItem->show(thing->picture);
    Me->wear(keeper ? shopkeeperLook(keeper->number)
                    : neighbourLook(std::get<Counter::Neighbour>(counter().clerk).number));
    // Only some shopkeepers lack hands; neighbours are always shown with them.
    const bool hands = !keeper || hasHands(keeper->number);
    for (const char* hand : {"hand0", "hand1"}) Me->object().find(hand)->setShown(hands);
}

// Pages differ in length. With one behind a tab, the window hangs from above, and the tabs stay where they are.
void SanginControll::showTabs() {
    const auto& wanted = counter().tabs;
    tabBar->setShown(!wanted.empty());
    panel->wear("hanging",
                std::ranges::any_of(wanted, [&](const auto& tab) { return !kinds.at(tab.kind).page.empty(); }));
    // The window has a fixed set of tab buttons. Those beyond the wanted ones are hidden, as they
    // may have been shown for the last counter.
    for (std::size_t i = 0; i < tabs.size(); ++i) {
        Object& tab = tabs[i]->object();
        tab.setShown(i < wanted.size());
        if (i >= wanted.size()) continue;
        tabs[i]->wear("chosen", wanted[i].kind == KIND);
        tab.find("Name")->get<Text>().set(T::W(wanted[i].word));
        tab.find("Dot")->setShown(wanted[i].dot && wanted[i].dot());
    }
}

void SanginControll::showPage() {
    const std::string& wanted = counter().page;
    WindowObj->setShown(!wanted.empty());
    for (auto& [file, page] : pages)
        if (file != wanted) page->hide();
    if (wanted.empty()) return;
    // Pages are made when first needed and then only hidden. Kinds that name the same file share
    // one page, so fill must overwrite whatever the kind before it left there.
    if (!pages.contains(wanted)) pages[wanted] = templates().create(wanted, *WindowObj);
    pages[wanted]->show();
    if (counter().fill) counter().fill(*pages[wanted]);
}

void SanginControll::showButton() {
    const bool selects = counter().button != nullptr;
    selectButton->object().setShown(selects);
    // The purse and the button take turns: one is hidden whenever the other is shown.
    purse->setShown(!selects);
    purse->get<Purse>().hold(counter().currency);
    if (!selects) return;
    const auto [label, rests] = counter().button();
    text_BtnTxt->set(label);
    selectButton->wear("off", rests);
}

void SanginControll::Btn_Select() {
    if (counter().select) counter().select();
}

void SanginControll::Btn_Exit() {
    // Several paths lead here, such as the button, the back key and a visitor's goodbye. A second
    // call finds the window hidden and reports nothing twice.
    if (!window || !window->shown()) return;
    closePopup();
    if (counter().left) counter().left();
    showCards();
    hub().shortcuts->BuffAppCheck();
    hub().messages->MessageCount();
    // The guide hears of every exit, at the gate or not. If it answers true, it has the next step,
    // and the life at home isn't resumed here.
    if (!guide().on(Event::ShopLeft, static_cast<int>(KIND)) && counter().atGate)
        GameManager::GM_->Statu_MovingSetting();
}
