/*
 * Shows the fish in the pond and the bonus they bring together, and lets the player swap them. A
 * tap opens the chooser, letSwim puts the fish in, and farmChanged brings the counter up to date.
 * The info button lists which sets of fish reach which level. Both the bonus line and that list
 * draw on the same table of kinds, so a new pond bonus has to be added there.
 */
#include "farm/counter/FishBuffSetting_river.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "farm/counter/FarmSlot.h"
#include "farm/fishing/Pond.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Sounds.h"

namespace {

// With the row of the bonus table that names it
constexpr std::pair<BonusKind, int> bonuses[]{
    {BonusKind::MaxEnergy, 5}, {BonusKind::FarmGrowth, 23}, {BonusKind::Attack, 21}};

// The first kind with an amount above zero wins, so the order of the table decides: MaxEnergy goes
// before FarmGrowth, and that before Attack. Without any, the result is empty and fill() shows a
// dash.
std::optional<std::string> CheckFishBuff() {
    for (const auto& [kind, name] : bonuses)
        if (const float amount = bonus(kind).from(BonusSource::Pond); amount > 0)
            return format("{0} +{1}", TextSetting::Txt_Buff_Lang.at(name), amount);
    return {};
}

std::string setsFor(BonusKind kind) {
    std::string lines;
    // The level is simply the place in the list, counted from 1. Sets with amounts 5 and 10 would
    // give “Lv.1 → +5” and “Lv.2 → +10”, each with its fish in small print below.
    for (int level = 1; const PondSet& set : pondSets(kind)) {
        std::vector<std::string> names;
        for (int fish : set.fish) names.push_back(T::Fish(fish));
        // Each entry begins with a line break, so the list can follow directly after the heading
        // that Btn_Info puts before it.
        lines += format("\nLv.{0}  → +{2}\n<size=8>{1}</size>", level++, joined(names, " / "), set.amount);
    }
    return lines;
}

void Btn_Info() {
    std::vector<std::string> table;
    for (const auto& [kind, name] : bonuses)
        table.push_back(format("<color=#D97F0E>[{0}]</color>{1}", TextSetting::Txt_Buff_Lang.at(name), setsFor(kind)));
    sfx(Sfx::Click);
    inform(joined(table, "\n\n"));
}

bool letSwim(const Choices& picked) {
    // If the pond does not take the fish, nothing is announced or refreshed, and false is returned
    // to the chooser.
    if (!putInPond(picked.front().id, SlotCard::chosenSlot)) return false;
    toast(T::S(1186));  // “Splash! The fish is in your pond.”
    farmChanged();
    return true;
}

}  // namespace

GetPanel::Kind FishBuffSetting_river::chooser() {
    // The line must cope with no pick, since reading the first of an empty list is not allowed.
    const auto name = [](const Choices& picked) { return GetPanel::Line{picked.empty() ? "" : T::Fish(picked[0].id)}; };
    return {.title = 664, .list = [](int) { return fishChoices(); }, .ok = letSwim, .line = name};
}

void FishBuffSetting_river::bind(Binder& b) {
    SlotCard::bind(b);
    b("text_title", text_title);
    b("text_buff", text_buff);
    b("Btn_Info", Btn_Info);
}

void FishBuffSetting_river::fill() {
    const std::vector<int>& pond = saved().Characterdata.Fish_pond;
    for (std::size_t slot = 0; slot < slots.size(); ++slot) {
        // The pond list is read without a marker for empty places: three fish fill slots 0 to 2,
        // and the remaining slots are empty.
        if (slot < pond.size()) slots[slot]->show("Fish", pond[slot], T::Fish(pond[slot]));
        else slots[slot]->showEmpty();
    }
    text_title->set(withRemark(T::W(664), ::fill(T::W(665), {{"kind",          // “Fish Pond” “{kind} fish”
                                                              T::W(656)}})));  // “River”
    const auto reached = CheckFishBuff();
    text_buff->set(reached.value_or("-"));
    // The frame that lights up is the direct parent of the text, so the layout must keep a Box
    // there.
    text_buff->object().parent()->get<Box>().wear("reached", reached.has_value());
}

void FishBuffSetting_river::choose() {
    if (fishChoices().empty()) return refuse(T::S(276));  // “You don't have any.”
    hub()._getpanel->GetPanelSetting(ChooserKind::PondFish);
}

void FishBuffSetting_river::remove(int slot) { takeFromPond(slot); }
