/*
 * Builds two quest cards that pay for days with all daily quests done, both through one helper.
 * The helper takes a pointer to a counter in the saved quest data, so a card's progress and its
 * claim work on the same field. The pictures follow the clock, while what is given is drawn at
 * random at the claim.
 */
#include "quests/events/Streaks.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Scene.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Sounds.h"

namespace {

constexpr std::array alpacas{79, 80};
constexpr std::array species{25, 26, 27, 28, 29, 30, 31};

void Btn_GetDailyExReward() { give({Reward::item(dice().oneOf(alpacas))}); }

void Btn_GetDailyExReward_30() {
    constexpr int faithfulCard = 154;
    give({Reward::pet(dice().oneOf(species))});
    award(faithfulCard);
}

// Days beyond the goal go with the reward.
QuestCard streak(int QuestData::* days, int goal, CellLook prize, void (*reward)()) {
    const Progress progress{static_cast<double>(saved().Questdata.*days), static_cast<double>(goal)};
    return {.picture = std::move(prize),
            .title = fill(T::S(724), {{"num", goal}}),  // “Finish all daily quests {num} times”
            .progress = progress,
            .state = stateOf(progress),
            .label = T::W(154),  // “Get”
            .claim = [days, reward](Object&) {
                sfxAlone(Sfx::Fanfare);
                // Emptied before the reward goes out, so nothing that runs during the giving finds
                // the streak still complete.
                change(saved().Questdata).*days = 0;
                reward();
            }};
}

}  // namespace

QuestCards streakCards() {
    // At 7 seconds the turn is 2, which shows alpacas[0] = 79 and species[2] = 27.
    const auto turn = static_cast<std::size_t>(scene().clock.real() / secondsForEachPet);
    return {streak(&QuestData::Event_DailyQEx, 15, {{{"ItemSprite", alpacas[turn % alpacas.size()]}}},
                   Btn_GetDailyExReward),
            streak(&QuestData::Event_DailyQEx_30, 30, speciesCell(species[turn % species.size()]),
                   Btn_GetDailyExReward_30)};
}
