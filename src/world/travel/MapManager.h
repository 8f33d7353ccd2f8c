#pragma once

#include <optional>

#include "engine/base/Registry.h"
#include "figures/ways/PathFinder.h"
#include "hub/floor/Places.h"

class EmtyNPC;
class Place;
struct PlaceEntry;

// What stands behind the name of a zone's action: does="chick 755 756"
struct ZoneWords {
    std::vector<std::string> all;
    int number() const { return std::stoi(all.at(0)); }
};

// Most zones take the player over, so that no way leads across them. Others only speak to whoever passes.
struct ZoneAction {
    std::function<void(const ZoneWords&)> act;
    bool inPassing = false;
};

// The places, and how one comes to them. A place is made when somebody first goes there, and stays as it was left until
// the player is at home again.
class MapManager : public Component {
   public:
    // Features bring the ways into their places, and say what their zones do when the player steps on them:
    //     hub.MM->zones.add("kitchen", {[](const ZoneWords& words) { cook(words.number()); }});
    void add(PlaceEntry entry);
    Registry<std::string, ZoneAction> zones{"zone action"};

    // To the place of this number, unless the player is on the way already. Where one arrives is up to the place, or to
    // the caller.
    void VillageCheck(PlaceId id, std::optional<Vec2> start = std::nullopt);

    // At home: after the title page, in a new run, and in a house that was just bought
    void HouseFirstSetting();
    void RoomCheck(int house);
    void MoveToMove(int house);
    void replaceHome(int house);  // guests don't move along

    // Workplaces, and the classrooms of a graduation, hide the place that the player came from.
    Routine Cor_AlbaCheck(int job);
    void EndingMapCheck(PlaceId classroom);
    void DeleteTemplateCopies();  // after a shift or a lecture

    // For whoever brings the player somewhere behind a black screen. There is one change at a time: another one is
    // ignored.
    void change(Routine routine);
    Ref<Place> obtain(const std::string& file);  // the one that stands, or a new one
    void show(Place& place, Vec2 start);
    void showHome();
    void clear();  // no place but the home is left, and nobody who came for a scene

    // A friend in the place that is shown, who goes with it. The position counts from the corner of the place.
    Ref<EmtyNPC> invite(int friendNumber, Vec2 position);
    void sendAway();

    void ShootStart();  // the shots go on until the blaster is put away, or the place is left

    Ref<Place> NowPlace_;              // which is shown
    Ref<Place> home;                   // the house with its garden
    Ref<class RoomControll> NowRoom_;  // and its furniture
    std::vector<Ref<class NPCWalk>> InviteNPC;
    std::vector<Ref<EmtyNPC>> _EmtyObj;  // who came for a scene

    // What places do, as long as they stand. A feature brings it along:
    //     hub.MM->behaviour("10000_Village", &MapManager::_road10000);
    Ref<class Road10000> _road10000;
    Ref<class RealUnivControll> _univ20000;
    Ref<class Road30004> _road30004;
    Ref<class Road30016> _road30016;
    Ref<class Acade_10001> _acade10001;
    Ref<class Tutorial1> _ChickenFarm;
    Ref<class Tutorial2> _Myhome;
    Ref<class Tutorial3> _Subway;
    Ref<class Class_L> _class_L;  // the one that was made last
    Ref<class ClubControll> _club;
    Ref<class StoreControll> _NowStore;

    template <class T>
    void behaviour(const std::string& file, Ref<T> MapManager::* member, auto... values) {
        behaviours[file].push_back([=, this](Object& place) { this->*member = place.add<T>(values...); });
    }

   private:
    Routine enter(PlaceEntry entry, std::optional<Vec2> start);

    Registry<PlaceId, std::shared_ptr<const PlaceEntry>> entries{"way into place"};
    std::map<std::string, std::vector<std::function<void(Object&)>>> behaviours;
    std::map<std::string, Ref<Place>> built;
    Running changing, shooting;
};
