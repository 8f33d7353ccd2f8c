#include "home/MediaIncome.h"

#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Rewards.h"
#include "life/Skills.h"

namespace {

struct Medium {
    int skill, sentence, card;
};
constexpr Medium videos{Skill::Videos, 380, 72}, photos{Skill::Photos, 381, 70};

Routine earnBy(Medium medium) {
    for (;;) {
        co_await seconds(dice().between(600, 1200));
        const int income = CalculateYoutubeReward(skillPoints(medium.skill));
        if (income == 0) continue;
        hub().MoneyCont->GetMoney2(income);
        bubble(Bubble::AtHome, skillIcon(medium.skill), format(T::S(medium.sentence), moneyText(income)));
        if (earned(medium.card)) continue;
        award(medium.card);
        showCards();
    }
}

}  // namespace

int CalculateYoutubeReward(std::int64_t followers) {
    constexpr std::int64_t fewest = 500, most = 10'000;
    if (followers < fewest) return 0;
    const std::int64_t thousands = 1 + (std::min(followers, most) - fewest) * 99 / (most - fewest);
    return static_cast<int>(thousands) * 1000;
}

void startMediaIncomes(Object& place) {
    for (const Medium& medium : {videos, photos}) place.start(earnBy(medium));
}
