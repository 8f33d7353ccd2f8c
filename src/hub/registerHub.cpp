/*
 * Builds the hub's windows and bars from templates and stores references to them in
 * ControllCenter, where the rest of the hub finds them. prepareHub creates the objects and
 * managers; registerHub then fills the dialogs, panels and back key with their entries. They must
 * run in this order, because registerHub dereferences the notice and the text input that
 * prepareHub creates. The back key and _trsBG are not made here and have to be present before
 * registerHub.
 */
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/Guide.h"
#include "hub/Questions.h"
#include "hub/SaveNotices.h"
#include "hub/floor/Telling.h"
#include "hub/hud/BonusBadges.h"
#include "hub/hud/BuffAlert.h"
#include "hub/hud/BuffOverview.h"
#include "hub/hud/HeadUpButtons.h"
#include "hub/hud/NeedBars.h"
#include "hub/hud/Popups.h"
#include "hub/hud/ResultPanel.h"
#include "hub/hud/WeaponItemSetting.h"
#include "hub/settings/SettingControll.h"
#include "hub/start/DriftingSky.h"
#include "hub/start/MainPage.h"
#include "hub/start/TapToStart.h"
#include "hub/start/VersionSheet.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/InputControll.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/ResultAnim.h"

namespace {

using Hub = ControllCenter;

// Groups of the head-up display by their names in the templates
constexpr std::pair<const char*, Ref<Object> Hub::*> groups[]{
    {"UI_Top_All", &Hub::UI_Top_All},
    {"UI_Top_Left", &Hub::UI_Top_Left},
    {"UI_Top_Right", &Hub::UI_Top_Right},
    {"UI_Top_FeeBox", &Hub::UI_Top_FeeBox},
    {"UI_Top_icon_DayOBJ", &Hub::UI_Top_icon_DayOBJ},
    {"UI_Top_icon_Hungry", &Hub::UI_Top_icon_Hungry},
    {"UI_Top_icon_Fun", &Hub::UI_Top_icon_Fun},
    {"UI_Top_icon_Clean", &Hub::UI_Top_icon_Clean},
    {"UI_Top_icon_Energy", &Hub::UI_Top_icon_Energy},
    {"PosGM", &Hub::PosGM},
    {"PosGem", &Hub::PosGem},
    {"PosStar", &Hub::PosStar},
    {"UI_Bot_All", &Hub::UI_Bot_All},
    {"UI_Bot_Left", &Hub::UI_Bot_Left},
    {"UI_Bot_Right", &Hub::UI_Bot_Right},
    {"UI_Bot_pivot", &Hub::UI_Bot_pivot},
    {"UI_Bot_PhonePivot", &Hub::UI_Bot_PhonePivot},
    {"UI_Bot_Phone", &Hub::UI_Bot_Phone},
    {"UI_Bot_PhoneDummy", &Hub::UI_Bot_PhoneDummy},
    {"UI_Bot_iconTohome", &Hub::UI_Bot_iconTohome},
    {"UI_Bot_iconTohome2", &Hub::UI_Bot_iconTohome2},
    {"UI_Bot_iconTohome3", &Hub::UI_Bot_iconTohome3},
    {"UI_Bot_iconadventure", &Hub::UI_Bot_iconadventure},
    {"UI_Bot_iconFarm", &Hub::UI_Bot_iconFarm},
    {"UI_Bot_iconOutQuest", &Hub::UI_Bot_iconOutQuest},
    {"UI_Bot_iconExam", &Hub::UI_Bot_iconExam},
    {"Trs_TalkNotice", &Hub::Trs_TalkNotice},
    {"TrsReal_TalkNotice_chick", &Hub::TrsReal_TalkNotice_chick},
    {"Trs_TalkNotice_chick", &Hub::Trs_TalkNotice_chick},
};

void addHeadUpDisplay(Hub& hub) {
    // Both halves must exist before the lookups below, which search the layer they are put in.
    for (const char* half : {"hub/top-bar", "hub/bottom-bar"}) templates().create(half, layer("hud")).show();
    // Each entry pairs a template name with a pointer to a member, so a new group needs just a
    // field in ControllCenter and a line in the table.
    for (auto& [name, group] : groups) hub.*group = layer("hud").find(name);
    // The position in the list equals the number in the name: UI_Bot_iconObj0 is entry 0. The
    // entries are appended, so a second call would double the list.
    for (int i = 0; i < BottomButton::count; ++i)
        hub.UI_Bot_iconObj.emplace_back(layer("hud").find("UI_Bot_iconObj" + std::to_string(i)));
    hub._weaponList = layer("hud").find("_weaponList")->get<WeaponItemSetting>();
}

void addQuestions(Hub& hub) {
    hub.notice = templates().create("ui/notice", layer("notice")).get<NoticeDialog>();
    hub.InputCont = templates().create("ui/text-input", layer("dialogs")).get<InputControll>();
    hub.Panel_Result = templates().create("hub/result", layer("results")).get<ResultPanel>();
    // The animation is part of the result window, so it can be looked up only after that is
    // created.
    hub._relAnim = hub.Panel_Result->object().find("Result_isme")->component<ResultAnim>();
    // It is not shown here; the result window turns it on after counting a success and off again
    // on leaving.
    hub.Fanfare = templates().create("ui/fanfare", layer("effects"));
}

void addBackKey(Hub& hub) {
    // The lambdas refer to the hub itself and read its members when the key is pressed, so the hub
    // must outlive these entries.
    auto& states = hub.backKey->states;
    states.add(BackKey::MainScreen, SaveNotices::askToQuit);
    states.add(BackKey::TextInput, [&] { hub.InputCont->Btn_Exit(); });
    states.add(BackKey::UniversityMenu, [&] { hub.buttons->Btn_GoUniversity(); });
    states.add(BackKey::Popup, [&] { hub._trsBG->object().hide(); });
    states.add(BackKey::JobList, [&] { hub.buttons->Btn_GoAlba2(); });
}

}  // namespace

void prepareHub(ControllCenter& hub) {
    // These types are made known before the first template is built, since the title, notice, text
    // input and result window are fetched by them below.
    templates()
        .component<DriftingSky, MainPage, TapToStart, NoticeDialog, InputControll, ResultPanel, SettingControll,
                   BuffOverview, BuffAlert, BonusBadges>();

    // Popups::created looks for its strips in the "hud" layer, so the bars come before the
    // managers.
    addHeadUpDisplay(hub);
    hub.title = templates().create("hub/title", layer("talk")).get<TapToStart>();
    hub.needs = hub.manager<NeedBars>();
    hub.popups = hub.manager<Popups>();
    hub.buttons = hub.manager<HeadUpButtons>();
    hub.guide = hub.manager<Guide>();
    // No reference is kept in the hub; the back key reaches it through the static askToQuit.
    hub.manager<SaveNotices>();
    addQuestions(hub);
}

void registerHub(ControllCenter& hub) {
    hub._trsBG->panels.add(Popup::Bonuses, {"hub/buff-alert"});
    addNotices(*hub.notice);
    addUpdateNotice(*hub.notice);
    addNames(*hub.InputCont);
    addBackKey(hub);
}
