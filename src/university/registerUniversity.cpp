#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/scenes/Stage.h"
#include "university/BuskingManager.h"
#include "university/ClassControll.h"
#include "university/Class_L.h"
#include "university/ClickControll.h"
#include "university/ClubControll.h"
#include "university/Exams.h"
#include "university/Grades.h"
#include "university/ObjScore.h"
#include "university/SmallTalkManager.h"
#include "university/UniversityControll.h"
#include "university/UniversityPlaces.h"
#include "world/travel/MapManager.h"

void registerUniversity(ControllCenter& hub) {
    templates().component<ObjScore>();
    hub.Class_ = hub.manager<ClassControll>();
    hub.Uni_ = hub.emptyWindow<UniversityControll>();
    hub._click = hub.manager<ClickControll>();
    hub.grades = hub.manager<Grades>();
    hub.exams = hub.manager<Exams>();
    hub.STalkmanager = hub.manager<SmallTalkManager>();
    hub.busking = hub.manager<BuskingManager>();

    hub.stage->after({{41, 0}, {43, 1}, {45, 2}, {46, 3}, {53, 4}, {54, 5}, {55, 6}, {56, 7}, {57, 8}, {58, 9}},
                     [&hub](int step) { return hub.Class_->NPCAnimSetting2(step); });
    hub.stage->after(42, [&hub] { return hub.Class_->ClassFinish1_1(); });
    hub.stage->after(191, [&hub] { hub.Class_->MessageTutoSetting2go(); });
    for (const char* room : {"5000_Class_H", "5001_Class_E", "5002_Class_A", "5003_Class_L", "5004_Exam"})
        hub.MM->behaviour(room, &MapManager::_class_L);
    hub.MM->behaviour("5004_Exam", &MapManager::_club);
    addUniversityPlaces(*hub.MM);
}
