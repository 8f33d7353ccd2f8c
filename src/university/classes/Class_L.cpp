/*
 * Furnishes a classroom for a subject and school year and acts out its hours. ClassFirstSetting
 * must come first: it stores subject and year, which pick the look, the spots and the poses from
 * then on, and it hires the people. StartMotion then draws the player's seat, and playAnHour poses
 * professor, classmates and player anew, for a good hour or a bad one. What goes on moving after
 * that, a machine or the running player, is held in motion and stopped before the next hour's
 * begins.
 */
#include "university/classes/Class_L.h"

#include <fmt/format.h>

#include "engine/base/Random.h"
#include "engine/world/Sprite.h"
#include "figures/Role.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "life/work/TimedWork.h"
#include "npc/DummyControll.h"
#include "npc/EmtyNPC.h"
#include "quests/sightings/EventNest.h"
#include "university/Subjects.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Place.h"

namespace {

using enum Stance;
using enum Feeling;

constexpr int sportsHallView = 12, tracksuit = 140;
constexpr std::array<Vec2, Subject::taught> NestPos{{{3.5f, -4}, {3.5f, -3}, {0.5f, -4}, {3.5f, -4}}};

// What an hour looks like in one subject and year
struct Course {
    std::array<Stance, 2> teaches;  // one or the other
    Stance learns, fails;           // the player
    Feeling failing;
};
// Rows go by subject and columns by year less one, so year 3 is read at index 2. The last two
// entries of a course serve an hour that goes wrong.
constexpr Course courses[Subject::taught][4]{
    {
        {{Busy, BusyTurnedAway}, Busy, Dozes, Sleepy},
        {{Busy, BusyTurnedAway}, Busy, Dozes, Sleepy},
        {{Stands, Stands}, Talks, Dozes, Sleepy},
        {{Stands, Stands}, BusyTurnedAway, Bows, Sigh},
    },
    {
        {{Stands, Stands}, Busy, Sighs, Puzzled},
        {{Stands, Stands}, Busy, Sighs, Puzzled},
        {{Stretches, Stretches}, Busy, Sighs, Puzzled},
        {{BusyTurnedAway, BusyTurnedAway}, Busy, Sighs, Puzzled},
    },
    {
        {{Busy, BusyTurnedAway}, Busy, Dozes, Sleepy},
        {{Busy, BusyTurnedAway}, Busy, Dozes, Sleepy},
        {{Stretches, Stretches}, Stretches, Stands, Puzzled},
        {{Busy, BusyTurnedAway}, Stands, Bows, Sigh},
    },
    {
        {{Busy, TurnedAway}, Busy, Dozes, Sleepy},
        {{Stretches, Stretches}, BusyTurnedAway, Bows, Sigh},
        {{BusyTurnedAway, TurnedAway}, Busy, Dozes, Sleepy},
        {{Stretches, Stretches}, BusyTurnedAway, Bows, Sigh},
    },
};

// In the last two years, Arts & Sports is sports.
bool isSports(int subject, int year) { return subject == Subject::Arts && year >= 3; }

// The first rule that fits wins, so a drowsy month puts even a sports class to sleep. Dozes is in
// the last list twice, which gives it twice the weight of Stands or Busy.
Stance stanceOfClassmate(int subject, int year, int seat) {
    if (DummyControll::drowsyMonth()) return Dozes;
    if (year == 3 && subject == Subject::Arts) return Stretches;
    if (year == 3 && subject == Subject::Science && (seat == 1 || seat == 2))
        return dice().oneOf({TurnedAway, BusyTurnedAway});
    if (year == 3 && subject == Subject::Humanities && seat == 0) return BusyTurnedAway;
    return dice().oneOf({Stands, Dozes, Busy, Dozes});
}

// Runs until it is stopped. The size is taken from the width, which never changes here, so a
// machine that was stopped while pressed still gives the next run its full height.
Routine rattle(Ref<Object> machine, double beat) {
    const float size = machine->scale().x;
    for (bool pressed = true;; pressed = !pressed) {
        machine->setScale({size, pressed ? size * 0.94f : size});
        co_await seconds(beat);
    }
}

Routine dash(Vec2 from, Cell to, Stance atTheEnd) {
    hub().Player_isMe->object().setWorldPosition(from);
    co_await GameManager::GM_->MoveTargetPos(to);
    hub().Player_isMe->AnimSetting(atTheEnd);
}

}  // namespace

// The year is part of the name: PosMe in year 3 is looked up as PosMe3.
std::vector<Vec2> Class_L::spots(std::string_view name) const {
    return object().get<Place>().spots(fmt::format("{}{}", name, _Grade));
}

// Null if the place has no such thing. ClassBG, ToolAni and MeTool4 are used without a test, so
// the place must hold them for the years that ask for them.
Object* Class_L::thing(std::string_view name, int number) const {
    return object().find(fmt::format("{}{}", name, number));
}

// Children with other names stay as they are. A name that fits no look would leave them all
// hidden.
void Class_L::showLook(std::string_view name) {
    for (auto& part : object().children())
        if (part->name == "_Roof" || part->name.starts_with("ClassBG")) part->setShown(part->name == name);
}

void Class_L::showRoof() { showLook("_Roof"); }

void Class_L::showFire(bool burns) {
    if (Object* fire = object().find("ObjFire")) fire->setShown(burns);
}

