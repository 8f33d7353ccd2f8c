/*
 * Lists the ways into places, with the functions that set each place up. MapManager::enter reads
 * an entry: it calls arrange while the screen is black and the place already shown, and begin when
 * the picture is back. Several numbers may lead to one file and so to the same standing place,
 * which their functions lay out differently. These functions reach it through members of
 * MapManager such as _road30004, which must be set by then.
 */
#include "world/travel/PlaceEntry.h"

#include "creatures/Acade_10001.h"
#include "data/texts/T.h"
#include "farm/Tutorial1.h"
#include "hub/ControllCenter.h"
#include "hub/hud/Popups.h"
#include "npc/EmtyNPC.h"
#include "tutorials/Tutorial2.h"
#include "university/ClassControll.h"
#include "university/Class_L.h"
#include "university/ClubControll.h"
#include "world/places/EndingCafe.h"
#include "world/places/HuntDisplay.h"
#include "world/places/Road30004.h"
#include "world/player/isBird_Action.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr Vec2 skyInTown{-0.5f, -0.5f}, skyOnCampus{-22.5f, 19.5f}, skyAtWork{-0.5f, 1.5f};
const std::string farmFile = "30000_ChickenHome";
// A view other than following makes enter stop the camera and pass this number to
// CameraPosSetting.
constexpr int arenaView = 14, lectureView = 0, cafeView = 13;

// Asked anew at each call. The table below is filled when the program starts and holds only
// pointers to the functions that use this.
MapManager& places() { return *hub().MM; }

// The farm
void collectEggs() {
    places()._ChickenFarm->DogCheck();
    places()._ChickenFarm->EggGetFirstSetting();
}
void layOutFarm() {
    places()._ChickenFarm->DogCheck();
    places()._ChickenFarm->FarmSetting();
}

// The hometown. Its mother hears who comes near, but not while the place is being set up.
void comeHome(std::optional<int> way) {
    // way says how the hometown is laid out, and is empty when it should stay as it was left. This
    // runs in the dark as arrange.
    Tutorial2& hometown = *places()._Myhome;
    // Stays off until meetMother, so each entry that comes through here needs a begin that calls
    // it.
    hometown._npcMom->myCollider->touchable = false;
    // For a first homecoming this overrides the start that show has used, so the bird has to join
    // the player again.
    if (hometown.Firsthome) {
        hub().Player_isMe->object().setWorldPosition(places().NowPlace_->spot("Start_First"));
        hub().Player_Bird->joinPlayer();
    }
    constexpr int byRoad = 1;
    // exchange returns the old value and sets the flag, so isNew is true just once for each place
    // that is made. Number 30015 passes no way: on a new place it gets layout 1, and later nothing
    // is laid out again. Numbers 30001 and 30012 pass 0 and 1, and lay it out on every visit.
    const bool isNew = !std::exchange(hometown.laidOut, true);
    if (way || isNew) hometown.MyhomeFirstSetting(way.value_or(byRoad));
}
void meetMother() { places()._Myhome->_npcMom->myCollider->touchable = true; }
void lookAroundAtHome() {
    constexpr int chick = 140;
    meetMother();
    hub().popups->SpawnObject(3, chick, T::S(1007));
}

// The forest
template <Road30004::Area area>
void layOut() {
    // The area is a template argument, so that each area gives a plain function that fits the
    // arrange pointer of an entry.
    places()._road30004->Road30004MapSetting(area);
}
// The player gets the blaster while it is dark. The shots start only with shoot, which the entries
// call as begin.
template <Road30004::Area area>
void layOutCave() {
    constexpr int blaster = 32;
    hub().Player_isMe->WeaponSetting(blaster);
    layOut<area>();
}
void shoot() { places().ShootStart(); }
// Runs as begin, after HeadUp::show has hidden the hunt display, so showing it here lasts.
void huntAliens() {
    places()._road30004->MonsterStartFirstSetting();
    hub().hunt->object().show();
    shoot();
}
void inviteNora() {
    constexpr int nora = 6;
    // enter has made the forest the shown place by now, so she is placed in it and goes with it.
    // The position counts from its corner: .5 both ways is the middle of a cell.
    places().invite(nora, {12.5f, -5.5f}).AnimSetting(0, 1);
    layOut<Road30004::NorasRequest>();
}

// Lecture rooms, and the student hall with its three rooms
void listen() {
    // The room may have stood since an earlier visit, so the flag is cleared on each entry.
    places()._class_L->_Ending = false;
    // Runs on the map manager's object and not on the classroom's, which DeleteTemplateCopies
    // destroys.
    places().object().start(hub().Class_->ClassCor());
}
// Shows one room and hides the others: for 1, RoomList1 is shown, RoomList0 and RoomList2 are not.
// The search ends at the first name that isn't found, so the rooms must be numbered from 0 without
// a gap.
void showStudentRoom(int number) {
    places()._class_L->_Ending = false;
    for (int i = 0; Object* room = places().NowPlace_->object().find("RoomList" + std::to_string(i)); ++i)
        room->setShown(i == number);
}
void sitExam() {
    // This icon is not among the groups that HeadUp::show hides, so it is put away here.
    hub().UI_Bot_iconExam->hide();
    showStudentRoom(0);
}
// One number picks both the room and its club: 1 for entry 5005, 2 for 5006.
template <int room>
void meetClub() {
    showStudentRoom(room);
    places()._club->NPCFirstSetting(room);
}

using Player = isPlayerState;

