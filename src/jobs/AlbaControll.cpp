#include "jobs/AlbaControll.h"

#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "hub/hud/BonusBadges.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "jobs/workplace/CoworkerScenes.h"
#include "jobs/workplace/StoreControll.h"
#include "quests/sightings/EventBird.h"
#include "ui/effects/AudioControll.h"
#include "ui/effects/Movements.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

namespace {

void mutter(std::string line, CStringAni::Remark kind) {
    hub().CString_->StartAlbaTextCoroutine(std::move(line), kind);
}

}  // namespace

void AlbaControll::created() {
    Binder b(*this, *hub().UI_Bot_AlbaBar);
    b("text_AlbaP_Title", text_AlbaP_Title);
    b("text_AlbaP_Time", text_AlbaP_Time);
    b("text_AlbaP_Price", text_AlbaP_Price);
    b("text_AlbaP_Star", text_AlbaP_Star);
    b("Bar_AlbaP_Time", Bar_AlbaP_Time);
    b("Bar_AlbaP_Price", Bar_AlbaP_Price);
    b("ExImageBar", ExImageBar);
    b("BuffList", badges);
    b("Icon_StarUp", Icon_StarUp);
}

void AlbaControll::FastAlbaSetting(const Shift& chosen) {
    shift = chosen;
    GetPrice = 0;
    begin(BonusKind::JobStars, *text_AlbaP_Star);
    text_AlbaP_Title->set(jobName(shift.job));
    badges->show(BonusBadges::Work::Job);
    Icon_StarUp->setShown(bonus(BonusKind::JobStars).sum > 0);
    showProgress();
    start(hub().Panel_Black->guard(AlbaCor(guide().on(Event::WorkBegan))));
}

void AlbaControll::showProgress() {
    text_AlbaP_Time->set(hoursText(hoursDone(), shift.hours));
    text_AlbaP_Price->set(moneyText(static_cast<double>(GetPrice)));
    Bar_AlbaP_Time->part = static_cast<float>(hoursDone()) / static_cast<float>(shift.hours);
    Bar_AlbaP_Price->part = static_cast<float>(GetPrice) / static_cast<float>(shift.pay * shift.hours);
}

// Nothing ends a shift early. The very first one is guided, and has no bird to distract from it.
Routine AlbaControll::AlbaCor(bool guided) {
    co_await hub().MM->Cor_AlbaCheck(shift.job);
    music(Music::Stroll);
    const double beat = 1 / workSpeed(BonusKind::JobSpeed);
    hub().Player_isMe->MyMode = isPlayerState::Job;
    hub().Player_isMe->stand();
    mutter(T::S(107), CStringAni::Remark::Still);  // “Time to clock in!”
    {
        const TapBlock opening;
        co_await seconds(3 * beat);
    }
    if (!guided) EventBird::comeAndGo();
    while (hoursDone() < shift.hours) co_await workAnHour(beat);
    co_await seconds(beat);
    Bar_AlbaP_Price->object().get<Box>().wear("no", false);
    if (!guided) EventBird::leave();
    AlbaPanelOn();
}

// With nothing left of any need, two hours of three go wrong, and those pay half.
Routine AlbaControll::workAnHour(double beat) {
    const Ref<StoreControll> store = hub().MM->_NowStore;
    const AlbaTableData& row = jobRow(shift.job);
    store->AlbaStartResetting();
    Bar_AlbaP_Price->object().get<Box>().wear("no", false);
    if (allNeedsEmpty() && dice().below(3) != 0) {
        mutter(row.Bad[TextSetting::Langint], CStringAni::Remark::Upset);
        co_await store->FailMotion(beat);
        ++tries.bad;
        GetPrice += shift.pay / 2;
        Bar_AlbaP_Price->object().get<Box>().wear("no");
    } else {
        mutter(row.Good[TextSetting::Langint], CStringAni::Remark::Busy);
        co_await store->SucMotion(beat);
        ++tries.good;
        GetPrice += shift.pay;
        hub().Player_isMe->EmotionSetting(thinkingOf(skillOf(shift.job).icon));
        SkillCheck(shift.job);
    }
    ExImageBar->CreateFireworkEffect();
    showProgress();
    hub()._audio->BotUISetting(Sfx::Coins);
    drain({row.Hungry, row.Fun, row.Clean, static_cast<float>(shift.energy)});
    co_await seconds(beat / 2);
    hub().Player_isMe->EmotionOff();
}

void AlbaControll::AlbaPanelOn() {
    Result result = finish(ResultKind::Shift);
    hub().Player_isMe->MyMode = isPlayerState::Outdoors;
    hub().CString_->object().hide();
    if (guide().on(Event::LastHourWorked)) return;
    hub().UI_Bot_AlbaBar->hide();
    result.gain = {Icon::Money, static_cast<double>(GetPrice), moneyText};
    result.countTime = 0.03;
    result.hat = Alba_AccNum.at(shift.job);
    keepStars();
    hub().MoneyCont->earn(GetPrice);
    bookShift(shift.job, tries.good, tries.bad);
    hub().Panel_Result->open(result);
}

void AlbaControll::AlbaFinish() {
    showStars();
    hub().MoneyCont->countMoney(GetPrice);
    flyMoney(*hub().Panel_Result->Trs_money);
    stage().play(clockOut());
}

Routine AlbaControll::clockOut() {
    co_await toBlack();
    HeadUp::nothing.show();
    co_await afterHours(shift.job);
    co_await AlbaFinish2();
}

Routine AlbaControll::AlbaFinish2() { return wayHome(Music::Home, Event::WorkLeft); }
