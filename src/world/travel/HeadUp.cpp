/*
 * Holds one constant for each kind of place, and switches the display over to it. show works from
 * a full list of groups, so a constant names just what is to be seen and everything else on that
 * list is hidden, whatever the place before had shown.
 */
#include "world/travel/HeadUp.h"

#include "hub/hud/Popups.h"
#include "life/Calendar.h"
#include "world/places/HuntDisplay.h"

using Hub = ControllCenter;

const HeadUp HeadUp::nothing{};
const HeadUp HeadUp::work{.groups = {&Hub::UI_Top_All, &Hub::UI_Top_Left, &Hub::UI_Top_Right, &Hub::UI_Bot_All}};
const HeadUp HeadUp::home{
    .groups = {&Hub::UI_Top_All, &Hub::UI_Top_Left, &Hub::UI_Top_Right, &Hub::UI_Bot_All, &Hub::UI_Bot_Left,
               &Hub::UI_Bot_Right, &Hub::UI_Bot_PhonePivot, &Hub::Trs_TalkNotice},
    .buttons = true};
const HeadUp HeadUp::town{.groups = {&Hub::UI_Top_All, &Hub::UI_Top_Left, &Hub::UI_Top_Right, &Hub::UI_Bot_All,
                                     &Hub::UI_Bot_Right, &Hub::UI_Bot_iconTohome3},
                          .strip = Things};
const HeadUp HeadUp::farm{.groups = {&Hub::UI_Top_All, &Hub::UI_Top_Left, &Hub::UI_Top_Right, &Hub::UI_Bot_All,
                                     &Hub::UI_Bot_Right, &Hub::UI_Bot_iconTohome},
                          .strip = Things};
// This copies the groups of farm, so it has to stand below it: constants in one file are filled
// from top to bottom. The same goes for roadWithHens and cave, which copy road.
const HeadUp HeadUp::townRoad{.groups = farm.groups, .strip = Bubbles};
const HeadUp HeadUp::road{.groups = {&Hub::UI_Bot_All, &Hub::UI_Bot_Right, &Hub::UI_Bot_iconTohome}, .strip = Things};
const HeadUp HeadUp::roadWithHens{.groups = road.groups, .strip = Bubbles};
const HeadUp HeadUp::cave{.groups = road.groups};
const HeadUp HeadUp::mysteryClub{
    .groups = {&Hub::UI_Top_All, &Hub::UI_Top_Right, &Hub::UI_Bot_All, &Hub::UI_Bot_Right, &Hub::UI_Bot_iconTohome2},
    .strip = Things};
const HeadUp HeadUp::alchemyClub{.groups = {&Hub::UI_Top_All, &Hub::UI_Top_Right, &Hub::UI_Bot_All, &Hub::UI_Bot_Right,
                                            &Hub::UI_Bot_iconTohome2, &Hub::UI_Bot_iconadventure},
                                 .strip = Things};

void HeadUp::show() const {
    // A group that a constant names must be listed here too, or show would neither show nor hide
    // it. Some are named by no constant above, such as UI_Bot_AlbaBar, which Cor_AlbaCheck shows
    // for a shift: the next show puts them away.
    static const std::vector<Ref<Object> Hub::*> all{
        &Hub::UI_Top_All,           &Hub::UI_Top_Left,        &Hub::UI_Top_Right,
        &Hub::UI_Bot_All,           &Hub::UI_Bot_Left,        &Hub::UI_Bot_Right,
        &Hub::UI_Bot_PhonePivot,    &Hub::Trs_TalkNotice,     &Hub::TrsReal_TalkNotice_chick,
        &Hub::UI_Bot_iconTohome,    &Hub::UI_Bot_iconTohome2, &Hub::UI_Bot_iconTohome3,
        &Hub::UI_Bot_iconadventure, &Hub::UI_Bot_iconFarm,    &Hub::UI_Bot_iconOutQuest,
        &Hub::Trs_EggList,          &Hub::UI_Bot_AlbaBar};
    for (auto group : all) (hub().*group)->setShown(std::ranges::find(groups, group) != groups.end());
    for (auto& button : hub().UI_Bot_iconObj) button->setShown(buttons);
    // Comes after the loop, which would otherwise undo what this does to a button.
    if (buttons) hub().calendar->VacationIconSetting();
    // Hidden for every place. The alien hunt shows it again in its begin, which MapManager::enter
    // calls later.
    hub().hunt->object().hide();
    // The strip is set after the groups, since the list above hides TrsReal_TalkNotice_chick too.
    // With None neither call is made.
    if (strip == Things) hub().popups->Trs_TalkNotice_chick_Setting();
    if (strip == Bubbles) hub().popups->Trs_JustTalkNotice();
}
