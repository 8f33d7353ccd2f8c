#pragma once

#include <array>
#include <vector>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// One line of a thread
struct TxtData {
    int Txtnum = 0;
    int Photonum = 0;
    int Me = 0;  // who speaks; for a day header, the turn

    MEMBERS(Txtnum, Photonum, Me);
};

// A gift offered in a thread
struct GiftData {
    int Kind = 0;
    int UID = 0;
    int Index = 0;     // its place among the lines
    bool Suc = false;  // it was welcome

    MEMBERS(Kind, UID, Index, Suc);
};

// What the person of a thread feels for another one
struct LoveData {
    int UID = 0;
    int relLove = 0;

    MEMBERS(UID, relLove);
};

// All messages between the player and one person, and the love that grew from them
struct MessageData {
    NullWhenEmpty<std::vector<TxtData>> Txtdata;
    std::vector<GiftData> Giftdata;
    bool Check = false;  // no question waits for an answer
    int Love = 0;
    int Time = 0;         // the higher, the newer
    bool Invite = false;  // accepted this week's invitation
    bool Treat = false;   // and has brought something to eat
    int NowQuestNum = 0;
    std::array<bool, 5> Quest{};  // by question: answered
    NullWhenEmpty<std::vector<LoveData>> Lovedata;

    MEMBERS(Txtdata, Giftdata, Check, Love, Time, Invite, Treat, NowQuestNum, Quest, Lovedata);
};

// By person
struct MessageList {
    static inline Dictionary<int, MessageData> MessageDataDic;
};
