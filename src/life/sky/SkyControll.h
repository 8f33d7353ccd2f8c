#pragma once

#include <optional>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

enum class Weather { Clear, Snow, Rain };  // CharacterData::isWeather

// The sky behind a place, the light that it casts, and what falls from it.
class SkyControll : public Component {
   public:
    void SkyCheck();  // evening comes when the player is tired, and the bird points to the bed, unless an exam waits

    enum { Evening, Day };
    void SkySetting(int kind);  // whatever the weather, for scenes
    void WeatherSetting();
    Routine SmoothSkyAndCloudChange();  // through a night of one second into the new week's weather

    void TileSetting();         // season and weather come to the places that stand
    void dress(Object& place);  // and to a new one

    // Where a place has its sky, if it has one. Without one it can still rain there.
    void hang(std::optional<Vec2> position, bool outdoors = true);

    void created() override;
    void tick() override;

    struct Light {
        Colour sky, flowCloud, stopCloud;
        Colour cast;  // over the world
    };

   private:
    void paint(const Light& light);
    void showStars(float opacity);
    Routine blend(Light to, float starsFrom, float starsTo, double seconds);

    Light light;
    Weather seenInside = Weather::Clear;
    Ref<Object> Obj_Sky;
    std::vector<Ref<class Sprite>> Tile_FlowCloud, Tile_StopCloud, Star;
    Ref<class WeatherOverlay> Panel_Weather;
};
