/*
 * Makes the event and game components known to the template system and gives the hub its stock
 * page and result window. The component types come first, because the page and the window are
 * fetched by theirs at the end. The hub's _getpanel and PC_ must be set before the call, since
 * both are used here.
 */
#include "quests/events/registerEvents.h"

#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "pets/hamster/GrowUpHam.h"
#include "pets/hamster/HamAction.h"
#include "phone/EventResult.h"
#include "phone/ExplanationWindow.h"
#include "phone/PhoneControll.h"
#include "quests/events/CreatureEvent.h"
#include "quests/events/EventTab.h"
#include "quests/events/Event_3.h"
#include "quests/events/Event_6.h"
#include "quests/events/NewCostumeBox.h"
#include "quests/events/NewHairEvent.h"
#include "quests/events/Trades.h"
#include "quests/festivals/ObjAniver.h"
#include "quests/festivals/ObjEvent_rabbit.h"
#include "quests/games/Event_Coupong.h"
#include "quests/games/Event_Stock.h"
#include "quests/games/Event_stage.h"
#include "quests/games/SeatButton.h"
#include "quests/games/StockBar.h"
#include "quests/sightings/EventBird.h"
#include "quests/sightings/EventGhost.h"
#include "quests/sightings/EventNest.h"

void registerEvents(ControllCenter& hub) {
    templates()
        .component<EventTab, ObjEvent_rabbit, ObjAniver, NewHairEvent, NewCostumeBox, Event_Tue, Event_Wen, Event_3>();
    templates().component<CreatureEvent, Event_6, GrowUpHam, HamAction, EventBird, EventGhost, EventNest>();
    templates()
        .component<Event_Stock, StockBar, Event_stage, SeatButton, Event_Coupong, EventResult, ExplanationWindow>();
    addTradeChoosers(*hub._getpanel);
    addCostumeBoxChooser(*hub._getpanel);
    hub._Stock = hub.PC_->page("quests/games/stocks").get<Event_Stock>();
    // Event_Stock and Event_Coupong pass their outcomes to this one window through the hub, so it
    // has to exist before either game ends.
    hub.eventResult = templates().create("phone/event-result", hub.PC_->object()).get<EventResult>();
}
