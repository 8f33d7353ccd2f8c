/*
 * Keeps one running time and lets it drive the saved timers. SaveCurrentTime seeds it, credits the
 * time since the last session and starts SaveTimeLoop, which adds a second at a time through
 * UpdatePlayTime. A resume, or too long a gap between two ticks, goes to comeBack: it moves the
 * time on by the device's uptime, credits the gap through endAbsence and asks the web again.
 * Pause, resume and tick do nothing until FirstStart is set.
 */
#include "life/clock/PlayTimeControll.h"

#include <iomanip>
#include <sstream>

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/WallClock.h"
#include "engine/platform/Web.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Questions.h"
#include "hub/start/TapToStart.h"
#include "life/clock/Reminders.h"
#include "life/clock/Timers.h"
#include "quests/QuestDay.h"
#include "quests/Quests.h"

using namespace std::chrono_literals;
using std::chrono::days, std::chrono::floor;

namespace {

constexpr std::chrono::seconds longestCredit = 1h, longestHitch = 5s;

// "Mon, 02 Mar 2026 09:00:00 GMT"
std::optional<RealTime> readDateHeader(const std::string& header) {
    std::istringstream text(header);
    text.imbue(std::locale::classic());
    std::tm parts{};
    text >> std::get_time(&parts, "%a, %d %b %Y %H:%M:%S GMT");
    // A header that can't be read gives an empty result, and fetchTime then falls back to the
    // device's clock.
    if (!text || !header.ends_with("GMT")) return {};
    // timegm takes the parts as UTC, which the header is written in. mktime would shift them by
    // the device's time zone.
    return WallClock::local(timegm(&parts));
}

// The first loss comes at once, the next ones every five real seconds: Ham_Hungry falls by 2.4 a
// minute, and each need stops at 0.
Routine hamsterGrowsNeedy() {
    constexpr std::pair<float HamData::*, float> needs[]{{&HamData::Ham_Hungry, 0.2f},
                                                         {&HamData::Ham_Wash, 0.1f},
                                                         {&HamData::Ham_Fun, 0.1f},
                                                         {&HamData::Ham_Clean, 0.05f}};
    for (;;) {
        HamData& hamster = change(saved().HamData);
        for (auto [need, less] : needs) hamster.*need = std::max(hamster.*need - less, 0.f);
        co_await realSeconds(5);
    }
}

}  // namespace

bool PlayTimeControll::NetworkCheck() { return web().reachable(); }

RoutineOf<RealTime> PlayTimeControll::fetchTime() {
    constexpr double timeout = 3;
    const std::string address = buildSetting("timeSource");
    if (address.empty()) co_return wallClock().local();
    if (!NetworkCheck()) {
        logWarning("📡 인터넷 연결이 없어 로컬 시간으로 처리되었습니다. 치팅 가능성 있음!");
        co_return wallClock().local();
    }
    try {
        WebAnswer answer = co_await webGet(address, timeout);
        if (const auto time = readDateHeader(answer.headers["date"])) co_return *time;
        logWarning("⚠️ 서버 시간 헤더가 없습니다. 로컬 시간 사용 중.");
    } catch (const WebError& error) {
        logWarning(std::string("⚠️ 서버 시간 요청 실패. 로컬 시간 사용 중. 위험 가능성 있음: ") + error.what());
    }
    co_return wallClock().local();
}

void PlayTimeControll::created() { Binder(*this, layer("hud"))("SpecUpHeart", hearts); }

RealTime PlayTimeControll::now() const { return FirstStart ? _ServerLoadTime : wallClock().local(); }

