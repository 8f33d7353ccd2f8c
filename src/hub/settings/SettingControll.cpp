/*
 * Runs the settings page: language, frame rate and a row of switches driven by a table. Each
 * handler changes the value, stores it, applies it and redraws its own buttons from the stored
 * state, so what is seen follows what is saved. The frame rate lives in the key-value store, the
 * other choices in the player's save.
 */
#include "hub/settings/SettingControll.h"

#include "creatures/critters/Cockroach.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Switch.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "ui/effects/AudioControll.h"

namespace {

// A reference into the save itself: writing through it changes the save in memory, and save() must
// follow.
SettingData& settings() { return saved().Settingdata; }

// One switch: the field it turns over, the value at which it looks on, and what to do after a
// change.
struct Option {
    bool SettingData::* value;
    bool isOn = true;  // when the value is this
    void (*changed)() = [] {};
};
void muteAsSet() { hub()._audio->muteAsSet(); }

// In the order of their switches
constexpr std::array<Option, 6> options{
    {{&SettingData::Setting_BGM, true, muteAsSet},
     {&SettingData::Setting_EffectSound, true, muteAsSet},
     {&SettingData::Setting_SmallTalk},
     {&SettingData::Setting_RandomBird},
     {&SettingData::Setting_Cockroach, true, [] { hub()._cockroach->CocStartSetting(); }},
     {&SettingData::Buff_SpeedOff, false}}};
constexpr int musicSwitch = 0;

// The index is the number of the button, and the last rate is also the fallback in FrameSetting.
constexpr std::array frameRates{30, 60, 25};

void choose(const std::vector<Ref<Box>>& buttons, int chosen) {
    for (int i = 0; i < static_cast<int>(buttons.size()); ++i)
        buttons[i]->setColour(i == chosen ? "Gray" : "LightGray");
}

}  // namespace

void SettingControll::bind(Binder& b) {
    b("Img_Lang", Img_Lang);
    b("Img_FrameBG", Img_FrameBG);
    b("Img_BtnBG", Img_BtnBG);
    b("Page", page);
    b("_text16", version);
    // The index is captured by value, because the loop variable is gone when the button is tapped.
    for (int i = 0; i < static_cast<int>(Img_Lang.size()); ++i)
        b("Img_Lang" + std::to_string(i), [this, i] { LangSetting(i); });
    for (int i = 0; i < static_cast<int>(Img_FrameBG.size()); ++i)
        b("Img_FrameBG" + std::to_string(i), [this, i] { Btn_Frame(i); });
    for (int i = 0; i < static_cast<int>(Img_BtnBG.size()); ++i)
        b("Img_BtnBG" + std::to_string(i), [this, i] { toggle(i); });
}

void SettingControll::shown() {
    page->scrollTo(0);
    version->set("version " + Device::appVersion());
    showLanguage();
    showOptions();
    FrameSetting();
}

void SettingControll::showOptions() {
    // Buff_SpeedOff has isOn false, so its switch looks on while the field is false. The page
    // needs at least as many switches as there are options.
    for (int i = 0; i < static_cast<int>(options.size()); ++i)
        Img_BtnBG[i]->set(settings().*options[i].value == options[i].isOn);
}

// Music that begins needs no click before it.
void SettingControll::toggle(int number) {
    const Option& option = options[number];
    if (number != musicSwitch) sfx(Sfx::Click);
    settings().*option.value = !(settings().*option.value);
    save(settings());
    // Called after the new value is in place, so that the callback can act on it.
    option.changed();
    showOptions();
}

void SettingControll::showLanguage() { choose(Img_Lang, TextSetting::Langint); }

void SettingControll::LangSetting(int language) {
    sfx(Sfx::Click);
    // The language changes first, because the next line saves what TextSetting then holds, and the
    // components told below write their texts anew.
    TextSetting::ChangeLanguage(language);
    settings().Lang = TextSetting::Lang;
    save(settings());
    scene().tellAll(&Component::languageChanged);
    showLanguage();
}

void SettingControll::FrameSetting() {
    const auto last = frameRates.end() - 1;  // it stands for any other rate, too
    // The search leaves out the last rate and ends on it if nothing matches: 60 gives button 1,
    // while 25 and 144 both give button 2.
    const auto rate = std::find(frameRates.begin(), last, keyValues().number("TargetFPS"));
    choose(Img_FrameBG, static_cast<int>(rate - frameRates.begin()));
}

void SettingControll::Btn_Frame(int kind) {
    // at() throws for a kind outside the table before anything is stored, so the plain index below
    // is in range.
    keyValues().set("TargetFPS", frameRates.at(kind));
    app().frameRate = frameRates[kind];
    FrameSetting();
}
