/*
 * Runs the quest window: a row of tab buttons, one page for each tab, a shared title and a shared
 * countdown. Every change of tab goes through turnTo, which moves _currentMenuIndex on before
 * refresh and startCountdown read it. Red dots come from small functions in the tabs table and are
 * set anew after each refresh. Buttons that leave the window call close first and use none of its
 * members afterwards, since close destroys the object.
 */
#include "quests/QuestControll.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "endings/album/AlbumControll.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Level.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"
#include "quests/QuestCountdown.h"
#include "quests/QuestDay.h"
#include "quests/QuestDots.h"
#include "quests/VillagerRequests.h"
#include "quests/cards/QuestList.h"
#include "quests/tabs/CollectQuest.h"
#include "quests/tabs/DailyQuests.h"
#include "quests/tabs/MonthlyQuests.h"
#include "quests/tabs/SevenDays.h"
#include "quests/tabs/TutorialQ.h"
#include "quests/village/VillageCards.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// Decides two things for a tab: which countdown it shows, if any, and whether showNewDay has to
// fill it again.
enum class Renewed { Never, Daily, Monthly };

// The default dot answers false, so ApplyQuestDotToPanel can call it for each tab without asking
// whether there is one.
struct Tab {
    const char* title;
    Renewed renewed = Renewed::Never;
    bool (*dot)() = [] { return false; };
};
// The position in this table is the tab's number. It must agree with the constants in QuestTab,
// the buttons Img_menu0 to Img_menu9 and the pages in Trs_Scroll; a row put in between would shift
// them all.
constexpr Tab tabs[]{
    {"W682", Renewed::Daily, dailyWaits},                                                 // “Daily Quests”
    {"W683", Renewed::Monthly, [] { return countedMonthlyWaits() || playTimeWaits(); }},  // “Monthly Quests”
    {"W294", Renewed::Daily, [] { return costumeBoxWaits() || eggsWait(); }},             // “Events”
    {"W557", Renewed::Never, [] { return villageWaits() || HasClearedInstNpcQuest(); }},  // “Neighbours”
    {"W542"},                                                                             // “Ending Sets”
    {"W549"},                                                                             // “Recipe Quests”
    {"W560", Renewed::Never, firstStepWaits},                                             // “First Steps”
    {"W574"},                                                                             // “Creature Collection”
    {"W636", Renewed::Never, goalWaits},                                                  // “Goals”
    {"W612", Renewed::Daily, sevenDaysWait},                                              // “Seven-Day Gifts”
};

// Pairs the name of a list in the window's template with the function that makes its cards. A
// QuestList without such a function stays empty.
constexpr std::pair<const char*, QuestCards (*)()> lists[]{{"DailyQuests", dailyCards},
                                                           {"MonthlyQuests", monthlyCards},
                                                           {"VillageQuests", villageCards},
                                                           {"FirstSteps", firstStepCards},
                                                           {"Goals", goalCards}};

}  // namespace

void QuestControll::bind(Binder& b) {
    b("Trs_Scroll", Trs_Scroll);
    b("Img_menu", Img_menu);
    for (int tab = 0; tab < std::ssize(tabs); ++tab) b(format("Img_menu{0}", tab), [this, tab] { Btn_Menu(tab); });
    for (const auto& [name, cards] : lists) {
        Ref<QuestList> list;
        b(name, list);
        list->cards = cards;
    }
    b("text_Title", title);
    b("Img_countdown", countdown);
    b("text_recipeFinCount", text_recipeFinCount);
    b("text_recipeReward", text_recipeReward);
    b("Bar_recipe", Bar_recipe);
    b("Btn_GoHometown", toHometown, &QuestControll::Btn_GoHometown);
    b("Btn_goAlbum", &QuestControll::Btn_goAlbum);
    b("Btn_Exit", &QuestControll::Exit);
}

// The day is checked before the first page is shown, so that it fills itself with today's quests
// and not with those of the day before.
void QuestControll::shown() {
    checkQuestDay();
    turnTo(QuestTab::Daily);
    guide().on(Event::QuestsOpened);
}

// For the buttons. A number outside the table is logged and changes nothing; turnTo itself does
// not check what it is given.
void QuestControll::Btn_Menu(int tab) {
    if (tab < 0 || tab >= std::ssize(tabs)) return logWarning(format("Btn_Menu invalid index : {0}", tab));
    sfx(Sfx::Click);
    turnTo(tab);
}

