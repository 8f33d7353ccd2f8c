// Finds texts and table rows that are missing, not translated, or lead nowhere.

#include <fmt/format.h>

#include <filesystem>
#include <fstream>
#include <iostream>
#include <regex>
#include <set>

#include "creatures/Rarity.h"
#include "data/save/JsonReader.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Csv.h"
#include "data/texts/Families.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/pictures/Catalogue.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/SafeFiles.h"
#include "engine/text/TextLanguage.h"
#include "farm/Crops.h"
#include "farm/Livestock.h"
#include "farm/crafting/Recipes.h"
#include "figures/drawings/PeoplePictures.h"
#include "home/Costumes.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"
#include "phone/chat/MessageEmoji.h"
#include "phone/messages/FollowUps.h"
#include "quests/village/RequestCards.h"
#include "university/clubs/SmallTalkManager.h"

namespace fs = std::filesystem;

namespace {

const std::vector<std::string> LANGUAGES{"KOR", "ENG", "TAI", "IND", "CHT", "JPN", "PTB", "SPA", "FIL", "VIE"};
constexpr std::size_t ENGLISH = 1;
const std::set<std::string> OWN_SCRIPT{"KOR", "TAI", "CHT", "JPN"};

int problems = 0;

template <class... Values>
void problem(fmt::format_string<Values...> message, Values&&... values) {
    ++problems;
    std::cout << fmt::format(message, std::forward<Values>(values)...) << std::endl;
}

// ---- Pictures. Where there is none a cell stays empty, and the game says nothing. ----

const Painter painter("assets/art");
Catalogue art(painter, "assets/art");

void checkPicture(std::string_view place, std::string_view family, int number) {
    if (!art.find(family, number)) problem("{}: there is no picture {} of {}", place, number, family);
}

// Number n shows the picture n of a family.
void checkPictures(std::string_view things, std::size_t count, std::string_view family) {
    const auto pictures = static_cast<std::size_t>(art.count(family));
    if (count != pictures)
        problem("{}: {}, and {} pictures of {} in assets/art/catalogue", things, count, pictures, family);
}

// Some columns of tables name pictures, one or a list.
void checkColumn(const std::string& place, const Json& numbers) {
    static const std::map<std::string, std::string> families{
        {"Hair", "Costume/Hair"},  {"Cos", "Costume/Cos"},     {"Acc", "Costume/Acc"},      {"Skin", "SkinSprite"},
        {"UID", "Costume/Hair"},   {"Kind", "Costume/Hair"},   {"Head", "Pet_HeadSprite"},  {"Body", "Pet_BodySprite"},
        {"Leg", "Pet_LegSprite"},  {"Wing", "Pet_WingSprite"}, {"Tail", "Pet_TailSprite"},  {"Like", "IconSprite"},
        {"DisLike", "IconSprite"}, {"LoveFood", "FoodSprite"}, {"RewardKind", "ItemSprite"}};
    if (const auto family = families.find(place.substr(place.rfind(' ') + 1)); family != families.end())
        for (const Json& number : numbers)
            if (number.is_number()) checkPicture(place, family->second, number);
}

void checkArt() {
    for (const std::string& drawing : LookRecipes("assets/art/catalogue/people").unknown(painter))
        problem("assets/art/catalogue/people: there is no drawing {}", drawing);
    registerPeoplePictures(art);
    for (const std::string& family : art.families())
        for (int number = 0; number < art.count(family); ++number) checkPicture("assets/art/catalogue", family, number);
}

// ---- Every text, wherever it stands ----

struct Text {
    std::string place;
    std::vector<std::string> cells;  // by language
    bool staysEnglish = false;
};

std::vector<Text> texts;

void readTexts(const fs::path& file) {
    const std::string table = file.stem();
    std::ifstream in(file);
    std::string line;
    std::getline(in, line);
    const std::vector<std::string> header = csvCells(line);
    std::set<std::string> uids;
    while (std::getline(in, line)) {
        const std::vector<std::string> cells = csvCells(line);
        if (cells.size() != header.size()) {
            problem("{} {}: {} cells instead of {}: a line break or a comma too many?", table, cells[0], cells.size(),
                    header.size());
            continue;
        }
        if (!uids.insert(cells[0]).second) problem("{} {}: stands there twice", table, cells[0]);
        Text text{table + " " + cells[0], {}, cells.back().find("stays as in English") != std::string::npos};
        for (const std::string& language : LANGUAGES)
            text.cells.push_back(cells[std::ranges::find(header, language) - header.begin()]);
        texts.push_back(std::move(text));
    }
}

// Lines that stand in a member of their own for each language: {"KOR": […], "ENG": […]}
void readLines(const std::string& place, const Json& languages) {
    const std::size_t count = languages.value("KOR", Json::array()).size();
    for (const std::string& language : LANGUAGES)
        if (languages.value(language, Json::array()).size() != count) {
            problem("{}: {} has another number of lines than KOR", place, language);
            return;
        }
    for (std::size_t i = 0; i < count; ++i) {
        Text text{fmt::format("{} line {}", place, i), {}};
        for (const std::string& language : LANGUAGES) text.cells.push_back(languages[language][i]);
        texts.push_back(std::move(text));
    }
}

void readTable(const std::string& place, const Json& node) {
    checkColumn(place, node);
    if (node.is_object()) {
        if (node.contains("KOR")) readLines(place, node);
        for (const auto& [name, member] : node.items())
            if (std::ranges::find(LANGUAGES, name) == LANGUAGES.end()) readTable(place + " " + name, member);
    } else if (node.is_array() && !node.empty() && node[0].is_string()) {
        if (node.size() == LANGUAGES.size()) texts.push_back({place, node.get<std::vector<std::string>>()});
        else problem("{}: {} languages", place, node.size());
    } else if (node.is_array()) {
        for (std::size_t i = 0; i < node.size(); ++i) readTable(fmt::format("{} {}", place, i), node[i]);
    }
}

// ---- What a translation must keep ----

// Placeholders, markup, links and the sign for a line break
std::set<std::string> fixedParts(const std::string& text) {
    static const std::regex PART(R"(\{[^}]*\}|<[^>]*>|https?://[!-~]+|@)");
    return {std::sregex_token_iterator(text.begin(), text.end(), PART), {}};
}

int englishWords(const std::string& text) {
    static const std::regex FIXED(R"(\{[^}]*\}|<[^>]*>|https?://[!-~]+)"), WORD("[A-Za-z]*[a-z]{2,}");
    const std::string said = std::regex_replace(text, FIXED, " ");
    return int(std::distance(std::sregex_iterator(said.begin(), said.end(), WORD), {}));
}

// Names and short words may be the same in languages that share the alphabet.
bool leftInEnglish(const Text& text, std::size_t language) {
    return text.cells[language] == text.cells[ENGLISH] &&
           englishWords(text.cells[language]) > (OWN_SCRIPT.contains(LANGUAGES[language]) ? 0 : 4);
}

bool separatesThousands(const std::string& text) {
    static const std::regex THOUSANDS(R"(\d([.,])\d{3}(?!\d))");
    return std::all_of(std::sregex_iterator(text.begin(), text.end(), THOUSANDS), std::sregex_iterator(),
                       [](auto& number) { return number[1] == std::string(1, textLanguage().numbers.thousands); });
}

void checkLanguage(std::size_t language) {
    const std::string& name = LANGUAGES[language];
    setTextLanguage(name);
    for (const Text& text : texts) {
        const std::string &cell = text.cells[language], &english = text.cells[ENGLISH];
        if (cell.empty() && !english.empty()) problem("{} {}: empty", text.place, name);
        else if (cell.find('\n') != cell.npos) problem("{} {}: a line break", text.place, name);
        else if (fixedParts(cell) != fixedParts(english))
            problem("{} {}: other placeholders or markup than in English: {}", text.place, name, cell);
        else if (language != ENGLISH && !text.staysEnglish && leftInEnglish(text, language))
            problem("{} {}: left in English: {}", text.place, name, cell);
        else if (!separatesThousands(cell))
            problem("{} {}: its numbers want another separator: {}", text.place, name, cell);
    }
}

// ---- What points to something ----

void checkNumbersInUse(const fs::path& folder, const std::regex& number) {
    for (const fs::path& file : fs::recursive_directory_iterator(folder)) {
        if (!fs::is_regular_file(file)) continue;
        const std::string content = readFile(file);
        for (std::sregex_iterator found(content.begin(), content.end(), number), end; found != end; ++found) {
            const std::string text = fmt::format("{}:{}", found->str(1), found->str(2));
            if (T::byKey(text).empty()) problem("{}: there is no text {}", file.string(), text);
        }
    }
}

using TS = TextSetting;

// A row for each thing, and a name in each row
void checkNames(const char* table, const TS::Texts& names, std::size_t things) {
    if (names.size() != things) problem("{}: {} rows instead of {}", table, names.size(), things);
    for (std::size_t i = 0; i < names.size(); ++i)
        if (names[i].empty()) problem("{} {}: no name", table, i);
}

void checkPictured(const char* table, const TS::Texts& names, const char* family) {
    checkPictures(table, names.size(), family);
    checkNames(table, names, names.size());
}

template <class Row>
TS::Texts names(const std::vector<Row>& rows, LangText Row::* name) {
    TS::Texts all;
    for (const Row& row : rows) all.push_back((row.*name)[ENGLISH]);
    return all;
}

// A text that is there in English and lacks another language is told of above.
void need(const std::string& text, const std::string& place) {
    if (text.empty()) problem("{}: missing", place);
}

void needRow(const TS::Texts& column, std::size_t row, const char* table, std::string_view field) {
    need(row < column.size() ? column[row] : "", fmt::format("{} {} {}", table, row, field));
}

void needMessage(int uid, const std::string& place) { need(T::M(uid), fmt::format("{} message {}", place, uid)); }

void checkPeople() {
    for (const NPCNameTableData& person : TS::NPCNameInfo)
        for (const auto* topics : {&person.Like, &person.DisLike})
            for (int icon : *topics) needRow(TS::Txt_Icon_Lang, icon, "txt_NPCName topic", "word");
    for (const MessageScript& script : TS::MessageInfo) {
        const std::string place = fmt::format("txt_MessageTable {}", script.uid);
        for (const auto* replies : {&script.Answer, &script.sucTxtNum, &script.failTxtNum})
            if (replies->size() != script.Question.size()) problem("{}: a question lacks its answer or a reply", place);
        for (const auto* messages : {&script.Question, &script.sucTxtNum, &script.failTxtNum, &script.FirstLove})
            for (int uid : *messages) needMessage(uid, place);
        if (!script.FirstLove.empty())
            for (int uid : {script.FirstLoveSuc, script.FirstLoveFail, script.Parting}) needMessage(uid, place);
    }
}

// A reply is known by its number: with another one in the table, its present would never come.
void checkFollowUps() {
    for (const FollowUp& one : followUps()) {
        const MessageScript& script = TS::MessageInfo.at(one.npc);
        const std::string place = fmt::format("txt_MessageTable {} question {}", one.npc, one.question);
        if (one.reply != script.sucTxtNum.at(one.question) && one.reply != script.failTxtNum.at(one.question))
            problem("{}: neither reply is {}, by which its follow-up is found", place, one.reply);
        for (const TxtData& line : one.lines) needMessage(line.Txtnum, place);
    }
    for (const MessageScript& script : TS::MessageInfo) {
        if (script.uid >= Friend::count) problem("txt_MessageTable {}: there is no such friend", script.uid);
        for (int label = 0; script.uid < Friend::count && label < 2 * std::ssize(script.Question); ++label)
            if (T::M2(MessageEmoji::label(script.uid, label / 2, label % 2)).empty())
                problem("txt_MessageTable {} question {}: an answer has no label", script.uid, label / 2);
    }
}

void checkThings() {
    checkPictured("txt_FoodTable", names(TS::FoodInfo, &FoodTableData::Lang), "FoodSprite");
    for (const FoodTableData& food : TS::FoodInfo)
        if (std::ranges::count_if(food.gains(), [](float gain) { return gain > 0; }) != 1)
            problem("txt_FoodTable {}: a food raises one need", food.uid);
    checkPictured("txt_ItemTable", TS::Txt_Item_Lang, "ItemSprite");
    checkNames("txt_BuffTable", TS::Txt_Buff_Lang, 41);
    checkPictured("txt_OTLTable", TS::Txt_OTL_Lang, "OTL");
    checkPictured("txt_EndingTable", TS::Txt_Ending_Name, "Ending");
    checkPictured("txt_LoveTable", TS::Txt_Love_Lang, "MSG");
    checkPictured("txt_HouseFee", TS::Txt_House_Name, "RealESprite");
    checkPictures("src/data/tables/Collections.h", FishCountMax, "Fish");
    for (const CostumeKind kind : costumeKinds)
        checkPictures("src/data/tables/Collections.h", costumes(kind).count, costumes(kind).front);
    checkNames("txt_AlbaTable", names(TS::AlbaInfo, &AlbaTableData::Lang), 15);
    checkNames("txt_ClassTable", names(TS::ClassInfo, &ClassTableData::Suc1), 4);
    checkNames("txt_QpetTable", names(TS::QpetInfo, &QpetTableData::Lang), 41);
    checkNames("txt_NPCName", names(TS::NPCNameInfo, &NPCNameTableData::Name), 13);
    checkNames("txt_nomalNPCName", names(TS::nomalNPCNameInfo, &nomalNPCNameTableData::Name), 21);
    checkNames("txt_InstantNPC", TS::Txt_InstNPC_Name, 40);
    checkPeople();
    checkFollowUps();
    for (const Qpet2TableData& stray : TS::QpetInfo2)
        if (stray.Realuid >= int(TS::QpetInfo.size()))
            problem("txt_QpetTable2 {}: there is no pet {}", stray.uid, stray.Realuid);
}

// The book and the arena take a creature's strength from the first list that holds it.
void checkRarities() {
    for (const int uid : NowUseCreatureList) {
        const auto lists = std::ranges::count_if(rarities(), [uid](auto& one) { return contains(one.creatures, uid); });
        if (lists != 1) problem("creature {} stands in {} lists of rarity", uid, lists);
    }
}

// Where ingredients come from, apart from plots and the potion table
bool isFoundOrSold(int item) {
    const std::array others{Item::Jelly, Item::Snowball, Item::WarmHeart, Item::Egg, Item::Honey};
    const auto gives = [item](int animal) { return produceOf(animal) == item; };
    return contains(others, item) || contains(seed_num, item) || std::ranges::any_of(LivestackList, gives);
}

void checkRecipes() {
    using enum RecipeBook;
    for (const RecipeBook book : {Potions, Kitchen, Lessons, SpecialLessons})
        for (const CraftRecipe& recipe : allRecipes(book)) {
            checkPicture("Recipes.cpp", recipe.makes == CraftRecipe::Item ? "ItemSprite" : "FoodSprite",
                         recipe.product);
            for (const auto& [item, count] : recipe.needs)
                if (count < 1 || count > mostOfOneThing ||
                    !(isCrop(item) || isFoundOrSold(item) || GetIngredientsByPotionUID(item)))
                    problem("recipe of {}: nobody can get {} of item {}", recipe.product, count, item);
        }
}

// ---- What the town says ----

void checkLove() {
    for (int uid : Family::loveTalks) need(T::M(uid), fmt::format("CSVMessage {}, of a love talk", uid));
    for (int uid : Family::dateLines) need(T::S(uid), fmt::format("CSVSentence {}, of a date", uid));
    for (int uid : Family::dateAnswers) need(T::M(uid), fmt::format("CSVMessage {}, of a date", uid));
    for (int memory : Family::memories) needRow(TS::Txt_Love_Lang2, memory, "txt_LoveTable", "Lang2");
}

void checkGreetings() {
    for (int uid = Friend::Nora; uid < Friend::count; ++uid) {
        needRow(names(TS::QnpcInfo, &QnpcTableData::Club_1), uid, "txt_QNPCTable", "Club_1");
        needRow(names(TS::QnpcInfo, &QnpcTableData::Club_2), uid, "txt_QNPCTable", "Club_2");
    }
    for (std::size_t uid = 0; uid < TS::Txt_InstNPC_Lang.size(); ++uid) {
        const TS::Texts& lines = TS::Txt_InstNPC_Lang[uid];
        if (lines.empty() || std::ranges::count(lines, "")) problem("txt_InstantNPC {}: lines are missing", uid);
    }
}

// A request must name the amount that its row asks for.
void checkAmount(const std::string& request, int amount, const std::string& place) {
    if (amount > 1 && !std::regex_search(request, std::regex(fmt::format(R"(\b{}\b)", amount))))
        problem("{}: does not ask for {}: {}", place, amount, request);
}

void checkRequests() {
    constexpr const char* table = "txt_InstQNPCTable";
    const std::array requests{&TS::Txt_QQInstNPC_Lang0, &TS::Txt_QQInstNPC_Lang1, &TS::Txt_QQInstNPC_Lang2},
        afterwards{&TS::Txt_QQInstNPC_noLang1, &TS::Txt_QQInstNPC_noLang2, &TS::Txt_QQInstNPC_noLang3};
    checkNames(table, TS::Txt_QQInstNPC_rewardLang, 22);
    for (std::size_t uid = 0; uid < TS::Txt_QQInstNPC_rewardLang.size(); ++uid)
        for (std::size_t step = 0; step < requests.size(); ++step) {
            const std::string &request = requests[step]->at(uid), place = fmt::format("{} {} Lang{}", table, uid, step);
            need(request, place);
            checkAmount(request, TS::Txt_QQInstNPC_DoneEX[uid].at(step), place);
            if (const auto goods = goodsOf(uid, step)) checkPicture(place, goods->family, goods->number);
            needRow(*afterwards[step], uid, table, fmt::format("noLang{}", step + 1));
        }
}

void checkCampusBoard() {
    const std::array posts{&TS::T1, &TS::T2, &TS::T3, &TS::T4, &TS::T5};
    for (int thread : SmallTalkManager::NowUseIndex)
        for (int step = 0; step < std::ssize(posts); ++step) {
            const std::string file = step == 0 ? "" : std::to_string(step + 1);
            needRow(*posts[step], thread, "txt_STalkTable", fmt::format("T{}", step + 1));
            need(T::STalk_t(thread, step), fmt::format("CSVSTalk_True{} {}", file, thread));
            need(T::STalk_f(thread, step), fmt::format("CSVSTalk_False{} {}", file, thread));
            need(T::STalk_t_reply(thread, step), fmt::format("CSVSTalk_Reply{} {}", file, thread));
        }
}

}  // namespace

int main() {
    checkArt();
    setDataFolder(fs::temp_directory_path() / "check-content");  // not the player's own settings
    TextSetting::ChangeLanguage(ENGLISH);

    for (const fs::path& file : fs::directory_iterator("assets/texts"))
        if (file.stem().string().starts_with("CSV")) readTexts(file);
    for (const fs::path& file : fs::directory_iterator("assets/tables"))
        if (file.extension() == ".json") readTable(file.stem(), Json::parse(readFile(file)));
    for (std::size_t language = 0; language < LANGUAGES.size(); ++language) checkLanguage(language);

    TextSetting::ChangeLanguage(0);  // Korean has a word for each, also for the counters that English lacks
    checkNumbersInUse("src", std::regex(R"(\bT::(W|S2?|M2?)\((\d+)\))"));
    checkNumbersInUse("assets/templates", std::regex(R"(\bt="(?:(W|S|M|S2(?=:)|M2(?=:)):?(\d+))\")"));
    checkThings();
    checkRarities();
    checkRecipes();
    checkLove();
    checkGreetings();
    checkRequests();
    checkCampusBoard();

    std::cout << fmt::format("{} texts, {} problems\n", texts.size(), problems);
    return problems != 0;
}
