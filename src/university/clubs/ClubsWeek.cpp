/*
 * Moves the club part of the save on: answered talks each week, and the membership with its
 * bonuses when it ends.
 */
#include "university/clubs/ClubsWeek.h"

#include "data/save/DataManager.h"
#include "hub/floor/Things.h"
#include "university/clubs/SmallTalkManager.h"

// A finished talk keeps its last answer.
void smallTalkNewWeek() {
    ClubData& club = change(saved().ClubData);
    club.WeekSTalk = false;
    for (std::size_t talk = 0; talk < club.STalk_step.size(); ++talk) {
        if (club.STalk_cm[talk] > 0) ++club.STalk_step[talk];
        // Tested after the step has gone up: an answer at step 4 leads to 5 and is kept.
        if (club.STalk_step[talk] < SmallTalkManager::steps) club.STalk_cm[talk] = 0;
    }
}

void leaveClub() {
    CharacterData& player = change(saved().Characterdata);
    player.Club = Club::None;
    player.PlusDo = player.PlusAb = 0;
}
