#pragma once

#include <optional>
#include <vector>

#include "engine/scene/Object.h"

// What happens in the game and matters to others than those who do it. Features report it; tutorials, the counters of
// quests and achievement cards listen. Some come with a number.
enum class Event {
    // Time and places
    Started,  // the title was tapped away
    WokeUp,   // in a week without a bill; whoever takes it from here has the rest of the morning
    RunEnded,
    RunBegan,
    PlaceEntered,  // its id

    // At home
    ReachedFurniture,  // its kind
    ActivityBegan,     // its kind; whoever takes a meal from here has chosen its dish
    ActivityEnded,     // its kind: 0 is a meal
    SkillTrained,      // which one
    HadFun,
    MovedIn,  // the level of the house, when the player stands in it

    // Inventory
    InventoryOpened,
    InfoOpened,
    HairChosen,
    ClothesPutOn,
    PetAccessoryPutOn,
    Eats,
    ItemUsed,  // its uid

    // Phone
    PhoneOpened,
    PhoneClosed,
    AppOpened,  // its number
    ThreadOpened,
    HomeMessageRead,
    ParcelReceived,
    ReportCardClosed,
    BillPaid,

    // Shops, draws and rewards
    ShopLeft,  // its kind
    DrawOpened,
    MostTicketsChosen,
    DrawConfirmed,
    ClothesDrawn,
    PetDrawn,
    PetCostumeDrawn,
    PetFoodBought,
    PetTakenAlong,
    MoneyEarned,
    AdvertisementRewarded,
    CardsClosed,  // the last one that waited

    // University and work
    UniversityOpened,
    SubjectOpened,
    ClassBegan,
    ClassEnded,  // after so many hours
    ClassLeft,   // and the player is about to be handed back
    ClubJoined,  // which one
    JobsOpened,
    JobChosen,
    WorkBegan,
    LastHourWorked,  // whoever takes it from here has the player, and nothing is paid
    WorkEnded,       // after so many hours
    WorkLeft,

    // Self-improvement, quests and adventures
    HeartSpent,  // on which draw
    SelfImprovementLeft,
    QuestsOpened,
    DailyQuestsRewarded,
};

class Guide : public Component {
   public:
    // Says whether somebody takes it from here, so that the usual work is skipped.
    bool on(Event event, int number = 0);

    // Hears everything as long as its owner lives, and answers whether it takes it from here.
    void listen(Component& owner, std::function<bool(Event, int)> hear);

    // For scenes, which wait for what the player does next and hear its number.
    enum class Then { UsualWork, Scene };
    RoutineOf<int> next(Event event, Then then = Then::UsualWork);

   private:
    struct Waiter {
        Event event;
        Then then;
        std::optional<int> number;
    };
    struct Listener {
        Ref<Component> owner;
        std::function<bool(Event, int)> hear;
    };
    std::vector<Listener> listeners;
    std::vector<std::weak_ptr<Waiter>> waiters;
};

Guide& guide();