// With no headUp and empty music, enter leaves the display and the music as they are. listen is
// the begin, so the lecture starts when the room can be seen.
PlaceEntry lecture(int id, std::string file) {
    return {.id = id,
            .file = std::move(file),
            .headUp = nullptr,
            .music = {},
            .mode = Player::Lecture,
            .sky = skyInTown,
            .view = lectureView,
            .begin = listen};
}

// The ways to the glade differ in layout, display, mode and begin, but share file and start. Only
// the address of headUp is kept, so it must be one of the lasting constants. Their contents aren't
// read here, so it doesn't matter whether they are filled before this table.
PlaceEntry glade(int id, void (*arrange)(), const HeadUp& headUp, Player::Mode mode, void (*begin)()) {
    return {.id = id,
            .file = "30004_Road",
            .start = "Start_Glade",
            .headUp = &headUp,
            .music = 0,
            .mode = mode,
            .arrange = arrange,
            .begin = begin};
}

// arrange must be comeHome with a way or none, and begin must make the mother touchable again.
PlaceEntry hometown(int id, std::string start, void (*arrange)(), void (*begin)()) {
    return {.id = id,
            .file = "30001_Home",
            .start = std::move(start),
            .headUp = &HeadUp::road,
            .arrange = arrange,
            .begin = begin};
}

// Each number may stand here once, as find returns the first match. What an entry leaves out keeps
// the default of PlaceEntry, and the fields must follow the order of their declaration. farmFile
// is defined above because its text is copied while the table is filled.
const std::vector<PlaceEntry> entries{
    lecture(5000, "5000_Class_H"),
    lecture(5001, "5001_Class_E"),
    lecture(5002, "5002_Class_A"),
    lecture(5003, "5003_Class_L"),
    {.id = 5004,
     .file = "5004_Exam",
     .headUp = &HeadUp::nothing,
     .music = {},
     .mode = Player::Lecture,
     .sky = skyInTown,
     .arrange = sitExam,
     .begin = [] { places().object().start(places()._class_L->StartMotion(4)); }},
    {.id = 5005, .file = "5004_Exam", .headUp = &HeadUp::alchemyClub, .sky = skyInTown, .arrange = meetClub<1>},
    {.id = 5006, .file = "5004_Exam", .headUp = &HeadUp::mysteryClub, .sky = skyInTown, .arrange = meetClub<2>},

    {.id = 10000, .file = "10000_Village", .sky = skyInTown, .greeting = 447},
    {.id = 10001,
     .file = "10001_Acade",
     .headUp = &HeadUp::nothing,
     .music = 0,
     .mode = Player::Arena,
     .view = arenaView,
     .begin = [] { places()._acade10001->Acade10001Setting(); }},
    {.id = 10002, .file = "10002_Park", .greeting = 575},
    {.id = 10003, .file = "10003_Port"},
    {.id = 11001,
     .file = "Job/Job0",
     .headUp = &HeadUp::nothing,
     .music = {},
     .sky = skyAtWork,
     .view = cafeView,
     .arrange = seatCouple,
     .begin = [] { places().object().start(tellNews()); }},
    {.id = 20000, .file = "20000_University", .sky = skyOnCampus, .greeting = 128},

    {.id = 30000,
     .file = farmFile,
     .start = "Start_Eggs",
     .headUp = &HeadUp::nothing,
     .music = 0,
     .arrange = collectEggs},
    {.id = 30014, .file = farmFile, .headUp = &HeadUp::farm, .music = 0, .arrange = layOutFarm},
    {.id = 30017, .file = farmFile, .headUp = &HeadUp::farm, .music = 0, .arrange = layOutFarm},

    hometown(
        30001, "Start", [] { comeHome(0); }, meetMother),
    hometown(
        30012, "Start", [] { comeHome(1); }, lookAroundAtHome),
    hometown(
        30015, "Start_Gate", [] { comeHome({}); }, lookAroundAtHome),

    {.id = 30004, .file = "30004_Road", .headUp = &HeadUp::road, .music = 0, .arrange = layOut<Road30004::FromTown>},
    {.id = 30013,
     .file = "30004_Road",
     .start = "Start_Far",
     .headUp = &HeadUp::road,
     .music = 0,
     .arrange = layOut<Road30004::FromHometown>},
    glade(30005, layOutCave<Road30004::AlienHunt>, HeadUp::nothing, Player::Sword, huntAliens),
    glade(30006, layOut<Road30004::PetMeadow>, HeadUp::road, Player::Outdoors, nullptr),
    glade(30007, inviteNora, HeadUp::nothing, Player::Outdoors, nullptr),
    glade(30008, layOutCave<Road30004::FirstCave>, HeadUp::cave, Player::Sword, shoot),
    glade(30009, layOutCave<Road30004::SecondCave>, HeadUp::cave, Player::Sword, shoot),
    glade(30010, layOutCave<Road30004::ThirdCave>, HeadUp::cave, Player::Sword, shoot),
    glade(30011, layOutCave<Road30004::LastCave>, HeadUp::cave, Player::Sword, shoot),

    {.id = 30016, .file = "30016_Road", .headUp = &HeadUp::roadWithHens, .music = 0},
    {.id = 30018, .file = "30018_Road", .headUp = &HeadUp::townRoad, .music = 0},
};

}  // namespace

// Goes through the table from the top and returns null for an unknown number. The pointer leads
// into the table itself, which never changes, so it stays good while the program runs. Constants
// of other files must not call this while they are being filled, as the table may still be empty
// then.
const PlaceEntry* PlaceEntry::find(int id) {
    const auto found = std::ranges::find(entries, id, &PlaceEntry::id);
    return found == entries.end() ? nullptr : &*found;
}
