#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/drawing/Camera.h"
#include "engine/ui/Canvas.h"
#include "life/sky/SkyControll.h"
#include "life/sky/WeatherOverlay.h"
#include "world/travel/MapManager.h"

namespace {

struct SkyTest : GameTest {
    static constexpr Colour day{176, 222, 240}, snow{88, 86, 133}, rain{45, 43, 87}, evening{241, 142, 74},
        night{25, 29, 46};

    SkyTest() { hub().MM->HouseFirstSetting(); }
    static Weather falling() { return layer("world").find("Panel_Weather")->get<WeatherOverlay>().falling(); }
};

TEST_F(SkyTest, EveningComesWithTirednessUnlessTheWeatherHidesIt) {
    const struct {
        float energy;
        int weather;
        Colour sky;
        Weather falls;
    } cases[]{{50, 2, rain, Weather::Rain},
              {99.9f, 0, evening, Weather::Clear},
              {100, 1, snow, Weather::Snow},
              {100, 0, day, Weather::Clear}};
    for (auto& [energy, weather, sky, falls] : cases) {
        saved().StatData.isEnergy = energy;
        saved().Characterdata.isWeather = weather;
        hub().sky->SkyCheck();
        EXPECT_EQ(camera().background, sky) << weather;
        EXPECT_EQ(falling(), falls) << weather;
        EXPECT_EQ(layer("world").find("BedArrow")->shown(), energy < 100) << weather;
    }
}

TEST_F(SkyTest, ANightLeadsToTheNewWeather) {
    saved().Characterdata.isWeather = 1;
    hub().object().start(hub().sky->SmoothSkyAndCloudChange());
    run(0.45);
    EXPECT_EQ(camera().background, night);
    EXPECT_EQ(falling(), Weather::Clear);
    run(0.65);
    EXPECT_EQ(camera().background, snow);
    EXPECT_EQ(falling(), Weather::Snow);
}

}  // namespace
