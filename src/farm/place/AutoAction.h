#pragma once

#include <string>

#include "farm/place/Roamer.h"

// A hen, a cow or a pig:
//     <figure use="farm/hen" looks="Animals/Hen" x="3" y="-1"/>
class AutoAction : public Roamer {
   public:
    void SetAnimalUID(int uid);
    int UID = -1;  // of livestock

    void Anim_Chicken_Sing();  // until it is shown again

    void EmotionOn(int icon);
    void Invoke_Emotion(int icon);  // for two seconds
    void HideEmotion() { Obj_Emotion->hide(); }

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void hidden() override { HideEmotion(); }

   private:
    void step(Vec2 way) override;
    void rest() override;
    void pose(int way, int motion);
    Routine forget();

    std::string looks;  // the family of its frames
    Ref<class Animator> anim;
    Ref<Object> Obj_Emotion;
    Ref<Sprite> Img_Emotion;
    Running forgetting;
};
