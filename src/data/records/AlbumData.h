#pragma once

#include <vector>

#include "data/save/Members.h"

// The album: achievement cards and endings
struct AlbumData {
    std::vector<int> OTL;        // cards owned
    std::vector<int> NowGetOTL;  // cards earned and waiting to be shown
    std::vector<int> Ending;     // endings reached in any run, or bought

    // Counted in this run
    int OTL_AlbaEx = 0;    // hours at work
    int OTL_ClassEx = 0;   // hours in class
    int OTL_GiftEx = 0;    // presents to friends
    int OTL_InviteEx = 0;  // invitations

    std::vector<int> AlbaEnding = std::vector<int>(15);  // by job: runs that ended in it

    MEMBERS(OTL, NowGetOTL, Ending, OTL_AlbaEx, OTL_ClassEx, OTL_GiftEx, OTL_InviteEx, AlbaEnding);
};
