#pragma once

// The steps of the beginners' five chains of quests that count something. Whoever does the deed counts it, in the tick
// that books it; it only counts while its chain stands at that step.
struct FirstStep {
    int chain, step;
};

namespace FirstSteps {
inline constexpr FirstStep StudyDraws{0, 0}, TopGrades{0, 5};
constexpr FirstStep hoursOf(int subject) { return {0, 1 + subject}; }

inline constexpr FirstStep StudyPoints{1, 0}, GymPoints{1, 1};
constexpr FirstStep skillAtWork(int skill) { return {1, 2 + skill}; }  // cooking, cleaning and talking

inline constexpr FirstStep Answers{2, 0}, Gifts{2, 1}, Rings{2, 2};
inline constexpr FirstStep Mushlings{3, 0}, PotionsBrewed{3, 1}, PotionsDrunk{3, 2};

constexpr FirstStep ranksOf(int costumeKind) { return {4, costumeKind}; }  // hair, clothes, accessories, for pets
}  // namespace FirstSteps

void countFirstStep(FirstStep which, int amount = 1);
