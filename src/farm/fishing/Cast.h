#pragma once

// One cast of the rod. The fish and the hook move along a strip from -100 to 100. The gauge fills while they are close,
// and the fish flees from a hook that is.
class Cast {
   public:
    static constexpr float wall = 100, CatchDistance = 45, MaxFishingTime = 15;
    enum class Outcome { Open, Caught, Escaped };

    static int PickFish();
    static float rodBonus(int rods);  // with which the gauge begins

    Cast(int fish, float bonus);

    void steer(int way);  // -1 is left
    void advance(float time);
    bool inReach() const;

    int FishUid;
    float progress, timeLeft = MaxFishingTime;
    float hookX = 0, fishX;
    int fishMoveDir = 1;
    Outcome outcome = Outcome::Open;

   private:
    struct Temper {
        float speed, escapeSpeed, escapeDistance;
        float shortestWhim, longestWhim;  // until it turns by itself
        float catchSpeed;
    };
    static Temper temperOf(int fish);

    void drift(float time);
    void FishMove(float time);
    void changeMind();

    Temper temper;
    float sinceSteered = 0, fishChangeTimer = 0, wallBounceTimer = 0;
};
