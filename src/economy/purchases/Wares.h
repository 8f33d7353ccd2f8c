#pragma once

class PurchaseDialog;
struct Order;

// The kinds of purchases that only fill or empty the bag, or make more room in it
void addWares(PurchaseDialog& dialog);

// For kinds of other features that are as plain
bool buyItems(const Order& order);    // the order's uid, in the reward window
int roomForItem(const Order& order);  // how many more of it the bag holds
