#pragma once

#include <vector>

#include "figures/Role.h"
#include "ui/scenes/Line.h"

class EmtyNPC;

// Somebody of the town with a part in a scene
class Actor : public Role {
   public:
    explicit Actor(EmtyNPC& figure);

    // Under the own name, and in the pose of the moment
    Running says(auto... lines) const { return tell({Line(lines).words...}); }
    Routine walksTo(int x, int y) const;

    Ref<EmtyNPC> person;

   private:
    Running tell(std::vector<std::string> lines) const;
};
