/*
 * Keeps one screen of the phone open at a time. Each opening goes through show(), which hides the
 * screen before it, drops that screen's back handling and settles the two keys. Apps are made from
 * their template when first wanted and kept in _App, while other pages are found again by name
 * under uiRoot. A call is parked by ring() until DummyPhoneFirstSetting() answers it, and from
 * then until the phone is hidden inCall keeps the back key off. Leaving goes through _Exit(),
 * where the guide or putAway() can have its say first.
 */
#include "phone/PhoneControll.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "phone/PhoneDummy.h"
#include "phone/PhoneSheet.h"
#include "phone/ShortcutApps.h"
#include "phone/messages/Messages.h"
#include "quests/GuideBubbles.h"
#include "tutorials/lessons/FeatureTutorials.h"
#include "ui/scenes/CStringAni.h"
#include "university/exams/Exams.h"

namespace {

// Icons are named after their apps: App7.
std::optional<PhoneApp> appOf(const Object& icon) {
    // "App7" gives PhoneApp 7. Digits must follow "App", as std::stoi throws without them; an icon
    // with another name gives nothing and gets no tap in bind().
    if (!icon.name.starts_with("App")) return {};
    return PhoneApp{std::stoi(icon.name.substr(3))};
}

void showCount(Object& badge, int count) {
    // 98 is the last number written out, since 99 itself already reads "99+".
    constexpr int many = 99;
    badge.find("text")->get<Text>().set(count >= many ? "99+" : std::to_string(count));
    badge.setShown(count > 0);
}

// Only a state of exactly 1 counts as new. Back_recipe() counts the states above 1, so a recipe is
// never in both numbers.
int newEntries(const std::vector<int>& book) { return static_cast<int>(std::ranges::count(book, 1)); }

bool ownsGadget() {
    const auto owned = [](int item) { return itemCount(item) > 0; };
    return std::ranges::any_of(ToolItme_num, owned) || std::ranges::any_of(TVItme_num, owned);
}

void Back_recipe() {
    constexpr Milestone cooks[]{{10, 140}, {50, 141}, {100, 142}};
    award(std::ranges::count_if(saved().Recipedata.Get, [](int state) { return state > 1; }), cooks);
}

}  // namespace

void PhoneControll::bind(Binder& b) {
    // Home is there from the start, so window() finds it in _App and asks for no template.
    b("Img_PhoneBG_inside", _App[PhoneApp::Home]);
    b("RealAppList", RealAppList);
    b("AppWindows", uiRoot);
    b("icon_MessageCount", icon_MessageCount);
    b("Alert_Recipe", Alert_Recipe);
    b("Alert_Fishing", Alert_Fishing);
    b("Btn_Bot", Btn_Bot);
    b("Btn_coupon", sheet);
    b("BTN_EXIT", BTN_EXIT, &PhoneControll::_Exit);
    b("BTN_BACK", BTN_BACK, &PhoneControll::goBack);
    // Appicon takes the icons in the order they have now, which is the order SortIcons() brings
    // back.
    for (auto& icon : RealAppList->children()) {
        Appicon.emplace_back(*icon);
        if (const auto app = appOf(*icon)) icon->get<Button>().onTap = [this, app] { btn_GoApp(*app); };
    }
}

void PhoneControll::PhoneFirstSetting() {
    sheet->CheckCoupon_Sheet2_Once();
    // The answer is dropped; the call is made for the stamp it is handed.
    std::ignore = newDay(change(saved().Settingdata).LastTime_Phone);
    hub().PCDummy_->stopNudging();
    btn_GoApp(PhoneApp::Home);
    guide().on(Event::PhoneOpened);
}

// The app must have been added to apps before it is first wanted. A window that InappObjDestroy()
// took away is made again here, and its made callback runs again, so a reference the hub keeps to
// it is renewed.
Object* PhoneControll::window(PhoneApp app) {
    Ref<Object>& made = _App[app];
    if (!made) {
        const App& known = apps.at(app);
        made = templates().create(known.file, *uiRoot);
        made->name = "AppWindow" + std::to_string(static_cast<int>(app));
        if (known.made) known.made(*made);
    }
    return made.get();
}

void PhoneControll::btn_GoApp(PhoneApp app) {
    sfx(Sfx::Click);
    // Refused before show(), so the screen that was open stays as it is.
    if (app == PhoneApp::Ranking && !online()) return refuse(T::S(274));  // “No internet right now.”
    show(*window(app));
    if (app == PhoneApp::Home) {
        hub().messages->MessageCount();
        hub().shortcuts->BuffAppCheck();
    }
    guide().on(Event::AppOpened, static_cast<int>(app));
}

Object& PhoneControll::page(const std::string& file) {
    // The last part of the path is the name: "endings/album" gives "album", and a path without a
    // slash is taken whole, because npos + 1 is 0. Two files with the same last part would share
    // one page.
    const std::string name = file.substr(file.rfind('/') + 1);
    Object* made = uiRoot->find(name);
    if (!made) made = &templates().create(file, *uiRoot);
    made->name = name;
    return *made;
}

Object& PhoneControll::showPage(const std::string& file) {
    show(page(file));
    return *open;
}

