#pragma once

#include "engine/scene/Component.h"

// Something that was said on the campus board, with a line about who said it
class ObjSmallTalk : public Component {
   public:
    enum Use {
        Post,        // a row of the board, with how far its thread has come
        Comment,     // the player's
        Reply,       // of whoever posted, to a kind comment
        PlainReply,  // that stands by itself
    };
    void ObjSmallTalkFirstSetting(Use use, int talk);

    static std::string poster(int talk);
    static std::string post(int talk);  // this week's

    void bind(Binder& b) override;

   private:
    Ref<class Text> text_nick, text_content;
};
