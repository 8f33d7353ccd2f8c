#pragma once

#include <cstddef>

#include "phone/messages/FollowUps.h"

// What an answer has brought about, for the chat to tell of
struct Answered {
    bool right;
    std::size_t linesWithReply;  // of the thread; those after them are the follow-up
    FollowUp::Handover handover;
};

int rightAnswer(int npc);  // to the question that is open: 0 or 1

// The love, all lines and the present are the player's in this tick; the reward window waits for showRewards().
Answered answerQuestion(int npc, int choice);
