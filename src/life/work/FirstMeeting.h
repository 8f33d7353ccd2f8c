#pragma once

#include "engine/scene/Object.h"

// A friend says hello after one of the first shifts or classes together, and they swap numbers. Who waits longer than
// a hundred hours has missed it for this run.
bool stillToMeet(int friendNumber, int hoursTogether);

// Begins behind a black screen, with both in their places.
Routine firstMeeting(Ref<class EmtyNPC> other, int friendNumber);

// What is left of earlier runs: 0 nothing, 1 a shared memory, 2 a happy ending
int GetLoveStep(int friendNumber);
