#pragma once

#include "engine/scene/Component.h"
#include "figures/drawings/PersonDrawing.h"

// A person in a panel or a list: the player, or somebody of the town. Stands on an image; an image "Item" in it shows
// what the person holds.
class isMeState : public Component {
   public:
    void wear(const Look& other);
    void isMeFirstSetting(int hair, int costume, int accessory);
    void HairSetting(int hair);
    void CostumeSetting(int costume);  // -1 is what the player wears
    void AccSetting(int accessory);    // the same
    void SkinSetting(int face);
    void ItemSetting(int item);  // in the hand; no panel shows that yet
    const Look& worn() const { return look; }

    void NPCSetting(int friendNumber);

   private:
    Look look;
};
