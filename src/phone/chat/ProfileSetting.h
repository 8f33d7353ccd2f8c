#pragma once

#include <vector>

#include "engine/scene/Object.h"

// The messenger: the list of threads, and the way to and from the pages about one townsperson.
class ProfileSetting : public Component {
   public:
    int NowUID = 0;  // whose chat is open

    void MessageFirstSetting();  // the list
    void List2Setting(int npc);  // the chat
    void tellNews(int npc);      // lines that were written since; a chat that isn't open has them when it opens
    void showCircle();
    void showGifts();
    void showRings();
    void followLink();

    Ref<class ChatView> chat;
    Ref<class GiftPanel> Panel_Gift;

    void bind(Binder& b) override;
    void shown() override;

   private:
    void turnTo(Object& page);
    bool Btn_back();

    Ref<Object> list, Trs_List, text_noDM;
    Ref<class LovePanel> Panel_Love;
};

void registerMessenger(class ControllCenter& hub);
