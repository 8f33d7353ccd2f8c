#include "world/places/Road30004.h"

#include "creatures/Monster.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "pets/PetDummy.h"
#include "phone/Messages.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/places/HuntDisplay.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Travel.h"

namespace {

isPlayerState& player() { return *hub().Player_isMe; }
EmtyNPC& nora() { return *hub().MM->_EmtyObj.at(0); }

}  // namespace

int Road30004::seasonMushroom() {
    const int month = hub().calendar->isNowMonth;
    return month >= 3 && month <= 8 ? Item::YellowMushroom : Item::BlueMushroom;
}
bool Road30004::isRested() { return saved().StatData.isEnergy > 100; }
int Road30004::energyMushroom() { return isRested() ? Item::GreenMushroom : Item::RedMushroom; }

void Road30004::bind(Binder& b) {
    b("Forest", Forest);
    b("Cave", Cave);
    b("Cave", caves);
    b("Borderline0", openRoad);
    b("Borderline1", closedRoad);
    b("Gate", hunt);
    b("_petdummy", _petdummy);
    b("DummyEventMon", DummyEventMon);
}

// Nothing of the area before is left, but for what was found there.
void Road30004::Road30004MapSetting(Area area) {
    Kind = area;
    object().stopRoutines();
    ClearMonsters();
    for (auto& mushroom : spawnedMushrooms)
        if (mushroom) mushroom->destroy();
    spawnedMushrooms.clear();
    DummyEventMon->object().hide();
    const bool open = area == FromTown || area == FromHometown;
    openRoad->setShown(open);
    closedRoad->setShown(!open);
    const bool cave = area >= FirstCave && area <= LastCave;
    Forest->setShown(!cave);
    Cave->setShown(cave);
    for (int i = 0; i < static_cast<int>(caves.size()); ++i) caves[i]->setShown(i == area - FirstCave);
    hunt->setShown(area == AlienHunt);
    _petdummy->object().setShown(area == PetMeadow);

    static const Den jelliesInRain{"creatures/isMonster2", 1, 4, 0}, snowmenInSnow{"creatures/isMonSnowman", 1, 4, 0};
    static const std::map<Area, Den> dens{{FirstCave, {"creatures/isMonMushroom", 3, 6, 0}},
                                          {SecondCave, {"creatures/isMonster2", 5, 10, 2}},
                                          {ThirdCave, {"creatures/isMonSnowman", 5, 10, 1}},
                                          {LastCave, {"creatures/isMonZombi", 5, 10, 0}}};
    constexpr int meadowsStray = 19, snow = 1, rain = 2;
    if (cave) Spawn2(dens.at(area));
    if (area == PetMeadow) {
        const int weather = saved().Characterdata.isWeather;
        _petdummy->PetFirstSetting(meadowsStray);
        if (weather == snow) Spawn2(snowmenInSnow);
        if (weather == rain) Spawn2(jelliesInRain);
    }
    if (area == PetMeadow || area == NorasRequest || (area == FromTown && !std::exchange(FirstRaod30004, true)))
        SpawnMushrooms();
    if (area == AlienHunt) MonsterUIUpdate();
    if (area == NorasRequest) stage().play(helpNora());
}

// Nora needs them all; otherwise ten to fifteen are out, and at least three of each kind.
void Road30004::SpawnMushrooms() {
    auto places = object().get<Place>().spots("MushroomPos");
    dice().shuffle(places);
    int count = static_cast<int>(places.size()), ofTheSeason = count / 2;
    if (Kind != NorasRequest) {
        count = dice().between(10, std::min(count, 15) + 1);
        ofTheSeason = dice().between(3, count - 2);
    }
    for (int i = 0; i < count; ++i) grow(i < ofTheSeason ? seasonMushroom() : energyMushroom(), places[i]);
}

void Road30004::grow(int item, Vec2 place) {
    Object& mushroom = templates().create("farm/mushroom-" + std::to_string(item), object());
    mushroom.setWorldPosition(place);
    mushroom.show();
    spawnedMushrooms.emplace_back(mushroom);
}

void Road30004::Spawn2(const Den& den) {
    auto places = object().get<Place>().spots("MushroomPos");
    dice().shuffle(places);
    places.resize(dice().between(den.fewest, den.top));
    for (Vec2 place : places) Spawn(den.monster, place)._otherUse = den.drops;
}

Monster& Road30004::Spawn(const std::string& kind, Vec2 place) {
    Object& figure = templates().create(kind, object());
    figure.setWorldPosition(place);
    figure.show();
    return *MonsterList.emplace_back(figure.get<Monster>());
}

void Road30004::ClearMonsters() {
    for (auto& monster : MonsterList)
        if (monster) monster->object().destroy();
    MonsterList.clear();
}

// The alien hunt: one comes out of a portal each second, until there were twenty or time is up.
void Road30004::MonsterStartFirstSetting() {
    start(AlienStart());
    start(DecreaseBarOverTime());
}

void Road30004::MonsterUIUpdate() { hub().hunt->showCaught(saved().Questdata.Event_CreatrueEx); }

Routine Road30004::AlienStart() {
    constexpr int aliens = 20;
    const auto portals = object().get<Place>().spots("PortalPos");
    for (int i = 0; i < aliens; ++i) {
        Spawn("creatures/isMonster", portals[dice().below(static_cast<int>(portals.size()))]);
        co_await seconds(1);
    }
}

Routine Road30004::DecreaseBarOverTime() {
    constexpr int length = 30;
    toast(T::W(25) + "!!");
    for (int left = length; left >= 0; --left) {
        hub().hunt->showTime(left, length);
        co_await seconds(1);
    }
    save(saved().Questdata);
    hub().travel->Btn_RoadEventToHome();
}

// The player brings Nora 25 mushrooms, and something follows them.
Routine Road30004::helpNora() {
    constexpr int needed = 25;
    const std::string name = hub().messages->GetNPCName(Friend::Nora);
    const auto bothFeel = [](Feeling feeling, Sfx sound) {
        nora().EmotionSetting(feeling);
        player().EmotionSetting(feeling);
        sfx(sound);
    };
    co_await stage().talk(name, {T::S(585), T::S(586), T::S(587)});
    nora().AnimSetting(Stance::BusyTurnedAway);
    co_await until([this] { return YellowMushroomEx + BlueMushroomEx + GreenMushroomEx + RedMushroomEx >= needed; });

    const TapBlock watching;
    co_await toBlack();
    GameManager::GM_->StopCor();
    player().object().setWorldPosition(object().get<Place>().spot("Start_Glade"));
    nora().AnimSetting(Stance::Stands);
    co_await fromBlack();
    co_await says(nora(), {T::S(588), T::S(589)});
    DummyEventMon->object().show();
    bothFeel(Feeling::Puzzled, Sfx::Pop);
    co_await seconds(1);
    DummyEventMon->isStop = DummyEventMon->_deadHandled = false;
    co_await DummyEventMon->MovePath2({11, -8});
    DummyEventMon->object().hide();
    bothFeel(Feeling::Speechless, Sfx::Pop);
    co_await seconds(1);
    nora().MaskSkinSetting(Face::Surprised);
    bothFeel(Feeling::Surprise, Sfx::SadSlide);
    co_await seconds(1);

    saved().NPCInfodata.RegQuest.at(Friend::Nora) = true;
    save(saved().NPCInfodata);
    hub().travel->Btn_Tohome();
}
