#pragma once

#include <optional>

#include "engine/scene/Component.h"

// One of the friend pages: a photograph with a few words.
class ObjFriend : public Component {
   public:
    void showEnding(int ending);
    void showFriend(int uid);  // at their favourite place
    void showCouple(int memory);

    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine move(int uid);

    std::optional<int> friendShown;
    Ref<class Image> Img_photo, Img_photo_back, _me, inHand;
    Ref<class Text> text_Name, text_Ex;
};
