/*
 * Builds the cards of the collectors' goals from one table. Each entry pairs a function that reads
 * the player's count with the saved field that holds the current target. A claim pays for that
 * target and raises it by a step, so the saved target alone tells how far a ladder has been
 * climbed.
 */
#include "quests/tabs/CollectQuest.h"

#include <variant>

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "hub/floor/Flights.h"
#include "quests/Collections.h"
#include "quests/QuestDots.h"

namespace {

using Count = std::int64_t;

struct Goal {
    Count (*count)();
    // Targets are saved as int or as 64-bit numbers; the variant lets one table point at either
    // kind.
    std::variant<int QuestData::*, Count QuestData::*> field;  // of the target
    int step;

    // Gems for every step, or one piece of a list
    int gems = 0;
    // The highest target that still pays gems. Goals with pieces end with their list instead.
    Count last = INT64_MAX;
    Reward (*piece)(int uid) = nullptr;
    std::span<const int> pieces = {};

    int icon = 0;
    const char* text;
    const char* sign = "";
    std::optional<int> unitOnBar = {};  // a word

    Count target() const {
        return std::visit([](auto member) -> Count { return saved().Questdata.*member; }, field);
    }
    // With step 10 and three pieces, targets 10, 20 and 30 are open and 40 is past the end. The
    // lower bound keeps a target of 0 or less from giving a wrong index.
    bool open() const { return target() >= 1 && target() <= (piece ? step * std::ssize(pieces) : last); }
    // Subtracting 1 makes a full step fall on its own piece: with step 10, target 10 gives 9 / 10
    // = 0 and target 20 gives 19 / 10 = 1. Call it only while the goal is open.
    Reward nextPiece() const { return piece(pieces[(target() - 1) / step]); }
};

// clang-format off
constexpr Goal goals[]{
    {.count = []() -> Count { return GetTotalCos(); }, .field = &QuestData::TotalGoal_Cos, .step = 500,
     .gems = 50, .icon = 7, .text = "S180", .sign = "♥"},  // “Costume collection: {num}”
    {.count = []() -> Count { return GetTotalItem(); }, .field = &QuestData::TotalGoal_Item, .step = 500,
     .gems = 50, .icon = Icon::Parcel, .text = "S2:1900", .sign = "★"},  // “Item collection: {num}”
    {.count = []() -> Count { return std::ssize(saved().Albumdata.OTL); }, .field = &QuestData::TotalGoal_Event, .step = 10,
     .piece = Reward::clothes, .pieces = Collection_eventNum, .text = "S2:1901"},  // “Collect {num} event cards...”
    {.count = []() -> Count { return std::ssize(saved().Albumdata.Ending); }, .field = &QuestData::TotalGoal_Ending, .step = 5,
     .piece = Reward::accessory, .pieces = Collection_endingNum, .text = "S2:1902"},  // “Collect {num} endings...”
    {.count = []() -> Count { return saved().Characterdata.AreanEx; }, .field = &QuestData::TotalGoal_Arena, .step = 50,
     .piece = Reward::accessory, .pieces = Collection_arenaNum, .text = "S698"},  // “Play {num} matches in the UFO...”
    {.count = []() -> Count { return saved().Characterdata.UFOArean; }, .field = &QuestData::TotalGoal_Arenascore, .step = 100'000,
     .gems = 25, .last = 20'000'000, .icon = 142, .text = "S714", .unitOnBar = 255},  // “Score {num} in one UFO...”
    {.count = []() -> Count { return GetTotalCretureEX(); }, .field = &QuestData::TotalGoal_CreatureEx, .step = 250,
     .gems = 50, .icon = 89, .text = "S2:1903", .sign = "★"},  // “Creature collection: {num}”
};
// clang-format on

void UpdateGoal(const Goal& goal, Object& button) {
    // The reward comes before the raise, because nextPiece reads the target. The other way round
    // it would give the following piece, or read past the list after the last one.
    if (goal.piece) give({goal.nextPiece()});
    else giveGems(goal.gems, button);
    // The count stays as it is, so several claims can follow each other: a count of 1300 with step
    // 500 pays at 500 and 1000, then waits for 1500.
    std::visit([&](auto member) { change(saved().Questdata).*member += goal.step; }, goal.field);
}

QuestCard cardOf(const Goal& goal) {
    const Count count = goal.count(), target = goal.target();
    const std::string unit = goal.unitOnBar ? T::W(*goal.unitOnBar) : "";
    const Progress progress{static_cast<double>(count), static_cast<double>(target),
                            format("{0}{1:n0} / {0}{2:n0}{3}", goal.sign, count, target, unit)};
    // The claim keeps a reference to the goal, which must therefore be an entry of the static
    // table and not a copy.
    QuestCard card{.picture = {{{"IconSprite", goal.icon}}},
                   .title = fill(T::byKey(goal.text), {{"num", format("{0}{1:n0}", goal.sign, target)}}),
                   .progress = progress,
                   .state = stateOf(progress),
                   .label = std::to_string(goal.gems),
                   .gems = !goal.piece,
                   .claim = [&goal](Object& button) { UpdateGoal(goal, button); }};
    // Piece goals have no gems, so the label of 0 set above is replaced, and the picture shows the
    // piece that comes next.
    if (goal.piece) {
        card.picture = {rewardCell(goal.nextPiece()).frames};
        card.label = progress.reached() ? T::W(154) : "";  // “Get”
    }
    return card;
}

}  // namespace

QuestCards goalCards() {
    QuestCards cards;
    // By reference, since cardOf stores the address of the goal in its claim.
    for (const Goal& goal : goals)
        if (goal.open()) cards.push_back(cardOf(goal));
    return cards;
}

// The very last one is left to those who look.
bool goalWaits() {
    return std::ranges::any_of(goals, [](const Goal& goal) {
        // The comparison with last holds back only a goal that sets one: at 20'000'000 the score
        // goal still has a card but no longer counts as waiting. For the others last is INT64_MAX.
        return goal.open() && goal.target() < goal.last && goal.count() >= goal.target();
    });
}
