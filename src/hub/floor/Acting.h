#pragma once

// What scenes do again and again

#include <string>
#include <vector>

#include "engine/base/Ref.h"
#include "engine/scene/Routine.h"
#include "figures/Feeling.h"

class EmtyNPC;
class PersonFigure;

// Talks under its own name with a moving mouth, and stands still again.
Routine says(Ref<EmtyNPC> speaker, std::vector<std::string> lines);
Routine playerSays(std::vector<std::string> lines);

Routine feels(Ref<PersonFigure> who, Feeling feeling, double seconds);

Routine toBlack();
Routine fromBlack();
