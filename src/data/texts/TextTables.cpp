#include <variant>

#include "data/save/JsonReader.h"
#include "data/texts/MoneyText.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/SafeFiles.h"

using Texts = TextSetting::Texts;
using Numbers = TextSetting::Numbers;

// A text that lacks a language falls back on its first one.
static bool fromJson(const Json& json, LangText& text) {
    Texts cells;
    if (!fromJson(json, cells) || cells.empty()) return false;
    for (std::size_t i = 0; i < text.cells.size(); ++i) text.cells[i] = i < cells.size() ? cells[i] : cells[0];
    return true;
}

namespace {

Json readMember(const char* file, const char* member) try {
    return Json::parse(readFile("assets/tables/" + std::string(file) + ".json")).at(member);
} catch (const std::exception& error) {
    throw std::runtime_error("assets/tables/" + std::string(file) + ".json is missing or broken: " + error.what());
}

// One field of every row, in the language of the game if it is a text
template <class Value>
void readColumn(const Json& rows, const char* field, std::vector<Value>& column) {
    using Stored = std::conditional_t<std::same_as<Value, std::string>, LangText, Value>;
    column.clear();
    for (const Json& row : rows) {
        Stored value{};
        if (row.contains(field)) fromJson(row[field], value);
        if constexpr (std::same_as<Value, std::string>) column.push_back(withSums(value[TextSetting::Langint]));
        else column.push_back(std::move(value));
    }
}

struct Column {
    const char* field;
    std::variant<Texts*, Numbers*, std::vector<Texts>*, std::vector<Numbers>*> list;
};

struct Table {
    const char* file;
    const char* rows;
    std::vector<Column> columns;
};

}  // namespace

void TextSetting::readTables() {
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

    const std::vector<Table> tables{
        {"txt_ItemTable",
         "ItemInfo",
         {{"Lang", &Txt_Item_Lang}, {"EX", &Txt_Item_EX}, {"EX2", &Txt_Item_EX2}, {"Price", &Txt_Item_price}}},
        {"txt_BuffTable", "BuffInfo", {{"Lang", &Txt_Buff_Lang}}},
        {"txt_IconTable", "IconInfo", {{"Lang", &Txt_Icon_Lang}}},
        {"txt_OTLTable", "OTLInfo", {{"Lang", &Txt_OTL_Lang}, {"Lang2", &Txt_OTL_Lang2}}},
        {"txt_EndingTable",
         "EndingInfo",
         {{"Name", &Txt_Ending_Name}, {"EX", &Txt_Ending_EX}, {"EX2", &Txt_Ending_EX2}}},
        {"txt_LoveTable", "LoveInfo", {{"Lang", &Txt_Love_Lang}, {"Lang2", &Txt_Love_Lang2}}},
        {"txt_HouseFee",
         "HouseFeeInfo",
         {{"Name", &Txt_House_Name},
          {"Lang", &Txt_House_Lang},
          {"Lang2", &Txt_House_Lang2},
          {"Fee", &Txt_House_Fee},
          {"Deposit", &Txt_House_Deposit},
          {"Pet", &Txt_House_Pet},
          {"Invite", &Txt_House_Invite}}},
        {"txt_InstantNPC",
         "InstantNPCInfo",
         {{"Name", &Txt_InstNPC_Name},
          {"Hair", &Txt_InstNPC_Hair},
          {"Cos", &Txt_InstNPC_Cos},
          {"Acc", &Txt_InstNPC_Acc},
          {"Skin", &Txt_InstNPC_Skin},
          {Lang.c_str(), &Txt_InstNPC_Lang}}},
        {"txt_InstQNPCTable",
         "InstQnpcInfo",
         {{"Skin", &Txt_QQInstNPC_Skin},
          {"DoneItem", &Txt_QQInstNPC_DoneItem},
          {"DoneEX", &Txt_QQInstNPC_DoneEX},
          {"RewardKind", &Txt_QQInstNPC_RewardKind},
          {"RewardEX", &Txt_QQInstNPC_RewardEX},
          {"rewardLang", &Txt_QQInstNPC_rewardLang},
          {"Lang0", &Txt_QQInstNPC_Lang0},
          {"Lang1", &Txt_QQInstNPC_Lang1},
          {"Lang2", &Txt_QQInstNPC_Lang2},
          {"noLang1", &Txt_QQInstNPC_noLang1},
          {"noLang2", &Txt_QQInstNPC_noLang2},
          {"noLang3", &Txt_QQInstNPC_noLang3}}},
        {"txt_STalkTable", "STalkInfo", {{"T1", &T1}, {"T2", &T2}, {"T3", &T3}, {"T4", &T4}, {"T5", &T5}}},
    };
    for (const Table& table : tables) {
        const Json rows = readMember(table.file, table.rows);
        for (const Column& column : table.columns)
            std::visit([&](auto* list) { readColumn(rows, column.field, *list); }, column.list);
    }

    const auto readThoughts = [](const char* pastime, Texts& thoughts) {
        fromJson(readMember("txt_SmallTalk", pastime).value(Lang, Json::array()), thoughts);
    };
    readThoughts("NetpleInfo", NetpleLang);
    readThoughts("InstarInfo", InstarLang);
    readThoughts("TwitterInfo", TwiterLang);
    readThoughts("GameInfo", GameLang);
}
