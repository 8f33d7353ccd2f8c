#include "university/UniversityPlaces.h"

#include "hub/ControllCenter.h"
#include "university/ClassControll.h"
#include "university/Class_L.h"
#include "university/ClubControll.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

constexpr int lectureView = 0;

void listen() {
    hub().MM->_class_L->_Ending = false;
    hub().MM->object().start(hub().Class_->ClassCor());
}
void showStudentRoom(int number) {
    hub().MM->_class_L->_Ending = false;
    for (int i = 0; Object* room = hub().MM->NowPlace_->object().find("RoomList" + std::to_string(i)); ++i)
        room->setShown(i == number);
}
void sitExam() {
    hub().UI_Bot_iconExam->hide();
    showStudentRoom(0);
}
template <int room>
void meetClub() {
    showStudentRoom(room);
    hub().MM->_club->NPCFirstSetting(room);
}

PlaceEntry lecture(PlaceId id, std::string file) {
    return {.id = id,
            .file = std::move(file),
            .headUp = nullptr,
            .music = {},
            .mode = isPlayerState::Lecture,
            .sky = PlaceEntry::skyInTown,
            .view = lectureView,
            .begin = listen};
}

}  // namespace

void addUniversityPlaces(MapManager& places) {
    places.add(lecture(PlaceId::HumanitiesClass, "5000_Class_H"));
    places.add(lecture(PlaceId::ScienceClass, "5001_Class_E"));
    places.add(lecture(PlaceId::ArtsClass, "5002_Class_A"));
    places.add(lecture(PlaceId::LiberalArtsClass, "5003_Class_L"));
    places.add({.id = PlaceId::ExamHall,
                .file = "5004_Exam",
                .headUp = &HeadUp::nothing,
                .music = {},
                .mode = isPlayerState::Lecture,
                .sky = PlaceEntry::skyInTown,
                .arrange = sitExam,
                .begin = [] { hub().MM->object().start(hub().MM->_class_L->StartMotion(4)); }});
    places.add({.id = PlaceId::AlchemyClub,
                .file = "5004_Exam",
                .headUp = &HeadUp::alchemyClub,
                .sky = PlaceEntry::skyInTown,
                .arrange = meetClub<1>});
    places.add({.id = PlaceId::MysteryClub,
                .file = "5004_Exam",
                .headUp = &HeadUp::mysteryClub,
                .sky = PlaceEntry::skyInTown,
                .arrange = meetClub<2>});
}
