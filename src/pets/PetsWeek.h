#pragma once

// A week passes at the pet centre and for the egg; strays get hungry again, and so does the hamster of the real June.
void petsNewWeek();
void petsWait();  // of that, what goes on between two runs: neither the stays at the centre nor the hamster
