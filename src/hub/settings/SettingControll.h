#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The settings, an app of the phone. Every choice counts at once and is saved.
class SettingControll : public Component {
   public:
    void LangSetting(int language);
    void Btn_Frame(int kind);  // 30, 60 or 25 pictures a second

    void bind(Binder& b) override;
    void shown() override;

   private:
    void toggle(int option);
    void showOptions();
    void showLanguage();
    void FrameSetting();

    std::vector<Ref<class Box>> Img_Lang, Img_FrameBG;
    std::vector<Ref<class Switch>> Img_BtnBG;
    Ref<class ScrollView> page;
    Ref<class Text> version;
};
