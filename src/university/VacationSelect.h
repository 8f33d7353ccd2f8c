#pragma once

#include "data/tables/Year.h"
#include "engine/scene/Object.h"

// What the player does in a holiday: three plans, and a page for each. The only way out is to choose one.
class VacationSelect : public Component {
   public:
    void Btn_AdsTap2();  // to work or to the farm, whichever page is open
    void OK_2();         // seven weeks of rest

    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_Back_UI0();
    void Btn_Tap(int plan);
    void showWork();
    void showFarm();
    void showRest();
    void Real_Tap();
    void settleOn(int plan);

    int _nownum = Vacation::Work;

    std::vector<Ref<Object>> UI, UI1EX, BuffList;
    Ref<class Text> text_Title, text_UI1_Ex, text_Bonus;
    std::vector<Ref<Text>> Btn0_Buff, Btn1_Buff, Btn2_Buff;
    Ref<class Image> Img_Icon, Img_buffIcon;
};
