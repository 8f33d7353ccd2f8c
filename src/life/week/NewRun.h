#pragma once

// Puts the whole saved game back to the first week, in one tick. Collections, the home and what the jobs have taught
// stay; the ending joins the album and pays its gems.
void startNewRun(int ending);