void QuestControll::turnTo(int tab) {
    // Hides the old page and stores the new number in one step. The old page must be hidden here,
    // because refresh knows only the new one.
    Trs_Scroll.at(std::exchange(_currentMenuIndex, tab))->hide();
    for (int i = 0; auto& button : Img_menu) button->get<Box>().wear("chosen", i++ == tab);
    title->setKey(tabs[tab].title);
    // Not every page need have a ScrollView; one without it is left as it is.
    if (auto* list = Trs_Scroll[tab]->component<ScrollView>()) list->scrollTo(0);
    if (tab == QuestTab::Recipes) RecipeQuestSetting();
    refresh();
    startCountdown();
}

// Pages fill themselves when they are shown, so hiding the page first makes an open one fill
// itself again. The dots follow, as a claim or a new day may have changed them.
void QuestControll::refresh() {
    Trs_Scroll[_currentMenuIndex]->hide();
    Trs_Scroll[_currentMenuIndex]->show();
    ApplyQuestDotToPanel();
}

// The countdown is shown or hidden before it is told its span, because it starts only while its
// object is shown.
void QuestControll::startCountdown() {
    const Renewed renewed = tabs[_currentMenuIndex].renewed;
    countdown->object().setShown(renewed != Renewed::Never);
    if (renewed == Renewed::Daily) countdown->CountdownCheck_Day();
    if (renewed == Renewed::Monthly) countdown->CountdownCheck();
}

// Called when a countdown has run out. It is started again even if checkQuestDay finds nothing
// new, or the text would stand still at its last value.
void QuestControll::Quest_TimeCheck() {
    checkQuestDay();
    startCountdown();
}

// Tabs that are never renewed keep their content and scroll position. Their dots need no call
// here, as checkQuestDay has already had them set through FirstQuestSetting.
void QuestControll::showNewDay() {
    if (tabs[_currentMenuIndex].renewed != Renewed::Never) refresh();
}

void QuestControll::ApplyQuestDotToPanel() {
    for (std::size_t tab = 0; tab < Img_menu.size(); ++tab) Img_menu[tab]->find("Dot")->setShown(tabs[tab].dot());
    // While the seven-day tab is open its dot stays out, whatever sevenDaysWait has just said.
    if (_currentMenuIndex == QuestTab::SevenDays) Img_menu[QuestTab::SevenDays]->find("Dot")->hide();
    TutoQDotCheck();
}

// The beginners' tab goes with its last quest.
void QuestControll::TutoQDotCheck() {
    // If the tab that vanishes is the open one, Btn_Menu turns to the daily quests. That comes
    // back here through turnTo and refresh, but by then _currentMenuIndex is Daily, so it ends
    // after one round.
    const bool over = firstStepsDone();
    Img_menu[QuestTab::FirstSteps]->setShown(!over);
    if (over && _currentMenuIndex == QuestTab::FirstSteps) Btn_Menu(QuestTab::Daily);
}

// With 3 of 12 recipes done the text is “3 / 12” and the bar is at 0.25. The way to the hometown
// opens only when every entry is true.
void QuestControll::RecipeQuestSetting() {
    const auto& taken = saved().Questdata.RecipeQ;
    const auto done = std::ranges::count(taken, true);
    text_recipeReward->set(rewardLine(T::W(547)));  // “Special Recipe”
    text_recipeFinCount->set(format("{0} / {1}", done, taken.size()));
    Bar_recipe->part = static_cast<float>(done) / static_cast<float>(taken.size());
    toHometown->enable(done == std::ssize(taken));
}

void QuestControll::Btn_GoHometown() {
    sfx(Sfx::Click);
    close();
    travelTo(PlaceId::HometownByRoad);
}

// The album app is opened before its window is asked for, and only then turned to the endings.
void QuestControll::Btn_goAlbum() {
    close();
    hub().PC_->btn_GoApp(PhoneApp::Album);
    hub().PC_->window(PhoneApp::Album)->get<AlbumControll>().BtnSetting(AlbumControll::Endings);
}

void QuestControll::Exit() {
    sfx(Sfx::Click);
    close();
    showCards();
}

// The backdrop belongs to the hub and outlives this window, so it has to be hidden separately.
void QuestControll::close() {
    hub()._trsBG->object().hide();
    object().destroy();
}
