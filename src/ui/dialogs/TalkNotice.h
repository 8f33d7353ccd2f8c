#pragma once

#include <string>

#include "engine/scene/Component.h"

// A bubble with a picture and a few words. It is free again when it is hidden.
class TalkNotice : public Component {
   public:
    static constexpr int saidByBird = 3;  // the kind that shows the bird as it looks now

    void FirstSetting(int kind, int icon, std::string text);
    bool says(const std::string& text) const;
    double ActivatedTime = 0;  // when it was filled, in game time

    void bind(Binder& b) override;

   private:
    Ref<class Image> Img_icon;
    Ref<class Text> Text_content;
};
