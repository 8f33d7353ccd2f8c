#pragma once

#include "engine/scene/Object.h"

class Text;

// The window of the jobs: their list with two free offers, the page of one of them, and news of a new one.
class AlbaControll2 : public Component {
   public:
    int wage = 0;  // of the job that is looked at, before all bonuses

    void SecondSetting(int job);
    void Back_Second();
    void GetPotionBuff();  // a potion or a boost has changed the rates of the job on show
    Ref<class JobDetail> detail;

    void AdsAlbaReward();
    void AdsAlbaReward_gem();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override;

   private:
    void showList();
    void AlbaSorting();
    void AdsAlbaSetting();
    void NewAlbaCheck();
    void Btn_NextNewAlbaCheck();
    void Btn_LockAlbaCheck();
    void Btn_SortSetting();
    void Btn_SortSetting_UpDown();

    Ref<Object> listView, news;
    Ref<class List> cells;
    Ref<Text> text_Vacation, text_GigPay, text_Sort, text_SortUpDown, text_NewJob, text_Reason;
    Ref<class Level> Bar_GigEXP;
    Ref<class Image> Img_NewJob, Icon_Reason;
    Ref<class isMeState> NewJob_me;
};
