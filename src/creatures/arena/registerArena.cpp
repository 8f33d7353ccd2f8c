#include "creatures/arena/registerArena.h"

#include "creatures/arena/Acade_10001.h"
#include "creatures/arena/ArenaControll.h"
#include "creatures/arena/ArenaCreature.h"
#include "creatures/arena/ArenaDisplay.h"
#include "creatures/arena/ArenaMonster.h"
#include "creatures/arena/ArenaShow.h"
#include "creatures/arena/Saucer.h"
#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/hud/ResultPanel.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

namespace {

void finish() { arena().UFOFinish(); }

void postAndFinish() {
    arena().UploadUFOArenaScoreOnly();
    finish();
}

// A record goes on the board only if the player wants it to.
// “Post your score to the ranking?”
void afterResult() { arena().isRecord ? notice(Notice::ArenaRecord, T::S(280)) : finish(); }

}  // namespace

void registerArena(ControllCenter& hub) {
    templates().component<ArenaControll, ArenaCreature, ArenaDisplay, ArenaMonster, CreatureCard2, Saucer>();

    constexpr int arenaView = 14;
    hub.MM->add({.id = PlaceId::Arena,
                 .file = "10001_Acade",
                 .headUp = &HeadUp::nothing,
                 .music = Music::Adventure,
                 .mode = isPlayerState::Arena,
                 .view = arenaView,
                 .arrange = [] { arena().Acade10001Setting(); },
                 .begin = [] { stage().play(Cor_ArenaStart()); }});
    hub.MM->behaviour("10001_Acade", &MapManager::_acade10001);

    hub._trsBG->panels.add(
        Popup::Arena, {"creatures/arena-lobby", [&hub](Object& panel) { hub._arena = panel.get<ArenaControll>(); }});
    hub.backKey->states.add(BackKey::ArenaLobby, [&hub] { hub._arena->Btn_Exit(); });
    hub.Panel_Result->kinds.add(ResultKind::Arena, afterResult);
    hub.notice->codes.add(Notice::ArenaRecord, {.ok = postAndFinish, .close = finish, .answers = true, .stays = true});
}
