/*
 * Connects the quest features to the hub at start-up: component types, managers, pets, windows and
 * events. The windows' callbacks store their components in the hub, and the back-key handlers use
 * those pointers later.
 */
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/floor/OpenWindow.h"
#include "quests/GuideBubbles.h"
#include "quests/QuestControll.h"
#include "quests/QuestCountdown.h"
#include "quests/Quests.h"
#include "quests/cards/QuestList.h"
#include "quests/cards/QuestRow.h"
#include "quests/events/registerEvents.h"
#include "quests/tabs/AlpacaQuest.h"
#include "quests/tabs/MonthlyQuests.h"
#include "quests/tabs/ReviewQuest.h"
#include "quests/tabs/Week7Quest.h"
#include "quests/village/QuestBoard.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/TrsBG.h"

namespace {

void registerWindows(ControllCenter& hub) {
    templates().component<QuestControll, QuestBoard, QuestList, QuestRow, ReviewQuest, Week7Quest, AlpacaQuest>();

    auto& panels = hub._trsBG->panels;
    panels.add(Popup::Quests, {"quests/window", [&hub](Object& window) { hub.Quest_ = window.get<QuestControll>(); }});
    panels.add(Popup::QuestBoard,
               {"quests/board", [&hub](Object& board) { hub._questborad = board.get<QuestBoard>(); }});
    // Quest_ is read when the key is handled, not now, since the panel's callback above is what
    // sets it.
    hub.backKey->states.add(BackKey::QuestWindow, [&hub] { hub.Quest_->Exit(); });
    hub.backKey->states.add(BackKey::RequestBoard, [&hub] { hub._questborad->Btn_Exit(); });
}

}  // namespace

// The hub's purchase, _trsBG and backKey must be set before this call, because they are
// dereferenced here. The lambdas keep a reference to the hub, so it has to outlive them.
void registerQuests(ControllCenter& hub) {
    templates().component<QuestCountdown>();
    hub.quests = hub.manager<Quests>();
    hub.guides = hub.manager<GuideBubbles>();
    addQuestPets(*hub.purchase);
    registerWindows(hub);
    registerEvents(hub);
}
