/*
 * Lists the potions at work and lets the player end one early. The cross of a row remembers its
 * potion and asks first; Btn_DeleteSelectedPotion then erases the remembered one and refreshes the
 * other views that show it. Use records where the panel was opened, which decides both the extra
 * refresh and what closing hides.
 */
#include "farm/crafting/Panel_PotionDetail.h"

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/PotionControll.h"
#include "home/info/InfoControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"

void Panel_PotionDetail::bind(Binder& b) {
    b("PotionListParent", PotionListParent);
    b("Btn_Exit", &Panel_PotionDetail::Btn_Exit);
}

void Panel_PotionDetail::PotionDetailFirstSetting(int use) {
    sfx(Sfx::Click);
    // This must be set before the panel is used further, as both deleting and closing depend on
    // it.
    Use = use;
    object().get<Box>().wear("veil", use == OverInfo);
    OpenWindow::hold(object(), BackKey::Potions);
    showRows();
}

void Panel_PotionDetail::showRows() {
    // The rows are built anew each time, so the old ones must go first or they would appear twice.
    PotionListParent->destroyChildren();
    for (const auto& [potion, weeks] : PotionList::PotionDataDic) {
        Object& row = templates().create("farm/potion-row", *PotionListParent);
        row.name = "PotionListCell_" + std::to_string(potion);
        row.find("img_potion")->get<Image>().show("ItemSprite", potion);
        row.find("Name")->get<Text>().set(TextSetting::Txt_Item_Lang.at(potion));
        row.find("Effect")->get<Text>().set(TextSetting::Txt_Item_EX.at(potion));
        row.find("Weeks")->get<Text>().set(weeksInLabel(weeks.Week) + "/" + weeksInLabel(weeks.MaxWeek));
        PotionControll::showWeeksLeft(*row.find("bar"), potion, weeks);
        // The potion's number is copied into the handler, so it stays valid even after the entry
        // has left the list.
        row.find("Btn_Delete_notice")->get<Button>().onTap = [this, potion] {
            // The question carries no potion, so the choice has to be stored for when it is
            // answered.
            selectPotion = potion;
            notice(Notice::DropPotion, T::S2(43));  // “End this potion now? It can't be brought back.”
        };
        row.show();
    }
}

void Panel_PotionDetail::Btn_DeleteSelectedPotion() {
    // The selection goes back to -1 in the same step, so a repeated call does not erase the same
    // potion again.
    change(PotionList::PotionDataDic).erase(std::exchange(selectPotion, -1));
    // The other views are refreshed only after the entry is gone, as they would otherwise still
    // show it.
    hub()._potion->PotionSetting();
    if (Use == OverInfo) hub().Info->InfoPotionSetting();
    if (hub()._getpanel->object().shown()) hub()._getpanel->showInUse();
    // With potions left the list is redrawn. After the last one the panel closes first, and then
    // the player is told why.
    if (!PotionList::PotionDataDic.empty()) return showRows();
    Btn_Exit();
    refuse(T::S(654));  // “No potion is working right now.”
}

// Over the info window only this panel is hidden, so that window stays open. Elsewhere the shared
// background is hidden instead.
void Panel_PotionDetail::Btn_Exit() {
    sfx(Sfx::Click);
    (Use == OverInfo ? object() : hub()._trsBG->object()).hide();
}