// The order matters. open must be set before shows() and holdKeys() ask which screen it is, and
// screen.show() comes last, so that what an app does to turnBack or the keys while it is being
// shown isn't undone here.
void PhoneControll::show(Object& screen) {
    if (open) open->hide();
    open = screen;
    const bool atHome = shows(PhoneApp::Home);
    turnBack = nullptr;
    holdKeys(false);
    object().show();
    OpenWindow::hold(object(), atHome ? BackKey::Phone : BackKey::PhoneApp);
    screen.show();
}

// Looks with contains() and at(), since [] would add an entry and can't be used in a const method.
bool PhoneControll::shows(PhoneApp app) const { return open && _App.contains(app) && _App.at(app) == open; }

// Does nothing while the keys are away, as in a call, or held by an app. With the back key off, as
// at home, it leaves the phone instead.
void PhoneControll::back() {
    if (!Btn_Bot->shown() || !BTN_EXIT->enabled()) return;
    if (BTN_BACK->enabled()) goBack();
    else _Exit();
}

void PhoneControll::goBack() {
    // An app on its third page turns to the second and says true; on its first page it says false,
    // and the phone goes home.
    if (!turnBack || !turnBack()) btn_GoApp(PhoneApp::Home);
}

void PhoneControll::holdKeys(bool held) {
    BTN_EXIT->enable(!held);
    // Letting go of the keys doesn't bring the back key to the home screen or into a call, so a
    // call can't be left for the other apps that way.
    BTN_BACK->enable(!held && !shows(PhoneApp::Home) && !inCall);
}

void PhoneControll::_Exit() {
    sfx(Sfx::Click);
    // When the guide takes the event, putAway() isn't asked and the phone closes at once.
    if (!guide().on(Event::PhoneClosed) && !putAway()) return;

    if (saved().FurData.HouseLV == 0 && hub().guides->holds(Topic::HomeAndPets))
        hub().guides->QuestSetting(Advice::FurnishOrMove);
    hub().Fanfare->hide();
    object().hide();
    InappObjDestroy();
}

// What was bought or earned on the phone is told now. Says whether it may close: the bird may have more to say first.
bool PhoneControll::putAway() {
    Back_recipe();
    if (shows(PhoneApp::ReportCard)) {
        // The phone stays open and ExamFinish() waits for a later closing that the guide doesn't
        // take.
        if (guide().on(Event::ReportCardClosed)) return false;
        hub().exams->ExamFinish();
    } else if (!saved().Tutodata.Tuto_Item && !StartPhone && ownsGadget()) {
        // StartPhone is cleared in hidden(), so the closing at the start of the game passes this
        // by and a later one can begin the lesson.
        hub().tutorials->Tuto_Item();
    }
    constexpr int goldenAlpacaCard = 99;
    if (itemCount(Item::GoldenAlpaca) > 0) award(goldenAlpacaCard);
    showCards();
    return true;
}

// The long lists are seldom wanted twice in a row.
void PhoneControll::InappObjDestroy() {
    using enum PhoneApp;
    // An app that wasn't opened gets an empty entry from [] and is passed over; window() treats
    // such an entry as not made.
    for (PhoneApp app : {Recipes, Furniture, Album, NoticeBoard, CreatureBook, FishBook})
        if (_App[app]) _App[app]->destroy();
}

void PhoneControll::hidden() {
    // The flags last for one opening. A call took the keys away, so they are put back for the next
    // one.
    StartPhone = inCall = false;
    if (open) open->hide();
    Btn_Bot->show();
}

void PhoneControll::ring(Call call, std::function<void()> answered) {
    // There is room for one call: a second one before the answer replaces the first, whose
    // callback is then not run.
    waiting = {call, std::move(answered)};
    hub().PCDummy_->PhoneDummyIconImageSetting(call);
}

void PhoneControll::DummyPhoneFirstSetting() {
    if (!waiting) return;
    // The call is taken out of waiting before its callback runs, so the callback can ring again
    // without the new call being lost.
    const auto [call, answered] = *std::exchange(waiting, std::nullopt);
    hub().PCDummy_->hangUp();
    hub().CString_->object().hide();
    // Set before btn_GoApp(), because holdKeys() reads it on the way through show().
    inCall = true;
    Btn_Bot->hide();
    // The other calls get their click from btn_GoApp(). This one opens no app, so its callback has
    // to show a page, or the phone is hidden again below.
    if (call == Call::Shares) sfx(Sfx::Click);
    else
        btn_GoApp(call == Call::Letter       ? PhoneApp::Letter
                  : call == Call::ReportCard ? PhoneApp::ReportCard
                                             : PhoneApp::Bank);
    if (answered) answered();
    if (!open || !open->shown()) object().hide();  // nobody is left on a dark screen without keys
}

void PhoneControll::showBadges(int unreadThreads) {
    const int recipes = newEntries(saved().Recipedata.Get), fish = newEntries(saved().Recipedata.Get_fish);
    showCount(*icon_MessageCount, unreadThreads);
    showCount(*Alert_Recipe, recipes);
    showCount(*Alert_Fishing, fish);
    // The dot outside sums up what is inside: one unread thread, one new recipe or fish, or one
    // errand is enough.
    hub().PCDummy_->showDot(unreadThreads + recipes + fish > 0 || ShortcutApps::errandWaits());
}

void PhoneControll::SortIcons() {
    // Each icon in turn goes to the front, so the last of the list ends up foremost: A, B, C stand
    // as A, B, C again, however they were mixed.
    for (auto& icon : Appicon) icon->toFront();
}
