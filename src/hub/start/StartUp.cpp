#include "hub/start/StartUp.h"

#include "data/save/DataManager.h"
#include "data/save/SavedGame.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "hub/start/TapToStart.h"
#include "life/Calendar.h"
#include "life/clock/PlayTimeControll.h"
#include "phone/messages/Messages.h"
#include "quests/Quests.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/ScreenFade.h"
#include "university/GradeScale.h"
#include "world/player/isBird_Action.h"

namespace {

constexpr Colour white{255, 255, 255};

// Errors are told once more, with words to search for.
void HandleLog(LogLevel level, std::string_view message) {
    if (level == LogLevel::Error) logWarning("오류 발생: " + std::string(message));
}

void openGame(RealTime now) {
    TextSetting::TextFirstSetting();
    loadSavedGame();
    scene().tellAll(&Component::languageChanged);
    fixGradesOfOlderVersion();
    hub().MoneyCont->MoneyTextControll();
    hub().outfit->PlayerCostumeSetting();
    hub().calendar->isWeekSetting();
    hub().needs->EnergySetting();
    hub().needs->isStateBarSetting();
    hub().Playtime_->SaveCurrentTime(now);
    hub().quests->FirstQuestSetting();
    hub()._audio->muteAsSet();
    hub().Player_Bird->BirdCosSetting(false);
    hub().messages->MessageCount();

    if (saved().Tutodata.StartDone) hub().title->OpenMainPage();
    else (hub().Tuto0 = templates().create("tutorials/first-start", layer("windows")))->show();
}

// The only way on is out.
void tellFailure(const std::exception& error) {
    logError(std::string("the game does not open: ") + error.what());
    Object& page = templates().create("hub/start-failed", layer("notice"));
    page.find("Btn_Quit")->get<Button>().onTap = [] { app().quit(); };
    page.show();
}

}  // namespace

void StartUp::Start() {
    ear = hearLog(HandleLog);
    start(StartAsync());
}

Routine StartUp::StartAsync() {
    co_await hub().Panel_Black->fade(white, white, 0);
    try {
        openGame(co_await PlayTimeControll::fetchTime());
    } catch (const std::exception& error) {
        tellFailure(error);
    }
}