void Class_L::ClassFirstSetting(int subject) {
    const Place& place = object().get<Place>();
    ClassNum = subject;
    // The names below are built from the year, so it has to be set before the first call of spots
    // or thing. Looks count from 0 but spots from 1: year 1 has ClassBG0 and PosNPC1.
    _Grade = hub().calendar->isNowGrade;
    const Object& look = *thing("ClassBG", _Grade - 1);
    showLook(look.name);
    hub().Player_isMe->object().setWorldPosition(place.spots("Start").at(_Grade - 1));
    if (isSports(subject, _Grade)) hub().Camera_->CameraPosSetting(sportsHallView);

    ClassNPC = place.hire("figures/EmtyNPC", "ClassNPC", spots("PosNPC").at(0)).get<EmtyNPC>();
    ClassNPC->CharacterSetting(subjectRow(subject).classmate);
    Role(ClassNPC.get()).appears().pose(BendsOver);
    Professer = place.hire("figures/EmtyNPC", "Professer", spots("PosProf").at(0)).get<EmtyNPC>();
    Professer->CharacterSetting(subjectRow(subject).professor);
    if (isSports(subject, _Grade)) {
        // Changed as a copy, so that the professor keeps everything but the clothes.
        Look dressed = Professer->worn();
        dressed.clothes = tracksuit;
        Professer->wear(dressed);
    }
    // The order of the spots becomes the seat number, on which stanceOfClassmate and the scenes
    // after class rely.
    for (Vec2 seat : spots("PosDum")) {
        auto& classmate = place.hire("figures/DummyControll", "Classmate", seat).get<DummyControll>();
        classmate._NoDisapear = true;
        classmate.object().show();
        classmate.keepStar();
        DummyNPC.emplace_back(classmate);
    }
    // In other months _Nest stays empty, and playAnHour skips it.
    if (TimedWork::realMonth == EventNest::month) _Nest = EventNest::build(object(), NestPos.at(subject));
}

// In the last year of Science the things on the floor are the robot, whole and in pieces.
Routine Class_L::StartMotion() {
    const std::vector<Vec2> seats = spots("PosMe");
    // Kept for the hours to come: in Science it picks the machine of year 2 and decides in year 3
    // who works at the wall.
    MyChairNum = dice().below(static_cast<int>(seats.size()));
    co_await GameManager::GM_->MoveTargetPos(Cell::at(seats[MyChairNum]));
    // Year 2 and chair 3 give MeTool23. Year 4 is left out because runExperiment uses MeTool40 and
    // MeTool41 for the two states of the robot.
    if (Object* tool = thing("MeTool", 10 * _Grade + MyChairNum); tool && _Grade < 4) {
        tool->get<Sprite>().show("ItemSprite", bestStudyTool());
        tool->show();
    }
    showFire(true);
}

void Class_L::playAnHour(bool goesWell) {
    if (_Nest) _Nest->ClickSetting(dice().chance(0.5f));
    ProfesserSetting();
    DummySetting();
    MyClassAnim(goesWell);
}

void Class_L::ProfesserSetting() {
    const Stance stance = dice().oneOf(courses[ClassNum][_Grade - 1].teaches);
    Role(Professer.get()).at(dice().oneOf(spots("PosProf"))).appears().pose(stance);
    if (ClassNum == Subject::LiberalArts && stance == Stretches) Professer->setFace(Face::Delighted);
}

void Class_L::DummySetting() {
    for (int seat = 0; auto& classmate : DummyNPC) {
        Role(classmate.get()).pose(stanceOfClassmate(ClassNum, _Grade, seat++)).ownFace();
        classmate->offerStar();
        classmate->Btn_ClickStar();
    }
}

void Class_L::MyClassAnim(bool goesWell) {
    const Course& course = courses[ClassNum][_Grade - 1];
    // Chairs from 2 up are at the wall, but only a good hour shows it; a failed one takes the
    // course's pose wherever the player sits.
    const bool atTheWall = ClassNum == Subject::Science && _Grade == 3 && MyChairNum >= 2;
    const Stance stance = !goesWell ? course.fails : atTheWall ? BusyTurnedAway : course.learns;
    // Rattling never ends by itself: without this the old beat would go on against the new one.
    motion.stop();
    Role(hub().Player_isMe.get()).feels(goesWell ? thinkingOf(subjectRow(ClassNum).icon) : course.failing).pose(stance);
    if (ClassNum == Subject::Science) runExperiment(goesWell);
    // The run starts at the first spot each hour and gets to -5 if the hour goes well, only to -1
    // if not.
    if (ClassNum == Subject::Arts && _Grade == 4)
        motion = start(dash(spots("PosMe")[0], {-3, goesWell ? -5 : -1}, stance));
}

// A machine that goes wrong races on its head, and the robot falls apart.
void Class_L::runExperiment(bool works) {
    constexpr float onItsFeet = -8, onItsHead = 8;
    if (_Grade == 2) {
        // Only the machine at the player's own chair moves. With a beat of 0.05 seconds instead of
        // 0.3 it shakes six times as fast when it is upside down.
        Object& machine = *thing("ToolAni", MyChairNum);
        machine.get<Sprite>().ground = works ? onItsFeet : onItsHead;
        machine.setRotation(works ? 0 : 180);
        motion = start(rattle(machine, works ? 0.3 : 0.05));
    } else if (_Grade == 4) {
        // The two are set together from one flag, so the robot is never whole and in pieces at
        // once.
        thing("MeTool4", 0)->setShown(works);
        thing("MeTool4", 1)->setShown(!works);
    }
}
