/*
 * Keeps and shows the four needs: three with a most that depends on the outfit, and energy, which
 * has rules of its own. The levels live in the save; the object holds just their maxima and the
 * widgets. raise() changes and saves a level, tellOfRise() makes it seen and heard, and eat() does
 * both for a meal. takeIn() and tellOfMeal() allow the change to come first and the telling later.
 */
#include "hub/hud/NeedBars.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "life/sky/SkyControll.h"
#include "university/exams/Exams.h"

namespace {

// Pointers to members let one loop serve all needs. The rows of kinds must stand in the order of
// the need numbers, which are their index.
struct Kind {
    float StatData::* value;
    float NeedBars::* most;
    int word, icon;
    const char *bar, *level, *number;
};
constexpr std::array<Kind, 4> kinds{{
    {&StatData::St_isHungry, &NeedBars::isHungryMAX, 0, Icon::Fullness, "UI_Top_icon_Hungry", "BarisHungry",
     "TextisHungryNum"},
    {&StatData::St_isFun, &NeedBars::isFunMAX, 1, Icon::Fun, "UI_Top_icon_Fun", "BarisFun", "TextisFunNum"},
    {&StatData::St_isClean, &NeedBars::isCleanMAX, 2, Icon::Hygiene, "UI_Top_icon_Clean", "BarisClean",
     "TextisCleanNum"},
    {&StatData::isEnergy, &NeedBars::isEnergyMAX, 35, Icon::Energy, "UI_Top_icon_Energy", "BarisDay", "text_isEnergy"},
}};

constexpr float low = 30;  // then somebody should do something about it

StatData& needs() { return saved().StatData; }

// Needs that the food doesn't raise are left out. A gain of 15 with 3 portions becomes 45.
std::vector<std::pair<int, float>> gainsOf(int food, int portions) {
    const auto gains = TextSetting::FoodInfo.at(food).gains();
    std::vector<std::pair<int, float>> served;
    for (int need = NeedBars::Hungry; need <= NeedBars::Energy; ++need)
        if (gains[need] > 0) served.emplace_back(need, gains[need] * static_cast<float>(portions));
    return served;
}

}  // namespace

void NeedBars::created() {
    Binder b(*this, layer("hud"));
    for (int need = Hungry; need <= Energy; ++need) {
        b(kinds[need].bar, bars[need].need);
        b(kinds[need].level, bars[need].level);
        b(kinds[need].number, bars[need].number);
        // Energy has no plus sign, so its plus stays unset and has to be checked before use.
        if (need == Energy) continue;
        b("Obj_PlusStatu" + std::to_string(need), bars[need].plus);
        b("text_PlusStatu" + std::to_string(need), bars[need].sum);
    }
}

void NeedBars::StatuPlusSetting(int need, float plus) {
    raise(need, plus);
    tellOfRise(need, plus);
}

void NeedBars::raise(int need, float plus) {
    float& level = value(need);
    const float most = this->*kinds.at(need).most;
    // Energy may go beyond its most. The others stop there: 90 of 100 with a gain of 25 becomes
    // 100.
    if (need == Energy) level += plus;
    else if (level < most) level = std::min(level + plus, most);
    save(saved().StatData);
}

void NeedBars::tellOfRise(int need, float plus) {
    sfx(Sfx::Pling);
    if (plus >= 0) {
        const Kind& kind = kinds.at(need);
        const std::string sum = format("+{0}", plus);
        // The sign of an earlier rise may still be up; two routines would hide each other's.
        _cor.stop();
        _cor = start(Cor_StatuPlusSetting(need, sum));
        // Energy beyond its most gets no bubble.
        if (value(need) <= this->*kind.most)
            // “{kind} {num}”
            bubble(Bubble::AtHome, kind.icon, fill(T::S(122), {{"kind", T::W(kind.word)}, {"num", sum}}));
    }
    // Both follow even after a loss, as they work out the maxima anew and redraw the bars.
    EnergySetting();
    isStateBarSetting();
}

