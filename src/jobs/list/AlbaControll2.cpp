/*
 * Runs the job window, which shows either the list or the page of one job, and announces new jobs.
 * On opening, jobs that have been earned are queued, the first in the queue is announced, and the
 * list is filled. A tapped cell leads through SecondSetting to the page, and Back_Second fills the
 * list anew. The two offers come back through AdsAlbaReward and AdsAlbaReward_gem, which start
 * their timers and give the reward.
 */
#include "jobs/list/AlbaControll2.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/List.h"
#include "engine/ui/Text.h"
#include "figures/WornLook.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Rewards.h"
#include "hub/hud/HeadUpButtons.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "jobs/list/JobDetail.h"
#include "jobs/list/ObjAlba.h"
#include "life/Calendar.h"
#include "online/AdManager.h"
#include "ui/portraits/isMeState.h"
#include "ui/scenes/CStringAni.h"

namespace {

constexpr int guidedShift = 3;  // hours

void bindOffer(Binder& b, const char* name, Timer timer, AdKind kind) {
    Ref<Countdown> button;
    // The binder has to fill the reference before follow can be called on it. The handler runs
    // long after this function has returned, so it keeps its own copy of kind.
    b(name, button);
    button->follow(timer, [kind] { hub()._admanager->ShowRewardedVideoButtonClicked(kind); });
}

}  // namespace

void AlbaControll2::bind(Binder& b) {
    b("JobList", listView);
    b("Jobs", cells);
    b("text_Vacation", text_Vacation);
    b("text_GigPay", text_GigPay);
    b("Bar_GigEXP", Bar_GigEXP);
    bindOffer(b, "Btn_AdsAlba", Timer::FreeShift, AdKind::SponsorMoney);
    bindOffer(b, "Btn_AdsAlba_gem", Timer::FreeJobGems, AdKind::SponsorGems);
    b("text_Sort", text_Sort);
    b("text_SortUpDown", text_SortUpDown);
    b("Btn_SortSetting", &AlbaControll2::Btn_SortSetting);
    b("Btn_SortSetting_UpDown", &AlbaControll2::Btn_SortSetting_UpDown);
    b("Btn_LockAlbaCheck", &AlbaControll2::Btn_LockAlbaCheck);
    b("Btn_CloseJobs", [] { hub().buttons->Btn_GoAlba2(); });
    b("JobDetail", detail);
    b("Back_Second", &AlbaControll2::Back_Second);
    b("NewJob", news);
    b("NewJob_me", NewJob_me);
    b("Img_NewJob", Img_NewJob);
    b("text_NewJob", text_NewJob);
    b("Icon_Reason", Icon_Reason);
    b("text_Reason", text_Reason);
    b("Btn_NextNewAlbaCheck", &AlbaControll2::Btn_NextNewAlbaCheck);
}

void AlbaControll2::shown() {
    // The scroll goes back to the start here and not in showList, which Back_Second calls as well.
    cells->object().get<Box>().setScroll({});
    // Queueing comes before announcing; the other way round, a job earned since the last visit
    // would not be announced until the next one.
    NewAlbaCheckFirst();
    NewAlbaCheck();
    showList();
}

void AlbaControll2::hidden() {
    // The fanfare belongs to the hub and not to this window, so it would stay on if the window
    // closed in the middle of the news.
    if (news->shownSelf()) hub().Fanfare->hide();
}

void AlbaControll2::showList() {
    const Calendar& date = *hub().calendar;
    // Zero stands for no job being looked at; SecondSetting puts the wage back in.
    wage = 0;
    detail->object().hide();
    listView->show();
    text_Vacation->object().setShown(date.vacation());
    const int holidays = seasonOf(date.isNowMonth) == Season::Winter ? 288 : 287;
    text_Vacation->set(format("{0} {1} +100%", T::W(holidays), T::W(292)));  // “Job pay”
    AdsAlbaSetting();
    AlbaSorting();
}

void AlbaControll2::AlbaSorting() {
    const SettingData& settings = saved().Settingdata;
    text_Sort->set(T::W(settings.SortAlba_Kind == 0 ? 221 : 222));  // “Level” “Wage”
    // “Highest first” “Lowest first”
    text_SortUpDown->set(settings.SortAlba_UpDown ? "▼ " + T::W(197) : "▲ " + T::W(198));
    const std::vector<int> order = jobsInOrder();
    // The filler keeps its own copy of the order, so it does not depend on the local list once
    // this function is done.
    cells->show(static_cast<int>(order.size()),
                [order](Object& cell, int index) { cell.get<ObjAlba>().show(order[index]); });
}

