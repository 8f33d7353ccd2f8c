#pragma once

#include <iosfwd>

#include "engine/drawing/Painter.h"

// People and pets as layers of the catalogue's scenes. Both throw for a word or a number that there isn't.
Drawing posedPerson(std::istream& words);  // "Timo pose 20 face 28 right 100 1.3"
Drawing posedPet(std::istream& words);     // "head 3 body 4 pose 8"
