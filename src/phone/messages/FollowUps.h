#pragma once

#include <span>
#include <vector>

#include "data/records/MessageData.h"
#include "hub/floor/Rewards.h"

// What some replies bring along: more lines, photos, a present, a request.
struct FollowUp {
    int npc, question, reply;  // the reply is a number of T::M, one of the two that the question has
    std::vector<TxtData> lines = {};
    Rewards rewards = {};
    enum Handover { AfterTheLines, BeforeTheLines, Parcel, Transfer } handover = AfterTheLines;
    void (*adapt)(FollowUp& own) = nullptr;  // to the saved game and the dice, when it is due
};

std::span<const FollowUp> followUps();
FollowUp followUpOf(int npc, int question, int reply);  // an empty one for most replies
