#pragma once

#include <array>

#include "engine/world/Sprite.h"

// A thing that lies about during a date
class ObjItem : public Component {
   public:
    enum Kind { Item, Thing, Food };

    // Another kind leaves the picture as it is.
    void ObjItemFirstSetting(int _kind, int _uid) {
        constexpr std::array families{"ItemSprite", "ItemSprite2", "FoodSprite"};
        if (_kind >= 0 && _kind < std::ssize(families)) Img->show(families[_kind], _uid);
    }

    Ref<Sprite> Img;
};
