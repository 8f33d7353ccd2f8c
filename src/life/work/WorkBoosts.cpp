/*
 * Shows the potion and the boosts on offer before a shift or a class, and ties the boosts to the
 * ads that start them. show notes which kind of work it is, and the buttons act on that when they
 * are tapped. addWorkBoosts registers what each kind of ad brings: the boost begins, then the
 * rates on screen are renewed.
 */
#include "life/work/WorkBoosts.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/BuffAlert.h"
#include "jobs/list/AlbaControll2.h"
#include "life/FreeBoosts.h"
#include "online/AdManager.h"
#include "ui/dialogs/GetPanel.h"
#include "university/classes/UniversityControll.h"

namespace {

// The count itself is the test: anything but 0 is true.
bool hasPotion() { return std::ranges::any_of(Potion_num, itemCount); }

void showBoost(Object& button, const FreeBoost& boost) {
    // A running boost shows its own icon and the weeks left, one on offer a megaphone and its
    // name.
    const bool on = boost.weeksLeft() > 0;
    button.get<Box>().wear("chosen", on);
    button.find("icon")->get<Image>().show("IconSprite", on ? boost.icon : Icon::Megaphone);
    button.find("label")->get<Text>().set(on ? format("+{0}%\n({1})", boost.percent, weeksInLabel(boost.weeksLeft()))
                                             : format("{0}\n+{1}%", T::W(boost.word), boost.percent));
}

void askForBoost(const FreeBoost& boost, AdKind kind) {
    // A boost that still runs can't be renewed, so its button does nothing.
    if (boost.weeksLeft() <= 0) hub()._admanager->ShowRewardedVideoButtonClicked(kind);
}

}  // namespace

void WorkBoosts::bind(Binder& b) {
    b("Btn_SelectPotion", potion, &WorkBoosts::Btn_SelectPotion);
    // Asks for the job at the tap, not here, because show may change it after the binding.
    b("Btn_SpeedBoost", speedBoost,
      [this] { askForBoost(freeSpeed, job ? AdKind::SpeedAtWork : AdKind::SpeedInClass); });
    b("Btn_PayBoost", payBoost, [] { askForBoost(freePay, AdKind::IncomeAtWork); });
    b("Btn_PetSpeed", petSpeed, [] { BuffAlert::Btn_buffAlert(BonusBadges::Work::Job); });
}

void WorkBoosts::show(BonusBadges::Work work) {
    const float ofPets = bonus(BonusKind::JobSpeed).from(BonusSource::Pet);
    job = work == BonusBadges::Work::Job;
    potion->setShown(hasPotion());
    showBoost(*speedBoost, freeSpeed);
    showBoost(*payBoost, freePay);
    payBoost->setShown(job);
    // Pets help at jobs alone, and without such a bonus the badge would read +0%.
    petSpeed->setShown(job && ofPets > 0);
    petSpeed->find("label")->get<Text>().set(format("+{0:0.#}%", ofPets));
}

void WorkBoosts::Btn_SelectPotion() {
    sfx(Sfx::Click);
    // Counted again at the tap, since the bag may have changed since show.
    if (hasPotion()) hub()._getpanel->GetPanelSetting(job ? ChooserKind::JobPotion : ChooserKind::ClassPotion);
    else refuse(T::S(276));  // “You don't have any.”
}

void addWorkBoosts(AdManager& ads) {
    const auto add = [&](AdKind kind, FreeBoost boost, void (*showRates)()) {
        // Captured by copy, because the callback outlives this call and its parameters.
        ads.kinds.add(kind, [=] {
            boost.begin();
            showRates();
        });
    };
    add(AdKind::SpeedAtWork, freeSpeed, [] { hub().Alba2_->GetPotionBuff(); });
    add(AdKind::IncomeAtWork, freePay, [] { hub().Alba2_->GetPotionBuff(); });
    // The same boost as at work. What differs is whose rates are renewed.
    add(AdKind::SpeedInClass, freeSpeed, [] { hub().Uni_->GetPotionBuff(); });
}
