#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "life/Calendar.h"
#include "life/PlayTimeControll.h"
#include "life/SelectControll.h"
#include "life/SkyControll.h"
#include "life/SpecUpControll.h"
#include "life/StatuControll.h"

void registerLife(ControllCenter& hub) {
    hub.calendar = hub.manager<Calendar>();
    hub.sky = hub.manager<SkyControll>();
    hub.Playtime_ = hub.manager<PlayTimeControll>();
    hub.SC_ = hub.manager<SelectControll>();
    hub.SpecUp_ = hub.emptyWindow<SpecUpControll>();
    hub.Statu_ = hub.manager<StatuControll>();
}
