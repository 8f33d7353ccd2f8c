#pragma once

#include <vector>

#include "engine/scene/Component.h"

class UseCheck;

// Furniture, by the numbers of the shop
struct Furniture {
    enum Kind {
        Table,
        Basin,
        Desk,
        Sofa,
        Toilet,
        Washstand,
        Bath,
        Bed,
        TV,
        Bookcase,
        Washer,
        Plant,
        Rug,
        Lamp,
        CoffeeTable,
        Wardrobe,
        KitchenIsland,
        RoommatesBed,
        RoommatesDesk,
        RoommatesBookcase,
        RoommatesLamp,
        RoommatesRug,
        RoommatesWardrobe,
        Recliner,
        RoommatesRecliner,
        LivingRoomRug
    };
};

int& furnitureRank(int kind);  // that the player owns

// A piece of furniture in the player's home:
//     <furniture kind="7"> … </furniture>
// Its pictures are those of the rank that the player owns. Its spots are where one uses it, for one or two at a time.
class GridControll : public Component {
   public:
    int Kind = 0;
    std::vector<Ref<UseCheck>> UseList;  // who has booked each place, as long as the piece stands

    void SprtieSetting();  // after the rank has changed

    void created() override;
    void shown() override { SprtieSetting(); }
};
