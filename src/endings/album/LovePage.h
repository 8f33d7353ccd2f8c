#pragma once

#include "engine/scene/Component.h"

// The album's page for each of the seven friends: the dates, the happy ending, and what they said in love talks.
class LovePage : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override { LoveMemotySetting(0); }

   private:
    void LoveMemotySetting(int button);
    void showMemories();
    void LoveCollectFirstSetting(int kind);
    void Btn_getGem(int kind);
    void GoTalkList(int kind);
    void btn_LoveTalkListOFF();

    int NowUID = 0;

    std::vector<Ref<class Box>> BtnUI_Lovename;
    std::vector<Ref<class OTLObj>> ObjLoveMemotyList;
    std::vector<Ref<class Text>> text_LoveM_Date;
    std::vector<Ref<Object>> ObjLoveCollectList;
    Ref<OTLObj> ObjHappyEnding;
    Ref<Text> text_LoveM_Title, text_TalkTitle, text_lovetalk;
    Ref<class ScrollView> Trs_Love, Trs_TalkAbout;
    Ref<Object> Trs_LoveTalkList;
};
