#pragma once

class PurchaseDialog;

// What the memory stand sells, as the uid of its orders
namespace Memento {
inline constexpr int EmptyWallet = 0, AnyCard = 1, AnyEnding = 2, LunchThief = 3;
}

inline constexpr int lunchThiefCard = 0, emptyWalletCard = 1;

// Whether the random picks have anything left to draw
bool HasAvailableOTL();
bool HasAvailableEnding();

void addMemoryStand(PurchaseDialog& dialog);
