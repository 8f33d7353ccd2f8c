#include "creatures/critters/RabbitEvent.h"

#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "quests/QuestControll.h"
#include "quests/festivals/EventSchedule.h"
#include "quests/festivals/ObjEvent_rabbit.h"

void RabbitEvent::EventRabbitStartSetting() {
    const EventType event = EventSchedule::GetCurrentEvent();
    if (event == EventType::None) {
        change(saved().Questdata).Event_RabbitEx = 0;
        return;
    }
    const int costume = static_cast<int>(event) - 1;
    keepRunning({.frames = "SelectImg" + (costume > 0 ? std::to_string(costume) : ""),
                 .minWaitTime = 10,
                 .maxWaitTime = 60,
                 .speed = 200});
}

void RabbitEvent::tick() {
    const bool pointsInSight = hub().Quest_ && OpenWindow::currentState() == BackKey::QuestWindow;
    Object& track = layer(pointsInSight ? "dialogs" : "hud");
    if (object().parent() != &track) object().moveInto(track);
}

void RabbitEvent::caught(Object&) {
    ++change(saved().Questdata).Event_RabbitEx;
    if (Object* panel = hub().Quest_ ? hub().Quest_->object().find("ObjRabbit") : nullptr)
        panel->get<ObjEvent_rabbit>().CountUpdate();
}
