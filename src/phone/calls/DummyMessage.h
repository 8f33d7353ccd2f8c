#pragma once

#include "engine/scene/Object.h"

// Messages that don't come from a friend, typed out letter by letter: the university's letter, and the campus board
// with its notice and the small talk.
class DummyMessage : public Component {
   public:
    enum Kind { Letter = 0, CampusBoard = 2 };
    Kind _DummyKind = Letter;

    enum Page { Notice, SmallTalks, Events, OneSmallTalk };
    void TapSetting(Page page);
    void StalkDotSetting();

    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_DummyMessageOK();
    void EveryMenu(Page page);
    void SetTapOnly(Page page);
    void readNotice();
    Routine Cor_DummyMessage();
    Routine Cor_EveyDayMessage();
    Routine PlayTextAnimation(int sender, std::string text, double lettersPerSecond);

    std::vector<Ref<Object>> TapObj;
    std::vector<Ref<class Box>> Img_menu;
    Ref<class Text> text_messageT, text_SendMan, txt_message, text_BtnOK;
    Ref<class Image> img_Icon;
    Ref<Object> MenuObj, STalkDot, Btn_OK, Btn_back;
    Ref<class SmallTalkManager> STalkmanager;
    Running typing;
};
