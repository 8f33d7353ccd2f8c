/*
 * Plays the story between the first questions and the title as one chain of coroutines: the farm,
 * the parents' home, the train, then the way out. Each scene is built behind the black screen and
 * lifts the black itself, so the chain darkens the screen before it moves on. The skip button
 * leaves the chain by ending it and playing the same closing routine that the chain reaches by
 * itself.
 */
#include "tutorials/opening/OpeningScenes.h"

#include "data/save/DataManager.h"
#include "engine/drawing/Graphic.h"
#include "farm/place/Tutorial1.h"
#include "hub/floor/Things.h"
#include "hub/start/TapToStart.h"
#include "life/sky/SkyControll.h"
#include "npc/EmtyNPC.h"
#include "phone/PhoneControll.h"
#include "phone/PhoneDummy.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"
#include "tutorials/hometown/Tutorial2.h"
#include "tutorials/opening/Tutorial3.h"

using enum Stance;

namespace {

// Behind the black screen. Nothing is left of the place before.
Place& changeScene(const std::string& file, Cell playerAt) {
    MapManager& places = *hub().MM;
    hub().PC_->object().hide();
    hub().CString_->object().hide();
    HeadUp::nothing.show();
    places.clear();
    places.show(*places.obtain(file), playerAt.middle());
    hub().sky->hang(std::nullopt);
    return *places.NowPlace_;
}

// Closes the opening for both ways out. StartDone is set before the first wait, so it stands even
// if the fade is cut short. The phone is put away here as well, because a skip during
// readTheLetter() ends that routine before its own hide().
Routine Cor_GoMain() {
    stage().takePlayer();
    change(saved().Tutodata).StartDone = true;
    co_await toBlack();
    hub().PC_->object().hide();
    hub().PCDummy_->hangUp();
    hub().MM->clear();
    stage().clear();
    hub().title->MainpageFirstSetting();
}

// The running scene is ended first, so that it can't go on talking and walking beside the closing
// routine.
void GoMain() {
    stage().end();
    stage().play(Cor_GoMain());
}

// Tile 1 is the filled trough; onTheFarm() puts both troughs on tile 0 while the screen is black.
void fillTrough(Place& farm, const char* trough) {
    sfx(Sfx::Pop);
    farm.object().find(trough)->get<Graphic>().renumber("FeedTile", 1);
}

Routine readTheLetter() {
    PhoneControll& phone = *hub().PC_;
    phone.ring(Call::Letter);
    you().pose(Stands).holds("ItemSprite", Item::Smartphone).feels(Feeling::Surprise);
    {
        // The block ends the pointing as soon as the ringing stops, before the wait for the letter
        // begins.
        const Pointing ringing(*hub().UI_Bot_PhoneDummy);
        co_await until([&phone] { return !phone.rings(); });
    }
    const Within reading(phone.object());
    co_await guide().next(Event::HomeMessageRead);
    you().feels(Feeling::Pleased);
    phone.object().hide();
}

// The hens are fed, and a chick wants its share.
Routine onTheFarm() {
    constexpr int cheep = 67;
    const Ref<Place> farm = changeScene("30000_ChickenHome", {5, -2});
    hub().MM->_ChickenFarm->YardSetting();
    farm->object().find("_bird")->show();
    for (const char* trough : {"Tile_Feed0", "Tile_Feed1"})
        farm->object().find(trough)->get<Graphic>().renumber("FeedTile", 0);
    hub().PCDummy_->showAsleep();
    hub().Player_isMe->object().show();
    stage().look({5.5f, -4});
    music(Music::Stroll);
    co_await fromBlack();

    sfx(Sfx::Cheep);
    co_await say(Voice::Chick, cheep);
    // Skipping becomes possible only now, after the fade and the first cheep. The handler stays
    // set through the next scenes until the bill on the platform removes it.
    hub().CString_->onSkip = GoMain;
    co_await walkTo(2, -1);
    you().pose(BusyTurnedAway);
    co_await say(Voice::Chick, cheep);
    fillTrough(*farm, "Tile_Feed1");
    you().pose(Sighs);
    co_await say(Voice::Chick, cheep);

    you().pose(Stands);
    co_await walkTo(5, -4);
    co_await walkTo(7, -7);
    you().pose(BusyTurnedAway);
    // The same cheep three times, with a rising number for each: 13, 17, 21.
    co_await say(Voice::Chick, loudly(cheep, 13), loudly(cheep, 17), loudly(cheep, 21));
    fillTrough(*farm, "Tile_Feed0");
    co_await readTheLetter();
}

// The parents have news.
Routine inTheParentsHome() {
    constexpr int livingRoom = 2;
    changeScene("30001_Home", {3, -2});
    Tutorial2& home = *hub().MM->_Myhome;
    home.Tuto2FirstSetting();
    const Role mum = home._npcMom.get(), dad = home._npcDad.get();
    stage().look(livingRoom);
    you().pose(TurnedAway);
    birdAppears({3, -3});
    // BirdStop stays set during the whole talk and is lifted just before the bird flies after the
    // player.
    bird().BirdStop = true;
    co_await fromBlack();

    dad.pose(Talks);
    co_await say(Voice::Dad, 47);  // “There you are. Sit down for a moment.”
    dad.pose(Stands);
    you().pose(BusyTurnedAway).feels(Feeling::Pleased);
    co_await seconds(3);
    dad.pose(Talks);
    you().pose(TurnedAway);
    co_await say(Voice::Dad, 48);  // “You worked hard on the farm. We both noticed. So did the hens.”
    you().calm();
    co_await say(Voice::Dad, loudly(49, 13));  // “So from today on, you live on your own!”

    sfx(Sfx::Sting);
    dad.pose(Stands);
    you().feels(Feeling::Surprise);
    co_await seconds(3);
    you().feels(Feeling::Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    you().feels(Feeling::Shock).pose(BusyTurnedAway);
    co_await seconds(3);
    you().calm().pose(TurnedAway);
    dad.pose(Talks);
    co_await say(Voice::Dad, 50);  // “You got into university! It's a whole train stop away.”
    dad.pose(Stands);
    mum.pose(Talks);
    co_await say(Voice::Mum, 51);  // “We found you a room. It's small, but it has a door.”
    mum.pose(Stands);
    you().feels(Feeling::Puzzled);
    co_await seconds(4);
    you().calm();
    dad.pose(Talks);
    co_await say(Voice::Dad, 52);  // “The rent? Oh, you'll pay that yourself.”

    sfx(Sfx::Pop);
    dad.pose(Stands);
    you().pose(Bows);
    co_await seconds(3);
    you().pose(Waves);
    co_await seconds(1);
    sfx(Sfx::SadSlide);
    co_await walkTo(3, -20);
    bird().BirdStop = false;
    // The flight is started on the bird and not awaited, so Dad already speaks while it is under
    // way. The player's walk above was awaited, so the bird sets off second.
    bird().object().start(bird().flyTo({3, -20}));
    dad.pose(Sighs);
    co_await say(Voice::Dad, 54);  // “And off they go.”
    mum.pose(Sighs);
    co_await say(Voice::Mum, loudly(55, 13));  // “Did you mention the tuition, dear?”
    sfx(Sfx::Sting);
    for (const Role& parent : {mum, dad}) parent.pose(Shouts);
    // A list of one sentence. say() takes a single voice, so this line goes straight to talk()
    // with both names joined.
    const std::vector farewell(1, loudly(56, 25).words);  // “...GOOD LUCK!!!”
    co_await stage().talk(nameOf(Voice::Mum) + " & " + nameOf(Voice::Dad), farewell);
}

Routine theOpening() {
    stage().takePlayer();
    co_await toBlack();
    // The questions go only now that the screen is black, and take their meadow with them. This
    // routine belongs to the stage, so it outlives the component that started it.
    if (hub().Tuto0) hub().Tuto0->destroy();
    co_await onTheFarm();
    co_await toBlack();
    co_await inTheParentsHome();
    co_await toBlack();
    changeScene("30002_Subway", {5, 0});
    co_await hub().MM->_Subway->Tuto3FirstSetting();
    // Awaited directly and not through GoMain(), which would end the stage's story while this
    // routine is still part of it.
    co_await Cor_GoMain();
}

}  // namespace

void playOpening() { stage().play(theOpening()); }
