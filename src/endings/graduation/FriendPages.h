#pragma once

#include "endings/graduation/EndingPage.h"

// What became of the player, of each good friend, and of the two who stayed together.
class FriendPages : public EndingPage {
   public:
    Routine FriendEnding(int ending);

    void bind(Binder& b) override;

   private:
    class ObjFriend& addPage();
    void showPage(std::size_t page);
    void Btn_FriendNext();

    std::size_t FripageNum = 0;
    Ref<Object> List_FriendEnding, btn_FriNext;
    Ref<class Box> btn_FriExit;
    Ref<class Text> text_Frititle, text_FriExit;
};
