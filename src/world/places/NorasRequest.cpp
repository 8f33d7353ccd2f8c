/*
 * Plays Nora's scene as one coroutine: she asks for mushrooms, turns away until the forest has
 * counted 25, and then both watch something walk by. The player is free to gather until the count
 * is reached; from then on taps are blocked. At the end the request is marked as done in the save
 * and the trip home begins.
 */
#include "world/places/NorasRequest.h"

#include "creatures/monsters/Monster.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/places/Road30004.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Travel.h"

namespace {

// The feelings and the sound happen at the call itself; only the second of pause depends on the
// caller awaiting the result.
Wait bothFeel(EmtyNPC& nora, Feeling feeling, Sfx sound) {
    nora.EmotionSetting(feeling);
    hub().Player_isMe->EmotionSetting(feeling);
    sfx(sound);
    return seconds(1);
}

Routine somethingWalksBy(Ref<EmtyNPC> nora, Ref<Monster> stranger) {
    stranger->object().show();
    co_await bothFeel(*nora, Feeling::Puzzled, Sfx::Pop);
    co_await stranger->MovePath2({11, -8});
    puffAt(stranger->object());
    stranger->object().hide();
    co_await bothFeel(*nora, Feeling::Speechless, Sfx::Pop);
    nora->MaskSkinSetting(Face::Surprised);
    co_await bothFeel(*nora, Feeling::Surprise, Sfx::SadSlide);
    nora->EmotionOff();
}

}  // namespace

Routine helpNora(Ref<Road30004> forest) {
    constexpr int needed = 25;
    const Ref<EmtyNPC> nora = hub().MM->invite(Friend::Nora, {12.5f, -5.5f});
    co_await says(nora, {T::S(585), T::S(586),  // “You came! I need mushrooms. Lots!” “Could you gather 25 for me?”
                         T::S(587)});           // “I'll stay here and, um, supervise.”
    nora->AnimSetting(Stance::BusyTurnedAway);
    co_await until([forest] { return forest->mushroomsFound() >= needed; });

    // Lasts as long as this variable, so to the end of the routine, the trip home included.
    const TapBlock watching;
    // The player's jump to Start_Glade and Nora's change of stance take place behind the black
    // screen, where they are not seen.
    co_await toBlack();
    GameManager::GM_->StopCor();
    hub().Player_isMe->object().setWorldPosition(forest->object().get<Place>().spot("Start_Glade"));
    nora->AnimSetting(Stance::Stands);
    co_await fromBlack();
    co_await says(nora, {T::S(588),    // “Wow, a whole basketful! Thank you!”
                         T::S(589)});  // “Wait... did that bush just move?”
    co_await somethingWalksBy(nora, forest->DummyEventMon);

    change(saved().NPCInfodata).RegQuest.at(Friend::Nora) = true;
    hub().travel->Btn_Tohome();
}
