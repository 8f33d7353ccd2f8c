/*
 * Runs a plant that is watered press by press and pays a harvest when fully grown. Growth and
 * moisture live in the save, and BarSetting copies them to the bars, button and picture, so it
 * must follow each change. Btn_Water does the counting and starts the effects.
 */
#include "quests/events/Event_6.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/CreatureOdds.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "quests/events/EventParts.h"

namespace {

// A harvest takes 300 waterings, but the soil holds only 50, so it has to dry in between. Five
// stages make 60 waterings each.
constexpr float MAX_GROW = 300, MAX_HUNGRY = 50;
constexpr int stages = 5;

struct Pop {
    float bigScale, smallScale;
    double bigTime, smallTime, returnTime;
};
constexpr Pop smallPop{1.12f, 0.96f, 0.08, 0.06, 0.08}, bigPop{1.35f, 0.88f, 0.11, 0.08, 0.12};

void play(const Pop& pop, Object& plant) {
    stopTweens(plant);
    // A stopped tween may leave the plant at an in-between size, so each pop starts from 1.
    plant.setScale(1);
    tween(plant)
        .scale(pop.bigScale, pop.bigTime)
        .then()
        .scale(pop.smallScale, pop.smallTime)
        .then()
        .scale(1, pop.returnTime);
}

bool soaked() { return saved().HamData.Ham_Hungry >= MAX_HUNGRY; }

// Growth 59 gives stage 0, 60 gives 1 and 299 gives 4; the upper limit keeps 300 from asking for a
// sixth picture.
int stage() { return static_cast<int>(std::clamp(saved().HamData.PlantGrow / (MAX_GROW / stages), 0.f, stages - 1.f)); }

Rewards harvest() {
    // The 50s shown by Btn_prod are written out there, so they have to change along with this
    // chance.
    if (dice().chance(0.5f)) return {Reward::item(Item::DancingSprout)};
    return several(10, [] { return Reward::item(dice().oneOf(Potion_num)); });
}

void Btn_prod() {
    sfx(Sfx::Click);
    const std::string& sprout = TextSetting::Txt_Item_Lang.at(Item::DancingSprout);
    // “Creature” “10 random potions”
    inform(format("[{0}] {1}\n{2}", T::W(433), withOdds(sprout, "50"), withOdds(T::W(635), "50")));
}

}  // namespace

void Event_6::bind(Binder& b) {
    b("text_title", text_title);
    b("Bar0", growth);
    b("Bar1", water);
    b("GrowImg", GrowImg);
    b("WaterImg", WaterImg);
    b("Btn_Water", Btnwater, &Event_6::Btn_Water);
    b("Btn_prod", Btn_prod);
    // Reads the save again each second, so changes made elsewhere show while the panel is open.
    object().every(1, [this] { BarSetting(); });
}

void Event_6::shown() {
    text_title->set(monthTitle(Month::June, T::W(633)));  // “Water Me!”
    WaterImg->opacity = 0;
    BarSetting();
}

void Event_6::BarSetting() {
    growth->part = std::clamp(saved().HamData.PlantGrow / MAX_GROW, 0.f, 1.f);
    water->part = std::clamp(saved().HamData.Ham_Hungry / MAX_HUNGRY, 0.f, 1.f);
    Btnwater->wear("off", soaked());
    GrowImg->show("GrowImg", stage());
}

void Event_6::Btn_Water() {
    // Soaked soil takes no more water, so neither growth nor effects follow.
    if (soaked()) return BarSetting();
    const int before = stage();
    HamData& plant = change(saved().HamData);
    plant.Ham_Hungry = std::min(plant.Ham_Hungry + 1, MAX_HUNGRY);
    ++plant.PlantGrow;
    // Compared before the harvest resets growth. The 300th watering stays in stage 4 and so gets
    // the small pop.
    const bool grew = stage() != before;
    sfx(grew ? Sfx::Pop : Sfx::Click);
    play(grew ? bigPop : smallPop, GrowImg->object());
    PlayWaterDropEffect();
    if (plant.PlantGrow >= MAX_GROW) {
        // Only growth starts over; the water stays, so the next plant can use just what the soil
        // still takes.
        plant.PlantGrow = 0;
        give(harvest());
    }
    BarSetting();
}

void Event_6::PlayWaterDropEffect() {
    constexpr float from = 40, to = -5;
    Object& drop = WaterImg->object();
    // Ends the fall and fade of an earlier drop, which would otherwise go on pulling at the new
    // one.
    stopTweens(drop);
    drop.setPosition({0, from});
    WaterImg->opacity = 1;
    tween(drop).y(to, 0.28, Ease::smoothStep).then().opacity(0, 0.12);
}
