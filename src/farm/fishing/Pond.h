#pragma once

// The fish in the farm's pond are not in the bag meanwhile.

bool putInPond(int fish,
               int slot);     // in the first free slot; in that one when there is none. Says whether it was there
void takeFromPond(int slot);  // those behind it move up
