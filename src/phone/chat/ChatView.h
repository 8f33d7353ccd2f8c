#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "phone/messages/Answers.h"

// The chat with one townsperson. It only tells of what is in the thread already, line by line; meanwhile none of its
// buttons and none of the phone's keys answers.
class ChatView : public Component {
   public:
    static constexpr int loveGuide = 117, roommateGuide = 131;  // codes of the talks that explain

    void open(int npc);  // the last line is typed again
    void tellNews();
    bool busy() const { return telling.running(); }
    void setDark(bool dark);
    bool closeSheet();  // the menu or the choice of a love talk; says whether one was open

    void bind(Binder& b) override;
    void tick() override;
    void hidden() override;

   private:
    void Btn_Answer(int choice);
    void Btn_MoreList();
    void Btn_TalkLove();
    bool turnsOn(const Object& sheet);  // its button was tapped

    void play(Routine script);
    Routine retell();
    Routine Cor_AnswerSetting(Answered answered);
    Routine tellAll();
    Routine tell(std::size_t lines, double pause);
    Routine PrintText(std::size_t line);
    void explainRoommates();

    void showLines(std::size_t lines);
    void showTitle();
    void showButtons();
    void scrollToEnd();

    int npc = 0;
    std::size_t told = 0;  // lines of the thread
    Running telling;
    bool held = false;  // the buttons, as they are shown

    Ref<class Text> text_List2Title;
    Ref<Object> Trs_List2, Img_Btn2_Trs, loveBar, ObjTLArrow, Trs_More, ObjTalkLove;
    Ref<class Button> Trs_Edit, Btn_More, Btn_message;
    std::vector<Ref<class Box>> Img_Btn2;
    std::vector<Ref<class Image>> Img_Emoji;
    std::vector<Ref<Text>> Text_Emoji;
};
