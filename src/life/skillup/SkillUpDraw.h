#pragma once

#include "engine/scene/Object.h"
#include "life/skillup/SkillUpDraws.h"

// The page on which the player toils for a heart's worth. The heart is spent when the result is asked for: who leaves
// before that has lost nothing.
class SkillUpDraw : public Component {
   public:
    void begin(Draw draw);
    std::function<void()> whenOver;

    void bind(Binder& b) override;
    void hidden() override;

   private:
    Routine IncreaseWidthRoutine();
    void Btn_Result_Ok();
    void showPrize();

    Draw draw = Draw::Study;
    const Prize* prize = nullptr;  // once it is known
    Ref<class ImgPlayerAnim> _anim;
    Ref<class Image> item, Img_Resulticon;
    Ref<class Text> title, text_process, text_result;
    Ref<class Level> Bar_Process;
    Ref<class Button> Btn_Result;
    Ref<Object> Img_Fire, rays, Btn_GiveUp;
};
