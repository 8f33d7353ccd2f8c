#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "pets/hamster/Hamster.h"

// The hamster in its cage. It breathes and strolls, says how it is, and shows what is being done for it.
class HamAction : public Component {
   public:
    void BrethStartSetting();                 // its own life, from any of its spots
    void act(Hamster::Care care, int score);  // until it is stopped
    void stop();
    void say(std::string words);

    void bind(Binder& b) override;
    void shown() override { BrethStartSetting(); }

   private:
    void EmotionSetting();
    Routine Cor_Breath();
    Routine MoveWithWalk(Vec2 to, const char* family);
    Routine fidget(std::vector<const char*> families, double interval, bool hops);
    Routine turnWheel(double interval);
    Routine Cor_JustClean();

    Hamster::Stage _hamstep = Hamster::Baby;
    Ref<Object> HamObject, bubble, ImgObjplay, ImgCleanTool;
    Ref<class Image> ImgHam, img_Emotion;
    Ref<class Text> text_hamNow;
};
