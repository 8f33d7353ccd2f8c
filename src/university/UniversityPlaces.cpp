/*
 * Registers the four lecture rooms and the three rooms of the student hall with the map. Each
 * entry names its scene file and the functions that arrange the place and, for lectures and the
 * exam, begin what happens there. The lecture entries hand over to the class controller, the hall
 * entries to the club component.
 */
#include "university/UniversityPlaces.h"

#include "hub/ControllCenter.h"
#include "university/classes/ClassControll.h"
#include "university/classes/Class_L.h"
#include "university/clubs/ClubControll.h"
#include "university/exams/Exams.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

constexpr int lectureView = 0;
constexpr auto studentHall = "5004_Exam";

// Being a template parameter, the room needs no capture, so each room gets a plain function
// without arguments for the entry to hold.
template <ClubControll::Room room>
void openRoom() {
    hub().MM->_club->NPCFirstSetting(room);
}

}  // namespace

void addUniversityPlaces(MapManager& places) {
    // The files must stand in the order of the subject numbers, since the counter picks the
    // classroom's id.
    for (int subject = 0; const char* file : {"5000_Class_H", "5001_Class_E", "5002_Class_A", "5003_Class_L"}) {
        places.behaviour(file, &MapManager::_class_L);
        places.add({.id = classroomOf(subject++),
                    .file = file,
                    .headUp = nullptr,
                    .music = {},
                    .mode = isPlayerState::Lecture,
                    .sky = PlaceEntry::skyInTown,
                    .view = lectureView,
                    .arrange = [] { hub().Class_->enterRoom(); },
                    .begin = [] { hub().Class_->attend(); }});
    }
    // Once is enough for the hall, as its three places share one file.
    places.behaviour(studentHall, &MapManager::_club);
    places.add({.id = PlaceId::ExamHall,
                .file = studentHall,
                .headUp = &HeadUp::nothing,
                .music = {},
                .mode = isPlayerState::Lecture,
                .sky = PlaceEntry::skyInTown,
                .view = lectureView,
                .arrange = openRoom<ClubControll::ExamRoom>,
                .begin = [] { hub().exams->sit(); }});
    places.add({.id = PlaceId::AlchemyClub,
                .file = studentHall,
                .headUp = &HeadUp::alchemyClub,
                .sky = PlaceEntry::skyInTown,
                .arrange = openRoom<ClubControll::Alchemy>});
    places.add({.id = PlaceId::MysteryClub,
                .file = studentHall,
                .headUp = &HeadUp::mysteryClub,
                .sky = PlaceEntry::skyInTown,
                .arrange = openRoom<ClubControll::Mystery>});
}
