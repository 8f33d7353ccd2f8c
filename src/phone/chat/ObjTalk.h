#pragma once

#include "engine/scene/Object.h"

// One thread in the messenger's list: who, how fond, and the last line.
class ObjTalk : public Component {
   public:
    void TalkObjFirstSetting(int npc);
    void bind(Binder& b) override;

   private:
    void Btn_Ok();

    int UID = 0;
    Ref<class HEAD> _head;
    Ref<class Text> text_Name, text_txt;
    Ref<Object> img_Check, Img_love;
    Ref<class FriendDots> dots;
};
