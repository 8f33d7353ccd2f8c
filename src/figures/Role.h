/*
 * Lets a scene direct a figure in one chained line, whether or not there is a figure. Each
 * direction is handed as a lambda to does(), which runs it only if the Ref is set and returns the
 * same Role for the next call.
 */
#pragma once

#include "figures/PersonFigure.h"

// Stage directions for somebody, in a row. Where nobody plays the role, they do nothing.
//     customer.pose(Stance::Talks).face(Face::Delighted).feels(Feeling::Pleased);
class Role {
   public:
    Role() = default;
    // Not explicit, so a PersonFigure* can be given wherever a Role is expected.
    Role(PersonFigure* figure) : figure(figure) {}

    const Role& at(Vec2 place) const {
        return does([&] { figure->object().setWorldPosition(place); });
    }
    const Role& appears() const {
        return does([&] { figure->object().show(); });
    }
    const Role& leaves() const {
        return does([&] { figure->object().hide(); });
    }
    const Role& pose(Stance stance) const {
        return does([&] { figure->AnimSetting(stance); });
    }
    const Role& face(int number) const {
        return does([&] { figure->setFace(number); });
    }
    const Role& ownFace() const {
        return does([&] { figure->MaskOff(); });
    }
    const Role& feels(Feeling feeling) const {
        return does([&] { figure->EmotionSetting(feeling); });
    }
    const Role& calm() const {
        return does([&] { figure->EmotionOff(); });
    }
    const Role& holds(std::string_view family, int number) const {
        return does([&] { figure->carry(family, number); });
    }
    const Role& emptyHanded() const {
        return does([&] { figure->HandItem->hide(); });
    }

   private:
    // Directions must touch the figure inside the lambda only. The reference returned is to this
    // Role, so it must not be kept from a chain that began on a temporary.
    const Role& does(auto direction) const {
        if (figure) direction();
        return *this;
    }

    Ref<PersonFigure> figure;
};
