/*
 * Rebuilds the signs in the head-up display from PotionDataDic, then lets the jobs and the
 * university read their potion buffs again. PotionSetting must run again after the list changes,
 * as nothing here follows it. It drops spent potions first, so the buffs are worked out from what
 * is left. The icon and bar helpers are static, so a potion can be drawn the same way elsewhere.
 */
#include "farm/crafting/PotionControll.h"

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "farm/crafting/Panel_PotionDetail.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "hub/floor/Windows.h"
#include "jobs/list/AlbaControll2.h"
#include "university/classes/UniversityControll.h"

namespace {

struct PotionLook {
    int potion, icon;
    const char* colour;
};
constexpr const char *pay = "dandelion", *speed = "#42BFFF", *study = "#7C8CF0", *star = "hygiene", *love = "fullness";
constexpr PotionLook looks[]{
    {Item::PayPotion, 131, pay},     {Item::SuperPayPotion, 134, pay},     {Item::EpicPayPotion, 141, pay},
    {Item::SpeedPotion, 132, speed}, {Item::SuperSpeedPotion, 135, speed}, {Item::EpicSpeedPotion, 142, speed},
    {Item::StarPotion, 54, star},    {Item::SuperStarPotion, 147, star},   {Item::EpicStarPotion, 148, star},
    {Item::LovePotion, 10, love},    {Item::SuperLovePotion, 149, love},   {Item::EpicLovePotion, 150, love},
    {Item::StudyPotion, 136, study}, {Item::SuperStudyPotion, 137, study}};

// A potion without a row, such as PepPotion, gets the flask and the pay colour, so callers need no
// check.
PotionLook lookOf(int potion) {
    const auto found = std::ranges::find(looks, potion, &PotionLook::potion);
    return found == std::end(looks) ? PotionLook{potion, Icon::Flask, pay} : *found;
}

void Btn_potionIcon() {
    openPopup(Popup::PotionDetail);
    hub()._potiondetail->PotionDetailFirstSetting(Panel_PotionDetail::Alone);
}

}  // namespace

void PotionControll::created() { Trs_potionlist = layer("hud").find("Trs_potionlist"); }

int PotionControll::iconOf(int potion) { return lookOf(potion).icon; }

void PotionControll::showWeeksLeft(Object& bar, int potion, const PotionData& weeks) {
    // A MaxWeek of 0 gives an empty bar instead of a division by zero. The casts keep the
    // fraction: 3 weeks of 4 give 0.75.
    const float left = weeks.MaxWeek < 1 ? 0 : static_cast<float>(weeks.Week) / static_cast<float>(weeks.MaxWeek);
    bar.get<Level>().part = std::clamp(left, 0.f, 1.f);
    bar.get<Box>().set("bar", lookOf(potion).colour);
}

void PotionControll::PotionSetting() {
    auto& working = PotionList::PotionDataDic;
    // The loop runs over a copy, because erasing from the working list while walking it would
    // break the iteration. The map also sorts the signs by potion number.
    const std::map<int, PotionData> inOrder(working.begin(), working.end());
    Trs_potionlist->destroyChildren();
    for (const auto& [potion, weeks] : inOrder) {
        if (weeks.Week < 1) {
            change(working).erase(potion);
            continue;
        }
        Object& sign = templates().create("farm/potion-sign", *Trs_potionlist);
        sign.name = "PotionObj_" + std::to_string(potion);
        sign.find("icon")->get<Image>().show("IconSprite", iconOf(potion));
        showWeeksLeft(*sign.find("bar"), potion, weeks);
        sign.get<Button>().onTap = Btn_potionIcon;
        sign.show();
    }
    hub().Alba2_->GetPotionBuff();
    hub().Uni_->GetPotionBuff();
}
