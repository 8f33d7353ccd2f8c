#pragma once

#include <string>

#include "engine/scene/Component.h"
#include "hub/floor/Telling.h"

// A bubble with a picture and a few words. It is free again when it is hidden.
class TalkNotice : public Component {
   public:
    void FirstSetting(Bubble kind, int icon, std::string text);
    bool says(const std::string& text) const;
    double ActivatedTime = 0;  // when it was filled, in game time

    void bind(Binder& b) override;

   private:
    Ref<class Image> Img_icon;
    Ref<class Text> Text_content;
};