// For energy only, with no bubble, no new maximum and no saving here.
void NeedBars::StatuPlusSetting2(float plus) {
    sfx(Sfx::Pling);
    needs().isEnergy += plus;
    showEnergy();
}

// The text is taken by value, because the routine outlives the call that started it.
Routine NeedBars::Cor_StatuPlusSetting(int need, std::string plus) {
    // A routine that was stopped never got to hide its sign, so this one clears them all first.
    for (auto& bar : bars)
        if (bar.plus) bar.plus->hide();
    if (need == Energy) co_return;
    bars[need].sum->set(plus);
    bars[need].plus->show();
    co_await seconds(1);
    bars[need].plus->hide();
}

void NeedBars::eat(int food, int portions) {
    takeIn(food, portions);
    tellOfMeal(food, portions);
}

void NeedBars::takeIn(int food, int portions) {
    for (const auto& [need, plus] : gainsOf(food, portions)) raise(need, plus);
}

void NeedBars::tellOfMeal(int food, int portions) {
    // Each need replaces the plus sign of the one before, so after a meal only the last can stay
    // up, while the bubbles come for each.
    for (const auto& [need, plus] : gainsOf(food, portions)) tellOfRise(need, plus);
}

float& NeedBars::value(int need) { return needs().*kinds.at(need).value; }
int NeedBars::icon(int need) { return kinds.at(need).icon; }
bool NeedBars::tired() { return value(Energy) < 100; }
float NeedBars::share(int need) const { return value(need) / this->*kinds[need].most; }

void NeedBars::EnergySetting() {
    // Has to come before showEnergy(), which divides by it. A bonus of 150 makes it 1150.
    isEnergyMAX = 1000 + bonus(BonusKind::MaxEnergy).sum;
    showEnergy();
    hub().sky->SkyCheck();
}

void NeedBars::showEnergy() {
    bars[Energy].level->part = needs().isEnergy / isEnergyMAX;
    bars[Energy].number->set(format("{0:n0}", needs().isEnergy));
}

void NeedBars::isStateBarSetting() {
    isHungryMAX = 100 + static_cast<float>(PlayerOutfit::isHungryPlus());
    isFunMAX = 100 + static_cast<float>(PlayerOutfit::isFunPlus());
    isCleanMAX = 100 + static_cast<float>(PlayerOutfit::isCleanPlus());
    for (int need = Hungry; need <= Clean; ++need) {
        float& value = needs().*kinds[need].value;
        // A loss can take a level below zero, as raise() has no lower end; it is lifted here
        // before it is shown.
        value = std::max(value, 0.f);
        show(bars[need], value, this->*kinds[need].most);
    }
    hub().exams->ExamSetting();
}

// Draws with the maxima worked out last, without asking outfit or bonuses again.
void NeedBars::showAll() {
    for (int need = Hungry; need <= Clean; ++need) show(bars[need], value(need), this->*kinds[need].most);
    showEnergy();
}

void NeedBars::flash(int need) {
    const Ref<Box> bar = bars.at(need).level->object().get<Box>();
    bar->wear("empty");
    // The bar is captured by value, since this runs half a second after flash() has returned.
    object().after(0.5, [bar] { bar->wear("empty", false); });
}

// Goes by the order of the needs, not by which is lowest, and leaves out energy.
std::optional<int> NeedBars::firstLowNeed() {
    for (int need = Hungry; need <= Clean; ++need)
        if (value(need) < low) return need;
    return {};
}

void NeedBars::show(const Bar& bar, float value, float most) {
    // The limit is a fixed level, not a share: 30 of 150 is not yet low, 29 of 100 is.
    bar.need->wear("low", value < low);
    bar.level->part = value / most;
    bar.number->set(format("{0:n0}<small>/{1:n0}</small>", value, most));
}