void PlayTimeControll::SaveCurrentTime(RealTime time) {
    // This and the next line come first because now() depends on both.
    FirstStart = true;
    _ServerLoadTime = time;
    startedAt = awakeAt = wallClock().uptime();
    // Offline, questDay keeps its old value, so a new date is still noticed in the first second
    // that is online.
    if (online()) questDay = realDate();  // the title page sees to the first one

    std::string& login = change(saved().Settingdata).LoginTime;
    const std::chrono::seconds played(std::max(saved().PlayTimedata.PlayTime, 0));
    // A stamp of 10:00 and 1200 seconds played put the last moment at 10:20. This must be worked
    // out before the stamp is replaced and notePlayTime() starts PlayTime afresh. An empty stamp
    // passes without a warning.
    if (const auto began = readStamp(login)) endAbsence(*began + played);
    else if (!login.empty()) logWarning("⚠️ 시간 문자열 파싱에 실패했습니다.");
    login = stampOf(time);
    notePlayTime();

    device().cancelNotifications();
    SpecUpTextSetting();
    // Without this, a second call would leave two loops running, and each would add its own
    // second.
    object().stopRoutines();
    start(SaveTimeLoop());
    if (realMonth() == Month::September || realMonth() == Month::October) start(hamsterGrowsNeedy());
}

void PlayTimeControll::endAbsence(RealTime lastPlayed) {
    PlayTimeData& timers = change(saved().PlayTimedata);
    ClampAllTimersOnce(timers);
    // A clock that was set back gives a negative absence, which counts as 0; five hours count as
    // 3600 seconds.
    ApplyTimers(timers, static_cast<int>(std::clamp(_ServerLoadTime - lastPlayed, 0s, longestCredit).count()));
    // Dates are compared, not hours: from 23:50 to 00:10 is one day, though the timers get just
    // 1200 seconds. The larger of the old and new count stays.
    const auto passed = floor<days>(_ServerLoadTime) - floor<days>(lastPlayed);
    timers.daysPassed = std::max(timers.daysPassed, static_cast<int>(passed.count()));
}

Routine PlayTimeControll::SaveTimeLoop() {
    for (;;) {
        co_await seconds(1);
        UpdatePlayTime();
    }
}

void PlayTimeControll::UpdatePlayTime() {
    _ServerLoadTime += 1s;
    if (realDate() != questDay && online()) {
        questDay = realDate();
        checkQuestDay();
    }
    playOneSecond(saved().PlayTimedata);
    saved().Questdata.Save_SpacialQ.at(Monthly::PlayTime) = static_cast<float>(saved().PlayTimedata.QuestPlayTime);
    notePlayTime();
    SpecUpTextSetting();
}

// With the time of the start, this tells the next start when the game was last played.
void PlayTimeControll::notePlayTime() {
    // The length of the whole session is written over the old value, not added to it.
    change(saved().PlayTimedata).PlayTime = static_cast<int>((wallClock().uptime() - startedAt).count());
}

void PlayTimeControll::SpecUpTextSetting() {
    for (int heart = 0; heart < mostHearts; ++heart)
        hearts.at(heart)->opacity = heart < saved().PlayTimedata.SpecUpHeart ? 1 : 0.22f;
}

// Also when the game quits
void PlayTimeControll::appPaused() {
    if (!FirstStart) return;
    // A request still under way is dropped, as its answer would know nothing of the pause.
    setting.stop();
    scheduleReminders();
    awakeAt = wallClock().uptime();
    notePlayTime();
}

void PlayTimeControll::appResumed() {
    if (!FirstStart) return;
    device().cancelNotifications();
    comeBack();
}

// A computer that goes to sleep doesn't tell, and no more does it when it wakes up.
void PlayTimeControll::tick() {
    if (!FirstStart) return;
    // awakeAt is renewed on each tick, so this measures the gap since the last one. Up to five
    // seconds it passes as a hitch.
    if (wallClock().uptime() - awakeAt > longestHitch) comeBack();
    awakeAt = wallClock().uptime();
}

void PlayTimeControll::comeBack() {
    // Kept before the time moves on, since endAbsence works with the difference. After 20 minutes
    // asleep, 1200 seconds are credited.
    const RealTime lastPlayed = _ServerLoadTime;
    _ServerLoadTime += wallClock().uptime() - awakeAt;
    awakeAt = wallClock().uptime();
    endAbsence(lastPlayed);
    UpdatePlayTime();
    // The answer replaces the time later, but credits nothing more to the timers.
    setting = start(setAgain());
    const bool playing = saved().Tutodata.FirstDone && !hub().title->object().shown();
    if (playing) welcomeBack();
}

Routine PlayTimeControll::setAgain() { _ServerLoadTime = co_await fetchTime(); }
