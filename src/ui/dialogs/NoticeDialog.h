#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"

// The message box of the whole game. Every message has a code, which tells what its buttons do:
//     hub.notice->codes.add(Notice::Sleep, {.ok = [] { sleep(); }, .sound = std::nullopt});
//     notice(Notice::Sleep, T::S(285));
class NoticeDialog : public Component {
   public:
    struct Code {
        std::function<void()> ok = nullptr;
        std::function<void()> close = nullptr;  // otherwise the player goes back to whatever it did
        std::optional<Sfx> sound = Sfx::Click;
        bool canClose = true;
        bool answers = false;  // its close button does something too, which is nothing for the back key
        bool stays = false;    // no other notice takes its place
        bool forGood = false;  // OK may come up under the finger that asked, and can't be taken back
    };
    Registry<Notice, Code> codes{"notice"};

    void NomalNoticeSetting(Notice code, std::string text);  // takes the place of the one on show
    void NomalNotice_OK();
    void NomalNotice_Exit();
    void leave();  // as the back key does
    bool shows(Notice code) const;

    void bind(Binder& b) override;

   private:
    const Code& code() const;
    void handBack();

    Notice _nowNomalNotice_num{};
    Ref<class Box> sheet;
    Ref<class Text> TextContent;
    Ref<Object> ImgNoticeExitBtn;
};

// For news that nobody asked for: it waits until no notice is open, nor the rewards that one brought.
void noticeInTurn(Notice code, std::string text);
