#pragma once

#include <vector>

#include "engine/pictures/Pictures.h"
#include "engine/scene/Component.h"

// Frames that follow each other, on an image of the interface or a sprite of the world. On an image, a single frame
// turns upside down and back instead.
//     <img component="ObjAni" its-frames="effects/flames-1, effects/flames-2" its-sec=".15"/>
class ObjAni : public Component {
   public:
    std::vector<PictureHandle> Sp_Ani;
    double sec = 0.1;          // a frame
    bool aniStop = false;      // ends it at the next frame, and it doesn't begin
    bool isHourglass = false;  // after the last frame it turns round

    void AniImageSetting(std::vector<PictureHandle> frames);
    void Restart();
    void StopCo() { running.stop(); }

    void configure(const Element& element) override;
    void shown() override { Restart(); }

   private:
    Routine play();
    Routine turn();
    Routine runOut();
    void show(std::size_t frame);

    Running running;
};
