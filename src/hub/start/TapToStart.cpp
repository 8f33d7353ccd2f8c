#include "hub/start/TapToStart.h"

#include <fmt/format.h>

#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "engine/platform/Device.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/start/EnterGame.h"
#include "hub/start/MainPage.h"
#include "hub/start/ScreenFit.h"
#include "hub/start/VersionSheet.h"
#include "quests/QuestDay.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"

void TapToStart::bind(Binder& b) {
    b("words", words);
    b("Obj_TitleWord1", Obj_TitleWord1);
    b("Obj_TalkBox", Obj_TalkBox);
    b("Text_MainTalk", Text_MainTalk);
    b("Btn_TaptoStart", button, &TapToStart::Btn_TaptoStart);
    b("Bar_loading", Bar_loading);
    b("text_taptostart", text_taptostart);
    b("Text_Version", Text_Version);
    b("drawn", drawn);
    b("written", written);
}

// Languages with a name of their own for the game write it in their own letters.
void TapToStart::chooseLogo() {
    const bool isDrawn = T::W(140) == "Dandelion";  // “Dandelion”
    for (auto& word : drawn) word->setShown(isDrawn);
    for (auto& word : written) word->setShown(!isDrawn);
}

void TapToStart::MainpageFirstSetting() {
    hub().Player_isMe->object().hide();
    hub().Player_Bird->object().hide();
    hub().UI_Top_All->hide();
    hub().UI_Bot_All->hide();
    Text_Version->setPlain(fmt::format("AOS {}  v{}", device().model(), Device::appVersion()));
    chooseLogo();
    object().show();
    Main30003 = templates().create("hub/title-street", layer("world"));
    Main30003->show();
    Main30003->get<MainPage>().CorStart();
    Bar_loading->part = 1;
    invite();
}

void TapToStart::invite() {
    text_taptostart->set("Tap to START");
    button->enable(true);
}

void TapToStart::OpenMainPage() {
    ApplyAutoFPSSetting();
    MainpageFirstSetting();
    start(AutoClickTapStartButton());
    hub().object().start(CheckCoupon_Sheet2());
    checkQuestDay();
}

// Nothing is loaded any more: the bar gives the tune and the town their moment.
Routine TapToStart::AutoClickTapStartButton() {
    button->enable(false);
    text_taptostart->set("Loading...");
    co_await tween(object()).number(0, 1, 3, [this](float part) { Bar_loading->part = part; }).inRealTime();
    invite();
}

void TapToStart::Btn_TaptoStart() {
    sfx(Sfx::Fanfare);
    object().hide();
    hub().object().start(Cor_TaptoStart());
}

// Whatever goes wrong on the way, the player is back here and can try again.
Routine TapToStart::Cor_TaptoStart() {
    co_await toBlack();
    if (Main30003) Main30003->destroy();
    co_await nextTick();  // in which its memory is free for the home
    try {
        co_await enterGame();
        co_return;
    } catch (const std::exception& error) {
        logError(std::string("[TapStart] FadeIn 이후 예외 발생: ") + error.what());
    }
    OpenMainPage();
}
