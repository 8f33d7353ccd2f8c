#pragma once

#include "engine/base/Vec.h"

class Player;

// Somebody who taps about without reading, as children do
class RandomPlay {
   public:
    explicit RandomPlay(Player& player) : player(player) {}

    // Nothing may break meanwhile, and in the end the player must be free to walk again.
    void play(int taps);

   private:
    void tapAnything(int places);
    void typeAnything();
    void findBack();
    bool walks();

    Player& player;
};
