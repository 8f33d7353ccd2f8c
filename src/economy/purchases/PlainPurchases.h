#pragma once

#include "economy/purchases/PurchaseDialog.h"

struct CharacterData;

// The kinds of purchases that only fill or empty the bag, or make more room in it
void addPlainPurchases(PurchaseDialog& dialog);

// For the shops whose kinds are as plain
bool buyItems(const Order& order);    // the order's uid, in the reward window
int roomForItem(const Order& order);  // how many more of it the bag holds
PurchaseDialog::Kind moreRoom(int CharacterData::* room, int more);
