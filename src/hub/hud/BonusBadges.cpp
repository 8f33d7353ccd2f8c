/*
 * Shows a badge for each source that has a bonus for the job or class.
 */
#include "hub/hud/BonusBadges.h"

#include "engine/scene/Binder.h"
#include "engine/world/Tappable.h"
#include "hub/floor/Bonus.h"
#include "hub/hud/BuffAlert.h"

void BonusBadges::bind(Binder& b) { b("BuffListIcon", BuffListIcon); }

void BonusBadges::show(Work work) {
    using enum BonusKind;
    const bool job = work == Work::Job;
    // Badges of an earlier call would otherwise stay.
    for (auto& badge : BuffListIcon) badge->hide();
    for (BonusKind kind : job ? std::array{Wage, JobEnergy, JobSpeed, JobStars}
                              : std::array{ClassScore, ClassEnergy, ClassSpeed, ClassStars})
        for (const Bonus::Reason& reason : bonus(kind).reasons)
            BuffListIcon.at(static_cast<std::size_t>(reason.source))->show();
    // Replaced on each call, so a tap explains the kind of work shown last.
    object().get<Tappable>().onTap = [work] { BuffAlert::Btn_buffAlert(work); };
}
