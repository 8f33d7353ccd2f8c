/*
 * Asks four questions on four pages: language, name, look, and puppy or cockroach. A tap on an
 * option only marks it and keeps its number in a member; the button that confirms the page acts on
 * that number and turns to the next page. The last answer saves what is still open, dresses the
 * player and hands over to the opening scenes, which remove this component.
 */
#include "tutorials/opening/Tutorial0.h"

#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/PlayerName.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/start/ScreenFit.h"
#include "tutorials/opening/OpeningScenes.h"
#include "ui/portraits/isMeState.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"

namespace {

// Every option is gone over, so the mark leaves the old choice as the new one gets it. The index
// must lie within the list.
void mark(const std::vector<Ref<Box>>& options, int chosen) {
    for (auto& option : options) option->wear("chosen", option == options[chosen]);
}

}  // namespace

void Tutorial0::bind(Binder& b) {
    b("Obj_Step", Obj_Step);
    b("Img_text_SelectLang", Img_text_SelectLang);
    // The list must be bound before this loop, which takes its length from it. Each button keeps
    // its own copy of i.
    for (int i = 0; i < static_cast<int>(Img_text_SelectLang.size()); ++i)
        b("Img_text_SelectLang" + std::to_string(i), [this, i] {
            sfx(Sfx::Click);
            // Stores the number and marks it in one go. The texts change only when NextSet_Lang()
            // confirms the choice.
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
    meadow = templates().create("tutorials/first-start-meadow", layer("world"));
    meadow->show();
    for (Object* later :
         {hub().UI_Top_All.get(), hub().UI_Bot_All.get(), &hub().Player_isMe->object(), &hub().Player_Bird->object()})
        later->hide();
    ApplyAutoFPSSetting();
    keyValues().set("installed_version", Device::appVersion());
    CStringAni::NowTuto = true;
    // A device set to Korean starts with option 0, all others with option 1; the player can still
    // change it.
    mark(Img_text_SelectLang, lang = device().language() == "ko" ? 0 : 1);
    turnTo(0);
    start(hub().Panel_Black->fade({255, 255, 255}, {255, 255, 255, 0}, 0.5));
}

// The meadow lies in the world layer, apart from the pages, so it has to be removed separately. It
// is null if the first frame never came.
void Tutorial0::destroyed() {
    if (meadow) meadow->destroy();
}

void Tutorial0::NextSet_Lang() {
    sfx(Sfx::Click);
    TextSetting::ChangeLanguage(lang);
    // The new language must be set before the components are told, since they fetch their texts
    // anew on this call.
    scene().tellAll(&Component::languageChanged);
    saved().Settingdata.Lang = TextSetting::Lang;
    save(saved().Settingdata);
    turnTo(1);
    text_Input_LN->open();
}

void Tutorial0::Btn_SetName_OK() {
    const PlayerName name(text_Input_LN->text());
    // The test is made on the text as PlayerName gives it, not on the raw input. An empty name
    // saves nothing and keeps the page.
    if (name.text.empty()) {
        text_Input_LN->open();                    // the tap on the button has closed it
        return tell(T::S(10) + "\n" + T::S(21));  // “Please type it in.” “Letters and numbers only, no spaces.”
    }
    saved().Characterdata.Me_Name = name.text;
    saved().Goodsdata.Me_isMoney = 5'000'000;
    save(saved().Characterdata);
    save(saved().Goodsdata);
    SetLook();
    turnTo(2);
}

// One of the two is chosen already, and stands first.
void Tutorial0::SetLook() {
    const int first = dice().below(2);
    // If the dice give 1, box 0 is moved and box 1 gets the mark.
    Img_Look[1 - first]->object().toFront();
    select(first);
}

void Tutorial0::select(int look) {
    sfx(Sfx::Click);
    mark(Img_Look, HairNum = look);
}

void Tutorial0::Btn_LookOk() {
    // Emptied first, so that exactly one hair is owned, even if this page is confirmed again.
    // HairNum 1 gives entry 1 with rank 1 and colour 1. This is in memory only; FinishTuto0()
    // saves it.
    MyHairList::MyHairDataDic.clear();
    MyHairList::MyHairDataDic[HairNum] = {.Rank = 1, .Color = HairNum};
    sfx(Sfx::Click);
    // “Please Note” “A cockroach runs by now and then. Shall it be a puppy instead?”
    text_coc->set("<span class=\"alert\">[" + T::W(494) + "]</span><br/>" + T::S(722));
    turnTo(3);
}

void Tutorial0::FinishTuto0(bool puppy) {
    // True means the puppy, so “Yes” switches the setting on.
    saved().Settingdata.Setting_Cockroach = puppy;
    saved().Characterdata.Cos_isMyHair = HairNum;
    save(MyHairList::MyHairDataDic);
    save(saved().Characterdata);
    save(saved().Settingdata);
    hub().outfit->PlayerCostumeSetting();
    sfx(Sfx::Fanfare);
    playOpening();
}
