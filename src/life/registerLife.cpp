/*
 * Creates the managers, the activity bar and the skill-up window, and hangs them on the hub. It
 * also ties them to the shared notice, back key and ads by registering handlers under their codes.
 * The clock is set before the skill-up window is created, which reads it through the hub whenever
 * it refreshes its hearts.
 */
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/floor/OpenWindow.h"
#include "life/Calendar.h"
#include "life/activities/HomeLife.h"
#include "life/activities/SelectControll.h"
#include "life/clock/PlayTimeControll.h"
#include "life/skillup/SkillUpDraw.h"
#include "life/skillup/SpecUpControll.h"
#include "life/sky/SkyControll.h"
#include "life/week/StatuControll.h"
#include "online/AdManager.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/NoticeDialog.h"
#include "world/player/GameManager.h"

namespace {

void addDailyRound(ControllCenter& hub) {
    templates().component<SelectControll>();
    hub.SC_ = templates().create("life/activity", layer("hud")).get<SelectControll>();
    hub.Statu_ = hub.manager<StatuControll>();
    GameManager::GM_->homeLife = AutoMovingPath_Home;
    // The hub is captured by reference, so it has to outlive the handlers kept here.
    hub.notice->codes.add(Notice::Sleep, {.ok = [&hub] { hub.Statu_->State_Sleep(); }, .sound = std::nullopt});
    // Btn_Select returns at the bed without calling Statu_MovingSetting, so the OK of this notice
    // has to do it.
    hub.notice->codes.add(
        Notice::NotTired,
        {.ok = [] { GameManager::GM_->Statu_MovingSetting(); }, .sound = Sfx::Knock, .canClose = false});
}

void addSkillUp(ControllCenter& hub) {
    templates().component<SpecUpControll, SkillUpDraw>();
    hub.SpecUp_ = templates().create("life/skill-up", layer("windows")).get<SpecUpControll>();
    hub.backKey->states.add(BackKey::SkillUp, [&hub] { hub.SpecUp_->_Exit(); });
    hub._admanager->kinds.add(AdKind::SkillUpHeart, SpecUpControll::GetHeart);
}

}  // namespace

void registerLife(ControllCenter& hub) {
    hub.calendar = hub.manager<Calendar>();
    hub.sky = hub.manager<SkyControll>();
    hub.Playtime_ = hub.manager<PlayTimeControll>();
    addDailyRound(hub);
    addSkillUp(hub);
}
