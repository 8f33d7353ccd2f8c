#pragma once

#include <string>
#include <vector>

#include "data/tables/Tables.h"

// In the order of the columns of every table
namespace Language {
enum : int { Korean, English, Thai, Indonesian, Chinese, Japanese, Portuguese, Spanish, Filipino, Vietnamese };
}

// The language of the game and everything that changes with it. Row n of a table describes thing n, and entry n of a
// list is its text or its number.
struct TextSetting {
    using Texts = std::vector<std::string>;
    using Numbers = std::vector<int>;

    inline static std::string Lang = "KOR";
    inline static int Langint = Language::Korean;

    // Takes the language from the settings of the device and reads the tables in it. Throws when one is broken.
    static void TextFirstSetting();
    static void ChangeLanguage(int index);

    static std::string GetMonth(int number, int lang = Langint);  // 1 to 12, short
    static std::string GetToday(int number, int lang = Langint);  // 0 Sunday to 6 Saturday
    static std::string GetOrdinal(int number);
    static std::string GetRankText(int rank);  // 3rd place; nothing below the first

    // Tables that are kept whole, with their texts in every language
    inline static std::vector<FoodTableData> FoodInfo;
    inline static std::vector<ColorTableData> ColorInfo;
    inline static std::vector<AlbaTableData> AlbaInfo;
    inline static std::vector<ClassTableData> ClassInfo;
    inline static std::vector<QpetTableData> QpetInfo;
    inline static std::vector<Qpet2TableData> QpetInfo2;
    inline static std::vector<NPCNameTableData> NPCNameInfo;
    inline static std::vector<nomalNPCNameTableData> nomalNPCNameInfo;
    inline static std::vector<QnpcTableData> QnpcInfo;
    inline static std::vector<MessageScript> MessageInfo;

    // The others, in the language of the game. Items:
    inline static Texts Txt_Item_Lang, Txt_Item_EX, Txt_Item_EX2;  // name, description, page in the creature book
    inline static Numbers Txt_Item_price;

    inline static Texts Txt_Buff_Lang, Txt_Icon_Lang;
    inline static Texts Txt_OTL_Lang, Txt_OTL_Lang2;                     // achievement cards: title, text
    inline static Texts Txt_Ending_Name, Txt_Ending_EX, Txt_Ending_EX2;  // title, condition, card in the album
    inline static Texts Txt_Love_Lang, Txt_Love_Lang2;                   // memories: title, text

    // Homes
    inline static Texts Txt_House_Name, Txt_House_Lang, Txt_House_Lang2;  // name, line on moving in, description
    inline static Numbers Txt_House_Fee, Txt_House_Deposit, Txt_House_Pet, Txt_House_Invite;

    // Neighbours, and their three requests each
    inline static Texts Txt_InstNPC_Name;
    inline static std::vector<Texts> Txt_InstNPC_Lang;
    inline static Numbers Txt_InstNPC_Hair, Txt_InstNPC_Cos, Txt_InstNPC_Acc, Txt_InstNPC_Skin;
    inline static std::vector<Numbers> Txt_QQInstNPC_Skin, Txt_QQInstNPC_DoneItem, Txt_QQInstNPC_DoneEX;
    inline static std::vector<Numbers> Txt_QQInstNPC_RewardKind, Txt_QQInstNPC_RewardEX;
    inline static Texts Txt_QQInstNPC_rewardLang, Txt_QQInstNPC_Lang0, Txt_QQInstNPC_Lang1, Txt_QQInstNPC_Lang2;
    inline static Texts Txt_QQInstNPC_noLang1, Txt_QQInstNPC_noLang2, Txt_QQInstNPC_noLang3;

    inline static Texts T1, T2, T3, T4, T5;                            // posts on the campus board, by step
    inline static Texts NetpleLang, InstarLang, TwiterLang, GameLang;  // thoughts about films, videos, posts and games

   private:
    static void readTables();
};
