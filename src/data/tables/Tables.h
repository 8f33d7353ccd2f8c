#pragma once

// Rows of the data tables, assets/tables/txt_….json, that the game keeps whole

#include <array>
#include <string>
#include <vector>

#include "data/save/Members.h"

// A text in every language: Lang[TextSetting::Langint]
struct LangText {
    std::array<std::string, 10> cells;

    const std::string& operator[](int lang) const { return cells.at(lang); }
};

struct FoodTableData {
    int uid = 0;
    float Hungry = 0, Fun = 0, Clean = 0, Energy = 0;  // how much eating it raises the needs
    LangText Lang;
    std::array<float, 4> gains() const { return {Hungry, Fun, Clean, Energy}; }  // by need

    MEMBERS(uid, Hungry, Fun, Clean, Energy, Lang);
};

// A hair and its colour variants, which include itself
struct ColorTableData {
    int UID = 0;
    std::vector<int> Kind;
    MEMBERS(UID, Kind);
};

struct AlbaTableData {
    int uid = 0;
    int Price = 0;                         // an hour's wage at level 1
    int Skill = 0;                         // 0 cooking, 1 cleaning, 2 talking, 3 study, 4 fitness
    float Hungry = 0, Fun = 0, Clean = 0;  // how much an hour lowers the needs
    LangText Lang, Req, Good, Bad;
    MEMBERS(uid, Price, Skill, Hungry, Fun, Clean, Lang, Req, Good, Bad);
};

// What the player thinks after a good and after a bad hour of class, in each school year
struct ClassTableData {
    int uid = 0;
    LangText Suc1, Fail1, Suc2, Fail2, Suc3, Fail3, Suc4, Fail4;
    MEMBERS(uid, Suc1, Fail1, Suc2, Fail2, Suc3, Fail3, Suc4, Fail4);
};

struct QpetTableData {
    int uid = 0;
    int Head = 0, Body = 0, Leg = 0, Wing = 0, Tail = 0;  // pictures of the parts
    std::string Kind;                                     // "Dog" or "Cat"
    LangText Lang;
    MEMBERS(uid, Head, Body, Leg, Wing, Tail, Kind, Lang);
};

// A stray and the pet that it is
struct Qpet2TableData {
    int uid = 0;
    int Realuid = 0;
    MEMBERS(uid, Realuid);
};

struct NPCNameTableData {
    int uid = 0;
    LangText LName, Name;               // family name, given name
    std::vector<int> Mode, InviteMode;  // what they do at home as housemates and as guests
    std::vector<int> Like, DisLike;     // icons of the topics
    int Hair = 0, Cos = 0, Acc = 0, Skin = 0;
    MEMBERS(uid, LName, Name, Mode, InviteMode, Like, DisLike, Hair, Cos, Acc, Skin);
};

struct nomalNPCNameTableData {
    int uid = 0;
    int Hair = 0, Cos = 0, Acc = 0, Skin = 0;
    LangText Name;
    MEMBERS(uid, Hair, Cos, Acc, Skin, Name);
};

struct QnpcTableData {
    int uid = 0;
    LangText Club_1, Club_2;       // when met on the campus in the first year, and later
    LangText Lang0, Lang1, Lang2;  // three requests
    MEMBERS(uid, Club_1, Club_2, Lang0, Lang1, Lang2);
};

// What a townsperson writes on the phone. The lists hold numbers of phone messages, by question.
struct MessageScript {
    int uid = 0;
    LangText Ending;            // card in the friends' ending; # stands for a comma
    std::vector<int> LoveFood;  // favourite dishes
    std::vector<int> Question;
    std::vector<int> Answer;  // the right one: 0 or 1
    std::vector<int> sucTxtNum, failTxtNum;
    std::vector<int> FirstLove;  // said when a ring comes
    int FirstLoveSuc = 0, FirstLoveFail = 0, Parting = 0;
    MEMBERS(uid, Ending, LoveFood, Question, Answer, sucTxtNum, failTxtNum, FirstLove, FirstLoveSuc, FirstLoveFail,
            Parting);
};
