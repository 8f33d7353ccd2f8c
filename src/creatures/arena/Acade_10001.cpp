#include "creatures/arena/Acade_10001.h"

#include "creatures/arena/ArenaControll.h"
#include "creatures/arena/ArenaCreature.h"
#include "creatures/arena/ArenaDisplay.h"
#include "creatures/arena/ArenaMonster.h"
#include "creatures/arena/Saucer.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/hud/ResultPanel.h"
#include "npc/EmtyNPC.h"
#include "online/ranking/RankingManager.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

Acade_10001& arena() { return *hub().MM->_acade10001; }

void Acade_10001::bind(Binder& b) {
    b("_UFOObj", _UFOObj);
    b("_npc", _npc);
    b("_insNPC", _insNPC);
    b("ObjMonSwpan", ObjMonSwpan);
    b("DropButtons", DropButtons);
    for (const Ref<Object>& marker : DropButtons)
        marker->add<Tappable>().onTap = [this, marker] { SpawnCreature(marker->position()); };
}

// The bird is what the blaster shoots.
void Acade_10001::Acade10001Setting() {
    match = {};
    creatures = object().add("Creatures");
    monsters = object().add("Monsters");
    Trs_Arena = templates().create("creatures/arena-display", layer("hud"));
    _UFOObj->object().hide();
    hub().Player_Bird->object().hide();
}

void Acade_10001::hidden() {
    for (const Ref<Object>& part : {creatures, monsters, Trs_Arena})
        if (part) part->destroy();
    if (hub().Player_Bird) hub().Player_Bird->object().show();
}

void Acade_10001::tick() {
    match.pass(scene().clock.delta());
    if (Trs_Arena) Trs_Arena->get<ArenaDisplay>().show(match);
    for (const Ref<Object>& marker : DropButtons) marker->setShown(match.chosen.has_value());
}

void Acade_10001::showDisplay() { Trs_Arena->show(); }

void Acade_10001::CardSetting() { match.deal(hub()._arena->CreSelectUID); }

void Acade_10001::armPlayer() {
    hub().Player_isMe->WeaponSetting(Item::Blaster);
    hub().MM->ShootStart();
}

ArenaMonster& Acade_10001::SpawnMonster() {
    Object& monster = templates().create("creatures/isMonsterArena", *monsters);
    monster.setWorldPosition(dice().oneOf(ObjMonSwpan)->worldPosition());
    monster.show();
    puffAt(monster);
    hub()._audio->BotUISetting2(Sfx::Pop);
    return monster.get<ArenaMonster>();
}

Routine Acade_10001::Cor_SpawnMonsterLoop() {
    constexpr int count = 30;
    for (int spawned = 0; spawned < count; ++spawned) {
        SpawnMonster();
        co_await seconds(Match::gameDuration / count);
    }
}

void Acade_10001::SpawnCreature(Vec2 place) {
    const auto card = match.summon();
    if (!card) return;
    Object& creature = templates().create("creatures/isCreatureArena", *creatures);
    creature.setPosition(place);
    creature.get<ArenaCreature>().ArenaCreFirstSetting(card->UID, card->Atk);
    creature.show();
    puffAt(creature);
    hub()._audio->BotUISetting(Sfx::Pop);
}

Routine Acade_10001::play() {
    match.begin();
    start(Cor_SpawnMonsterLoop());
    co_await until([this] { return !match.runs(); });

    const TapBlock watching;
    book();
    EndGame();
    co_await _UFOObj->MoveUFO_SpiralExit();
    UFOPanelOn();
}

void Acade_10001::EndGame() {
    match.chosen.reset();
    creatures->destroy();
    for (const auto& child : monsters->children())
        if (auto* monster = child->component<ArenaMonster>()) monster->FadeAndDestroy();
    hub().Player_isMe->MyMode = isPlayerState::Locked;
    GameManager::GM_->StopCor();
    Trs_Arena->hide();
}

void Acade_10001::book() {
    CharacterData& player = change(saved().Characterdata);
    isRecord = match.DAMAGE > player.UFOArean;
    if (isRecord) player.UFOArean = match.DAMAGE;
    ++player.AreanEx;
    change(saved().Tutodata).Tuto_ArenaUFO = true;
    hub().MoneyCont->spend(arenaFee);
}

void Acade_10001::UFOPanelOn() const {
    constexpr int burst = 75;
    hub().Panel_Result->open({.kind = ResultKind::Arena,
                              .gain = {{burst, static_cast<double>(match.DAMAGE), pointsText}},
                              .countTime = 1,
                              .best = isRecord});
}

void Acade_10001::UploadUFOArenaScoreOnly() const {
    hub().ranking->SubmitScore(
        {Board::Arena, ConvertToLongWithClamp(static_cast<double>(match.DAMAGE)), match.strongest()});
}

void Acade_10001::UFOFinish() {
    constexpr Vec2 arcadeDoor{17, -14};  // which opens the room
    hub()._audio->BotUISetting2(isRecord ? Sfx::Fanfare : Sfx::Click);
    hub().MM->VillageCheck(PlaceId::MainStreet, arcadeDoor);
}
