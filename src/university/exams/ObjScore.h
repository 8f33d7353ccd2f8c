#pragma once

#include "engine/scene/Component.h"

// One subject on the report card: <row use="university/score-row"/>
class ObjScore : public Component {
   public:
    void ObjScoreSetting(int subject);  // 0 to 3, and 4 for free study
    float _myScore = 0;

    void bind(Binder& b) override;

   private:
    Ref<class Image> icon;
    Ref<class Text> title, score;
};
