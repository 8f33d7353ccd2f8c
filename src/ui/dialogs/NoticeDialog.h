#pragma once

#include <functional>
#include <string>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"

// The message box of the whole game. Every message has a code, which tells what its buttons do:
//     hub.notice->codes.add(8, {.ok = [] { sleep(); }, .sound = NoticeDialog::silent});
//     hub().notice->NomalNoticeSetting(8, T::S(285));
class NoticeDialog : public Component {
   public:
    static constexpr int silent = -1, warning = 5, question = 1;

    struct Code {
        std::function<void()> ok = nullptr;
        std::function<void()> close = nullptr;  // otherwise the player goes back to whatever it did
        int sound = question;
        bool canClose = true;
        bool stays = false;  // no other notice takes its place
    };
    Registry<int, Code> codes{"notice"};  // a code that nobody registered only shows its text

    static constexpr int message = 2, information = 30, quit = 27;

    void NomalNoticeSetting(int code, std::string text);  // takes the place of the one on show
    void NomalNotice_OK();
    void NomalNotice_Exit();
    void leave();  // as the back key does

    void bind(Binder& b) override;

   private:
    const Code& code() const;
    void handBack();

    int _nowNomalNotice_num = 0;
    Ref<class Text> TextContent;
    Ref<Object> ImgNoticeExitBtn;
};