void AlbaControll2::Btn_SortSetting() {
    sfx(Sfx::Click);
    int& kind = change(saved().Settingdata).SortAlba_Kind;
    // Any value but 0 goes back to 0, in line with jobsInOrder, which takes everything but 0 as
    // sorting by wage.
    kind = kind == 0 ? 1 : 0;
    AlbaSorting();
}

void AlbaControll2::Btn_SortSetting_UpDown() {
    sfx(Sfx::Click);
    change(saved().Settingdata).SortAlba_UpDown ^= true;
    AlbaSorting();
}

void AlbaControll2::Btn_LockAlbaCheck() {
    const std::vector<int> locked = lockedJobs();
    if (locked.empty()) return refuse(T::W(182));  // “Done”
    std::string text = T::S(1161);                 // “Jobs still waiting for you”
    for (int job : locked) text += format("\n\n[<color=#D271EE>{0}</color>]\n{1}", jobName(job), howToGet(job));
    sfx(Sfx::Click);
    inform(text);
}

// Announces the front of the queue, one job at a time. Btn_NextNewAlbaCheck comes back here after
// each, until the queue is empty and both the news and the fanfare stay hidden.
void AlbaControll2::NewAlbaCheck() {
    constexpr int ending = 108;  // an icon

    const std::vector<int>& waiting = saved().Albadata.NowGetAlba;
    news->hide();
    hub().Fanfare->setShown(!waiting.empty());
    if (waiting.empty()) return;
    const int job = waiting.front();
    sfx(Sfx::Fanfare);
    NewJob_me->wear(wornLook());
    Img_NewJob->show("HouseIconSprite", jobEmblem(job));
    // “New job: {name}!”
    text_NewJob->set(fill(T::S2(1700), {{"name", "\n<color=#4C64F1>" + jobName(job) + "</color>"}}));
    // Tutoring and Parcels are the openings that only a skill can bring. The others can come with
    // an ending and show its icon, even when the building site or the academy was opened by skill.
    Icon_Reason->show("IconSprite", job == Job::Tutoring || job == Job::Parcels ? skillOf(job).icon : ending);
    text_Reason->set(howToGet(job));
    news->show();
}

void AlbaControll2::Btn_NextNewAlbaCheck() {
    // The job has to leave the queue first, or the same one would be announced again. It is then
    // in GetAlba, so the list is sorted anew to include it.
    takeAnnouncedJob();
    NewAlbaCheck();
    AlbaSorting();
}

void AlbaControll2::SecondSetting(int job) {
    sfx(Sfx::Click);
    wage = saved().Albadata.Wage.at(job);
    listView->hide();
    detail->object().show();
    detail->show(job, CStringAni::NowTuto ? guidedShift : 1);
    // registerJobs ties this key to Back_Second, so the back key and the button on the page do the
    // same.
    OpenWindow::hold(detail->object(), BackKey::JobDetail);
    guide().on(Event::JobChosen, job);
}

void AlbaControll2::Back_Second() {
    sfx(Sfx::Click);
    showList();
}

void AlbaControll2::GetPotionBuff() {
    // A hidden page needs nothing, since SecondSetting reads the rates afresh when it opens.
    if (detail->object().shown()) detail->refresh();
}

void AlbaControll2::AdsAlbaSetting() {
    text_GigPay->set(moneyText(static_cast<double>(quickGigPay())));
    // The bar takes a fraction, and a level is 100 gigs: 35 of them fill 0.35.
    Bar_GigEXP->part = saved().Albadata.EXP_other.at(0) / 100;
}

// The level that this one earns pays from the next one on.
void AlbaControll2::AdsAlbaReward() {
    const std::int64_t pay = quickGigPay();
    OtherAlbaLVCheck(change(saved().Albadata), 0, 1);
    startTimer(Timer::FreeShift);
    give({Reward::money(pay)});
    // The gig has moved the bar and may have raised the next pay, so both are drawn again.
    AdsAlbaSetting();
}

void AlbaControll2::AdsAlbaReward_gem() {
    startTimer(Timer::FreeJobGems);
    give({Reward::gems(3)});
}
