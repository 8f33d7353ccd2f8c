#pragma once

#include <vector>

#include "engine/scene/Component.h"
#include "figures/ways/PathFinder.h"

class GridControll;
class NPCWalk;
class Sprite;
class UseCheck;

// The player's home: its furniture, what lies on it, and who lived there before.
class RoomControll : public Component {
   public:
    Ref<Sprite> Img_Food;            // on the table during meals
    Ref<Sprite> Sp_Food2, Sp_Food3;  // on the coffee table and the kitchen island
    int _inviteFood = 0;             // what guests find on the table
    Ref<Sprite> _deskitem, _TVitem;  // the gadgets that the player put there
    Ref<NPCWalk> _RoomNPC;           // the housemate of the first four homes

    void RoomCheck();  // who lives here, and what they have asked for

    GridControll* grid(int kind) const;  // none where the home has no room for it
    bool isSeat(Cell cell) const;        // of any piece

    // Books the first free place at a piece of furniture. Returns which one, or -1.
    int Check_FurUse(GridControll* spot, UseCheck& user) const;
    static bool isPlayerOn(Cell cell);
    void RemoveObjectFromList(UseCheck& user, GridControll* spot) const;
    void RemoveObjectFromLists(UseCheck& user) const;  // at all furniture

    void showFurniture();  // after ranks have changed
    void pointAtBowl();    // from the bird's lesson until food is first bought

    void clearTable();  // unless there are guests

    void DeskitemCheck();
    void lendDeskItem(int item);  // until the next check, where the player has put nothing
    void TVitemCheck();
    void PetFoodCheck();  // fills the bowl as far as there is food

    void bind(Binder& b) override;
    void shown() override;

   private:
    std::vector<Ref<GridControll>> furniture;
    Ref<Sprite> Img_PetFood, ObjCheckItem, Sp_Food;
};
