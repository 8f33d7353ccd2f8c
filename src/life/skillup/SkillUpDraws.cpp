/*
 * Draws a prize for one heart, books it and puts it into words. whyNotDraw() is to be asked first;
 * spendHeart() then picks from the table of the chosen draw and changes the saved game in one go.
 * It returns a reference into that table, which the two text functions take to describe the
 * result.
 */
#include "life/skillup/SkillUpDraws.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "figures/Feeling.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Rewards.h"
#include "quests/FirstSteps.h"

namespace {

using Prizes = std::array<Prize, 4>;

// The first number is the weight, and the weights sum to 80: the failure comes up in 49 of 80
// draws, the best prize in one.
constexpr Prizes forStudy{{{49, 10, 137, 243, Face::Cross, 33, false},
                           {25, 30, 138, 244, Face::Beaming, 34, true},
                           {5, 50, 139, 245, Face::Delighted, 35, true},
                           {1, 100, 140, 246, Face::Blushing, 36, true}}};
// These sum to 70, so a side job fails in 29 of 70 draws.
constexpr Prizes forMoney{{{29, 0, 127, 237, Face::Cross, 37, false},
                           {35, 100'000, 129, 238, Face::Beaming, 38, true},
                           {5, 300'000, 128, 239, Face::Delighted, 39, true},
                           {1, 1'000'000, 126, 240, Face::Surprised, 40, true}}};

const Prize& roll(const Prizes& prizes) {
    std::array<int, 4> weights{};
    std::ranges::transform(prizes, weights.begin(), &Prize::weight);
    return prizes[dice().weighted(weights)];
}

}  // namespace

Refusal whyNotDraw() {
    if (saved().PlayTimedata.SpecUpHeart >= 1) return {};
    return fill(T::S(217), {{"name", T::W(317)}});  // “{name}? Not enough yet!” “Hearts”
}

// Needs at least one heart, as the count goes down without a check.
const Prize& spendHeart(Draw draw) {
    const Prize& prize = roll(draw == Draw::Study ? forStudy : forMoney);
    --change(saved().PlayTimedata).SpecUpHeart;
    award(prize.card);
    // Study pays its points on a failure too, while money is paid just for a win.
    if (draw == Draw::Study) change(saved().GradeData).Score_Free += static_cast<float>(prize.amount);
    else if (prize.won) hub().MoneyCont->GetMoney(prize.amount);
    if (draw == Draw::Money) guide().on(Event::MoneyEarned);
    if (draw == Draw::Study) countFirstStep(FirstSteps::StudyDraws);
    // Told last, so that whoever listens finds the heart gone and the prize booked.
    guide().on(Event::HeartSpent, static_cast<int>(draw));
    return prize;
}

std::string prizeStory(Draw draw, const Prize& prize) {
    const std::string word = format("<color={0}>{1}</color>", prize.won ? "#4C64F1" : "#FF0000", T::W(prize.word));
    if (draw == Draw::Study) return T::S(prize.sentence) + "\n" + labelled(T::W(242), word);  // “Focus”
    // The best prize is known by its address, so the table's own element must be passed: a copy of
    // it would get "!" in place of "!!".
    const char* ending = !prize.won ? "....?" : &prize == &forMoney.back() ? "!!" : "!";
    return T::S(prize.sentence) + "\n" + withSigns(fill(T::S(125), {{"kind", word}}), ending);  // “You found {kind}”
}

std::string prizeAmount(Draw draw, const Prize& prize) {
    if (draw == Draw::Study) return format("{0} +{1:n0}", T::W(165), prize.amount);        // “Class score”
    // A lost side job has no sum to show and gets a plain word instead.
    return prize.won ? format("{0} {1}", T::W(241), moneyText(prize.amount)) : T::W(236);  // “Earned” “OK”
}
