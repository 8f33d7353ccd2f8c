#pragma once

#include <string>

#include "engine/scene/Object.h"

// The toast: a line that slides in and is gone after two seconds, also while game time stands still. A new one takes
// the place of the old.
class SimpleNotice : public Component {
   public:
    void SimpleNoticeSetting(std::string text, int emblem, bool sounds);

    void bind(Binder& b) override;
    void lateTick() override;

   private:
    Routine SNFlow();

    Ref<class Text> text_content;
    Ref<class Image> picture;
    Ref<Object> ObjPopup;
    Running flow;
};
