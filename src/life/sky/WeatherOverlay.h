#pragma once

#include "engine/drawing/Graphic.h"
#include "engine/pictures/Pictures.h"
#include "life/sky/SkyControll.h"

// Rain or snow, and the colour of the light, over all of the world that is seen.
class WeatherOverlay : public Graphic {
   public:
    void letFall(Weather weather);  // it comes and goes within half a second
    Weather falling() const { return weather; }
    Colour cast{255, 255, 255, 0};

    void tick() override;
    void draw(DrawList& list, const Transform& place) override;

   private:
    Weather weather = Weather::Clear;
    Weather seen = Weather::Clear;  // still the last one, while it fades
    float opacity = 0;
    ShownPicture flakes;
};
