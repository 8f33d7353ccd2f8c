#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The window about the player: the home, the university, and everything else. Its pages are filled in home/info,
// whenever they are turned to.
class InfoControll : public Component {
   public:
    enum Page { Home, University, Me };
    void MenuSetting(int page);

    // After others have changed what it shows
    void NameSetting();
    void BirdImgSetting();
    void MyboomSetting();  // the craze
    void InfoPotionSetting();

    void bind(Binder& b) override;
    void shown() override;

   private:
    std::vector<Ref<Object>> InfoList, img_menu;
    Ref<class isMeState> _me;
    Ref<class Image> _bird, img_myboom;
    Ref<class Text> text_Name, text_myboom, text_Reg;
};

void registerInfo(class ControllCenter& hub);
