#include "creatures/critters/RabbitEvent.h"

#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "quests/QuestControll.h"
#include "quests/festivals/EventSchedule.h"
#include "quests/festivals/Festivals.h"
#include "quests/festivals/ObjEvent_rabbit.h"

void RabbitEvent::EventRabbitStartSetting() {
    const EventType event = EventSchedule::GetCurrentEvent();
    if (event == EventType::None) {
        change(saved().Questdata).Event_RabbitEx = 0;
        return;
    }
    keepRunning({.frames = rabbitOf(event), .minWaitTime = 10, .maxWaitTime = 60, .speed = 200});
}

std::optional<Runner::Track> RabbitEvent::track() const {
    constexpr float windowsEdge = 20;
    if (OpenWindow::currentState() != BackKey::QuestWindow) return Runner::track();
    const float top = canvas().frame().size().y / 2 - windowsEdge;
    return Track{&layer("dialogs"), top, top};
}

void RabbitEvent::caught(Object&) {
    ++change(saved().Questdata).Event_RabbitEx;
    if (Object* panel = hub().Quest_ ? hub().Quest_->object().find("ObjRabbit") : nullptr)
        panel->get<ObjEvent_rabbit>().CountUpdate();
}
