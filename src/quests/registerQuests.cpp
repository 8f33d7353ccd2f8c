#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "quests/EventGhost.h"
#include "quests/Event_Stock.h"
#include "quests/GuideBubbles.h"
#include "quests/QuestControll.h"
#include "quests/QuestCountdown.h"
#include "quests/Quests.h"

void registerQuests(ControllCenter& hub) {
    templates().component<EventGhost>();
    templates().component<QuestCountdown>();
    hub.quests = hub.manager<Quests>();
    hub.guides = hub.manager<GuideBubbles>();
    hub.Quest_ = hub.manager<QuestControll>();
    hub._Stock = hub.manager<Event_Stock>();
    addQuestPets(*hub.purchase);
}
