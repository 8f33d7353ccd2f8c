/*
 * Explains, source by source, what helps in a job or a class. Btn_buffAlert() notes the kind of
 * work and opens the popup; shown() reads that note and fills one slot for each source with the
 * text from linesOf(). The note is static, so it can be set without an instance.
 */
#include "hub/hud/BuffAlert.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "jobs/list/AlbaControll2.h"
#include "life/Buffs.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// With the share of what the job that is looked at pays
std::string wageLine(BonusSource source, float percent) {
    const int word = source == BonusSource::Weekend ? 334 : source == BonusSource::Sweetheart ? 292 : 461;
    // The wage is that of the job list's current job. If it is 0, the share is left out; with a
    // wage of 200, 15% adds 30.
    const auto wage = static_cast<float>(hub().Alba2_->wage);
    const std::string line = format("{0} +{1}%", T::W(word), percent);
    return wage > 0 ? format("{0} (+{1})", line, moneyText(percent / 100 * wage)) : line;
}

// All that one source does. Speed potions stand each by itself.
std::string linesOf(BonusSource source, bool lecture) {
    using enum BonusKind;
    std::vector<std::string> lines;
    // Amounts of zero or less get no line, so a source without effect ends up with an empty text.
    const auto add = [&](float amount, const std::string& line) {
        if (amount > 0) lines.push_back(line);
    };
    const auto addSpeed = [&](float percent) { add(percent, format("{0} +{1}%", T::W(333), percent)); };  // “Speed”

    const Bonus speed = bonus(lecture ? ClassSpeed : JobSpeed);
    // One sum would hide how many potions are at work, hence a line for each reason.
    if (source != BonusSource::Potion) addSpeed(speed.from(source));
    else
        for (auto& reason : speed.reasons)
            if (reason.source == source) addSpeed(reason.amount);

    const float gain = bonus(lecture ? ClassScore : Wage).from(source);
    const int scoreWord = source == BonusSource::Sweetheart ? 527 : 335;
    add(gain, lecture ? format("{0} +{1}", T::W(scoreWord), gain) : wageLine(source, gain));
    const float energy = bonus(lecture ? ClassEnergy : JobEnergy).from(source);
    add(energy, Buffs::SettingBuffText(energy, Buffs::energyCost));
    const float stars = bonus(lecture ? ClassStars : JobStars).from(source);
    add(stars, format("{0} +{1}%", T::W(316), stars));  // “Stars”
    return joined(lines, "<br/>");
}

}  // namespace

void BuffAlert::Btn_buffAlert(BonusBadges::Work work) {
    // Has to be set before the popup opens, since shown() chooses its texts by it.
    Alertbuff_kind = work;
    openPopup(Popup::Bonuses);
}

void BuffAlert::bind(Binder& b) {
    b("slot_Buff", slot_Buff);
    b("text_slotbuff", text_slotbuff);
    b("Btn_exit", &BuffAlert::Btn_exit);
}

void BuffAlert::shown() {
    open.emplace(BackKey::Popup);
    sfx(Sfx::Click);
    // The slot's index is the number of its BonusSource, so the slots in the layout must follow
    // that order.
    for (int slot = 0; slot < std::ssize(slot_Buff); ++slot) {
        const std::string lines = linesOf(BonusSource{slot}, Alertbuff_kind == BonusBadges::Work::Class);
        slot_Buff[slot]->setShown(!lines.empty());
        text_slotbuff[slot]->set(lines);
    }
}

void BuffAlert::Btn_exit() { hub()._trsBG->object().hide(); }
