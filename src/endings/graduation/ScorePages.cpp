/*
 * Two pages bring in their rows one after the other and free their button at the end. Both write
 * all rows first and keep them transparent, slide them in with MoveObjectToTarget(), then call
 * celebrate() and wait for the button to turn the page. ScorePage also counts a running total up
 * between the rows.
 */
#include "endings/graduation/ScorePages.h"

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RunScores.h"
#include "ui/effects/SlideFrom.h"

namespace {

void write(Object& row, std::string_view name, std::string words) { row.find(name)->get<Text>().set(std::move(words)); }

// It keeps its room in the list while it waits, so that nothing jumps.
void waitOutside(Object& row) { row.get<Box>().opacity = 0; }

// The way of 300 at a speed of 300 takes one second. Without the opacity set back first, the row
// would slide in unseen.
Routine MoveObjectToTarget(Ref<Object> row) {
    constexpr float outside = 300, moveSpeed = 300;
    sfx(Sfx::Pop);
    row->get<Box>().opacity = 1;
    co_await slideFrom(outside, *row, outside / moveSpeed, Ease::outCubic);
}

void celebrate(Button& next) {
    hub().Fanfare->show();
    sfx(Sfx::Fanfare);
    next.enable(true);
}

// The creatures' board also names one of them, which isn't known yet.
std::string figureOf(const RankingScore& score) {
    if (score.board == Board::Creatures) return format("★{0:n0}", score.score);
    // An entry with nothing but the score is enough to borrow the board's own way of writing it.
    RankingEntry entry;
    entry.Score = score.score;
    return rankingBoard(score.board).scoreText(entry);
}

}  // namespace

void ScorePage::bind(Binder& b) {
    b("ScoreBox", ScoreBox);
    b("text_Total", text_Total);
    b("Btn_GoNext_UI1", Btn_GoNext_UI1, [this] { turn(); });
}

Routine ScorePage::FinalScoreCheck(FinalScore score) {
    Btn_GoNext_UI1->enable(false);
    text_Total->set(pointsText(0));
    // Parts and boxes are matched by position, so the page needs at least six boxes; at() throws
    // on fewer.
    for (std::size_t i = 0; const FinalScore::Part& part : score.parts) {
        Object& row = *ScoreBox.at(i++);
        write(row, "TitleT", part.title);
        write(row, "CalT", part.calculation);
        write(row, "SocreT", (part.capped ? "(" + T::W(1031) + ") " : "") + pointsText(part.points));  // “MAX”
        waitOutside(row);
    }

    double sum = 0;
    for (std::size_t i = 0; const FinalScore::Part& part : score.parts) {
        co_await MoveObjectToTarget(ScoreBox.at(i++));
        if (part.points != 0) sfx(Sfx::Ping);
        // Starts where the last count stopped: after 120, a part of 30 runs from 120 to 150. `sum`
        // may grow only afterwards.
        co_await countUp(*text_Total, sum, sum + part.points, 1, pointsText, 1.5);
        sum += part.points;
        co_await seconds(0.3);
    }
    celebrate(*Btn_GoNext_UI1);
    co_await untilTurned();
}

void RankingPage::bind(Binder& b) {
    b("Figures", Figures);
    b("Btn_1_5", Btn_1_5, [this] { turn(); });
}

// A row is named after its board.
Routine RankingPage::showFigures(std::int64_t playScore) {
    Btn_1_5->enable(false);
    // A board without a row on this page is passed over.
    for (const RankingScore& score : runScores(playScore, proudestCreature()))
        if (Object* row = Figures->find(score.board)) write(*row, "Figure", figureOf(score));

    // A loop of its own, because otherwise the later rows would stand there in full view while the
    // first one slides in.
    for (const auto& row : Figures->children()) waitOutside(*row);
    for (const auto& row : Figures->children()) {
        co_await MoveObjectToTarget(*row);
        co_await seconds(0.5);
    }
    celebrate(*Btn_1_5);
    co_await untilTurned();
}
