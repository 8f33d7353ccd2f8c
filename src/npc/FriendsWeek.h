#pragma once

void friendsNewWeek();  // gifts, invitations and talks of love are possible again

// Whom the player meets often enough at work or in class writes, a step at a time.
void MessageCheck();
