#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "figures/ways/PathFinder.h"
#include "home/furniture/Furniture.h"

class UseCheck;

// A piece of furniture in the player's home, which can be tapped or not:
//     <furniture kind="7" tap=""> … </furniture>
// Its pictures are those of the rank that the player owns. Its spots are where one uses it, for one or two at a time.
class GridControll : public Component {
   public:
    static constexpr int petBowl = 99;  // a kind without ranks
    int Kind = 0;
    std::vector<Ref<UseCheck>> UseList;  // who has booked each place, as long as the piece stands

    Cell seat(int place) const;
    bool isSeat(Cell cell) const;
    bool full() const;
    bool seatsPlayer() const;

    bool CanStartTalk() const;  // two people sit here who don't talk yet, and the player isn't busy with furniture
    void FurTalkSetting();      // the two who sit here talk

    void SprtieSetting();  // after the rank has changed

    void configure(const Element& element) override;
    void created() override;
    void shown() override { SprtieSetting(); }

   private:
    void tapped();
    void ScaleImage();

    std::vector<Ref<Object>> seats;
    Running talk;
    bool isScaling = false;
};
