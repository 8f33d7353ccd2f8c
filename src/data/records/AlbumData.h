#pragma once

#include <vector>

#include "data/save/Members.h"

// The album: achievement cards and endings
struct AlbumData {
    std::vector<int> OTL;        // cards owned
    std::vector<int> NowGetOTL;  // cards earned and waiting to be shown
    std::vector<int> Ending;     // endings reached in any run

    // Counted in this run
    int OTL_AlbaEx = 0;
    int OTL_ClassEx = 0;
    int OTL_GiftEx = 0;
    int OTL_InviteEx = 0;

    std::vector<int> AlbaEnding = std::vector<int>(15);  // by job: steps towards its ending

    MEMBERS(OTL, NowGetOTL, Ending, OTL_AlbaEx, OTL_ClassEx, OTL_GiftEx, OTL_InviteEx, AlbaEnding);
};
