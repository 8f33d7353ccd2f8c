/*
 * Plays out one cast in plain numbers, without drawing. steer moves the hook by a jump, and
 * advance carries the time: it moves the hook, then the fish, then the gauge, so the gauge goes by
 * the new places. Once outcome leaves Open, advance changes nothing more.
 */
#include "farm/fishing/Cast.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Fish.h"
#include "engine/base/Random.h"
#include "hub/floor/Bag.h"

int Cast::PickFish() { return dice().oneOf(fishByStars[dice().weighted({75, 19, 5, 1})]); }

float Cast::rodBonus(int rods) {
    constexpr float best = 0.3f;
    return static_cast<float>(std::clamp(rods, 0, mostOfOneThing)) / mostOfOneThing * best;
}

Cast::Temper Cast::temperOf(int fish) {
    // The columns follow Temper. Each escapeDistance is above CatchDistance, so a fish in reach is
    // fleeing, unless it is bouncing off a wall.
    constexpr Temper byStars[]{
        {36, 120, 70, 1.2f, 2, 0.4f}, {58, 170, 95, 0.8f, 1.4f, 0.28f}, {82, 230, 125, 0.4f, 0.9f, 0.2f}};
    return byStars[std::clamp(GetFishStar(fish), 1, 3) - 1];
}

Cast::Cast(int fish, float bonus)
    : FishUid(fish), progress(bonus), fishX(dice().real(-wall, wall)), temper(temperOf(fish)) {
    changeMind();
}

bool Cast::inReach() const { return std::abs(fishX - hookX) <= CatchDistance; }

void Cast::steer(int way) {
    constexpr float step = 40;
    hookX = std::clamp(hookX + step * static_cast<float>(way), -wall, wall);
    sinceSteered = 0;
}

void Cast::advance(float time) {
    constexpr float LoseSpeed = 0.12f;
    if (outcome != Outcome::Open) return;
    timeLeft = std::max(timeLeft - time, 0.f);
    drift(time);
    FishMove(time);
    progress = std::clamp(progress + (inReach() ? temper.catchSpeed : -LoseSpeed) * time, 0.f, 1.f);
    // Time is tested first, so a gauge that fills in the very step in which time runs out still
    // ends as Escaped.
    if (timeLeft <= 0) outcome = Outcome::Escaped;
    else if (progress >= 1) outcome = Outcome::Caught;
}

// Left alone, the hook comes back under the rod.
void Cast::drift(float time) {
    constexpr float delay = 0.2f, speed = 45;
    // The clamp stops it at the middle: in 0.1 s the step is 4.5, so 40 becomes 35.5 and 3 becomes
    // 0.
    if ((sinceSteered += time) >= delay) hookX -= std::clamp(hookX, -speed * time, speed * time);
}

void Cast::FishMove(float time) {
    constexpr float WallBounceTime = 0.35f;
    float speed = temper.escapeSpeed;
    // The hook is ignored during a bounce, or one close by would drive the fish straight back into
    // the wall.
    if (wallBounceTimer > 0) {
        wallBounceTimer -= time;
    } else if (std::abs(fishX - hookX) <= temper.escapeDistance) {
        if (fishX != hookX) fishMoveDir = hookX < fishX ? 1 : -1;
    } else {
        speed = temper.speed;
        if ((fishChangeTimer -= time) <= 0) changeMind();
    }
    fishX = std::clamp(fishX + speed * static_cast<float>(fishMoveDir) * time, -wall, wall);
    if (std::abs(fishX) < wall) return;
    fishMoveDir = fishX < 0 ? 1 : -1;
    wallBounceTimer = WallBounceTime;
}

void Cast::changeMind() {
    fishMoveDir = dice().chance(0.5f) ? -1 : 1;
    fishChangeTimer = dice().real(temper.shortestWhim, temper.longestWhim);
}
