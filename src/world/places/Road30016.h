#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Rewards.h"

// The road with the hens, which is decorated in the real May and December. What is found there is the player's at once,
// and the way home tells of it.
class Road30016 : public Component {
   public:
    static inline int EX_Star = 0, EX_GM = 0, EX_hairTicket = 0, EX_petAccTicket = 0, EX_petTicket = 0;

    // Its eggs and trees draw a lot, from 0 on, and the first five win. Says whether this one did.
    static bool winsPresent(int lot, Object& from, bool golden = false);
    static Rewards takeFinds();

    static void tellOfSeason();  // when the player has arrived

    void bind(Binder& b) override;
    void created() override;
    void shown() override;

   private:
    Ref<Object> Obj5, Obj12;
};
