/*
 * Reads the JSON tables from assets/tables and fills the lists of TextSetting from them.
 * readTables loads them all: some go straight into typed lists, the rest stay as raw JSON in two
 * static registries. translateTables then copies the current language out of that JSON, and can
 * run again after each change of language without touching a file. It relies on Lang and Langint
 * being set and on readTables having run.
 */
#include "data/texts/TextTables.h"

#include <variant>

#include "data/save/JsonReader.h"
#include "data/texts/MoneyText.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/SafeFiles.h"

using Texts = TextSetting::Texts;
using Numbers = TextSetting::Numbers;

// A text that lacks a language falls back on its first one.
static std::string inLanguage(const Json& text, std::size_t language) {
    std::string cell;
    // With two cells and language 5, cell 0 is taken; something that is no array, or an empty one,
    // gives an empty text.
    if (text.is_array() && !text.empty()) fromJson(text[language < text.size() ? language : 0], cell);
    return cell;
}

static bool fromJson(const Json& json, LangText& text) {
    // Each cell falls back by itself: those past the end of a short array repeat its first text.
    for (std::size_t i = 0; i < text.cells.size(); ++i) text.cells[i] = inLanguage(json, i);
    return json.is_array();
}

namespace {

// The handler covers the whole body, so a failed parse and a missing member both end as one kind
// of error that names the file.
Json readMember(const char* file, const char* member) try {
    return Json::parse(readFile("assets/tables/" + std::string(file) + ".json")).at(member);
} catch (const std::exception& error) {
    throw std::runtime_error("assets/tables/" + std::string(file) + ".json is missing or broken: " + error.what());
}

// One field of every row, in the language of the game if it is a text
template <class Value>
void readColumn(const Json& rows, const std::string& field, std::vector<Value>& column) {
    column.clear();
    for (const Json& row : rows) {
        // A row without the field still adds an entry, 0 or empty, because entry n must belong to
        // row n.
        Value value{};
        const auto stored = row.find(field);
        if constexpr (std::same_as<Value, std::string>) {
            // Only plain texts choose a language here and pass through withSums; numbers and
            // nested lists are taken as stored.
            if (stored != row.end()) value = withSums(inLanguage(*stored, TextSetting::Langint));
        } else if (stored != row.end()) {
            fromJson(*stored, value);
        }
        column.push_back(std::move(value));
    }
}

struct Column {
    std::string field;  // none: each language has one of its own
    std::variant<Texts*, Numbers*, std::vector<Texts>*, std::vector<Numbers>*> list;
};

// The rows hold every language, and stay as they were read.
struct Table {
    const char* file;
    const char* member;
    std::vector<Column> columns;
    Json rows = {};
};

std::vector<Table>& translatedTables() {
    using TS = TextSetting;
    // Built once and handed out by reference, so the rows that readTables puts in are still there
    // for translateTables. Each column points at its list in TextSetting, and the type of that
    // pointer decides how the cells are read.
    static std::vector<Table> tables{
        {"txt_ItemTable",
         "ItemInfo",
         {{"Lang", &TS::Txt_Item_Lang},
          {"EX", &TS::Txt_Item_EX},
          {"EX2", &TS::Txt_Item_EX2},
          {"Price", &TS::Txt_Item_price}}},
        {"txt_BuffTable", "BuffInfo", {{"Lang", &TS::Txt_Buff_Lang}}},
        {"txt_IconTable", "IconInfo", {{"Lang", &TS::Txt_Icon_Lang}}},
        {"txt_OTLTable", "OTLInfo", {{"Lang", &TS::Txt_OTL_Lang}, {"Lang2", &TS::Txt_OTL_Lang2}}},
        {"txt_EndingTable",
         "EndingInfo",
         {{"Name", &TS::Txt_Ending_Name}, {"EX", &TS::Txt_Ending_EX}, {"EX2", &TS::Txt_Ending_EX2}}},
        {"txt_LoveTable", "LoveInfo", {{"Lang", &TS::Txt_Love_Lang}, {"Lang2", &TS::Txt_Love_Lang2}}},
        {"txt_HouseFee",
         "HouseFeeInfo",
         {{"Name", &TS::Txt_House_Name},
          {"Lang", &TS::Txt_House_Lang},
          {"Lang2", &TS::Txt_House_Lang2},
          {"Fee", &TS::Txt_House_Fee},
          {"Deposit", &TS::Txt_House_Deposit},
          {"Pet", &TS::Txt_House_Pet},
          {"Invite", &TS::Txt_House_Invite}}},
        {"txt_InstantNPC",
         "InstantNPCInfo",
         {{"Name", &TS::Txt_InstNPC_Name},
          {"Hair", &TS::Txt_InstNPC_Hair},
          {"Cos", &TS::Txt_InstNPC_Cos},
          {"Acc", &TS::Txt_InstNPC_Acc},
          {"Skin", &TS::Txt_InstNPC_Skin},
          {"", &TS::Txt_InstNPC_Lang}}},
        {"txt_InstQNPCTable",
         "InstQnpcInfo",
         {{"Skin", &TS::Txt_QQInstNPC_Skin},
          {"DoneItem", &TS::Txt_QQInstNPC_DoneItem},
          {"DoneEX", &TS::Txt_QQInstNPC_DoneEX},
          {"RewardKind", &TS::Txt_QQInstNPC_RewardKind},
          {"RewardEX", &TS::Txt_QQInstNPC_RewardEX},
          {"rewardLang", &TS::Txt_QQInstNPC_rewardLang},
          {"Lang0", &TS::Txt_QQInstNPC_Lang0},
          {"Lang1", &TS::Txt_QQInstNPC_Lang1},
          {"Lang2", &TS::Txt_QQInstNPC_Lang2},
          {"noLang1", &TS::Txt_QQInstNPC_noLang1},
          {"noLang2", &TS::Txt_QQInstNPC_noLang2},
          {"noLang3", &TS::Txt_QQInstNPC_noLang3}}},
        {"txt_STalkTable",
         "STalkInfo",
         {{"T1", &TS::T1}, {"T2", &TS::T2}, {"T3", &TS::T3}, {"T4", &TS::T4}, {"T5", &TS::T5}}},
    };
    return tables;
}

// Thoughts are listed by language.
struct Pastime {
    const char* member;
    Texts* thoughts;
    // Maps a language code such as "KOR" to its list of thoughts.
    Json lists = {};
};

std::vector<Pastime>& pastimes() {
    static std::vector<Pastime> all{{"NetpleInfo", &TextSetting::NetpleLang},
                                    {"InstarInfo", &TextSetting::InstarLang},
                                    {"TwitterInfo", &TextSetting::TwiterLang},
                                    {"GameInfo", &TextSetting::GameLang}};
    return all;
}

}  // namespace

