#include "jobs/list/JobDetail.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "hub/hud/BonusBadges.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "jobs/list/AlbaControll2.h"
#include "online/AdManager.h"
#include "ui/dialogs/GetPanel.h"

namespace {

bool hasPotion() { return std::ranges::any_of(Potion_num, itemCount); }

void showBoost(Object& button, int weeksLeft, int word, int percent, int icon) {
    const bool on = weeksLeft > 0;
    button.get<Box>().wear("chosen", on);
    button.find("icon")->get<Image>().show("IconSprite", on ? icon : Icon::Megaphone);
    button.find("label")->get<Text>().set(on ? format("+{0}%\n({1}{2})", percent, weeksLeft, T::W(148))
                                             : format("{0}\n+{1}%", T::W(word), percent));
}

void askForBoost(int weeksLeft, AdKind kind) {
    if (weeksLeft <= 0) hub()._admanager->ShowRewardedVideoButtonClicked(kind);
}

}  // namespace

void JobDetail::bind(Binder& b) {
    JobCard::bind(b);
    b("text_EXP", text_EXP);
    b("text_TotalEnergy", text_TotalEnergy);
    b("text_TotalPrice", text_TotalPrice);
    b("BuffList", badges);
    b("Hours", picker);
    b("Btn_SelectPotion", potion, &JobDetail::Btn_SelectPotion);
    b("Btn_SpeedBoost", speedBoost, [] { askForBoost(saved().Settingdata.AdBuff_Speed, AdKind::SpeedAtWork); });
    b("Btn_PayBoost", payBoost, [] { askForBoost(saved().Settingdata.AdBuff_Income, AdKind::IncomeAtWork); });
    b("Btn_PetSpeed", petSpeed, [] { hub().Alba2_->Btn_buffAlert(AlbaControll2::Job); });
    b("Btn_GoAlba", &JobDetail::Btn_GoAlba);
    picker->onChange = [this](int) { showTotals(); };
}

AlbaControll::Shift JobDetail::shift() const {
    return {.job = AlbaNum,
            .hours = picker->value(),
            .energy = static_cast<int>(energyPerHour(usualJobEnergy, BonusKind::JobEnergy)),
            .pay = static_cast<std::int64_t>(hourlyPay(AlbaNum))};
}

void JobDetail::show(int job, int hours) {
    const AlbaData& jobs = saved().Albadata;
    AlbaAllSetting(job);
    const auto pay = static_cast<double>(shift().pay);
    text_Price->set(format("{0} / {1} <color=#FFAD32>(+{2})</color>", moneyText(pay), T::W(203),
                           moneyText(pay - jobs.Wage.at(job))));
    text_EXP->set(format("EXP {0}/{1}", jobs.EXP.at(job), hoursOfLevel(jobs.LV.at(job))));
    badges->show(BonusBadges::Work::Job);
    potion->setShown(hasPotion());
    SelAdsBuffSetting();
    PetBuffUISetting();
    picker->begin(affordableHours(shift().energy), hours);
}

void JobDetail::showTotals() {
    const AlbaControll::Shift planned = shift();
    text_TotalEnergy->set(format("{0:n0}", planned.energy * planned.hours));
    text_TotalPrice->set(moneyText(static_cast<double>(planned.pay * planned.hours)));
}

void JobDetail::SelAdsBuffSetting() {
    constexpr int hurry = 45;  // an icon
    showBoost(*speedBoost, saved().Settingdata.AdBuff_Speed, 333, 50, hurry);
    showBoost(*payBoost, saved().Settingdata.AdBuff_Income, 334, 30, Icon::Money);
}

void JobDetail::PetBuffUISetting() {
    const float percent = bonus(BonusKind::JobSpeed).from(BonusSource::Pet);
    petSpeed->setShown(percent > 0);
    petSpeed->find("label")->get<Text>().set(format("+{0:0.#}%", percent));
}

void JobDetail::Btn_SelectPotion() {
    sfx(Sfx::Click);
    if (hasPotion()) hub()._getpanel->GetPanelSetting(ChooserKind::JobPotion);
    else refuse(T::S(276));
}

void JobDetail::Btn_GoAlba() {
    const AlbaControll::Shift planned = shift();
    for (const Refusal& why : {whyTooTired(static_cast<float>(planned.energy * planned.hours)), whyUnfit()})
        if (why) return tell(*why);
    hub().Alba2_->object().hide();
    hub().Alba_->FastAlbaSetting(planned);
    sfx(Sfx::Click);
}
