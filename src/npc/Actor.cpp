/*
 * Passes walking on to the figure and talking to the stage, under the figure's name.
 */
#include "npc/Actor.h"

#include "npc/EmtyNPC.h"
#include "ui/scenes/Stage.h"

Actor::Actor(EmtyNPC& figure) : Role(&figure), person(figure) {}

Routine Actor::walksTo(int x, int y) const { return person->MovePath({x, y}); }

Running Actor::tell(std::vector<std::string> lines) const { return stage().talk(person->name(), std::move(lines)); }
