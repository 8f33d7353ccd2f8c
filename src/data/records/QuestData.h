#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "data/save/Members.h"

// How far quests and events have come
struct QuestData {
    std::vector<int> NPCQuest = std::vector<int>(20, -1);  // by friend: the open request, -1 none
    std::array<int, 3> NPCQ_9{};                           // how far Rosa's three requests are

    // Strays that can be befriended
    std::vector<int> QpetLove = std::vector<int>(10);
    std::vector<bool> QpetEat = std::vector<bool>(10);  // fed this week

    std::vector<int> InstNPCQuest = std::vector<int>(40);  // by neighbour: hearts, one for each request and present

    // Daily quests: how far they are, and whose rewards are taken
    std::array<float, 7> Save_TodayQ{};
    std::array<bool, 7> Save_TodayQ_Fin{};
    bool Save_AllQ_Fin = false;

    // Monthly quests, the same
    std::vector<float> Save_SpacialQ = std::vector<float>(7);
    std::vector<bool> Save_SpacialQ_Fin = std::vector<bool>(7);

    // Next goal of each collection quest
    std::int64_t TotalGoal_Cos = 500;
    std::int64_t TotalGoal_Item = 500;
    int TotalGoal_Event = 10;  // achievement cards
    int TotalGoal_Ending = 5;
    int TotalGoal_Arena = 50;
    std::int64_t TotalGoal_Arenascore = 100'000;
    std::int64_t TotalGoal_CreatureEx = 250;

    // Days with all daily quests done, since the last prize for 15 and for 30 of them
    int Event_DailyQEx = 0;
    int Event_DailyQEx_30 = 0;

    // Caught in the event of the real July, and of the months in the names, less those that were traded in
    int Event_CreatrueEx = 0;
    int Event_CreatrueEx_9 = 0;
    int Event_CreatrueEx_11 = 0;
    int Event_CreatrueEx_12 = 0;
    int Event_CreatrueEx_1 = 0;
    int Event_CreatrueEx_3 = 0;
    int Event_CreatrueEx_4 = 0;
    bool Event_CreatrueCheck = false;  // unused
    int Event_cockEx = 0;              // cockroaches of Mondays, less those that were traded in
    int Event_RabbitEx = 0;            // draws left in the festival

    int MessageEX = 0;        // counts phone messages; threads are sorted by it
    int PlazmaGunEx = 1;      // grows with each blaster from the stranger, and its price with it
    bool TrashCheck = false;  // this week's litter lies in town
    std::vector<bool> EndingQ = std::vector<bool>(8);   // by group of endings: its reward is taken
    std::vector<bool> RecipeQ = std::vector<bool>(10);  // by group of recipes, the same

    // The five chains of beginners' quests: the step that is open, and how far it is
    int TutoQuest_0_Step = 0;
    int TutoQuest_0_EX = 0;
    int TutoQuest_1_Step = 0;
    int TutoQuest_1_EX = 0;
    int TutoQuest_2_Step = 0;
    int TutoQuest_2_EX = 0;
    int TutoQuest_3_Step = 0;
    int TutoQuest_3_EX = 0;
    int TutoQuest_4_Step = 0;
    int TutoQuest_4_EX = 0;

    MEMBERS(NPCQuest, NPCQ_9, QpetLove, QpetEat, InstNPCQuest, Save_TodayQ, Save_TodayQ_Fin, Save_AllQ_Fin,
            Save_SpacialQ, Save_SpacialQ_Fin, TotalGoal_Cos, TotalGoal_Item, TotalGoal_Event, TotalGoal_Ending,
            TotalGoal_Arena, TotalGoal_Arenascore, TotalGoal_CreatureEx, Event_DailyQEx, Event_DailyQEx_30,
            Event_CreatrueEx, Event_CreatrueEx_9, Event_CreatrueEx_11, Event_CreatrueEx_12, Event_CreatrueEx_1,
            Event_CreatrueEx_3, Event_CreatrueEx_4, Event_CreatrueCheck, Event_cockEx, Event_RabbitEx, MessageEX,
            PlazmaGunEx, TrashCheck, EndingQ, RecipeQ, TutoQuest_0_Step, TutoQuest_0_EX, TutoQuest_1_Step,
            TutoQuest_1_EX, TutoQuest_2_Step, TutoQuest_2_EX, TutoQuest_3_Step, TutoQuest_3_EX, TutoQuest_4_Step,
            TutoQuest_4_EX);
};
