#pragma once

#include "engine/scene/Object.h"

class Text;

// What the list and the page of a job both show of it: the player in its uniform, the level, what it takes and trains
class JobCard : public Component {
   public:
    void bind(Binder& b) override;

   protected:
    void AlbaAllSetting(int job);

    int AlbaNum = 0;
    Ref<Text> text_Price;

   private:
    Ref<class isMeState> _me;
    Ref<class Image> Img_job, Icon_Skill;
    Ref<Text> text_Title, text_LV, text_Energy, text_Skill;
    Ref<class Level> Bar_EXP;
};
