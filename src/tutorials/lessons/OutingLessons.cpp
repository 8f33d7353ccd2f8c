// Lessons that wait for no other: of potions, gadgets and the blaster, of the campus and its clubs, and of a new run

#include "data/tables/Year.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/CounterKind.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "life/week/StatuControll.h"
#include "npc/EmtyNPC.h"
#include "npc/TownLooks.h"
#include "tutorials/lessons/Lesson.h"
#include "world/places/RealUnivControll.h"

using enum Stance;

namespace {

// Five lines about a kind of thing, and some of it to try out
Routine explainThings(int firstLine, bool TutorialData::* lesson, Rewards samples) {
    birdTakesTheFloor();
    co_await curtainUp();
    music(Music::Stroll);
    birdHops();
    co_await stage().talk(nameOf(Voice::Bird), sentences(firstLine, firstLine + 4));
    claim(markSeen().*lesson, std::move(samples));
}

Routine Cor_Potion() {
    Rewards potions;
    for (const int potion : {Item::PayPotion, Item::SpeedPotion, Item::SuperPayPotion, Item::SuperSpeedPotion})
        potions.push_back(Reward::item(potion, 3));
    return explainThings(493, &TutorialData::Tuto_Potion, potions);  // “So that was the travelling merchant!”
}

// “Did you understand a word of that?”
Routine Cor_Weapon() { return explainThings(547, &TutorialData::Tuto_Weapon, {Reward::item(Item::Blaster)}); }

Routine Cor_Univ() {
    birdTakesTheFloor();
    music(Music::Stroll);
    co_await say(Voice::Bird, 758, 759,  // “So this is the campus!” “It's even bigger than the chicken farm.”
                 760);                   // “Come on, I'll show you around.”
    co_await walkTo(-5, 11);
    you().pose(TurnedAway);
    co_await say(Voice::Bird, 761,  // “Clubs set up their stands here every March.”
                 762,               // “Talk to a leader then, and you can join.”
                 763);              // “Every club is good for something. Most serve snacks.”
    co_await walkTo(2, 10);
    co_await walkTo(2, 15);
    co_await say(Voice::Bird, 764,  // “The classrooms are inside the colleges.”
                 765,               // “The canteen has a steaming bowl for a sign. I know it by smell.”
                 766,               // “Some people here need a favour.”
                 767,               // “Help them, and they'll thank you properly.”
                 768);              // “That's the tour. Now go and make me proud!”
    markSeen().Tuto_Univ = true;
}

Routine Tuto_club(int club) {
    constexpr int stocksStand = 3, buskersStand = 6;
    const bool busks = club == Club::Busking;
    const std::vector lines =
        busks ? std::vector{T::S2(9),             // “La, la, laaaaa!”
                            T::S2(10),            // “Oh! A new voice! Welcome to the Busking Club.”
                            T::S2(11),            // “We play in the street and live on tips.”
                            T::S2(12), T::S2(9),  // “Grab a guitar, find a good corner and play.” “La, la, laaaaa!”
                            T::S2(13)}            // “Sorry, where was I? Right. Go and play!”
              : std::vector{T::S(774),            // “Welcome to the Stock Club!”
                            T::S(775),            // “At the end of each month, we buy shares together.”
                            T::S(776),            // “Bring at least {money:100000} after your bills are paid.”
                            T::S(777)};           // “Buy low, sell high. Or do it my way: the other way round.”
    const Ref<RealUnivControll> campus = hub().MM->_univ20000;
    const Role leader = campus ? campus->LeaderNPC.at(busks ? buskersStand : stocksStand).get() : nullptr;
    birdTakesTheFloor();
    music(Music::Stroll);
    you().pose(TurnedAway);
    leader.pose(Talks);
    co_await stage().talk(TextSetting::Txt_InstNPC_Name.at(clubLeaders.at(club)), lines);
    leader.pose(Stands);
    markSeen().Tuto_club.at(club) = true;
    if (busks) give({Reward::item(Item::Guitar)});
}

Routine StroyTuto_RegFirst() {
    birdTakesTheFloor(PlayerStands::MidRoom);
    sfxAlone(Sfx::Fanfare);
    you().pose(Sighs);
    co_await say(Voice::Player, 436);  // “Huh? This room... again?!”
    you().pose(Shouts);
    co_await seconds(2);
    co_await say(Voice::Bird, 437);  // “Good morning! Again!”
    you().pose(Stands);
    co_await say(Voice::Bird, 438,  // “You made a wish, remember? One more time!”
                 439,               // “So here we are. Same town, same March.”
                 440,               // “Your grades are gone, and nobody knows you yet. Sorry!”
                 441,               // “But your home, your money, your outfits and your pets came along.”
                 442);              // “So, {name}, who do you want to be this time?”
    markSeen().StoryTuto_FirstReg = true;
    hub().Statu_->NewRegSetting();
}

}  // namespace

// The run's card comes with the story's end, and would be lost without it.
bool resumeNewRunStory() {
    const CharacterData& player = saved().Characterdata;
    return player.Me_Reg > 0 && player.isDay == firstTurn && !seen().StoryTuto_FirstReg && teach(StroyTuto_RegFirst());
}

// “Ooh, a new gadget!”
Routine Cor_Item() { return explainThings(517, &TutorialData::Tuto_Item, {Reward::item(Item::Smartphone, 10)}); }

bool hearOfOutings(Event event, int number) {
    switch (event) {
        case Event::ShopLeft:
            if (CounterKind{number} == CounterKind::Merchant) return !seen().Tuto_Potion && teach(Cor_Potion());
            return CounterKind{number} == CounterKind::Stranger && !seen().Tuto_Weapon && teach(Cor_Weapon());
        case Event::PlaceEntered:
            return PlaceId{number} == PlaceId::University && !seen().Tuto_Univ && teach(Cor_Univ());
        case Event::ClubJoined:
            return number >= Club::Stocks && !seen().Tuto_club.at(number) && teach(Tuto_club(number));
        case Event::RunBegan:
            return !seen().StoryTuto_FirstReg && teach(StroyTuto_RegFirst());
        default:
            return false;
    }
}
