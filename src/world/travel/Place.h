#pragma once

#include <string_view>

#include "figures/ways/PathFinder.h"
#include "hub/floor/Places.h"

// A place of the world, and what its file marks in it by name:
//     <spot id="GatePos" x="3" y="-9"/>
class Place : public Component {
   public:
    PlaceId Num_Room{};  // the number by which it was entered; homes have those of the houses

    Vec2 spot(std::string_view name) const;                // in the world: the first of that name, which must be there
    std::vector<Vec2> spots(std::string_view name) const;  // all of them, in their order
    Cell cell(std::string_view name) const { return Cell::at(spot(name)); }

    // A figure of this template that goes with the place. It is hidden until it is dressed.
    Object& hire(std::string_view figure, std::string name, Vec2 where) const;

    void created() override;
    void shown() override;
};

// Puts whatever below looks different in each season into this one, and what one sees of the sky into this weather.
void showSeason(Object& below, int season, bool isFair = true);
