#pragma once

#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "figures/Feeling.h"
#include "figures/Stance.h"
#include "figures/ways/PathFinder.h"

class RoomControll;

// The life of a townsperson in the player's home, as long as it is shown: of the housemate, or of a guest. It brings
// their figure along, and runs one routine at a time.
class NPCWalk : public Component {
   public:
    Ref<class NPC_Controll> _NPC;
    Ref<class UseCheck> _NPCUse;

    void NPCFirstSetting(int npc);  // who it is
    int npc() const;

    void InviteSetting();     // comes as a guest, and brings something to eat
    void FirstSetting();      // lives here
    void InviteStartCheck();  // leaves the seat, and goes on with either

    // For a talk. They keep their seats.
    void StopNPC2();

    void State_Idle();
    RoutineOf<bool> MovePath(Cell target);  // where no way leads they wonder for a moment, and answer false

    void startle();  // somebody came into the bathroom

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void shown() override { InviteStartCheck(); }

   protected:
    static constexpr double pastime = 20;  // seconds
    static constexpr int dishesIcon = 59;
    virtual Routine live();
    virtual WayRules ways() const { return {}; }

    RoomControll& room() const;
    void ResetNPC();
    std::optional<Cell> book(int furniture);  // the seat, unless all are taken
    bool talksAt(int furniture) const;        // with whoever sits there, too; that ends the routine
    std::optional<int> favouriteFood();

    void takeUp(int icon, Stance stance = Stance::Stands);
    void Motion_Bed();
    void Motion_Toilet();
    void Motion_Meal(std::optional<int> food);
    void Motion_Phone();

    // Dice of their own: what they feel like doing never changes the player's luck.
    Random whims{0};

   private:
    void StopNPC3();  // what they feel stays

    // Housemate.cpp
    Routine RandomActionCheck();
    void takeUpAtHome(int mode);
    void Motion_Wash();
    void sitAtTheDesk();
    Routine exercise();

    // Guest.cpp
    Routine visit();
    Routine Cor_InviteFirst();
    Routine InviteCheck(int mode);
    void takeUpAsGuest(int mode);
    void lounge();

    bool InviteMode = false, arrived = false;
    int NowMode = 0;  // of the housemate's, by its place in the table
    Cell ownCorner;   // where the home's file puts the housemate
};

// What the table of people says that somebody does
namespace Mode {
enum : int { Nap, Wash, Toilet, Meal, Dishes, Lounge, Desk, Idle, Shower, Exercise, Laundry = Shower };
}
