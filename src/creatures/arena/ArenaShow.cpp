#include "creatures/arena/ArenaShow.h"

#include "creatures/Rarity.h"
#include "creatures/arena/Acade_10001.h"
#include "creatures/arena/ArenaMonster.h"
#include "creatures/arena/Saucer.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/OnExit.h"
#include "engine/ui/Box.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Line.h"
#include "ui/scenes/ScreenFade.h"

namespace {

void crowdDoes(std::array<Stance, 4> stances) {
    for (std::size_t i = 0; i < stances.size(); ++i) arena()._insNPC.at(i)->AnimSetting(stances[i]);
}
void crowdAll(Stance stance) { crowdDoes({stance, stance, stance, stance}); }
void crowdCheers() { crowdDoes({Stance::Busy, Stance::Talks, Stance::Wields, Stance::Talks}); }

void crowdLooks(std::array<int, 4> faces) {
    for (std::size_t i = 0; i < faces.size(); ++i) arena()._insNPC.at(i)->MaskSkinSetting(faces[i]);
}

// In place of the cards, or beside the board where there is room
Routine hostSays(int firstSentence, int lastSentence) {
    const CStringAni::Raised outOfTheWay(true, "beside-the-board");
    co_await says(arena()._npc, sentences(firstSentence, lastSentence));
}

Routine saucerArrives() {
    crowdCheers();
    co_await hostSays(683,   // “Ladies, gentlemen and alpacas! Welcome to the UFO Arena!”
                      685);  // “And here it comes. Hold on to your hats!”
    co_await arena()._UFOObj->MoveUFO_Arc();
    crowdAll(Stance::Busy);
    co_await hostSays(686,   // “There it is! And the hatch is opening...”
                      687);  // “A space jelly! Watch what happens if nobody stops it.”
}

Routine oneGetsThrough() {
    const TapBlock watching;
    crowdLooks({Face::Surprised, Face::Cross, Face::Cross, Face::Shouting});
    co_await seconds(1);
    const Ref<ArenaMonster> jelly = arena().SpawnMonster();
    jelly->setHealth(300);
    jelly->moveSpeed = 0.6f;
    arena().showDisplay();
    co_await until([] { return arena().match.DAMAGE < 0; });
    crowdAll(Stance::Stands);
    crowdLooks({Face::Flustered, Face::Flustered, Face::Flustered, Face::Flustered});
    co_await hostSays(695,   // “Ouch! A jelly that crosses the line costs you points.”
                      696);  // “So call a friend! Tap a card, then tap the spot where it should go.”
}

Routine aCreatureStopsOne() {
    sfx(Sfx::Pop);
    arena().CardSetting();
    const Ref<ArenaMonster> jelly = arena().SpawnMonster();
    jelly->setHealth(10);
    jelly->moveSpeed = 0.1f;
    jelly->waitsAt = -8;
    if (attackOf(arena().match.strongest()) == 0) {  // tin toys can't hurt it, and the lesson would never end
        co_await until([] { return arena().match.chosen.has_value(); });
        co_await seconds(3);
        if (jelly) jelly->FadeAndDestroy();
    }
    co_await until([jelly] { return !jelly; });
    crowdCheers();
    crowdLooks({Face::Grinning, Face::Delighted, Face::Blushing, Face::Crying});
    co_await hostSays(688,   // “What a tickle! Your creatures go for whatever they bump into.”
                      690);  // “And you? You're not just here to watch!”
}

Routine thePlayerShoots() {
    const TapBlock watching;
    arena().armPlayer();
    co_await seconds(3);
    co_await hostSays(691, 694);  // “See? You shoot all by yourself.” “Ready? Then let the match begin!”
}

Routine lesson() {
    arena().teaches = true;
    co_await saucerArrives();
    co_await oneGetsThrough();
    co_await aCreatureStopsOne();
    co_await thePlayerShoots();
    arena().teaches = false;
    arena().match.expPerSecond *= 2;  // a first match is an easy one
}

Routine usualOpening() {
    co_await arena()._UFOObj->MoveUFO_Arc();
    toast(T::W(654));  // “Start”
    arena().showDisplay();
    arena().CardSetting();
    arena().armPlayer();
}

}  // namespace

Routine Cor_ArenaStart() {
    co_await (saved().Tutodata.Tuto_ArenaUFO ? usualOpening() : lesson());
    arena()._npc->AnimSetting(Stance::Talks);
    crowdCheers();
    co_await arena().play();
}
