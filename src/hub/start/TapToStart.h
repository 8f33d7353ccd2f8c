#pragma once

#include "engine/scene/Object.h"

class Text;

// The title page's words and its button, and the way from there into the game.
class TapToStart : public Component {
   public:
    void OpenMainPage();
    void MainpageFirstSetting();  // the same without the wait, after the opening
    void Btn_TaptoStart();

    // What the street behind them moves
    Ref<Object> words, Obj_TitleWord1, Obj_TalkBox;
    Ref<Text> Text_MainTalk;

    void bind(Binder& b) override;

   private:
    void chooseLogo();
    void invite();
    Routine AutoClickTapStartButton();
    Routine Cor_TaptoStart();

    Ref<class Button> button;
    Ref<class Level> Bar_loading;
    Ref<Text> text_taptostart, Text_Version;
    std::vector<Ref<Object>> drawn, written;  // the two words of the logo
    Ref<Object> Main30003;                    // the street
};