void TextSetting::readTables() {
    // These lists keep every language, so translateTables leaves them alone. ChangeLanguage takes
    // an empty FoodInfo as the sign that the tables are still to be read.
    fromJson(readMember("txt_FoodTable", "FoodInfo"), FoodInfo);
    fromJson(readMember("txt_ColorTable", "ColorInfo"), ColorInfo);
    fromJson(readMember("txt_AlbaTable", "AlbaInfo"), AlbaInfo);
    fromJson(readMember("txt_ClassTable", "ClassInfo"), ClassInfo);
    fromJson(readMember("txt_QpetTable", "QpetInfo"), QpetInfo);
    fromJson(readMember("txt_QpetTable2", "QpetInfo2"), QpetInfo2);
    fromJson(readMember("txt_NPCName", "NPCNameInfo"), NPCNameInfo);
    fromJson(readMember("txt_nomalNPCName", "nomalNPCNameInfo"), nomalNPCNameInfo);
    fromJson(readMember("txt_QNPCTable", "QnpcInfo"), QnpcInfo);
    fromJson(readMember("txt_MessageTable", "MessageInfo"), MessageInfo);
    // Replaces the raw rows only; the lists of TextSetting stay as they are until translateTables
    // runs.
    for (Table& table : translatedTables()) table.rows = readMember(table.file, table.member);
    for (Pastime& pastime : pastimes()) pastime.lists = readMember("txt_SmallTalk", pastime.member);
}

void translateTables() {
    const std::string& own = TextSetting::Lang;
    // Visiting the variant picks the readColumn for the list's type. An empty field name becomes
    // the language code, so the requests in InstantNPCInfo come from "KOR" or "ENG" in each row.
    for (const Table& table : translatedTables())
        for (const auto& [field, list] : table.columns)
            std::visit([&](auto* column) { readColumn(table.rows, field.empty() ? own : field, *column); }, list);
    // A language that the file lacks is read as an empty array instead of throwing.
    for (const Pastime& pastime : pastimes()) fromJson(pastime.lists.value(own, Json::array()), *pastime.thoughts);
}
