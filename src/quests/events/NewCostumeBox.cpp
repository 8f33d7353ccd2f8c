/*
 * Shows how much play time has gathered towards a costume box, previews the month's looks on a
 * figure and opens the box. The saved seconds drive text, bar and button alike. A press goes
 * through the shared GetPanel, where addCostumeBoxChooser must have registered this kind: oneOfTen
 * lists the looks and marks one, and unpack resets the time and gives it.
 */
#include "quests/events/NewCostumeBox.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "life/clock/Timers.h"
#include "quests/Quests.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/portraits/isMeState.h"

namespace {

struct MonthlyCostumeData {
    std::array<int, 4> hair, clothes;
    std::array<int, 2> accessories;
};
// One row for each month, January first. Looks may recur in several months.
constexpr MonthlyCostumeData MonthlyData[]{
    {{182, 181, 184, 185}, {175, 177, 174, 176}, {100, 102}}, {{186, 187, 188, 189}, {178, 179, 180, 181}, {103, 104}},
    {{192, 191, 190, 193}, {184, 183, 182, 185}, {105, 106}}, {{165, 194, 167, 195}, {186, 187, 188, 189}, {107, 108}},
    {{160, 161, 162, 163}, {154, 155, 156, 157}, {92, 93}},   {{148, 149, 150, 151}, {142, 143, 144, 145}, {86, 87}},
    {{158, 159, 156, 157}, {152, 153, 150, 151}, {90, 91}},   {{152, 153, 166, 151}, {146, 147, 144, 145}, {88, 89}},
    {{164, 149, 154, 173}, {142, 143, 148, 155}, {86, 87}},   {{174, 175, 176, 183}, {159, 161, 160, 162}, {98, 99}},
    {{178, 187, 160, 179}, {164, 163, 167, 166}, {97, 92}},   {{170, 177, 180, 171}, {170, 169, 172, 173}, {96, 101}},
};

const MonthlyCostumeData& thisMonth() { return MonthlyData[realMonth() - 1]; }

// Four hairs, four clothes and two accessories, in this fixed order; oneOfTen and unpack both
// count on it, since a choice's id is a position in this list.
Rewards contents() {
    Rewards looks;
    for (int uid : thisMonth().hair) looks.push_back(Reward::hair(uid));
    for (int uid : thisMonth().clothes) looks.push_back(Reward::clothes(uid));
    for (int uid : thisMonth().accessories) looks.push_back(Reward::accessory(uid));
    return looks;
}

// The box picks for the player.
Choices oneOfTen(int) {
    Choices choices;
    // The size before the push serves as id, so ids run from 0 to 9.
    for (const Reward& look : contents()) choices.push_back({static_cast<int>(choices.size()), rewardCell(look)});
    choices[dice().below(static_cast<int>(choices.size()))].picked = true;
    return choices;
}

// Looks at the first picked choice only, so the list must not be empty.
bool unpack(const Choices& picked) {
    // Back to zero, not down by one box: time played beyond the goal is not carried over.
    change(saved().PlayTimedata).Time_NewGetCos = 0;
    give({contents().at(picked.front().id)});
    return true;
}

void Btn_NewGetCos() {
    // The panel is told its kind first and then confirmed at once, so the player gets the marked
    // look without choosing.
    hub()._getpanel->GetPanelSetting(ChooserKind::NewCostume);
    hub()._getpanel->Btn_BirdOK();
    hub().quests->QuestCheck();
}

}  // namespace

void addCostumeBoxChooser(GetPanel& chooser) {
    chooser.kinds.add(ChooserKind::NewCostume, {.title = 328, .list = oneOfTen, .ok = unpack});
}

std::string NewCostumeBox::FormatTime(int seconds) {
    // 3785 seconds give 1, 3 and 5, hence “1h 3m 5s / 2h”. Parts of zero are dropped, so 3600
    // reads “1h / 2h”, and 0 falls back to “0s / 2h”.
    const std::pair<int, int> parts[]{{seconds / 3600, 55}, {seconds / 60 % 60, 115}, {seconds % 60, 329}};
    std::string text;
    for (const auto& [count, unit] : parts)
        if (count > 0) text += format("{0}{1} ", count, T::W(unit));
    // The 2 is fixed text, while the bar divides by newCostumeEarned; the two have to be changed
    // together.
    return format("{0}/ 2{1}", text.empty() ? "0" + T::W(329) + " " : text, T::W(55));  // “s” “h”
}

void NewCostumeBox::bind(Binder& b) {
    b("_NewGetCosDummy", model);
    b("text_TimeT", text_TimeT);
    b("Bar_NewCosGet", Bar_NewCosGet);
    b("Btn_NewGetCos", btn_Get, Btn_NewGetCos);
}

void NewCostumeBox::shown() {
    NewGetCosBtnSetting();
    start(Cor_NewGetCos());
}

void NewCostumeBox::tick() {
    // Sets the texts and the bar only when the saved second has changed, not at each tick.
    if (saved().PlayTimedata.Time_NewGetCos != secondsShown) NewGetCosBtnSetting();
}

void NewCostumeBox::NewGetCosBtnSetting() {
    secondsShown = saved().PlayTimedata.Time_NewGetCos;
    text_TimeT->set(FormatTime(secondsShown));
    Bar_NewCosGet->part = static_cast<float>(secondsShown) / newCostumeEarned;
    btn_Get->enable(costumeBoxWaits());
    object().get<Box>().wear("ready", costumeBoxWaits());
}

Routine NewCostumeBox::Cor_NewGetCos() {
    // References into the constant table, so they stay valid across the waits; the month is the
    // one at the start.
    const auto& [hair, clothes, accessories] = thisMonth();
    for (std::size_t look = 0;; look = (look + 1) % hair.size()) {
        // There are four outfits but two accessories, so the third and fourth pass 0 instead.
        model->isMeFirstSetting(hair[look], clothes[look], look < accessories.size() ? accessories[look] : 0);
        co_await seconds(3);
    }
}
