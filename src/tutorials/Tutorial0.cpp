/*
 * Asks a new player for language, name, look and one last yes or no, on pages 0 to 3 of Obj_Step.
 * bind() ties the buttons to the methods, firstFrame() hides the usual screen and opens page 0,
 * and confirming a page keeps its answer and turns to the next. lang and HairNum hold the present
 * choice and are set before the player taps an option. FinishTuto0() saves the look and the last
 * answer and hands over to beginStory().
 */
#include "tutorials/Tutorial0.h"

#include "data/DataManager.h"
#include "data/DictionaryJsonUtility.h"
#include "data/T.h"
#include "data/TextSetting.h"
#include "data/records/MyHairData.h"
#include "engine/Binder.h"
#include "engine/Device.h"
#include "engine/KeyValues.h"
#include "engine/Random.h"
#include "engine/Scene.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/NoticeDialog.h"
#include "hub/PlayerName.h"
#include "hub/ScreenFit.h"
#include "tutorials/OpeningScenes.h"
#include "ui/AudioControll.h"
#include "ui/CStringAni.h"
#include "ui/isMeState.h"
#include "world/ScreenFade.h"
#include "world/isBird_Action.h"
#include "world/isPlayerState.h"

namespace {

void click() { hub()._audio->effectSetting(1); }

void mark(const std::vector<Ref<Box>>& options, int chosen) {
    // An option's position in the list is the number that it stands for, so the choice also serves
    // as the index.
    for (auto& option : options) option->wear("chosen", option == options[chosen]);
}

}  // namespace

void Tutorial0::bind(Binder& b) {
    b("Obj_Step", Obj_Step);
    b("Img_text_SelectLang", Img_text_SelectLang);
    for (int i = 0; i < static_cast<int>(Img_text_SelectLang.size()); ++i)
        b("Img_text_SelectLang" + std::to_string(i), [this, i] {
            click();
            mark(Img_text_SelectLang, lang = i);
        });
    b("NextSet_Lang", &Tutorial0::NextSet_Lang);
    b("text_Input_LN", text_Input_LN);
    text_Input_LN->onEnter = [this] { Btn_SetName_OK(); };
    b("Btn_SetName_OK", &Tutorial0::Btn_SetName_OK);
    b("Img_Look", Img_Look);
    for (int look : {0, 1}) {
        b("Img_Look" + std::to_string(look), [this, look] { select(look); });
        object().find("me" + std::to_string(look))->get<isMeState>().isMeFirstSetting(look, 0, 0);
    }
    b("Btn_LookOk", &Tutorial0::Btn_LookOk);
    b("text_coc", text_coc);
    b("Btn_cocYes", [this] { FinishTuto0(true); });
    b("Btn_cocNo", [this] { FinishTuto0(false); });
}

void Tutorial0::turnTo(int page) {
    for (auto& step : Obj_Step) step->hide();
    Obj_Step[page]->show();
}

void Tutorial0::firstFrame() {
    meadow = templates().create("first-start-meadow", layer("world"));
    meadow->show();
    for (Object* later :
         {hub().UI_Top_All.get(), hub().UI_Bot_All.get(), &hub().Player_isMe->object(), &hub().Player_Bird->object()})
        later->hide();
    ApplyAutoFPSSetting();
    keyValues().set("installed_version", Device::appVersion());
    CStringAni::NowTuto = true;
    // A device set to Korean starts with 0, any other with 1, so NextSet_Lang() has a language
    // even if no option was tapped.
    mark(Img_text_SelectLang, lang = device().language() == "ko" ? 0 : 1);
    turnTo(0);
    start(hub().Panel_Black->fade({255, 255, 255}, {255, 255, 255, 0}, 0.5));
}

void Tutorial0::destroyed() {
    if (meadow) meadow->destroy();
}

void Tutorial0::NextSet_Lang() {
    click();
    // The language has to change before the components are told of it, so that they find the new
    // one when they ask.
    TextSetting::ChangeLanguage(lang);
    scene().tellAll(&Component::languageChanged);
    auto& data = DataManager::Instance();
    data.Settingdata.Lang = TextSetting::Lang;
    data.SaveGameData("SettingData.json");
    turnTo(1);
    text_Input_LN->open();
}

void Tutorial0::Btn_SetName_OK() {
    const PlayerName name(text_Input_LN->text());
    // With nothing left of the name, the notice comes up, nothing is saved and page 1 stays.
    if (name.text.empty()) return hub().notice->NomalNoticeSetting(2, T::S(10) + "\n" + T::S(21));
    auto& data = DataManager::Instance();
    data.Characterdata.Me_Name = name.text;
    data.Goodsdata.Me_isMoney = 5'000'000;
    data.SaveGameData("CharacterData.json");
    data.SaveGameData("GoodsData.json");
    SetLook();
    turnTo(2);
}

// One of the two is chosen already, and stands first.
void Tutorial0::SetLook() {
    const int first = dice().below(2);
    // If first is 0, look 1 is the one that moves, and the other way round. select() then sets
    // HairNum, so Btn_LookOk() has a look even without a tap.
    Img_Look[1 - first]->object().toFront();
    select(first);
}

void Tutorial0::select(int look) {
    click();
    mark(Img_Look, HairNum = look);
}

void Tutorial0::Btn_LookOk() {
    // Emptied first, so that going through here leaves one style, with the look's number both as
    // its key and as its colour.
    MyHairList::MyHairDataDic.clear();
    MyHairList::MyHairDataDic[HairNum] = {.Rank = 1, .Color = HairNum};
    click();
    text_coc->set("<span class=\"alert\">[" + T::W(494) + "]</span><br/>" + T::S(722));
    turnTo(3);
}

void Tutorial0::FinishTuto0(bool puppy) {
    auto& data = DataManager::Instance();
    data.Settingdata.Setting_Cockroach = puppy;
    data.Characterdata.Cos_isMyHair = HairNum;
    DictionaryJsonUtility::SaveEncryptedJsonData("MyHairData.json");
    data.SaveGameData("CharacterData.json");
    data.SaveGameData("SettingData.json");
    hub().outfit->PlayerCostumeSetting();
    hub()._audio->effectSetting(12);
    // The routine runs on the hub's object, not on this one: beginStory() ends by destroying Tuto0
    // and has to outlast it.
    hub().object().start(beginStory());
}
