#pragma once

#include <array>
#include <span>

#include "engine/scene/Component.h"

// Four endings that belong together earn a look for the bird, once.
struct EndingGroup {
    int number;
    int word, sentence;  // its title
    std::array<int, 4> endings;
    int bird;

    bool claimed() const;
    bool waits() const;  // all four are in the album, and the reward is still to be taken
    void claim() const;
};
std::span<const EndingGroup> endingGroups();

// The album's list of them
class EndingQControll : public Component {
   public:
    void shown() override;

   private:
    void EndingQFirstSetting(Object& row, const EndingGroup& group);
};
