#pragma once

#include "engine/scene/Object.h"

// The small talk of the campus board: thirteen threads of five posts each. The player may answer one post a week,
// kindly or not, and its thread goes on in the next.
class SmallTalkManager : public Component {
   public:
    static constexpr std::array NowUseIndex{0, 1, 8, 11, 14, 15, 16, 20, 24, 28, 37, 38, 39};
    static constexpr int steps = 5;
    enum Answer { None, Kind, Awkward };  // as ClubData::STalk_cm has them

    static bool waits();          // for this week's answer
    static int stepOf(int talk);  // the post that is on show: a finished thread keeps its last one
    static std::string GetSmallTalkHeartString(int talk);

    void STalkFirstSetting();
    void ContentAllOpen(int talk);

    void bind(Binder& b) override;

   private:
    void ObjComentWindowSetting();
    void answer(Answer given);
    void givePresent();

    int Index = 0;  // of the open thread

    Ref<class List> scroller;
    Ref<class Text> text_Nick, text_contentall;
    std::vector<Ref<Text>> text_ex, TextObjComent;
    std::vector<Ref<Object>> ObjComent;  // the two answers; what was said
    std::vector<Ref<class Box>> ObjComentWindow;
    std::vector<Ref<class ObjSmallTalk>> objsmallComent;
};
