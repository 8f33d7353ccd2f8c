#pragma once

#include <string>
#include <vector>

#include "hub/floor/Sounds.h"
#include "npc/Actor.h"

class EmtyNPC;
class ObjItem;
class PetDummy;
class RealUnivControll;
class Road10000;

// What the screenplay of a date has to hand. Townspeople and things count their positions from the corner of the place,
// the player from the middle of its first cell.
class Date {
   public:
    struct Question {
        const char *upper, *lower;  // the answers
        int right;                  // 0 or 1
    };

    struct Table {
        Vec2 foot;
        float height;
        Vec2 yours, theirs;  // where the couple stands
    };

    Date(int partner, Question question);

    Actor partner(Vec2 position);
    Role player(Vec2 position);
    Actor borrow(EmtyNPC& townsperson);  // who is in the place anyway
    Actor extra(Vec2 position, void (EmtyNPC::*dress)(int), int as);
    Ref<ObjItem> prop(int kind, int number, Vec2 position);
    Table tableIn(Object& room);  // opens that, and looks at its table for two
    Ref<ObjItem> onTable(Table table, int kind, int number, Vec2 fromItsMiddle);
    Ref<PetDummy> pet(int species, Vec2 position);

    Routine playerWalksTo(int x, int y);

    // Tells whether the answer went to the heart.
    RoutineOf<bool> ask();

    // The player and whoever was borrowed look as before.
    void putBack();

    static Road10000& street();
    static RealUnivControll& campus();

   private:
    struct Borrowed {
        Ref<EmtyNPC> who;
        AnimationNumbers pose;
    };

    int sweetheart;
    Question question;
    std::vector<Borrowed> borrowed;
};
