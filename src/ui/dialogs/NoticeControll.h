#pragma once

#include "engine/scene/Component.h"

// The bird that brings every notice, in the look that it wears. Stands on an image.
class NoticeControll : public Component {
   public:
    void created() override;
    void shown() override;
};
