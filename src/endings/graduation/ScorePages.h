#pragma once

#include <cstdint>

#include "endings/graduation/EndingPage.h"
#include "endings/graduation/FinalScore.h"

// The parts of the final score come in one by one, and are counted up.
class ScorePage : public EndingPage {
   public:
    Routine FinalScoreCheck(FinalScore score);

    void bind(Binder& b) override;

   private:
    std::vector<Ref<Object>> ScoreBox;
    Ref<class Text> text_Total;
    Ref<class Button> Btn_GoNext_UI1;
};

// What the run has to show on each board of the rankings
class RankingPage : public EndingPage {
   public:
    Routine showFigures(std::int64_t playScore);

    void bind(Binder& b) override;

   private:
    Ref<Object> Figures;
    Ref<Button> Btn_1_5;
};
