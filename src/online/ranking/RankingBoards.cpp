/*
 * Keeps the table that says how each board is presented: the word for its title, the function that
 * writes a score as text, and the companion. Callers reach a row by its place in the table or by
 * its key, then call scoreText with an entry or title() for the heading.
 */
#include "online/ranking/RankingBoards.h"

#include "data/texts/Labels.h"
#include "data/texts/MoneyText.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Counting.h"

namespace {

using enum RankingBoard::Companion;

// The number of the unit's word is a template argument because scoreText is a plain function
// pointer, which can't carry a captured value. Each instance below is thus a function of its own.
template <int unit>
std::string counted(const RankingEntry& entry) {
    return format("{0:n0}{1}", entry.Score, T::W(unit));
}
constexpr auto runs = counted<253>, hours = counted<24>, people = counted<405>;

std::string points(const RankingEntry& entry) { return pointsText(static_cast<double>(entry.Score)); }
std::string money(const RankingEntry& entry) { return isMoneyControll_ManWon(entry.Score); }
std::string hearts(const RankingEntry& entry) { return format("♥{0:n0}", entry.Score); }
std::string stars(const RankingEntry& entry) { return format("★{0:n0}", entry.Score); }
std::string level(const RankingEntry& entry) { return format("LV. {0:n0}", entry.Score); }
std::string stones(const RankingEntry& entry) { return format(T::W(644), wholeNumber(entry.Score)); }  // “Rings: {0}”

// Bird holds a creature here, not a look of the bird: readEntry fills it that way for the boards
// Creatures and Arena, whose rows use this function and the next.
std::string bestCreature(const RankingEntry& entry) {
    // “Top”
    return format("<size=6>{0}</size> {1} ★{2:n0}", T::W(459), TextSetting::Txt_Item_Lang.at(entry.Bird), entry.Score);
}

std::string fighter(const RankingEntry& entry) {
    return format("<size=7>{0}</size>\n{1}", TextSetting::Txt_Item_Lang.at(entry.Bird), points(entry));
}

}  // namespace

std::span<const RankingBoard> rankingBoards() {
    // Static, so the span and the references that rankingBoard returns stay good after the call.
    // The order matters: RankingControll ties its menu buttons to these places, so a row put in
    // between shifts the buttons after it.
    static const RankingBoard boards[]{
        {Board::PlayScore, 2210, points},
        {Board::Money, 400, money},
        {Board::Regression, 2213, runs},
        {Board::CostumeScore, 371, hearts},
        {Board::ItemScore, 372, stars},
        {Board::Films, 2410, hours},
        {Board::Videos, 2411, people},
        {Board::Photos, 2412, people},
        {Board::Posts, 2413, people},
        {Board::Games, 404, hours},
        {Board::House, 285, level},
        {Board::Creatures, 1014, bestCreature, Creature},
        {Board::Arena, 474, fighter, Creature},
        {Board::Pets, 576, stones, Pet},
    };
    return boards;
}

// Compares the key as it is, without NormalizeGameMode, so an older or empty name has to be
// normalized before. An unknown key throws instead of giving a null.
const RankingBoard& rankingBoard(const std::string& key) {
    for (const RankingBoard& board : rankingBoards())
        if (board.key == key) return board;
    throw std::invalid_argument("no such board: " + key);
}

std::string RankingBoard::title() const { return format(T::S(486), T::W(titleWord)); }  // “Top 20: {0}”
