#pragma once

#include <string>
#include <vector>

#include "data/save/Members.h"

// Friends 0 to 12, as in Friend of hub/floor/Things.h: family, professors, and those whom one may love
struct NPCInfoData {
    using Scenes = std::vector<bool>;

    std::vector<bool> NPCLove;                              // is the player's sweetheart
    std::vector<int> NPCLove2 = std::vector<int>(13);       // love that a new message thread begins with
    std::vector<bool> NPCLoveTalk = std::vector<bool>(13);  // this week: a love talk or a date
    std::vector<bool> TodayGift;                            // this week: was given something
    std::vector<bool> TodayInvite;                          // this week: was invited
    std::vector<int> Acc;
    std::vector<int> Cos;
    std::vector<int> Hair;
    std::vector<bool> NPCAccSet = std::vector<bool>(13);  // has taken it off
    std::vector<std::string> Name;                        // given by the player
    std::vector<bool> RegQuest;                           // the story request of this run is done

    // Four scenes at work or in class with each of friends 6 to 12, seen in this run
    Scenes NPC6Anim = Scenes(4), NPC7Anim = Scenes(4), NPC8Anim = Scenes(4), NPC9Anim = Scenes(4);
    Scenes NPC10Anim = Scenes(4), NPC11Anim = Scenes(4), NPC12Anim = Scenes(4);

    // The four dates with each of them that have been, in this run and since the last parting
    Scenes NPC6Mry = Scenes(4), NPC7Mry = Scenes(4), NPC8Mry = Scenes(4), NPC9Mry = Scenes(4);
    Scenes NPC10Mry = Scenes(4), NPC11Mry = Scenes(4), NPC12Mry = Scenes(4);

    // This real month's collection quest: the creatures to bring, and for each 0 open or 2 rewarded
    std::vector<int> AlpacaQuest;
    std::vector<int> AlpacaQuestUIDs;
    int AlpacaQuestResetMonth = 0;  // year × 100 + month
    bool AlpacaQuestFinalRewardReceived = false;

    MEMBERS(NPCLove, NPCLove2, NPCLoveTalk, TodayGift, TodayInvite, Acc, Cos, Hair, NPCAccSet, Name, RegQuest, NPC6Anim,
            NPC7Anim, NPC8Anim, NPC9Anim, NPC10Anim, NPC11Anim, NPC12Anim, NPC6Mry, NPC7Mry, NPC8Mry, NPC9Mry, NPC10Mry,
            NPC11Mry, NPC12Mry, AlpacaQuest, AlpacaQuestUIDs, AlpacaQuestResetMonth, AlpacaQuestFinalRewardReceived);
};
