#pragma once

#include <map>

#include "engine/scene/Object.h"

// What the bird may advise. Nothing posts Patience, Furnish and the three about love.
enum class Advice {
    FurnishOrMove,
    DrawAPet,
    RentComes,
    Patience,
    Furnish,
    TuitionComes,
    TakeThePetAlong,
    FillTheBowl,
    DrawAPetCostume,
    DressThePet,
    GetGoodGrades,
    Cook,
    TasteTheDish,
    UseHearts,
    GoToBed,
    DoTheQuests,
    ZombieComes,
    TickleTheZombie,
    BowlIsEmpty,
    JoinAClub,
    SomebodyIsCurious,
    ReadTheMail,
    GreetTimo,
};

// Each has one bubble, in which the latest advice takes the place of the one before.
enum class Topic { HomeAndPets, Bills, Mornings, Other, Sleep, Quests, Zombie, Blaster, PetFood, Club, Love };

// The bird tells what to do next. Advice holds until its feature hides it. What is urgent stands first, then what is
// new, and what has no room below the bubbles that pass by waits.
class GuideBubbles : public Component {
   public:
    void QuestSetting(Advice advice);
    void hide(Topic topic);
    bool holds(Topic topic) const { return bubbles.contains(topic); }  // or did, before it was hidden

    void BirdImgSetting();  // fills them anew, after the bird has changed its look
    void languageChanged() override { BirdImgSetting(); }
    void tick() override;

   private:
    static constexpr int belowTheRoom = 4;  // lines. More would lie on the room that they speak of.
    struct Shown {
        Ref<class TalkNotice> bubble;
        Advice advice;
        int given = 0;  // as the how many'th; 0 when it is hidden
    };
    void makeRoom();

    std::map<Topic, Shown> bubbles;
    int given = 0, lines = belowTheRoom;
    bool examDue = false, petless = false;
};
