#pragma once

#include <functional>
#include <string>

#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// One card of the notice board: a heading, a button, and the things that it is about.
class NoticeCard : public Component {
   public:
    struct Words {
        std::string title, note;
        std::string button = {};         // none: there is no button
        std::optional<int> mascot = {};  // an item
    };
    void show(const Words& words, const Rewards& rewards = {});
    void setTaken(bool taken);

    std::function<void()> onTap;

    void bind(Binder& b) override;

   private:
    Ref<class Text> text_Title, text_Note, text_Button;
    Ref<class Box> Btn_Get;
    Ref<class Image> Img_Holiday;
    std::vector<Ref<Object>> things;
};
