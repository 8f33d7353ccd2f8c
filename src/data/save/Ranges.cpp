/*
 * Turns the JSON of one saved file into JSON whose numbers and list lengths fit the data tables.
 * withinRanges has the text completed first, then takes the rows for that file in their order. A
 * row pairs paths with a Rule; Mending walks down each path and runs the rule on the values at its
 * end. A rule changes its value in place or refuses it, and a refusal travels up to the nearest
 * list, which drops the entry. The rows are built once from the sizes of the tables, and later
 * rows lean on what earlier ones have mended.
 */
#include "data/save/Ranges.h"

#include <climits>

#include "data/records/AlbaData.h"
#include "data/save/JsonReader.h"
#include "data/save/SaveFile.h"
#include "data/tables/Collections.h"
#include "data/tables/GameTables.h"
#include "data/tables/Year.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Log.h"
#include "engine/base/Split.h"

namespace {

// Mends a value of a record, or of an entry in a list of records. False gives it up, with the entry that holds it.
using Rule = std::function<bool(Json& value, const Json& record)>;

// An amount: the nearest one that is possible
Rule between(std::int64_t least, std::int64_t most) {
    return [=](Json& value, const Json&) {
        if (value < least) value = least;
        if (value > most) value = most;
        return true;
    };
}

// One of so many things, counted from 0; any other becomes the usual one.
Rule oneOf(int count, int usual = 0) {
    return [=](Json& value, const Json&) {
        // The usual value need not lie within the count. With a count of 0 every value becomes the
        // usual one.
        if (value < 0 || value >= count) value = usual;
        return true;
    };
}

// One of so many things, or it goes
Rule known(int count) {
    // Changes nothing and only refuses, so it needs a list above the value that can drop the
    // entry.
    return [=](Json& value, const Json&) { return value >= 0 && value < count; };
}

// Makes a list exactly so long. Missing entries come from fresh, which is told the position it
// fills: a list of 2 that should have 4 asks for fresh(2) and fresh(3).
Rule length(std::size_t entries, std::function<Json(int index)> fresh) {
    return [=](Json& list, const Json&) {
        while (list.size() < entries) list.push_back(fresh(static_cast<int>(list.size())));
        // After the loop the list has at least so many entries, so this position exists; only the
        // surplus behind it goes.
        list.erase(list.begin() + entries, list.end());
        return true;
    };
}
template <class Value>
Rule lengthOf(std::size_t entries, Value fresh) {
    return length(entries, [fresh](int) { return fresh; });
}
Rule atMost(std::size_t entries) {
    // A shorter list stays as it is. The 0 is never filled in, because lengthOf runs only on a
    // list that is already too long and just cuts it.
    return [=](Json& list, const Json& record) { return list.size() <= entries || lengthOf(entries, 0)(list, record); };
}
template <class Value>
Rule asLongAs(const char* other, Value fresh) {
    // The other list is looked up when the rule runs, not when it is made, so its own rows have to
    // come first in the table: they may still shorten it.
    return [=](Json& list, const Json& record) { return lengthOf(record[other].size(), fresh)(list, record); };
}

// Belongs behind the row that checks the entries, since that one may drop them all.
Rule neverEmpty(const std::vector<int>& usual) {
    return [=](Json& list, const Json&) {
        if (list.empty()) list = usual;
        return true;
    };
}

// New people wear what they brought along.
Rule wornByEverybody(int NPCNameTableData::* piece) {
    // The position in the list is the number of the person, so each missing entry gets the piece
    // of just that person.
    return length(TextSetting::NPCNameInfo.size(),
                  [piece](int person) { return TextSetting::NPCNameInfo[person].*piece; });
}

// Some pieces once had ranks below 0.
bool rankOfPiece(Json& rank, const Json& record) {
    constexpr int highest = 999;
    // This has to precede the clamp, which would turn a negative rank into 0. So -1 becomes 1, 0
    // stays 0 and 1200 becomes 999.
    if (rank < 0) rank = 1;
    return between(0, highest)(rank, record);
}

// Questions come from few, and not from all of them the same number.
bool questionOfPerson(Json& question, const Json& thread) {
    // The record here is the whole entry of the dictionary, with Key and Value. The row for Key
    // runs earlier and has dropped the entries whose person is negative or unknown.
    const int person = thread["Key"].get<int>();
    const auto& people = TextSetting::MessageInfo;
    // The list of messages may be shorter than that of people. Somebody beyond its end has 0
    // questions, and oneOf(0) sets the value to 0.
    const int questions = person < std::ssize(people) ? static_cast<int>(people[person].Answer.size()) : 0;
    return oneOf(questions)(question, thread);
}

// By the numbers of the shop
constexpr std::array furniture{"Fur_isTable",    "Fur_isBasin",  "Fur_isDesk",     "Fur_isSofa",   "Fur_isToilet",
                               "Fur_isWash",     "Fur_isBath",   "Fur_isBed",      "Fur_isTV",     "Fur_isBookCase",
                               "Fur_isWasher",   "Fur_isPlant",  "Fur_isRug",      "Fur_isStand",  "Fur_isSofaTB",
                               "Fur_isCloset",   "Fur_isIsland", "Fur_isRMbed",    "Fur_isRMdesk", "Fur_isRMbook",
                               "Fur_isRMstand",  "Fur_isRMrug",  "Fur_isRMCloset", "Fur_Recliner", "Fur_isRMRecliner",
                               "Fur_isLivingRug"};

// Fields have blanks between them. "List/*" is each entry of a list, "Fur_*" each field that begins so. In a dictionary
// they are those of each entry: "Key", "Value/Rank".
struct Range {
    // withinRanges splits this at the blanks, and every piece is a path of its own under the same
    // rule.
    const char* fields;
    Rule rule;
};

// The rows of a file run from top to bottom, so their order matters: entries are checked before
// another list copies the length, and a list is padded before a path such as "Save_TodayCos/0"
// picks one of its entries. Values that were padded in pass through the later rows like those from
// the file.
std::map<std::string, std::vector<Range>> allRanges() {
    using Tables = TextSetting;
    const int people = std::ssize(Tables::NPCNameInfo), jobs = std::ssize(Tables::AlbaInfo),
              foods = std::ssize(Tables::FoodInfo), items = std::ssize(Tables::Txt_Item_price),
              houses = std::ssize(Tables::Txt_House_Fee), species = std::ssize(Tables::QpetInfo),
              cards = std::ssize(Tables::Txt_OTL_Lang), endings = std::ssize(Tables::Txt_Ending_Name),
              memories = std::ssize(Tables::Txt_Love_Lang), neighbours = std::ssize(Tables::Txt_InstNPC_Name),
              requests = std::ssize(Tables::Txt_QQInstNPC_Lang0);
    // With empty tables known(0) would drop every item that the player owns. The exception also
    // keeps such rows from being stored in the static of withinRanges, so a later call builds them
    // again.
    if (items == 0) throw std::logic_error("the data tables have not been read");

    // More than anybody reaches by playing, and little enough to be added to and multiplied
    constexpr int many = 1'000'000'000, levels = 9'999;
    // Needs 64 bits, which end near 9.2 * 10^18, so some nine thousand times this amount still
    // fits.
    constexpr std::int64_t plenty = 1'000'000'000'000'000;
    // As the usual value of oneOf, none survives although it lies below the count: oneOf(clubs,
    // none) keeps 0 to 6, turns 7 into -1 and leaves -1 as it is.
    constexpr int clubs = 7, plots = 24, none = -1;
    const Rule counter = between(0, many), longCounter = between(0, plenty);
    const Rule hair = oneOf(HairCountMax), clothes = oneOf(CosCountMax), accessory = oneOf(AccCountMax);
    // The kind of a gift picks the count that its UID is held against, in the order of this array.
    // The row for Kind must come before the one for UID: at() throws for a kind outside 0 to 3.
    const Rule knownGift = [gifts = std::array{items, HairCountMax, CosCountMax, AccCountMax}](Json& uid, auto& gift) {
        return known(gifts.at(gift["Kind"].template get<int>()))(uid, gift);
    };

    std::map<std::string, std::vector<Range>> ranges{
        {"CharacterData",
         {{"isDay", between(0, lastTurn)},
          {"Me_Myboom", oneOf(std::ssize(num_myboom))},
          {"isWeather isVacation", oneOf(3)},
          {"Club", oneOf(clubs, none)},
          {"ClubEx", lengthOf(clubs, 0)},
          {"Roommate", oneOf(people, none)},
          {"Cos_isMyHair", hair},
          {"Cos_isMyCostume", clothes},
          {"Cos_isMyAcc", accessory},
          {"Cos_isBird", oneOf(LookCounts::birds)},
          {"Cos_GetBird/*", known(LookCounts::birds)},
          {"NowDeskItem NowTVItem", oneOf(items)},
          {"CreatureList/* AnimalFarm/*", known(items)},
          {"FoodInfo/*", known(foods)},
          {"Fish_pond/*", known(FishCountMax)},
          {"CreatureList Fish_pond", atMost(4)},
          {"AnimalIngrCheck", asLongAs("AnimalFarm", false)},
          {"GateVisitor", oneOf(7, none)},
          {"GateLook", oneOf(21)},
          {"GatePotions/*/ItemUID", known(items)},
          {"PlayerPetPreset*", between(1, 3)},
          {"FarmEx", between(0, plots)},
          {"Me_Reg PlusDo PlusAb BoostFarm", between(0, levels)},
          {"PetFoodMax PetMax FoodMax isDayTotal ClubEx/* FishPrice TodayloEx TodayAlpaEx HairDrowEx", counter},
          {"UFOArean AreanEx lottoPrice TrashEx AlpacaEx AniverEx GymEx StudyEx", longCounter}}},
        {"StatData",
         {{"isEnergy St_*", between(-levels, levels)},
          {"FramKind", atMost(plots)},
          {"FramKind/*", oneOf(items)},
          {"FramGrow", asLongAs("FramKind", 0)},
          {"FramGrow/* FarmGet", counter},
          {"PetCenterTime", lengthOf(3, none)},
          {"PetCenterTime/*", between(none, levels)},
          {"PetCenterPet", lengthOf(3, "")}}},
        {"PlayTimeData",
         {{"PlayTime QuestPlayTime SpecUpTime SpecUpHeart Time_* TreeTime FieldTime/*", between(-many, many)},
          {"Setpet_PetFood_ex daysPassed", between(-many, many)}}},
        {"TutorialData", {{"Tuto_SpecUpEX", counter}}},
        {"FurnitureData",
         {{"HouseLV", between(0, houses - 1)},
          {"FieldKind/*", oneOf(items)},
          {"chickhomeStep", between(0, 2)},
          {"TreeEx", counter}}},
        {"AlbaData",
         {{"GetAlba/* NowGetAlba/*", known(jobs)},
          {"GetAlba", neverEmpty(AlbaData().GetAlba)},
          {"LV", lengthOf(jobs, 1)},
          {"EXP RegEx", lengthOf(jobs, 0)},
          {"LV_other", lengthOf(2, 1)},
          {"EXP_other", lengthOf(2, 0)},
          {"Wage_other", length(2, [](int job) { return job == 0 ? 100'000 : 20; })},
          {"LV/* LV_other/*", between(1, levels)},
          {"EXP/* EXP_other/* Wage_other/* RegEx/* CVS_fail Cafe_fail Cos_fail AlbaSuc", counter}}},
        {"ClubData",
         {{"FarmAlpaca/*", oneOf(items, none)}, {"STalk_cm/*", oneOf(3)}, {"STalk_step/* Music Done", counter}}},
        {"AlbumData",
         {{"OTL/* NowGetOTL/*", known(cards)},
          {"Ending/*", known(endings)},
          {"AlbaEnding", lengthOf(jobs, 0)},
          {"AlbaEnding/* OTL_*", counter}}},
        {"NPCData",
         {{"NPCLove NPCLoveTalk TodayGift TodayInvite NPCAccSet RegQuest", lengthOf(people, false)},
          {"NPCLove2", lengthOf(people, 0)},
          {"Name", lengthOf(people, "")},
          {"Hair", wornByEverybody(&NPCNameTableData::Hair)},
          {"Cos", wornByEverybody(&NPCNameTableData::Cos)},
          {"Acc", wornByEverybody(&NPCNameTableData::Acc)},
          {"Hair/*", hair},
          {"Cos/*", clothes},
          {"Acc/*", accessory},
          {"NPC6* NPC7* NPC8* NPC9* NPC10* NPC11* NPC12*", lengthOf(4, false)},
          {"AlpacaQuestUIDs/*", oneOf(items)},
          {"AlpacaQuest", asLongAs("AlpacaQuestUIDs", 0)}}},
        {"SkillData", {{"D_* S_*", longCounter}}},
        {"RecipeData", {{"Get", lengthOf(foods, 0)}, {"Get_fish", lengthOf(FishCountMax, 0)}, {"Fishing", counter}}},
        {"SettingData",
         {{"Save_TodayCos", lengthOf(3, 0)},
          {"Save_TodayCos/0", hair},
          {"Save_TodayCos/1", clothes},
          {"Save_TodayCos/2", accessory},
          {"Save_TodayPetCos", oneOf(PetAccCountMAX)},
          {"Save_TodayItem", length(3, [](int offer) { return ItemGetNum[offer]; })},
          {"Save_TodayItem/*", oneOf(items, ItemGetNum[0])},
          {"week7Q_Day", between(1, 7)},
          {"SortAlba_Kind", oneOf(2)},
          {"Buff_PlusPet Buff_PlusPotion", between(0, 1)}}},
        {"GoodsData", {{"Me_isGem Me_isStar Ticket_* Quest3_Egg MiniPoint MiniGameEx", between(0, INT_MAX)}}},
        {"QuestData",
         {{"NPCQuest", lengthOf(20, none)},
          {"NPCQuest/*", oneOf(3, none)},
          {"QpetLove", lengthOf(10, 0)},
          {"QpetEat RecipeQ", lengthOf(10, false)},
          {"InstNPCQuest", lengthOf(neighbours, 0)},
          {"Save_SpacialQ", lengthOf(SpacialMAX.size(), 0)},
          {"Save_SpacialQ_Fin", lengthOf(SpacialMAX.size(), false)},
          {"EndingQ", lengthOf(8, false)},
          {"PlazmaGunEx", between(1, many / 300'000)},  // its price grows by so much
          {"TotalGoal_Event TotalGoal_Ending TotalGoal_Arena", between(1, many)},
          {"TotalGoal_Cos TotalGoal_Item TotalGoal_Arenascore TotalGoal_CreatureEx", between(1, plenty)},
          {"NPCQ_9/* QpetLove/* InstNPCQuest/* Event_DailyQEx* Event_CreatrueEx* Event_cockEx Event_RabbitEx", counter},
          {"MessageEX TutoQuest_*", counter}}},
        {"BrideData",
         {{"Num", oneOf(species)},
          {"Head", oneOf(LookCounts::heads)},
          {"Body", oneOf(LookCounts::bodies)},
          {"Leg", oneOf(LookCounts::legs)},
          {"Wing", oneOf(LookCounts::wings)},
          {"Tail", oneOf(LookCounts::tails)},
          {"Rank", between(0, 5)},
          {"Week", between(none, levels)}}},
        {"GradeData", {{"RegEx", lengthOf(Tables::ClassInfo.size(), 0)}, {"RegEx/*", counter}}},

        {"MessageData",
         {{"Key Value/Lovedata/*/UID", known(people)},
          {"Value/Giftdata/*/Kind", known(4)},
          {"Value/Giftdata/*/UID", knownGift},
          {"Value/NowQuestNum", questionOfPerson},
          {"Value/Txtdata/*/Photonum", oneOf(memories)},
          {"Value/Love Value/Lovedata/*/relLove", between(-many, many)}}},
        {"CouponData", {{"Key", known(many)}}},
        {"PetData",
         {{"Value/Num", oneOf(species)},
          {"Value/Gender", oneOf(2)},
          {"Value/Head", oneOf(LookCounts::heads)},
          {"Value/Body", oneOf(LookCounts::bodies)},
          {"Value/Leg", oneOf(LookCounts::legs)},
          {"Value/Wing", oneOf(LookCounts::wings)},
          {"Value/Tail", oneOf(LookCounts::tails)},
          {"Value/Acc", oneOf(PetAccCountMAX)},
          {"Value/Rank", between(0, 5)}}},
        {"PetCostumeData", {{"Key", known(PetAccCountMAX)}, {"Value/Rank", rankOfPiece}}},
        {"MyCostumeData", {{"Key", known(CosCountMax)}, {"Value/Rank", rankOfPiece}}},
        {"MyHairData", {{"Key", known(HairCountMax)}, {"Value/Rank", rankOfPiece}, {"Value/Color", hair}}},
        {"MyAccData", {{"Key", known(AccCountMax)}, {"Value/Rank", rankOfPiece}}},
        {"ItemData", {{"Key", known(items)}, {"Value/Num", counter}, {"Value/Acc", oneOf(PetAccCountMAX)}}},
        {"FishData", {{"Key", known(FishCountMax)}, {"Value/Num", counter}}},
        {"PotionData", {{"Key", known(items)}, {"Value/Week Value/MaxWeek", between(0, levels)}}},
        {"AlpacaData", {{"Value/level", between(1, 12)}}},
        {"InstNPCData", {{"Key", known(requests)}, {"Value/QNum", between(0, 3)}, {"Value/Ex", counter}}},
        {"NpcloveData", {{"Key", known(people)}, {"Value/Memory/*", known(memories)}}},
    };
    // The index in the array is the number that furnitureCap is asked about, so a name moved
    // within the array would get the limit of another piece. The highest house level goes along as
    // the second argument.
    for (int kind = 0; kind < std::ssize(furniture); ++kind)
        ranges["FurnitureData"].push_back({furniture[kind], between(0, furnitureCap(kind, houses - 1))});
    return ranges;
}

// Takes one rule to all values that a path leads to.
struct Mending {
    const Rule& rule;
    const Json& record;

    using Path = std::span<const std::string>;

    // Takes one step of the path at a time, and runs the rule when no step is left. False means
    // that the value is refused and that whoever holds it has to give it up too. Null ends the
    // walk before any rule sees it.
    bool follow(Json& json, Path path, const std::string& place) const {
        if (json.is_null()) return true;  // an empty list
        if (path.empty()) return mend(json, place);
        return json.is_array() ? followList(json, path, place) : followRecord(json, path, place);
    }

    // Builds the list anew from the entries that stay. An entry that the path does not name is
    // kept without a look; one that it names is kept if nothing beneath it was refused.
    bool followList(Json& list, Path path, const std::string& place) const {
        // Has to be an array from the start: a plain Json is null, and so would be a list that
        // lost all its entries.
        Json kept = Json::array();
        for (int index = 0; Json & entry : list) {
            // Counts the places of the old list, so a path and the log mean the same entry even
            // after others before it were dropped.
            const std::string name = std::to_string(index++);
            // An object becomes the record that rules beneath it see, such as the gift for its
            // UID. A bare number in a list leaves the outer record in place, where a rule finds
            // the neighbouring fields.
            const Mending within{rule, entry.is_object() ? entry : record};
            if ((path[0] != "*" && path[0] != name) || within.follow(entry, path.subspan(1), place + "/" + name))
                kept.push_back(std::move(entry));
        }
        // Kept entries were moved out of the old list, so it must be replaced even when nothing
        // was dropped.
        list = std::move(kept);
        return true;
    }

    // A star counts only as the end of a name, for whatever follows it in the same step is
    // ignored. Two fields of one object may match, and all that match are visited even after one
    // was refused.
    bool followRecord(Json& json, Path path, const std::string& place) const {
        const std::string_view wanted = path[0], beginning = wanted.substr(0, wanted.find('*'));
        int found = 0, kept = 0;
        for (auto& [name, field] : json.items()) {
            // Without a star find gives npos, beginning equals wanted, and the whole name has to
            // match. "St_*" leaves "St_", which only has to begin the name.
            if (beginning == wanted ? name != wanted : !name.starts_with(beginning)) continue;
            ++found;
            kept += follow(field, path.subspan(1), place + "/" + name);
        }
        // The completed JSON has every field of the record, so a name that is not found is a
        // mistake in the table above and not damage in the saved game.
        if (found == 0) throw std::logic_error(fmt::format("{} has no field {}", place, wanted));
        // One refused field is enough to give up the whole object.
        return kept == found;
    }

    // Lists are short in every new game and after many an update; that is no fault.
    bool mend(Json& value, const std::string& place) const {
        // The rule writes into the value itself, so the copy is what tells a change from none, and
        // what the log shows as the old value.
        const Json before = value;
        const bool kept = rule(value, record);
        if (!kept) logWarning(fmt::format("{} was {}, and is left out", place, before.dump()));
        else if (value == before) return true;
        else if (value.is_array()) logInfo(fmt::format("{} had {} of {} entries", place, before.size(), value.size()));
        else logWarning(fmt::format("{} was {}, and is {} now", place, before.dump(), value.dump()));
        return kept;
    }
};

}  // namespace

std::string withinRanges(const SaveFile& file, const std::string& json) {
    // Built in the first call and kept from then on: tables that change later do not change the
    // limits.
    static const auto ranges = allRanges();
    // Reading into the file's own type and writing it again gives each field its proper kind, so
    // the rules can compare numbers without asking for the type.
    Json content = Json::parse(file.complete(json));
    // The table knows the files without their ending: "PetData.json" is looked up as "PetData".
    const std::string name = file.name.substr(0, file.name.find('.'));
    // A file without rows, such as HamData, is still returned in its completed form.
    if (!ranges.contains(name)) return content.dump();
    for (const auto& [fields, rule] : ranges.at(name))
        for (const std::string& field : split(fields, " ")) {
            // A dictionary is stored as a list named data with a Key and a Value in each entry. So
            // "Value/Num" of PetData is followed as data, *, Value, Num.
            const auto path = split(file.kind == SaveFile::Dictionary ? "data/*/" + field : field, "/");
            // The result is not used, since nothing above the file could drop it. A field that
            // lies in no list therefore needs a rule that corrects, such as between or oneOf, and
            // not known.
            Mending{rule, content}.follow(content, path, name);
        }
    return content.dump();
}
