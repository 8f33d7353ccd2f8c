#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "university/ClassControll.h"
#include "university/ClickControll.h"
#include "university/Grades.h"
#include "university/UniversityControll.h"

void registerUniversity(ControllCenter& hub) {
    hub.Class_ = hub.manager<ClassControll>();
    hub.Uni_ = hub.manager<UniversityControll>();
    hub._click = hub.manager<ClickControll>();
    hub.grades = hub.manager<Grades>();
}
