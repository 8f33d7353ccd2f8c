#pragma once

#include <vector>

#include "home/Costumes.h"
#include "hub/floor/Telling.h"

// Presents for a friend. A kind is a tab of the gift panel and a GiftData::Kind alike.
namespace Gifts {

enum Kind { items, hair, clothes, accessories };
const Costumes& costumesOf(int kind);

std::vector<int> potions();         // that the player has, and that make a present
std::vector<int> rings();           // the same
std::vector<int> pieces(int kind);  // everybody keeps the hair and the clothes that they began with

Refusal whyNoGift(int npc);
Refusal whyNotGive(int kind, int piece);
void givePotion(int npc, int potion);
void givePiece(int npc, int kind, int piece, bool putOn);  // its rank is lost; what it replaces comes back
void giveRing(int npc, int ring);

void resetOutfit(int npc);  // what they wear of the player's comes back

}  // namespace Gifts
