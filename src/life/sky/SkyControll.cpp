/*
 * One current light, made of the sky colour, two cloud tints and a cast over the world, is put on
 * the camera background, the cloud sprites and the weather overlay. Changes of light go through
 * paint, which also remembers the light, so that a blend can start from whatever is showing. The
 * weather itself is read from the save: WeatherSetting brings the overlay, the light and the
 * standing places into line with it, and SkyCheck lays the evening over that when the player is
 * tired and nothing falls.
 */
#include "life/sky/SkyControll.h"

#include "data/save/DataManager.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/SortGroup.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Sprite.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "life/sky/WeatherOverlay.h"
#include "quests/GuideBubbles.h"
#include "university/exams/Exams.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

using Light = SkyControll::Light;

// In the order of Weather
constexpr std::array<Light, 3> weathers{{
    {{176, 222, 240}, {255, 255, 255}, {255, 255, 255}, {255, 255, 255, 0}},
    {{88, 86, 133}, {190, 190, 190}, {149, 149, 149}, {88, 86, 133, 44}},
    {{45, 43, 87}, {80, 71, 113}, {100, 73, 125}, {45, 53, 117, 70}},
}};
constexpr Light evening{{241, 142, 74}, {212, 80, 73}, {255, 62, 81}, {235, 100, 60, 56}};
constexpr Light night{{25, 29, 46}, {49, 42, 82}, {60, 64, 80}, {25, 29, 80, 210}};

Weather weather() { return Weather{saved().Characterdata.isWeather}; }

const Light& lightOf(Weather kind) { return weathers.at(static_cast<std::size_t>(kind)); }

Colour mix(Colour from, Colour to, float part) {
    const auto channel = [&](std::uint8_t Colour::* one) {
        return static_cast<std::uint8_t>(std::lround(std::lerp(from.*one, to.*one, part)));
    };
    return {channel(&Colour::r), channel(&Colour::g), channel(&Colour::b), channel(&Colour::a)};
}

std::vector<Ref<Sprite>> spritesIn(Object& group) {
    std::vector<Ref<Sprite>> sprites;
    for (auto& child : group.children()) sprites.emplace_back(child->get<Sprite>());
    return sprites;
}

}  // namespace

void SkyControll::created() {
    Obj_Sky = templates().create("life/sky", layer("world"));
    Obj_Sky->toBack();
    Tile_FlowCloud = spritesIn(*Obj_Sky->find("Tile_FlowCloud"));
    Tile_StopCloud = spritesIn(*Obj_Sky->find("Tile_StopCloud"));
    Star = spritesIn(*Obj_Sky->find("Star"));
    showStars(0);
    // The clear light is only stored here. It reaches the sprites with the next paint, which also
    // writes to Panel_Weather and therefore needs the overlay made below.
    light = lightOf(Weather::Clear);

    Object& overlay = layer("world").add("Panel_Weather");
    overlay.hide();
    constexpr float beforeEverything = -1000;
    overlay.add<SortGroup>(SortLevel::Overhead, beforeEverything);
    Panel_Weather = overlay.add<WeatherOverlay>();
}

void SkyControll::hang(std::optional<Vec2> position, bool outdoors) {
    constexpr Colour darkness{0, 0, 0};
    if (position) Obj_Sky->setPosition(*position);
    else camera().background = darkness;
    // This has to come before paint, which colours the camera background only while the sky is
    // shown. The other way round, a place without a sky would lose its black background.
    Obj_Sky->setShown(position.has_value());
    Panel_Weather->object().setShown(position || outdoors);
    paint(light);
}

// Clouds that have left on one side come back on the other.
void SkyControll::tick() {
    constexpr float speed = 0.25f, reach = 40;
    if (!Obj_Sky->shown()) return;
    for (auto& cloud : Tile_FlowCloud) {
        Vec2 place = cloud->object().position();
        place.x -= speed * static_cast<float>(scene().clock.delta());
        // Adding the full width keeps the overshoot: a cloud at -40.1 comes back at 39.9, so the
        // gaps between the clouds don't change.
        if (place.x < -reach) place.x += 2 * reach;
        cloud->object().setPosition(place);
    }
}

void SkyControll::SkyCheck() {
    const bool tired = NeedBars::tired();
    // The weather goes first, because it repaints the plain light and sets what falling() answers.
    // An evening painted before it would be lost.
    WeatherSetting();
    if (tired && Panel_Weather->falling() == Weather::Clear) SkySetting(Evening);

    const bool bedtime = tired && !hub().exams->due();
    if (const auto& room = hub().MM->NowRoom_) room->object().find("BedArrow")->setShown(bedtime);
    if (bedtime) hub().guides->QuestSetting(Advice::GoToBed);
    else hub().guides->hide(Topic::Sleep);
}

// Neither kind touches the save. Day also stops what is falling, while evening leaves it as it is,
// and the next WeatherSetting undoes both.
void SkyControll::SkySetting(int kind) {
    if (kind == Day) Panel_Weather->letFall(Weather::Clear);
    paint(kind == Day ? lightOf(Weather::Clear) : evening);
}

void SkyControll::WeatherSetting() {
    const Weather now = weather();
    Panel_Weather->letFall(now);
    paint(lightOf(now));
    // The exchange stores the new weather and compares the old one with it, so places are dressed
    // again only after a change. A new season under the same weather doesn't pass here and needs
    // its own call of TileSetting.
    if (std::exchange(seenInside, now) != now) TileSetting();
}

Routine SkyControll::SmoothSkyAndCloudChange() {
    co_await blend(night, 0, 1, 0.4);
    co_await seconds(0.1);
    // The weather is read after the dark half, so the save must hold the new week's by now. What
    // falls changes only with WeatherSetting at the end.
    co_await blend(lightOf(weather()), 1, 0, 0.5);
    WeatherSetting();
}

Routine SkyControll::blend(Light to, float starsFrom, float starsTo, double seconds) {
    // A copy, because paint overwrites the member at each step of the tween and the start must
    // stay fixed.
    const Light from = light;
    co_await tween(object()).number(0, 1, seconds, [=, this](float part) {
        paint({mix(from.sky, to.sky, part), mix(from.flowCloud, to.flowCloud, part),
               mix(from.stopCloud, to.stopCloud, part), mix(from.cast, to.cast, part)});
        showStars(std::lerp(starsFrom, starsTo, part));
    });
}

void SkyControll::paint(const Light& next) {
    // hang passes the member itself as the argument, which makes this a harmless assignment to
    // itself.
    light = next;
    if (Obj_Sky->shown()) camera().background = light.sky;
    for (auto& cloud : Tile_FlowCloud) cloud->tint = light.flowCloud;
    for (auto& cloud : Tile_StopCloud) cloud->tint = light.stopCloud;
    Panel_Weather->cast = light.cast;
}

void SkyControll::showStars(float opacity) {
    for (auto& star : Star) star->tint = Colour{}.withAlpha(static_cast<std::uint8_t>(255 * opacity));
}

void SkyControll::TileSetting() {
    for (auto& place : {hub().MM->home, hub().MM->NowPlace_})
        if (place) dress(place->object());
}

void SkyControll::dress(Object& place) { showSeason(place, hub().calendar->isNowSeason, weather() == Weather::Clear); }
