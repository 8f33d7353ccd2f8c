/*
 * Shows one job with its rates and sends the player to work. The totals, the checks before leaving
 * and the shift that starts all come from shift(), which reads the hours and the current rates
 * anew at each call.
 */
#include "jobs/list/JobDetail.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/hud/BonusBadges.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "jobs/list/AlbaControll2.h"
#include "life/work/WorkBoosts.h"

void JobDetail::bind(Binder& b) {
    JobCard::bind(b);
    b("text_EXP", text_EXP);
    b("text_TotalEnergy", text_TotalEnergy);
    b("text_TotalPrice", text_TotalPrice);
    b("BuffList", badges);
    b("Hours", picker);
    b("Boosts", boosts);
    b("Btn_GoAlba", &JobDetail::Btn_GoAlba);
    picker->onChange = [this](int) { showTotals(); };
}

// The pay per hour loses its fraction before the hours are multiplied in: 12.9 for 3 hours comes
// to 36, not 38.
AlbaControll::Shift JobDetail::shift() const {
    return {.job = AlbaNum,
            .hours = picker->value(),
            .energy = jobEffort.perHour(),
            .pay = static_cast<std::int64_t>(hourlyPay(AlbaNum))};
}

void JobDetail::show(int job, int hours) {
    const AlbaData& jobs = saved().Albadata;
    // This comes first because shift() reads the AlbaNum that it sets.
    AlbaAllSetting(job);
    const auto pay = static_cast<double>(shift().pay);
    // The part in brackets is what bonuses add to the saved wage: 300 (+100) for a wage of 200.
    text_Price->set(format("{0} / {1} <color=#FFAD32>(+{2})</color>", moneyText(pay), T::W(203),  // “h”
                           moneyText(pay - jobs.Wage.at(job))));
    text_EXP->set(format("EXP {0}/{1}", jobs.EXP.at(job), hoursOfLevel(jobs.LV.at(job))));
    badges->show(BonusBadges::Work::Job);
    boosts->show(BonusBadges::Work::Job);
    Stepper::Range affordable = affordableHours(shift().energy);
    affordable.loudest = 10;
    picker->begin(std::move(affordable), hours);
}

void JobDetail::refresh() { show(AlbaNum, picker->value()); }

void JobDetail::showTotals() {
    const AlbaControll::Shift planned = shift();
    text_TotalEnergy->set(format("{0:n0}", planned.energy * planned.hours));
    text_TotalPrice->set(moneyText(static_cast<double>(planned.pay * planned.hours)));
}

void JobDetail::Btn_GoAlba() {
    const AlbaControll::Shift planned = shift();
    // Only the first reason is told, and the window is still open then, so the player can choose
    // fewer hours.
    if (told(whyTooTired(static_cast<float>(planned.energy * planned.hours))) || told(whyUnfit())) return;
    hub().Alba2_->object().hide();
    hub().Alba_->FastAlbaSetting(planned);
    sfx(Sfx::Click);
}
