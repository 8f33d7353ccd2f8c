#pragma once

#include <functional>

#include "engine/scene/Object.h"

// An area in which pictures turn up to be tapped, so many at most. They are made once and used again.
//     <vbox component="TapIcons" its-most="20"/>
class TapIcons : public Component {
   public:
    // Nothing when all are out. The place counts from -1 to 1, across the area and upwards. An icon is gone with its
    // tap, and whatever was started on it.
    Object* put(int emblem, Vec2 place, std::function<void(Object& icon)> tapped);
    Vec2 reach() const;  // from the middle of the area to that of an icon in its corner

    void configure(const Element& element) override;
    void hidden() override;

   private:
    Object* takeFree();

    std::size_t most = 0;
};
