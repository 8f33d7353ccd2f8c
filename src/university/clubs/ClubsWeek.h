#pragma once

void smallTalkNewWeek();  // talks that were answered go on
void leaveClub();         // a membership lasts for one school year
