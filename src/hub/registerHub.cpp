#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/DriftingSky.h"
#include "hub/Features.h"
#include "hub/InputControll.h"
#include "hub/MainPage.h"
#include "hub/NeedBars.h"
#include "hub/NoticeDialog.h"
#include "hub/Popups.h"
#include "hub/TapToStart.h"
#include "ui/WeaponItemSetting.h"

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
    {"UI_Bot_iconExam", &Hub::UI_Bot_iconExam},
    {"Trs_TalkNotice", &Hub::Trs_TalkNotice},
    {"TrsReal_TalkNotice_chick", &Hub::TrsReal_TalkNotice_chick},
    {"Trs_TalkNotice_chick", &Hub::Trs_TalkNotice_chick},
};

void addHeadUpDisplay(Hub& hub) {
    for (const char* half : {"top-bar", "bottom-bar"}) templates().create(half, layer("hud")).show();
    for (auto& [name, group] : groups) hub.*group = layer("hud").find(name);
    for (int i = 0; i < 8; ++i)
        hub.UI_Bot_iconObj.emplace_back(layer("hud").find("UI_Bot_iconObj" + std::to_string(i)));
    hub._weaponList = layer("hud").find("_weaponList")->get<WeaponItemSetting>();
}

}  // namespace

void registerHub(ControllCenter& hub) {
    addHeadUpDisplay(hub);
    templates().component<DriftingSky>();
    templates().component<MainPage>();
    templates().component<TapToStart>();
    hub.title = templates().create("title", layer("talk")).get<TapToStart>();
    hub.needs = hub.manager<NeedBars>();
    hub.popups = hub.manager<Popups>();
    hub.notice = hub.manager<NoticeDialog>();
    hub.InputCont = hub.manager<InputControll>();
}
